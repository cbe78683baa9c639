import type { StyleProp, ViewStyle } from 'react-native'

import { pressedLook } from '../../../core/style/pressedLook'
import { Pressable, type PressProps } from './Pressable'

type Props = Omit<PressProps, 'style'> & { style?: StyleProp<ViewStyle> }

/** Anything to tap that is no ready-made button: a row, a card, a tile. It fades under the finger. */
export const Touchable = ({ style, ...props }: Props) => (
  <Pressable role="button" {...props} style={({ pressed }) => (pressed ? [style, pressedLook] : style)} />
)
