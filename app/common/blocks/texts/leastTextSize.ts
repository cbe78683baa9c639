import { StyleSheet, type TextProps } from 'react-native'

const SHARE = 0.6
/** Of a text that names none. */
const USUAL_SIZE = 14

/** How small a text may get to fit: a part of its size on a phone with the usual text, however much it is enlarged. */
export const leastTextSize = ({ style, minimumFontScale = SHARE }: TextProps): number =>
  minimumFontScale * (StyleSheet.flatten(style)?.fontSize ?? USUAL_SIZE)
