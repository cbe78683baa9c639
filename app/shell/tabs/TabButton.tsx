import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs'
import { PlatformPressable } from '@react-navigation/elements'
import type { GestureResponderEvent } from 'react-native'

import { pressOf, usePresses } from '../../common/blocks/buttons/presses'

/** The tabs' own button takes no taps that were meant for what lay there before. */
export function TabButton({ onPress, ...props }: BottomTabBarButtonProps) {
  const presses = usePresses({ isOutsideScreens: true })
  return (
    <PlatformPressable
      {...props}
      onPress={(event) => presses.onPress(pressOf(event as GestureResponderEvent), () => onPress?.(event))}
    />
  )
}
