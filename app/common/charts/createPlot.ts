import { scaleLinear } from 'd3-scale'

export interface PlotSize {
  width: number
  height: number
  /** Room for the axes. */
  left: number
  right: number
  top: number
  bottom: number
  /** Between the axes and the outermost points. */
  sideMargin: number
}

export type Plot = ReturnType<typeof createPlot>

/** Where a chart's points lie: evenly from left to right, and at a part of the height. A single one stands in the middle. */
export function createPlot(count: number, size: PlotSize) {
  const { width, height, left, right, top, bottom, sideMargin } = size
  const x = scaleLinear([0, count - 1], [left + sideMargin, width - right - sideMargin])
  const y = scaleLinear([0, 1], [height - bottom, top])
  return { ...size, count, x: (index: number) => x(index), y: (part: number) => y(part), step: x(1) - x(0) }
}

/** Which points to label, so that the labels keep their distance. */
export function labelledPoints(count: number): number[] {
  const step = Math.max(1, Math.ceil(count / (count > 7 ? 4 : 3)))
  return Array.from({ length: Math.ceil(count / step) }, (_, index) => index * step)
}
