/*
 * Draws one line of the chart's legend: a coloured square, a label and a value. The short kind
 * sits beside the ring, with small text that does not grow with the user's font setting. The other
 * two kinds are for the full list and leave label and value to LabelledValue.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'

import { LabelledValue } from '../../common/blocks/texts/LabelledValue'
import { AppColors } from '../../core/style/AppColors'
import { TextSizes } from '../../core/style/TextSizes'
import { TextStyles } from '../../core/style/TextStyles'

/**
 * Windows below this width get smaller text here and a narrower ring in the chart; 350 itself is
 * not narrow.
 */
export const NARROW = 350

type Props = {
  label: string
  value: string
  /** That stands for it in the chart. */
  color?: string
  /** Beside the chart, or in the list below it. */
  kind?: 'short' | 'series' | 'part'
}

/**
 * Each kind other than short is also the name of a style, so a new kind needs one. Without a
 * colour the square is unpainted but keeps its place, so parts line up with their series.
 */
export function LegendRow({ label, value, color, kind = 'short' }: Props) {
  const isNarrow = useWindowDimensions().width < NARROW
  return (
    <View style={[styles.row, kind !== 'short' && styles.roomy]}>
      <View style={[styles.square, { backgroundColor: color }]} />
      {kind === 'short' ? (
        <>
          {/* The list below says the same as large as the user wants. */}
          <Text maxFontSizeMultiplier={1} style={[styles.short, isNarrow && styles.small, styles.label]}>
            {label}
          </Text>
          <Text maxFontSizeMultiplier={1} style={[styles.short, isNarrow && styles.small, styles.number]}>
            {value}
          </Text>
        </>
      ) : (
        <LabelledValue label={label} value={value} labelStyle={styles[kind]} valueStyle={styles[kind]} />
      )}
    </View>
  )
}

/**
 * Where styles are combined, the later one wins, so small has to follow short to change its font
 * size.
 */
const styles = StyleSheet.create({
  row: { minHeight: 26, flexDirection: 'row', alignItems: 'center', gap: 6 },
  roomy: { minHeight: 30 },
  square: { width: 10, height: 10, borderRadius: 3 },
  label: { flex: 1 },
  number: { fontVariant: ['tabular-nums'] },
  short: { ...TextStyles.note, lineHeight: 13, color: AppColors.GRAY_FOR_TEXT_DEFAULT },
  small: { fontSize: TextSizes.TINY },
  series: TextStyles.strong,
  part: TextStyles.secondary,
})
