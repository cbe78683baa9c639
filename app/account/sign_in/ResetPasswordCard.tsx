/*
 * Asks for the address to which a link for a new password is sent, in a card above the sign-in
 * screen. A press validates the form, then sends the request through useSend, which drives the
 * busy layer. Success closes the card and shows a toast; failure leaves it open, with the message
 * at the field or in an alert.
 */
import { yupResolver } from '@hookform/resolvers/yup'
import { useForm } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'
import { object } from 'yup'

import { Button } from '../../common/blocks/buttons/Button'
import { DialogCard } from '../../common/blocks/sheets/DialogCard'
import { SheetBar } from '../../common/blocks/sheets/SheetBar'
import { showToast } from '../../common/blocks/sheets/toast'
import { BusyLayer } from '../../common/blocks/states/BusyLayer'
import { useSend } from '../../common/feedback/useSend'
import { refusalOf } from '../../common/forms/refusalOf'
import { useIsThere } from '../../common/loading/useIsThere'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { UserPasswordsController } from '../../core/session/UserPasswordsController'
import { Spacings } from '../../core/style/Spacings'
import { showAlert } from '../../platform/alerts'
import { EmailField } from './EmailField'
import { emailRule } from './emailRule'

/**
 * The address is just the form's starting value: a change of this prop while the card is open does
 * not reach the field.
 */
type Props = { email: string; close: () => void }

export function ResetPasswordCard({ email, close }: Props) {
  const { t } = useLocalizationContext()
  const { control, handleSubmit, setError } = useForm({
    mode: 'onTouched',
    defaultValues: { email },
    resolver: yupResolver(object({ email: emailRule() })),
  })

  const { isSending, send } = useSend()
  // Read through .current after the wait, so it tells how things stand then and not at the render
  // that began the request.
  const isOpen = useIsThere()

  // Deals with its own failures, so send is given no handler for them.
  const askForLink = async (user: { email: string }) => {
    try {
      await UserPasswordsController.create_with_promise(user.email)
    } catch (error) {
      // A refusal whose message contains "invalid" is put at the field, where the address can be
      // corrected. Anything else, a lost connection included, gets the general alert.
      if (refusalOf(error).message.includes('invalid')) {
        setError('email', { message: t('login.popups.email_not_registered') })
      } else {
        showAlert(null, t('login.popups.reset_fail'), [{ text: t('commons.ok') }], { cancelable: true })
      }
      return
    }
    // Whoever has opened another in the meantime keeps it.
    if (isOpen.current) close()
    // Shown even if the card was closed during the wait, since the request has gone through all
    // the same.
    showToast(t('login.popups.reset_succ'), { kind: 'success', icon: 'mail', duration: 3000 })
  }
  // handleSubmit runs the rule first, so send is not reached with an address that fails it, and
  // the user passed on holds the trimmed address.
  const submit = handleSubmit((user) => send(() => askForLink(user)))

  return (
    <DialogCard
      label={t('login.forgot_pw')}
      onDismiss={close}
      isHighUp
      head={<SheetBar title={t('login.forgot_pw')} left={{ title: t('commons.cancel'), onPress: close }} />}
    >
      <View style={styles.form}>
        <EmailField control={control} name="email" autoFocus onSubmitEditing={() => void submit()} />
        <Button title={t('login.send_pw_instruction')} onPress={() => void submit()} />
        <BusyLayer isBusy={isSending} />
      </View>
    </DialogCard>
  )
}

const styles = StyleSheet.create({ form: { gap: Spacings.L, padding: Spacings.L } })
