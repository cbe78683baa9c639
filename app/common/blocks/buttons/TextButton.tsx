import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native'

import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { Touchable } from './Touchable'

type Props = {
  title: string
  onPress: () => void
  disabled?: boolean
  /** Of the touch area, which is as wide as the text and a finger high. */
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/** A button that is only its text, for what matters less than the button beside it. */
export const TextButton = ({ title, onPress, disabled, style, textStyle }: Props) => (
  <Touchable disabled={disabled} onPress={onPress} style={[styles.button, disabled && styles.disabled, style]}>
    <Text style={[TextStyles.link, textStyle]}>{title}</Text>
  </Touchable>
)

const styles = StyleSheet.create({
  button: { minWidth: Spacings.TOUCH_TARGET, minHeight: Spacings.TOUCH_TARGET, justifyContent: 'center' },
  disabled: { opacity: 0.4 },
})
