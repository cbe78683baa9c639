import { NumberFormat } from '../../common/format/NumberFormat'

export type Bound = 'minimum' | 'maximum'
/** The two ends of a range in a record's own unit; null is no bound. */
export type Bounds = [minimum: number | null, maximum: number | null]

/** What the two fields hold (null is no bound) and where the slider's thumbs stand, as positions among the options. */
export interface Range {
  minimum: number | null
  maximum: number | null
  low: number
  high: number
}

/** The stops of the slider: ascending, with 0 for no minimum in front and Infinity for no maximum at the end. */
export function rangeOptions(values: readonly number[] = []): number[] {
  return [...new Set([...(values[0] === 0 ? [] : [0]), ...values, Infinity])]
}

const atOrBelow = (value: number, options: readonly number[]) =>
  options.indexOf(NumberFormat.findClosestOrLowerNumberInArray(options, value))

const atOrAbove = (value: number, options: readonly number[]) =>
  options.indexOf(NumberFormat.findClosestOrHigherNumberInArray(options, value))

/** The thumbs span the options around the bounds. */
export const rangeOf = (minimum: number | null, maximum: number | null, options: readonly number[]): Range => ({
  minimum: minimum || null,
  maximum: maximum || null,
  low: minimum ? atOrBelow(minimum, options) : 0,
  high: maximum ? atOrAbove(maximum, options) : options.length - 1,
})

/** The bounds that two positions stand for. */
const rangeAt = (low: number, high: number, options: readonly number[]): Range => ({
  minimum: low === 0 ? null : options[low]!,
  maximum: high === options.length - 1 ? null : options[high]!,
  low,
  high,
})

/** Where the minimum is above the maximum, the bound typed last stays and the other moves to the next option. */
export function inOrder(range: Range, typed: Bound, options: readonly number[]): Range {
  const { minimum, maximum } = range
  if (!minimum || !maximum || minimum <= maximum) return range
  if (typed === 'minimum') {
    const low = atOrBelow(minimum, options)
    return { ...rangeAt(low, low + 1, options), minimum }
  }
  const high = atOrAbove(maximum, options)
  return { ...rangeAt(high - 1, high, options), maximum }
}

/** Puts a typed bound right once its field is left. */
export function leaveField(range: Range, left: Bound, options: readonly number[]): Range {
  const { minimum, maximum } = range
  const last = options.length - 1
  // A city may have no options of its own; then every typed bound is as good as another.
  const hasOptions = last > 1
  if (hasOptions && left === 'minimum' && minimum && minimum > options[last - 1]!)
    return rangeAt(last - 1, last, options)
  if (hasOptions && left === 'maximum' && maximum && maximum < options[1]!) return rangeAt(0, 1, options)

  const ordered = inOrder(range, left, options)
  if (ordered !== range) return ordered
  const { low, high } = rangeOf(minimum, maximum, options)
  return left === 'minimum' ? { ...range, minimum: minimum || null, low } : { ...range, maximum: maximum || null, high }
}

/** The dragged thumb stays where it is put; the other gives way. */
export function dragThumb(range: Range, thumb: 'low' | 'high', position: number, options: readonly number[]): Range {
  const last = options.length - 1
  if (thumb === 'low') {
    const low = Math.min(position, last - 1)
    return rangeAt(low, Math.max(range.high, low + 1), options)
  }
  const high = Math.max(position, 1)
  return rangeAt(Math.min(range.low, high - 1), high, options)
}

/** Like `dragThumb`, but a bound whose own thumb stays keeps its value, also between two options. */
export function moveThumb(range: Range, thumb: 'low' | 'high', position: number, options: readonly number[]): Range {
  const next = dragThumb(range, thumb, position, options)
  if (thumb === 'low') return next.high === range.high ? { ...next, maximum: range.maximum } : next
  return next.low === range.low ? { ...next, minimum: range.minimum } : next
}
