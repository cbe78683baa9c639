/*
 * Puts a chart's figures into words in two ways. `spokenRun` joins the title with the first and
 * the last point into one line of text; without points only the title is left, and a single point
 * is told twice. `PointFigures` lays out one point as a title with its trend and up to three rows,
 * drawn by `Row`. The names and values come as finished texts in `ChartPoint`; only the trend is
 * formatted here.
 */
import { StyleSheet, Text, View } from 'react-native'

import { Spacings } from '../../../core/style/Spacings'
import { TextSizes } from '../../../core/style/TextSizes'
import { TextStyles } from '../../../core/style/TextStyles'
import { NumberFormat } from '../../format/NumberFormat'
import type { ChartPoint } from '../readStatistics'
import { TrendText } from '../TrendText'
import { chartColors } from './chartColors'
import { LineSample } from './LineSample'

type Props = {
  title: string
  point: ChartPoint
  /**
   * Spread into `Row` as it is, so the chart decides whether the earlier period gets a dashed
   * sample.
   */
  previous: { color: string; isDashed?: boolean }
  color: string
  indicatorName?: string
}

/** The first and the last interval, for whoever can't see the chart. */
export const spokenRun = (title: string, points: ChartPoint[]): string =>
  [
    title,
    ...[points[0], points.at(-1)].map(
      (point) => point && `${point.key_text.current}: ${point.label_text.current ?? '-'}`,
    ),
  ]
    .filter(Boolean)
    .join(', ')

/** One interval's figures, for the box beside the finger. */
export function PointFigures({ title, point, color, previous, indicatorName }: Props) {
  // The current row is shown even without a value, as "-". The other two depend on the point: the
  // earlier period needs its `key_text`, the indicator a `compare_value` text that isn't empty.
  const { key_text, label_text, y_trend_value } = point
  return (
    <View style={styles.figures}>
      <View style={styles.head}>
        <Text style={styles.title}>{title}</Text>
        <TrendText value={y_trend_value} text={NumberFormat.trendText(y_trend_value)} style={styles.trend} />
      </View>
      <Row color={color} name={key_text.current} value={label_text.current} />
      {key_text.previous ? <Row {...previous} name={key_text.previous} value={label_text.previous} /> : null}
      {label_text.compare_value ? (
        <>
          <Text style={styles.title}>{indicatorName}</Text>
          <Row color={chartColors.compared} isDashed name={key_text.compare} value={label_text.compare_value} />
        </>
      ) : null}
    </View>
  )
}

type RowProps = { color: string; isDashed?: boolean; name?: string; value?: string }
/**
 * The value is nested in the name's text so that both wrap as one.
 */
const Row = ({ color, isDashed, name, value }: RowProps) => (
  <View style={styles.row}>
    <LineSample width={11} color={color} isDashed={isDashed} />
    <Text style={styles.name}>
      {name ? `${name}: ` : ''}
      <Text style={styles.value}>{value ?? '-'}</Text>
    </Text>
  </View>
)

const styles = StyleSheet.create({
  figures: { gap: Spacings.XXS },
  head: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  title: { ...TextStyles.caption, flexShrink: 1, fontSize: TextSizes.TINY, lineHeight: 15, fontWeight: '700' },
  trend: { fontSize: TextSizes.TINY, lineHeight: 15, fontWeight: '700' },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS },
  name: { ...TextStyles.note, flexShrink: 1 },
  value: { ...TextStyles.strong, fontSize: 12, lineHeight: 18, fontVariant: ['tabular-nums'] },
})
