import { Alert } from 'react-native'

import { noteAlertAnswer } from './alertAnswers'

export type AlertButton = { text: string; style?: 'default' | 'cancel' | 'destructive'; onPress?: () => void }
export type AlertOptions = { cancelable?: boolean; onDismiss?: () => void }

/** Only with `cancelable` can it be left without choosing a button. */
export function showAlert(
  title: string | null,
  text?: string | null,
  buttons?: AlertButton[],
  options: AlertOptions = {},
): void {
  const noted = buttons?.map((button) => ({
    ...button,
    onPress() {
      noteAlertAnswer()
      button.onPress?.()
    },
  }))
  Alert.alert(title ?? '', text ?? undefined, noted, {
    cancelable: options.cancelable ?? false,
    onDismiss: options.onDismiss,
  })
}

/** The phone draws its alerts itself; the browser needs this mounted once, above everything. */
export const AlertHost = () => null
