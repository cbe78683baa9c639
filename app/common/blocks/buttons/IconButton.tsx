/*
 * Makes a lone icon tappable in a square of TOUCH_TARGET, however small the icon itself is drawn.
 * Presses go through Touchable, and so through the same double tap filter as the other buttons.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

import { Spacings } from '../../../core/style/Spacings'
import { Icon, type IconName } from '../pictures/Icon'
import { Touchable } from './Touchable'

type Props = {
  icon: IconName
  /** What a screen reader says. */
  label: string
  onPress: () => void
  size?: number
  color?: string
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

export const IconButton = ({ icon, label, onPress, size, color, disabled, style }: Props) => (
  <Touchable
    aria-label={label}
    disabled={disabled}
    onPress={onPress}
    style={[styles.button, disabled && styles.disabled, style]}
  >
    <Icon name={icon} size={size} color={color} />
  </Touchable>
)

/**
 * The caller's style is applied after these, so it can change the square or the fading.
 */
const styles = StyleSheet.create({
  button: {
    width: Spacings.TOUCH_TARGET,
    height: Spacings.TOUCH_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disabled: { opacity: 0.3 },
})
