/** One colour of a legend; values from `from` up to `to`, the last range includes its end. */
export interface Range {
  from: number
  to: number
  colour: string
}

export const NO_DATA_COLOUR = '#b8bcc2'
const RISING = ['#dbe9f6', '#a9cce8', '#6ba6d6', '#3478b8', '#1d3960']
const ONE_VALUE = '#3478b8'
const FALL_TO_RISE = ['#257cd4', '#a9cce8', '#f9cf9b', '#e0703c']
const SHARE_OF_INCOME = ['#6bbf8a', '#c6dd8b', '#f7d774', '#f0a04b', '#d0433a']

export interface Scale {
  ranges: Range[]
  decimals: number
}

/** Ranges with about equally many areas each; changes up and down get colours of their own. */
export function scaleOf(values: number[]): Scale {
  if (values.length === 0) return { ranges: [], decimals: 0 }
  const sorted = [...values].sort((a, b) => a - b)
  const low = quantile(sorted, 0)
  const high = quantile(sorted, 1)
  if (low === high)
    return { ranges: [{ from: low, to: high, colour: ONE_VALUE }], decimals: Number.isInteger(low) ? 0 : 2 }

  const exponent = Math.floor(Math.log10((high - low) / 20))
  const decimals = Math.max(0, -exponent)
  const step = 10 ** exponent
  // Without the inner rounding 0.3 / 0.1 would come out just below 3.
  const rounded = (value: number, round: (steps: number) => number) =>
    Number((round(Number((value / step).toFixed(6))) * step).toFixed(decimals))

  const isChange = low < 0 && high > 0
  const middle = isChange
    ? [
        quantile(
          sorted.filter((value) => value < 0),
          0.5,
        ),
        0,
        quantile(
          sorted.filter((value) => value > 0),
          0.5,
        ),
      ]
    : [0.2, 0.4, 0.6, 0.8].map((share) => quantile(sorted, share))
  const ends = [...middle.map((value) => rounded(value, Math.round)), rounded(high, Math.ceil)]
  return { ranges: rangesUpTo(ends, rounded(low, Math.floor), isChange ? FALL_TO_RISE : RISING), decimals }
}

function rangesUpTo(ends: number[], start: number, colours: string[]): Range[] {
  const ranges: Range[] = []
  let from = start
  ends.forEach((to, i) => {
    if (to > from) ranges.push({ from, to, colour: colours[i] ?? NO_DATA_COLOUR })
    from = Math.max(from, to)
  })
  return ranges
}

/** Rent as a percentage of income: fixed ranges, so that moving the income recolours the areas. */
export const SHARE_OF_INCOME_SCALE: Scale = {
  ranges: rangesUpTo([20, 30, 40, 50, Infinity], 0, SHARE_OF_INCOME),
  decimals: 0,
}

export function colourOf(value: number | undefined, { ranges }: Scale): string {
  if (value === undefined) return NO_DATA_COLOUR
  return (ranges.find(({ to }) => value < to) ?? ranges[ranges.length - 1])?.colour ?? NO_DATA_COLOUR
}

export interface IncomeSteps {
  min: number
  max: number
  step: number
  start: number
}

/** A slider that covers who can and who can't afford these monthly rents, in any currency. */
export function incomeStepsFor(rents: number[]): IncomeSteps {
  const typical =
    quantile(
      [...rents].sort((a, b) => a - b),
      0.5,
    ) || 10000
  const step = 10 ** Math.floor(Math.log10(typical / 4))
  const round = (value: number) => Math.max(step, Math.round(value / step) * step)
  return { min: round(typical / 2), max: round(typical * 10), step, start: round(typical * 3) }
}

function quantile(sorted: number[], share: number): number {
  const position = (sorted.length - 1) * share
  const below = sorted[Math.floor(position)] ?? 0
  const above = sorted[Math.ceil(position)] ?? below
  return below + (above - below) * (position % 1)
}
