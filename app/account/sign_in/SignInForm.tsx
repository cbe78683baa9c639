/*
 * Collects an email address and a password and hands them to the parent once both pass the rules.
 * It sends nothing itself: the request, its failures and the forgotten password are the parent's
 * business.
 */
import { yupResolver } from '@hookform/resolvers/yup'
import { useForm } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'
import { object, string } from 'yup'

import { Button } from '../../common/blocks/buttons/Button'
import { TextButton } from '../../common/blocks/buttons/TextButton'
import { FormField } from '../../common/blocks/fields/FormField'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { t } from '../../core/i18n'
import { Spacings } from '../../core/style/Spacings'
import { EmailField } from './EmailField'
import { emailRule } from './emailRule'

/**
 * A function, so that the messages are translated when the form renders and not when the module
 * loads. The password must merely be there; it is not trimmed, as spaces may belong to it.
 */
const rules = () => object({ email: emailRule(), password: string().required(t('login.popups.password_not_valid')) })

type Props = {
  email: string
  keepEmail: (email: string) => void
  onSubmit: (user: { email: string; password: string }) => void
  onForgotPassword: () => void
}

/**
 * The return key in the email field moves on to the password, and submitBehavior keeps the
 * keyboard up in between. In the password field it submits.
 */
export function SignInForm({ email, keepEmail, onSubmit, onForgotPassword }: Props) {
  const { t } = useLocalizationContext()
  // With onTouched a field is first checked when it is left and then on each change, so nobody is
  // corrected while typing an address for the first time.
  const { control, handleSubmit, setFocus } = useForm({
    mode: 'onTouched',
    defaultValues: { email, password: '' },
    resolver: yupResolver(rules()),
  })
  // handleSubmit returns a handler, which is called at once. onSubmit is not reached while a rule
  // fails.
  const submit = () => void handleSubmit(onSubmit)()
  return (
    <View style={styles.form}>
      <EmailField
        control={control}
        name="email"
        keepEmail={keepEmail}
        submitBehavior="submit"
        onSubmitEditing={() => setFocus('password')}
      />
      <FormField
        control={control}
        name="password"
        placeholder={t('login.password')}
        secureTextEntry
        autoComplete="current-password"
        autoCapitalize="none"
        maxLength={255}
        onSubmitEditing={submit}
      />
      <TextButton title={t('login.forgot_your_pw')} onPress={onForgotPassword} style={styles.forgot} />
      <Button title={t('login.sign_in')} onPress={submit} />
    </View>
  )
}

const styles = StyleSheet.create({
  form: { gap: Spacings.M },
  forgot: { alignSelf: 'flex-end' },
})
