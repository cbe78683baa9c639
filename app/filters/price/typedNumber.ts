import { NumberFormat } from '../../common/format/NumberFormat'

const lengthOf = (value: number | null) => (value === null ? 0 : NumberFormat.number_to_delimited(value).length)

/**
 * The whole number in a field's text, null when it holds no digit. A number longer than the limit (its thousands
 * separators included) is not taken, but a longer one that was there before may stay and be shortened.
 */
export function typedNumber(text: string, previous: number | null, limit: number): number | null {
  const digits = text.replace(/\D/g, '')
  const value = digits ? Number(digits) : null
  return lengthOf(value) > Math.max(limit, lengthOf(previous)) ? previous : value
}
