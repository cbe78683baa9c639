import { yupResolver } from '@hookform/resolvers/yup'
import { useForm } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'
import { object } from 'yup'

import { Button } from '../../common/blocks/buttons/Button'
import { Pressable } from '../../common/blocks/buttons/Pressable'
import { TextButton } from '../../common/blocks/buttons/TextButton'
import { showToast } from '../../common/blocks/sheets/toast'
import { BusyLayer } from '../../common/blocks/states/BusyLayer'
import { FittingText } from '../../common/blocks/texts/FittingText'
import { useSend } from '../../common/feedback/useSend'
import { refusalOf } from '../../common/forms/refusalOf'
import { useIsThere } from '../../common/loading/useIsThere'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { UserPasswordsController } from '../../core/session/UserPasswordsController'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { showAlert } from '../../platform/alerts'
import { EmailField } from './EmailField'
import { emailRule } from './emailRule'

type Props = { email: string; close: () => void }

export function ResetPasswordCard({ email, close }: Props) {
  const { t } = useLocalizationContext()
  useBackHandler(close)
  const { control, handleSubmit, setError } = useForm({
    mode: 'onTouched',
    defaultValues: { email },
    resolver: yupResolver(object({ email: emailRule() })),
  })

  const { isSending, send } = useSend()
  const isOpen = useIsThere()

  const askForLink = async (user: { email: string }) => {
    try {
      await UserPasswordsController.create_with_promise(user.email)
    } catch (error) {
      if (refusalOf(error).message.includes('invalid')) {
        setError('email', { message: t('login.popups.email_not_registered') })
      } else {
        showAlert(null, t('login.popups.reset_fail'), [{ text: t('commons.ok') }], { cancelable: true })
      }
      return
    }
    // Whoever has opened another in the meantime keeps it.
    if (isOpen.current) close()
    showToast(t('login.popups.reset_succ'), { kind: 'success', icon: 'mail', duration: 3000 })
  }
  const submit = handleSubmit((user) => send(() => askForLink(user)))

  return (
    <View style={styles.layer}>
      <Pressable style={StyleSheet.absoluteFill} onPress={close} accessible={false} tabIndex={-1} />
      <View style={styles.card} role="dialog" aria-label={t('login.forgot_pw')}>
        <View style={styles.bar}>
          <TextButton title={t('commons.cancel')} onPress={close} style={styles.cancel} />
          <View style={styles.middle}>
            <FittingText role="heading" style={TextStyles.title}>
              {t('login.forgot_pw')}
            </FittingText>
          </View>
          <View style={styles.side} />
        </View>
        <View style={styles.form}>
          <EmailField control={control} name="email" autoFocus onSubmitEditing={() => void submit()} />
          <Button title={t('login.send_pw_instruction')} onPress={() => void submit()} />
          <BusyLayer isBusy={isSending} />
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  // High up, so that the keyboard leaves it in sight.
  layer: {
    position: 'absolute',
    inset: 0,
    paddingTop: '30%',
    paddingHorizontal: Spacings.L,
    backgroundColor: AppColors.BLACK_OPACITY_60,
  },
  card: { borderRadius: Spacings.CORNER_LARGE, overflow: 'hidden', backgroundColor: AppColors.WHITE },
  bar: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
  },
  cancel: { minWidth: 70, paddingLeft: Spacings.L },
  side: { width: 70 },
  middle: { flex: 1, alignItems: 'center' },
  form: { gap: Spacings.L, padding: Spacings.L },
})
