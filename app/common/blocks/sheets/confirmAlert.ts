import { t } from '../../../core/i18n'
import { showAlert } from '../../../platform/alerts'

type Question = {
  title?: string
  text?: string
  /** "Confirm" and "Cancel" when not given. */
  confirm?: string
  cancel?: string
  isDestructive?: boolean
}

/** True when the user agreed; false when he cancelled or tapped outside. */
export const confirmAlert = ({ title, text, confirm, cancel, isDestructive }: Question): Promise<boolean> =>
  new Promise((resolve) => {
    const no = { text: cancel ?? t('commons.cancel'), style: 'cancel', onPress: () => resolve(false) } as const
    const yes = { text: confirm ?? t('commons.confirm'), onPress: () => resolve(true) }
    showAlert(title ?? null, text, [no, isDestructive ? { ...yes, style: 'destructive' } : yes], {
      cancelable: true,
      onDismiss: () => resolve(false),
    })
  })
