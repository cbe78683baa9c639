import { NumberFormat } from '../format/NumberFormat'

/** By how much a figure rose or fell; without a value where one of the two isn't known. */
export interface Trend {
  value?: number
  text: string
}

export function trendOf(previous: number | null | undefined, current: number | null | undefined): Trend {
  const value = NumberFormat.getRelativeChange(previous, current)
  return { value, text: NumberFormat.trendText(value) }
}
