import { Text as PlainText, type TextProps } from 'react-native'

import { pressOf, usePresses } from './presses'

/** A text to tap, also within another, where no other control can stand. */
export function PressableText({ onPress, ...props }: TextProps) {
  const presses = usePresses()
  return (
    <PlainText {...props} onPress={onPress && ((event) => presses.onPress(pressOf(event), () => onPress(event)))} />
  )
}
