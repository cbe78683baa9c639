import { yupResolver } from '@hookform/resolvers/yup'
import { useForm } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'
import { object } from 'yup'

import { Button } from '../../common/blocks/buttons/Button'
import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import { Spacings } from '../../core/style/Spacings'
import { EmailField } from './EmailField'
import { emailRule } from './emailRule'

type Props = { email: string; onSubmit: (email: string) => void }

export function SignUpForm({ email, onSubmit }: Props) {
  const { t } = useLocalizationContext()
  const { control, handleSubmit } = useForm({
    mode: 'onTouched',
    defaultValues: { email },
    resolver: yupResolver(object({ email: emailRule() })),
  })
  const submit = () => void handleSubmit((user) => onSubmit(user.email))()
  return (
    <View style={styles.form}>
      <EmailField control={control} name="email" onSubmitEditing={submit} />
      <Button title={t('login.register')} onPress={submit} />
    </View>
  )
}

const styles = StyleSheet.create({ form: { gap: Spacings.M } })
