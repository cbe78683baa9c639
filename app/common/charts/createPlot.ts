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

/** Roughly, in the axes' small print. */
export const labelWidth = (label: string) => 7 * label.length + 4 * (label.match(/[\u4E00-\u9FFF]/g)?.length ?? 0)

/** Which points to label: a few, at even distances in which every label has its room. */
export function labelledPoints({ count, step }: Plot, labels: string[]): number[] {
  if (count < 2) return count ? [0] : []
  const room = Math.max(0, ...labels.map(labelWidth)) + 8
  const every = Math.max(1, Math.ceil(count / (count > 7 ? 4 : 3)), Math.ceil(room / step))
  return Array.from({ length: Math.ceil(count / every) }, (_, index) => index * every)
}
