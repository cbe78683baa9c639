/*
 * Draws the number of sales per interval as bars, in pairs when the period before had sales too.
 * Counts are divided by the top of the axis and placed by `plot.y`. `barsAt` draws the bars of one
 * interval both at rest and, in other colours, under the finger, so the two cover each other
 * exactly. While the figures are old, the bars are left out.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { G, Rect } from 'react-native-svg'

import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { Chart } from '../../charts/Chart'
import { createPlot } from '../../charts/createPlot'
import { NumberFormat } from '../../format/NumberFormat'
import { NoRecord } from '../NoRecord'
import type { MarketStatistics } from '../readStatistics'
import { countTicks } from './axisTicks'
import { chartColors } from './chartColors'
import { ChartLegend } from './ChartLegend'
import { PointFigures, spokenRun } from './PointFigures'

type Props = {
  statistics: MarketStatistics
  isOld: boolean
}

/**
 * Keeps the axis and the divisions by `top` working when nothing was sold.
 */
const FALLBACK_TOP = 5
const WIDEST_BAR = 50

/** How many flats were sold over time, each interval beside that of the period before. */
export function VolumeChart({ statistics, isOld }: Props) {
  const { t } = useLocalizationContext()
  const { width } = useWindowDimensions()
  const { transactionCountData: points, yAxis } = statistics
  const top = yAxis.transaction_count_overall_max || FALLBACK_TOP
  // `Number` makes a missing maximum `NaN`, which isn't above 0, so the chart then shows single
  // bars.
  const hasPrevious = Number(yAxis.transaction_count_previous_max) > 0
  // The margin also limits the bars: two intervals allow at most 2 * 60 * 0.8 = 96 for a pair,
  // three or more allow 64.
  const sideMargin = points.length > 2 ? 40 : 60
  const plot = createPlot(points.length, {
    width: width - 2 * Spacings.L,
    height: 300,
    left: top > 1000 ? 40 : 25,
    right: 0,
    top: 20,
    bottom: 24,
    sideMargin,
  })

  // Side by side, with a little room to the next interval.
  const room = points.length > 1 ? Math.min(plot.step, 2 * sideMargin) * 0.8 : 2 * WIDEST_BAR
  // With a step of 30, `room` is 24: two bars of 12 or one of 24. A single interval has a room of
  // 100, so its bars are 50 wide either way.
  const barWidth = Math.min(hasPrevious ? room / 2 : room, WIDEST_BAR)
  const barsAt = (index: number, color: string, previousColor: string) => {
    const { y, prev_y } = points[index]!
    // With `x` at 100 and bars 12 wide, a pair covers 88 to 100 and 100 to 112, a bar alone 94 to
    // 106.
    const x = plot.x(index)
    return (
      <>
        <Bar x={hasPrevious ? x - barWidth : x - barWidth / 2} {...heightFrom(y)} width={barWidth} color={color} />
        {hasPrevious ? <Bar x={x} {...heightFrom(prev_y)} width={barWidth} color={previousColor} /> : null}
      </>
    )
  }
  // A rectangle is placed by its upper edge and y grows downwards, so the height is the distance
  // from the count down to the base line. A missing count is taken as 0, and `Bar` draws nothing
  // for it.
  const heightFrom = (count = 0) => ({ y: plot.y(count / top), height: plot.y(0) - plot.y(count / top) })

  const name = t('transactions.chart.volume')
  return (
    <View>
      <Text style={styles.title}>{name}</Text>
      <Chart
        plot={plot}
        label={spokenRun(name, points)}
        leftAxis={{
          color: AppColors.LABEL_GRAY,
          isFromEdge: true,
          ticks: countTicks(top, (count) => NumberFormat.number_to_delimited(count)),
        }}
        pointLabels={points.map(({ x_label }) => x_label)}
        touched={{
          marks: (index) => barsAt(index, chartColors.count, chartColors.previousCount),
          figures: (index) => (
            <PointFigures
              title={t('transactions.chart.volume_short')}
              point={points[index]!}
              color={chartColors.count}
              previous={{ color: chartColors.previousCount }}
            />
          ),
        }}
      >
        {isOld
          ? null
          : points.map((point, index) => (
              <G key={point.x_label}>{barsAt(index, chartColors.countAtRest, chartColors.previousCountAtRest)}</G>
            ))}
      </Chart>
      {isOld || yAxis.transaction_count_overall_max ? null : <NoRecord />}
      <ChartLegend
        entries={[
          {
            name,
            samples: [{ color: chartColors.count }, ...(hasPrevious ? [{ color: chartColors.previousCount }] : [])],
          },
        ]}
      />
    </View>
  )
}

type BarProps = { x: number; y: number; width: number; height: number; color: string }
const Bar = ({ color, ...place }: BarProps) => (place.height > 0 ? <Rect {...place} fill={color} /> : null)

const styles = StyleSheet.create({ title: { ...TextStyles.strong, color: chartColors.price } })
