/*
 * Draws a small line of prices over a fading fill, without axes or labels and hidden from screen
 * readers.
 */
import { area, line } from 'd3-shape'
import { useId } from 'react'
import Svg, { Circle, Defs, LinearGradient, Path, Stop } from 'react-native-svg'

import { createPlot } from '../../charts/createPlot'
import { chartColors } from './chartColors'

const SIZE = { width: 100, height: 60, left: 0, right: 0, top: 2, bottom: 0, sideMargin: 10 }

/** The run of prices at a glance. */
export function PriceSketch({ prices, top }: { prices: (number | undefined)[]; top: number }) {
  // Not shared with a hidden screen's sketch, which browsers would take it from.
  const fill = useId()
  const plot = createPlot(prices.length, SIZE)
  // Missing prices and those of 0 are left out, but the others keep the place of their index, so
  // the line runs straight across a gap. `top` is a divisor and must not be 0 when there is a
  // price.
  const points = prices.flatMap((price, index): [number, number][] =>
    price ? [[plot.x(index), plot.y(price / top)]] : [],
  )
  // One point makes no visible line or area, so a dot is drawn for it.
  const only = points.length === 1 ? points[0] : undefined
  return (
    <Svg aria-hidden width={SIZE.width} height={SIZE.height}>
      <Defs>
        <LinearGradient id={fill} x1="0" x2="0" y1="0" y2="1">
          <Stop offset="0" stopColor={chartColors.sketch} stopOpacity={0.5} />
          <Stop offset="1" stopColor="#FFFFFF" stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Path d={area().y0(SIZE.height)(points) ?? undefined} fill={`url(#${fill})`} />
      <Path d={line()(points) ?? undefined} stroke={chartColors.sketch} strokeWidth={1.5} fill="none" />
      {only ? <Circle cx={only[0]} cy={only[1]} r={3} fill={chartColors.sketch} /> : null}
    </Svg>
  )
}
