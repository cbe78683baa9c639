import type { ChartAxis } from '../../charts/Chart'

const TICK_PARTS = [0, 0.2, 0.4, 0.6, 0.8, 1]

/** At even heights. Where short texts can't tell the steps apart, the exact ones stand. */
export function evenTicks(textAt: (part: number) => string, exactTextAt = textAt): ChartAxis['ticks'] {
  const labels = TICK_PARTS.map(textAt)
  const isClear = new Set(labels).size === labels.length
  return TICK_PARTS.map((at, index) => ({ at, label: isClear ? labels[index]! : exactTextAt(at) }))
}

/** Only whole numbers of sales, each once. */
export const countTicks = (top: number, textOf: (count: number) => string): ChartAxis['ticks'] =>
  [...new Set(TICK_PARTS.map((part) => Math.trunc(top * part + 1e-9)))].map((count) => ({
    at: count / top,
    label: textOf(count),
  }))

const widthOf = (label: string) => {
  const count = (pattern: RegExp) => label.match(pattern)?.length ?? 0
  return 7.8 * count(/[A-Za-z0-9]/g) + 12 * count(/[%\u4E00-\u9FFF]/g) + 4 * count(/[-.]/g) + 16
}
/** The room that an axis needs beside the chart. */
export const axisWidth = (axis: ChartAxis | undefined): number =>
  Math.max(16, ...(axis?.ticks ?? []).map(({ label }) => widthOf(label)))
