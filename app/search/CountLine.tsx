/*
 * Draws a text on one line of fixed height, cut off at its end when too long.
 */
import { StyleSheet, Text } from 'react-native'

import { AppColors } from '../core/style/AppColors'
import { Spacings } from '../core/style/Spacings'
import { TextSizes } from '../core/style/TextSizes'

/** How many results there are, above the first of them. */
export const CountLine = ({ text }: { text: string }) => (
  <Text numberOfLines={1} style={styles.line}>
    {text}
  </Text>
)

/**
 * The line height equals the height, so the single line stands in the vertical middle.
 */
const styles = StyleSheet.create({
  line: {
    height: 40,
    paddingHorizontal: Spacings.L,
    fontSize: TextSizes.BODY,
    lineHeight: 40,
    fontWeight: '600',
    color: AppColors.GRAY_FOR_TEXT_DEFAULT,
  },
})
