import { NumberFormat } from '../../common/format/NumberFormat'

const lengthOf = (value: number | null) => (value === null ? 0 : NumberFormat.number_to_delimited(value).length)

/** A sign that ends a number: what follows are its decimals, or a range's other end. */
const NUMBER_END = /\d\s*[.\-–~～]/

/** Whether the text must stand as typed until the field is left: what follows would otherwise join the number. */
export const hasNumberEnd = (text: string) => NUMBER_END.test(text)

/** The first number's digits, with thousands separators wherever editing has left them. */
const FIRST_NUMBER = /\d(?:[\d,，]|\s(?=\d{3}(?!\d)))*/

/**
 * The first whole number in a field's text, null when it holds no digit. A number longer than the limit (its thousands
 * separators included) is not taken, but a longer one that was there before may stay and be shortened.
 */
export function typedNumber(text: string, previous: number | null, limit: number): number | null {
  // A letter that slipped in between the digits changes nothing.
  if (previous !== null && !hasNumberEnd(text) && text.replace(/\D/g, '') === String(previous)) return previous
  const digits = FIRST_NUMBER.exec(text)?.[0].replace(/\D/g, '')
  const value = digits ? Number(digits) : null
  return lengthOf(value) > Math.max(limit, lengthOf(previous)) ? previous : value
}
