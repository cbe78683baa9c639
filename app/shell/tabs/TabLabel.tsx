import { StyleSheet } from 'react-native'

import { FittingText } from '../../common/blocks/texts/FittingText'
import { TextSizes } from '../../core/style/TextSizes'

/** Five of them share a line, which has no room for text much larger than usual. */
export const TabLabel = ({ color, children }: { color: string; children: string }) => (
  <FittingText maxFontSizeMultiplier={1.3} style={[styles.label, { color }]}>
    {children}
  </FittingText>
)

const styles = StyleSheet.create({
  label: { fontFamily: 'System', fontSize: TextSizes.TINY, lineHeight: 14, fontWeight: '500', textAlign: 'center' },
})
