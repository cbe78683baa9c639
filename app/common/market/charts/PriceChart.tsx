/*
 * Draws a line of prices, a dashed one for the period before and, if the criteria ask for it, a
 * dashed one for an economic indicator. Values become heights in two steps: each is turned into a
 * share of its axis, then `plot.y` turns the share into a position. Prices are measured against
 * the left axis, the indicator against the right. The axes are made first because their widths
 * decide how much room the plot has. The same heights serve the lines and the marks under the
 * finger, so the two agree.
 */
import { scaleLinear } from 'd3-scale'
import { line } from 'd3-shape'
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { Circle, G, Path } from 'react-native-svg'

import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import type { TransactionCriteria } from '../../../core/records'
import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { Chart, type ChartAxis } from '../../charts/Chart'
import { createPlot } from '../../charts/createPlot'
import { NumberFormat } from '../../format/NumberFormat'
import { comparisonName } from '../criteria/comparisonName'
import { exactIndicatorText, indicatorAxisText, indicatorOf } from '../indicators'
import { NoRecord } from '../NoRecord'
import type { MarketStatistics } from '../readStatistics'
import { axisWidth, evenTicks } from './axisTicks'
import { chartColors } from './chartColors'
import { ChartLegend } from './ChartLegend'
import { PointFigures, spokenRun } from './PointFigures'

type Props = {
  statistics: MarketStatistics
  criteria: TransactionCriteria
  /** The figures are still those of another place or period. */
  isOld: boolean
}

/**
 * Top of the axis when there is no price to go by, so that the ticks still get labels and nothing
 * is divided by 0.
 */
const FALLBACK_TOP = 30_000

/** Prices over time, against the period before or an economic indicator. */
export function PriceChart({ statistics, criteria, isOld }: Props) {
  const { locale } = useLocalizationContext()
  const { width } = useWindowDimensions()
  const { transactionPriceData: points, yAxis, currency, heading } = statistics
  const indicator = indicatorOf(criteria)
  const indicatorName = indicator && criteria.comparison ? comparisonName(criteria.comparison, true) : undefined

  const top = yAxis.price || FALLBACK_TOP
  const lowest = yAxis.comparison_data_min ?? 0
  const range = yAxis.comparison_data_difference ?? 0
  // Both functions turn a share of `top` back into a price, the reverse of the division in
  // `heightOf`.
  const leftAxis: ChartAxis = {
    color: chartColors.price,
    ticks: evenTicks(
      (part) => NumberFormat.number_to_currency_with_locale_for_charts(top * part, currency, locale),
      (part) => NumberFormat.number_to_currency_w_symbol(Math.round(top * part), currency),
    ),
  }
  // An indicator that never moved has a single value, in the middle.
  const rightAxis: ChartAxis | undefined = indicator && {
    color: AppColors.GRAY_FOR_TEXT2,
    ticks: range
      ? evenTicks(
          (part) => indicatorAxisText(lowest + part * range, indicator, locale),
          (part) => exactIndicatorText(lowest + part * range, indicator),
        )
      : [{ at: 0.5, label: yAxis.comparison_data_min == null ? '' : indicatorAxisText(lowest, indicator, locale) }],
  }
  const plot = createPlot(points.length, {
    width: width - 2 * Spacings.L,
    height: 300,
    left: axisWidth(leftAxis),
    right: axisWidth(rightAxis),
    top: 20,
    bottom: 24,
    sideMargin: 10,
  })
  // With a `lowest` of 2 and a `range` of 4, the value 3 becomes 0.25. With a range of 0, d3 gives
  // 0.5, which matches the single tick in the middle.
  const comparedPart = scaleLinear([lowest, lowest + range], [0, 1])
  // A price of 0 counts as no price and gets no height. With a `top` of 30,000, a price of 15,000
  // is placed at the share 0.5.
  const heightOf = (price: number | undefined) => (price ? plot.y(price / top) : undefined)
  // Unlike a price, an indicator may be 0, so only `undefined` counts as missing.
  const comparedHeightOf = (value: number | undefined) =>
    value === undefined || !indicator ? undefined : plot.y(comparedPart(value))

  // The three lists keep the order and length of `points`, missing values included, since `marks`
  // reads them by index.
  const current = points.map(({ y }) => heightOf(y))
  const previous = points.map(({ prev_y }) => heightOf(prev_y))
  const compared = points.map(({ compare_y }) => comparedHeightOf(compare_y))
  // The legend shows the dashed sample only if at least one earlier price can be drawn.
  const hasPrevious = previous.some((y) => y !== undefined)

  // Later shapes cover earlier ones, so the current price comes last and stays visible where marks
  // meet.
  const marks = (index: number) => (
    <>
      <Mark x={plot.x(index)} y={compared[index]} color={chartColors.compared} />
      <Mark x={plot.x(index)} y={previous[index]} color={chartColors.compared} />
      <Mark x={plot.x(index)} y={current[index]} color={chartColors.price} />
    </>
  )
  const figures = (index: number) => (
    <PointFigures
      title={heading}
      point={points[index]!}
      color={chartColors.price}
      previous={{ color: chartColors.compared, isDashed: true }}
      indicatorName={indicatorName}
    />
  )
  const asPoints = (heights: (number | undefined)[]) => heights.map((y, index): Point => [plot.x(index), y])

  // While the figures are old, the axes stay, but the lines and the note that there is no record
  // are left out.
  return (
    <View>
      <View style={styles.titles}>
        <Text style={styles.title}>{heading}</Text>
        {indicatorName ? <Text style={styles.indicator}>{indicatorName}</Text> : null}
      </View>
      <Chart
        plot={plot}
        label={spokenRun(heading, points)}
        leftAxis={leftAxis}
        rightAxis={rightAxis}
        pointLabels={points.map(({ x_label }) => x_label)}
        touched={{ marks, figures }}
      >
        {isOld ? null : (
          <>
            <Series
              id="transactionComparison"
              points={asPoints(compared)}
              color={chartColors.compared}
              isDashed
              hasGaps
            />
            <Series id="transactionPreviousPrice" points={asPoints(previous)} color={chartColors.compared} isDashed />
            <Series id="transactionCurrentPrice" points={asPoints(current)} color={chartColors.price} />
          </>
        )}
      </Chart>
      {isOld || yAxis.price ? null : <NoRecord />}
      <ChartLegend
        entries={[
          {
            name: heading,
            samples: [
              { color: chartColors.price },
              ...(hasPrevious ? [{ color: chartColors.compared, isDashed: true }] : []),
            ],
          },
          ...(indicator && criteria.comparison
            ? [
                {
                  name: comparisonName(criteria.comparison),
                  samples: [{ color: chartColors.compared, isDashed: true }],
                },
              ]
            : []),
        ]}
      />
    </View>
  )
}

type Point = [x: number, y: number | undefined]
type SeriesProps = {
  id: string
  points: Point[]
  color: string
  isDashed?: boolean
  /** The line breaks off where a value is missing; else it runs on to the next. */
  hasGaps?: boolean
}

function Series({ id, points, color, isDashed, hasGaps }: SeriesProps) {
  const known = points.filter((point): point is [number, number] => point[1] !== undefined)
  if (known.length === 0) return null
  // For the heights 50, none and 80, the full list makes d3 break off at the second point, while
  // `known` gives one line from the first to the third. `defined` is asked before `y`, so the `!`
  // meets no missing value.
  const path = line<Point>()
    .defined(([, y]) => y !== undefined)
    .y(([, y]) => y!)
  // A line through a single point can't be seen, so a lone value gets a larger dot.
  return (
    <G>
      <Path
        testID={`${id}Line`}
        d={path(hasGaps ? points : known) ?? undefined}
        stroke={color}
        strokeWidth={2}
        strokeLinejoin="round"
        strokeDasharray={isDashed ? '5.5' : undefined}
        fill="none"
      />
      <G testID={`${id}Scatter`}>
        {known.map(([x, y]) => (
          <Circle key={x} cx={x} cy={y} r={known.length === 1 ? 4 : 2} fill={color} />
        ))}
      </G>
    </G>
  )
}

const Mark = ({ x, y, color }: { x: number; y: number | undefined; color: string }) =>
  y === undefined ? null : <Circle cx={x} cy={y} r={6} fill={AppColors.WHITE} stroke={color} strokeWidth={3} />

const styles = StyleSheet.create({
  titles: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacings.M },
  title: { ...TextStyles.strong, color: chartColors.price },
  indicator: { ...TextStyles.caption, flexShrink: 1, textAlign: 'right' },
})
