import { StyleSheet, Text, View } from 'react-native'

import { Spacings } from '../core/style/Spacings'
import { TextStyles } from '../core/style/TextStyles'
import { useAreFiguresStacked } from '../core/style/useTextRoom'
import { PriceHint } from './blocks/PriceHint'

type Props = {
  label: string
  /** Explains the label when that is tapped. */
  hint?: string
  value: string
  /** Of the card's width. */
  share: number
  /** Room for as many lines, so that the values of a card begin side by side. */
  lines?: number
}

/** One of the figures of a `BuildingCard`. */
export const CardFigure = ({ label, hint, value, share, lines = 1 }: Props) => (
  <View style={useAreFiguresStacked() ? styles.wrapping : { flex: share }}>
    {hint ? <PriceHint label={label} hint={hint} style={styles.label} /> : <Text style={styles.label}>{label}</Text>}
    <Text style={[styles.value, { minHeight: lines * LINE_HEIGHT }]}>{value}</Text>
  </View>
)

const LINE_HEIGHT = 18

const styles = StyleSheet.create({
  wrapping: { flexGrow: 1 },
  label: { ...TextStyles.note, flexGrow: 1 },
  value: { ...TextStyles.strong, marginTop: Spacings.XS, fontSize: 13, lineHeight: LINE_HEIGHT },
})
