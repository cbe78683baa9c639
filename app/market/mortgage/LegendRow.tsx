import { StyleSheet, Text, View } from 'react-native'

import { FittingText } from '../../common/blocks/texts/FittingText'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

type Props = {
  label: string
  value: string
  /** That stands for it in the chart. */
  color?: string
  /** Beside the chart, or in the list below it. */
  kind?: 'short' | 'series' | 'part'
}

export const LegendRow = ({ label, value, color, kind = 'short' }: Props) => (
  <View style={[styles.row, kind !== 'short' && styles.roomy]}>
    <View style={[styles.square, { backgroundColor: color }]} />
    {kind === 'short' ? (
      <>
        <View style={styles.shortLabel}>
          <FittingText style={styles.short}>{label}</FittingText>
        </View>
        <View style={styles.shortValue}>
          <FittingText style={[styles.short, styles.number]}>{value}</FittingText>
        </View>
      </>
    ) : (
      <>
        <Text style={[styles[kind], styles.label]}>{label}</Text>
        <Text style={[styles[kind], styles.number]}>{value}</Text>
      </>
    )}
  </View>
)

const styles = StyleSheet.create({
  row: { minHeight: 26, flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  roomy: { minHeight: 30 },
  square: { width: 10, height: 10, borderRadius: 3 },
  label: { flex: 1 },
  shortLabel: { flex: 1 },
  shortValue: { flex: 1, alignItems: 'flex-end' },
  number: { fontVariant: ['tabular-nums'] },
  short: { ...TextStyles.caption, color: AppColors.GRAY_FOR_TEXT_DEFAULT },
  series: TextStyles.strong,
  part: TextStyles.secondary,
})
