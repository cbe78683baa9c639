/*
 * Shows an arrow and a title in a rounded bar that slides in from above when it is mounted and out
 * again when it is unmounted. Its parent decides when it is there, and the tap goes through
 * Touchable to the given action.
 */
import { StyleSheet, Text } from 'react-native'
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated'

import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { Icon } from '../pictures/Icon'
import { Touchable } from './Touchable'

type Props = {
  title: string
  onPress: () => void
  /** For a way up that leads to nothing new. */
  isQuiet?: boolean
}

/** Floats over the top of a long list, and leads to its newest entries. */
export function TopPill({ title, onPress, isQuiet = false }: Props) {
  // Has to change together with the background: white on the dark quiet one, the dark bar colour
  // on the pale one.
  const color = isQuiet ? AppColors.WHITE : AppColors.NAV_BAR_COLOR
  return (
    <Animated.View entering={FadeInUp.duration(200)} exiting={FadeOutUp.duration(150)}>
      <Touchable onPress={onPress} style={[styles.button, isQuiet && styles.quiet]}>
        <Icon name="arrow-up" size={18} color={color} />
        <Text style={[styles.text, { color }]}>{title}</Text>
      </Touchable>
    </Animated.View>
  )
}

/**
 * Half the height as radius makes the ends full half circles.
 */
const styles = StyleSheet.create({
  button: {
    height: Spacings.TOUCH_TARGET,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.XS,
    paddingHorizontal: Spacings.L,
    borderRadius: Spacings.TOUCH_TARGET / 2,
    backgroundColor: '#FFF6D6',
    boxShadow: '0 2px 8px #0D1F3833',
  },
  quiet: { backgroundColor: '#5B6470' },
  text: { ...TextStyles.body, fontWeight: '600' },
})
