import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'
import Svg, { G, Line, Text as SvgText } from 'react-native-svg'

import { AppColors } from '../../core/style/AppColors'
import { TextSizes } from '../../core/style/TextSizes'
import { labelledPoints, labelWidth, type Plot } from './createPlot'
import { type TouchedPoint, TouchLayer } from './TouchLayer'

export interface ChartAxis {
  /** From the bottom up; `at` is a part of the height. */
  ticks: { at: number; label: string }[]
  color: string
  /** The labels begin at the chart's edge, in place of ending at the grid. */
  isFromEdge?: boolean
}

type Props = {
  plot: Plot
  /** What a screen reader says. */
  label: string
  leftAxis: ChartAxis
  rightAxis?: ChartAxis
  /** Of all points; as many are shown as fit. */
  pointLabels: string[]
  /** What is drawn for the touched point; a chart without it doesn't answer to touch. */
  touched?: TouchedPoint
  /** The series, drawn with the plot; none while they aren't known. */
  children: ReactNode
}

/** A finger's breadth of the axis for each label. */
const LEAST_DISTANCE = 16

/** Axes and grid with the series on top. Under a moving finger only the touched point is drawn anew. */
export function Chart({ plot, label, leftAxis, rightAxis, pointLabels, touched, children }: Props) {
  const { width, height, left, right } = plot
  return (
    <View role="img" aria-label={label} style={{ width, height }}>
      <Svg width={width} height={height} style={StyleSheet.absoluteFill}>
        {leftAxis.ticks.map(({ at }) => (
          <Line
            key={at}
            x1={left}
            x2={width - right}
            y1={plot.y(at)}
            y2={plot.y(at)}
            stroke={AppColors.LIGHT_GRAY_SEPARATOR}
          />
        ))}
        <AxisLabels
          plot={plot}
          axis={leftAxis}
          x={leftAxis.isFromEdge ? 0 : left - 6}
          anchor={leftAxis.isFromEdge ? 'start' : 'end'}
        />
        {rightAxis ? <AxisLabels plot={plot} axis={rightAxis} x={width - right + 6} anchor="start" /> : null}
        <G>
          {labelledPoints(plot, pointLabels).map((index) => (
            <SvgText
              key={index}
              x={Math.min(plot.x(index), width - labelWidth(pointLabels[index] ?? '') / 2)}
              y={height - 6}
              textAnchor="middle"
              fontSize={TextSizes.TINY}
              fill={AppColors.LABEL_GRAY}
            >
              {pointLabels[index]}
            </SvgText>
          ))}
        </G>
      </Svg>
      {children ? (
        <Animated.View entering={FadeIn.duration(200)} style={StyleSheet.absoluteFill}>
          <Svg width={width} height={height}>
            {children}
          </Svg>
        </Animated.View>
      ) : null}
      {children && touched ? <TouchLayer plot={plot} touched={touched} /> : null}
    </View>
  )
}

type AxisLabelsProps = { plot: Plot; axis: ChartAxis; x: number; anchor: 'start' | 'end' }
function AxisLabels({ plot, axis, x, anchor }: AxisLabelsProps) {
  return axis.ticks
    .filter(({ at }, index) => index === 0 || plot.y(axis.ticks[index - 1]!.at) - plot.y(at) >= LEAST_DISTANCE)
    .map(({ at, label }) => (
      <SvgText key={at} x={x} y={plot.y(at) + 4} textAnchor={anchor} fontSize={TextSizes.TINY} fill={axis.color}>
        {label}
      </SvgText>
    ))
}
