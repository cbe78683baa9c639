import { StyleSheet, Text, type TextProps, useWindowDimensions } from 'react-native'

import { Spacings } from '../../../core/style/Spacings'
import { TextSizes } from '../../../core/style/TextSizes'
import { textLines, widthsOfText } from './textLines'

/** The margins at both sides, and a sign beside the figure. */
const AROUND = 3 * Spacings.L

type Props = Omit<TextProps, 'children'> & {
  children: string
  /** Its own width; nearly the window's when not given. */
  room?: number
}

/** Figures that break at their spaces only, and get smaller where the longest number has no room on a line. */
export function FigureText({ children: text, room, style, ...props }: Props) {
  const { width, fontScale } = useWindowDimensions()
  const { fontSize = TextSizes.BODY } = StyleSheet.flatten(style) ?? {}
  const roomForLetters = (room ?? width - AROUND) / fontScale
  const fitting = Math.min(fontSize, roomForLetters / widthsOfText(text).broken)
  return (
    <Text {...props} style={[style, fitting < fontSize && { fontSize: fitting }]}>
      {textLines(text, roomForLetters / fitting)}
    </Text>
  )
}
