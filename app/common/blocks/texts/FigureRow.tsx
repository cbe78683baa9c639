import { StyleSheet, View } from 'react-native'

import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { LabelledValue } from './LabelledValue'

type Props = {
  label: string
  value: string
  /** Of the value. */
  color?: string
  /** The colour that stands for this figure in the chart beside the rows. */
  chartColor?: string
  /** The value isn't known yet, or is an older one. */
  isFaint?: boolean
}

/** One line of a table of figures: what it is, and at the other end how much. */
export const FigureRow = ({ label, value, color, chartColor, isFaint = false }: Props) => (
  <View style={styles.row}>
    {chartColor ? <View style={[styles.dot, { backgroundColor: chartColor }]} /> : null}
    <LabelledValue
      label={label}
      value={value}
      valueStyle={[TextStyles.strong, color ? { color } : null, isFaint && styles.faint]}
    />
  </View>
)

const styles = StyleSheet.create({
  row: {
    minHeight: Spacings.TOUCH_TARGET,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    paddingVertical: Spacings.S,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
  faint: { opacity: 0.35 },
})
