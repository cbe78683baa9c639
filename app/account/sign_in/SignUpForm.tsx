/*
 * Collects the one thing an email sign-up needs, the address, and hands it to the parent after
 * validation. Wording and rule can be replaced, so that other screens can use the same form.
 */
import { yupResolver } from '@hookform/resolvers/yup'
import { useForm } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'
import { object } from 'yup'

import { Button } from '../../common/blocks/buttons/Button'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { Spacings } from '../../core/style/Spacings'
import type { TranslationKey } from '../../translations'
import { EmailField } from './EmailField'
import { emailRule } from './emailRule'

/**
 * buttonText is a translation key, not the text itself. A given rule takes the place of
 * emailRule() entirely, so it must also check that the address is present.
 */
type Props = {
  email: string
  keepEmail: (email: string) => void
  onSubmit: (email: string) => void
  buttonText?: TranslationKey
  rule?: ReturnType<typeof emailRule>
}

export function SignUpForm({ email, keepEmail, onSubmit, buttonText = 'login.register', rule = emailRule() }: Props) {
  const { t } = useLocalizationContext()
  const { control, handleSubmit } = useForm({
    mode: 'onTouched',
    defaultValues: { email },
    resolver: yupResolver(object({ email: rule })),
  })
  // Passes on the bare address instead of the form's values; keyboard and button share this path.
  const submit = () => void handleSubmit((user) => onSubmit(user.email))()
  return (
    <View style={styles.form}>
      <EmailField control={control} name="email" keepEmail={keepEmail} onSubmitEditing={submit} />
      <Button title={t(buttonText)} onPress={submit} />
    </View>
  )
}

const styles = StyleSheet.create({ form: { gap: Spacings.M } })
