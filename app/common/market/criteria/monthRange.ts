import { AppConfig } from '../../../core/config/AppConfig'
import { TextHelpers } from '../../format/TextHelpers'

const { DEFAULT_START_DATE, DEFAULT_END_DATE } = AppConfig.transactions

export const FIRST_YEAR = DEFAULT_START_DATE.getFullYear()
export const YEARS = Array.from(
  { length: DEFAULT_END_DATE.getFullYear() - FIRST_YEAR + 1 },
  (_, index) => FIRST_YEAR + index,
)

/** From the first day of a month to the last day of a month, as far as chosen. */
export interface MonthRange {
  start_date: Date | null
  end_date: Date | null
}
export type RangeSide = keyof MonthRange
type RangeError = 'set_earlier_error' | 'out_of_range'

/** A range being chosen, and what its two fields say: half-typed, they differ from it. */
export interface RangeDraft {
  range: MonthRange
  texts: Record<RangeSide, string>
}

export const firstDay = (year: number, month: number) => new Date(year, month, 1)
const lastDay = (year: number, month: number) => new Date(year, month + 1, 0)

export const draftOf = ({ start_date, end_date }: MonthRange): RangeDraft => ({
  range: { start_date, end_date },
  texts: {
    start_date: TextHelpers.year_month_format(start_date),
    end_date: TextHelpers.year_month_format(end_date),
  },
})

/** "03/2024" as the first or the last day of that month; a year of two digits is one of the last century. */
export function readMonth(text: string, side: RangeSide): Date | null {
  const pieces = text
    .replace(/[^\d/]/g, '')
    .split('/')
    .filter(Boolean)
  const [month, year] = pieces.map(Number)
  if (pieces.length !== 2 || !month || month > 12 || year === undefined) return null
  const fullYear = year < 100 ? 1900 + year : year
  return (side === 'start_date' ? firstDay : lastDay)(fullYear, month - 1)
}

const isAvailable = (date: Date | null): date is Date =>
  date !== null && date >= DEFAULT_START_DATE && date <= DEFAULT_END_DATE

export function rangeError({ range, texts }: RangeDraft, side: RangeSide): RangeError | undefined {
  if (!texts[side]) return undefined
  const date = readMonth(texts[side], side)
  const [start, end] = side === 'start_date' ? [date, range.end_date] : [range.start_date, date]
  if (start && end && end < start) return 'set_earlier_error'
  return isAvailable(date) ? undefined : 'out_of_range'
}

/** Without one character or a run of them, but with nothing new. */
function isShortened(before: string, after: string): boolean {
  if (after.length >= before.length) return false
  let same = 0
  while (same < after.length && before[same] === after[same]) same++
  return before.endsWith(after.slice(same))
}

/** The slash comes by itself, except where it has just been deleted. */
export function withTyped(draft: RangeDraft, side: RangeSide, text: string): RangeDraft {
  const lacksSlash = /^\d{3,}$/.test(text) && !isShortened(draft.texts[side], text)
  const typed = lacksSlash ? `${text.slice(0, 2)}/${text.slice(2)}` : text
  return { ...draft, texts: { ...draft.texts, [side]: typed } }
}

/** A field that is left empty gets its month back; one that can't be read stays as it is, to be put right. */
export function withFieldLeft(draft: RangeDraft, side: RangeSide): RangeDraft {
  const text = draft.texts[side]
  if (!text) return { ...draft, texts: { ...draft.texts, [side]: draftOf(draft.range).texts[side] } }
  const date = readMonth(text, side)
  return isAvailable(date) ? draftOf({ ...draft.range, [side]: date }) : draft
}

/** The first tap starts a new range, the second one ends it, on whichever side. */
export function withMonthTapped(
  { range: { start_date, end_date } }: RangeDraft,
  year: number,
  month: number,
): RangeDraft {
  const first = firstDay(year, month)
  if (!start_date || end_date) return draftOf({ start_date: first, end_date: null })
  return first < start_date
    ? draftOf({ start_date: first, end_date: lastDay(start_date.getFullYear(), start_date.getMonth()) })
    : draftOf({ start_date, end_date: lastDay(year, month) })
}

/** What can be confirmed: also counts the field that is still being typed in. */
export function finishedRange(draft: RangeDraft): MonthRange | undefined {
  const { texts, range } = draft
  const isWhole = range.start_date && range.end_date && texts.start_date && texts.end_date
  if (!isWhole || rangeError(draft, 'start_date') || rangeError(draft, 'end_date')) return undefined
  return { start_date: readMonth(texts.start_date, 'start_date'), end_date: readMonth(texts.end_date, 'end_date') }
}

export type MonthState = 'chosen' | 'inside' | 'unavailable' | 'plain'

export function monthState({ start_date, end_date }: MonthRange, year: number, month: number): MonthState {
  const first = firstDay(year, month)
  const isIn = (date: Date | null) => date?.getFullYear() === year && date.getMonth() === month
  if (isIn(start_date) || isIn(end_date)) return 'chosen'
  if (start_date && end_date && first > start_date && first < end_date) return 'inside'
  return first > DEFAULT_END_DATE ? 'unavailable' : 'plain'
}
