/*
 * Draws prices as a line with a dot for each, in the order given. The highest price sets the top
 * of the scale, and both the axis texts and the heights of the points are taken as parts of that
 * top, so they agree.
 */
import { line } from 'd3-shape'
import { useWindowDimensions } from 'react-native'
import { Circle, Path } from 'react-native-svg'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { Chart, type ChartAxis } from '../charts/Chart'
import { createPlot } from '../charts/createPlot'
import { NumberFormat } from '../format/NumberFormat'
import { axisWidth, evenTicks } from '../market/charts/axisTicks'

const STEP = 10_000

type Props = { title: string; prices: readonly number[]; currency: string }

/** How a flat's price per area went from one sale to the next. */
export function UnitPriceTrend({ title, prices, currency }: Props) {
  const { locale } = useLocalizationContext()
  const { width } = useWindowDimensions()
  // Rounds up to a whole step, so no price lies above the scale: a highest price of 23,400 gives
  // 30,000, and 20,000 stays 20,000.
  const top = Math.ceil(Math.max(...prices) / STEP) * STEP
  const leftAxis: ChartAxis = {
    color: AppColors.LABEL_GRAY,
    ticks: evenTicks(
      (part) => NumberFormat.number_to_currency_with_locale_for_charts(Math.trunc(top * part), currency, locale),
      (part) => NumberFormat.number_to_currency_w_symbol(Math.trunc(top * part), currency),
    ),
  }
  const plot = createPlot(prices.length, {
    width: width - 2 * Spacings.L,
    height: 150,
    left: axisWidth(leftAxis),
    right: 0,
    top: 8,
    bottom: 24,
    sideMargin: 10,
  })
  // Heights are given as a part of the top: 23,400 of 30,000 is 0.78.
  const points = prices.map((price, index): [number, number] => [plot.x(index), plot.y(price / top)])
  return (
    <Chart plot={plot} label={title} leftAxis={leftAxis} pointLabels={[]}>
      <Path d={line()(points) ?? undefined} stroke={AppColors.NAV_BAR_COLOR} strokeWidth={2} fill="none" />
      {points.map(([x, y]) => (
        <Circle key={x} cx={x} cy={y} r={3} fill={AppColors.NAV_BAR_COLOR} />
      ))}
    </Chart>
  )
}
