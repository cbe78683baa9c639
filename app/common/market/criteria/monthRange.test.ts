/*
 * Checks how a range of months is typed, tapped and confirmed, and how periods are set on
 * criteria. Drafts start from `spring` and go through the functions as values, each step returning
 * the draft for the next. The clock is fixed before the modules load, as they take their date
 * limits at that moment.
 */
import { expect, it, vi } from 'vitest'

// The month in which the app is started is the last one on offer.
vi.hoisted(() => vi.useFakeTimers({ now: new Date(2026, 11, 15), toFake: ['Date'] }))

/**
 * Loaded only now, after the clock is set: the last year and the end date are worked out once, at
 * load.
 */
const { draftOf, finishedRange, monthState, rangeError, readMonth, withFieldLeft, withMonthTapped, withTyped } =
  await import('./monthRange')
const { lastMonths, withAllTime } = await import('./periods')

/**
 * Months count from 0, so this is March to August, from a first day to a last day as `MonthRange`
 * wants it.
 */
const spring = { start_date: new Date(2024, 2, 1), end_date: new Date(2024, 7, 31) }
const textsOf = ({ texts }: ReturnType<typeof draftOf>) => [texts.start_date, texts.end_date]

it('reads a typed month', () => {
  // 97 is below 100 and becomes 1900 + 97.
  expect(readMonth('05/97', 'start_date')).toEqual(new Date(1997, 4, 1))
  // An end is day 0 of the following month, which gives 29 February in a leap year.
  expect(readMonth('02/2024', 'end_date')).toEqual(new Date(2024, 1, 29))
  // No pieces, a month above 12, a month of 0, one piece and three pieces.
  for (const text of ['', '13/2024', '00/2024', '01', '1/2/2024']) expect(readMonth(text, 'start_date')).toBeNull()
})

it('writes the slash while typing, but not where it was just deleted', () => {
  const type = (texts: string[]) =>
    texts.reduce((draft, text) => withTyped(draft, 'start_date', text), draftOf(spring)).texts.start_date
  expect(type(['', '0', '03', '032'])).toBe('03/2')
  // "032" is "03/2" without its slash, so it counts as a deletion and the slash stays away.
  expect(type(['03/2', '032'])).toBe('032')
  expect(type(['03/2', '032', '0320'])).toBe('03/20')
  // Shorter than the "03/2024" before it, yet no deletion: after the shared "0" comes "12024",
  // which the old text doesn't end with.
  expect(type(['012024'])).toBe('01/2024')
})

it('tells what is wrong with a range until it is put right', () => {
  const late = withTyped(draftOf(spring), 'start_date', '09/2024')
  // The typed start is held against the range's August, while the end field still sees the range's
  // March.
  expect([rangeError(late, 'start_date'), rangeError(late, 'end_date')]).toEqual(['set_earlier_error', undefined])
  const left = withFieldLeft(late, 'start_date')
  expect([rangeError(left, 'start_date'), rangeError(left, 'end_date')]).toEqual([
    'set_earlier_error',
    'set_earlier_error',
  ])
  expect(finishedRange(left)).toBeUndefined()
  // "0" can't be read, "01/2" means January 1902, and December 1996 lies one month before the
  // first date.
  for (const text of ['0', '01/2', '12/1996']) {
    expect(rangeError(withTyped(draftOf(spring), 'start_date', text), 'start_date')).toBe('out_of_range')
  }
})

it('counts what is typed before its field is left, and gives an emptied field its month back', () => {
  const typed = withTyped(draftOf(spring), 'end_date', '12/2026')
  expect(finishedRange(typed)).toEqual({ ...spring, end_date: new Date(2026, 11, 31) })
  // December was typed but its field never left, so the range still holds August to give back.
  expect(textsOf(withFieldLeft(withTyped(typed, 'end_date', ''), 'end_date'))).toEqual(['03/2024', '08/2024'])
})

it('takes two taps for a range, in either order', () => {
  // `spring` is whole, so this tap begins anew; month 9 is October.
  const begun = withMonthTapped(draftOf(spring), 2025, 9)
  expect(textsOf(begun)).toEqual(['10/2025', ''])
  expect(finishedRange(begun)).toBeUndefined()
  // June lies before October, so the earlier tap becomes the end and moves to 31 October.
  const endedBefore = withMonthTapped(begun, 2025, 5)
  expect(textsOf(endedBefore)).toEqual(['06/2025', '10/2025'])
  expect(endedBefore.range).toEqual({ start_date: new Date(2025, 5, 1), end_date: new Date(2025, 9, 31) })
  expect(textsOf(withMonthTapped(begun, 2025, 9))).toEqual(['10/2025', '10/2025'])
})

it('marks the months', () => {
  const at = (year: number, month: number) => monthState(spring, year, month)
  expect([at(2024, 1), at(2024, 2), at(2024, 3), at(2024, 7), at(2024, 8)]).toEqual([
    'plain',
    'chosen',
    'inside',
    'chosen',
    'plain',
  ])
  expect(monthState({ start_date: null, end_date: null }, 2027, 0)).toBe('unavailable')
})

it('counts whole months back, and drops only a comparison of periods for all time', () => {
  // 36 months with December 2026 counted in begin in January 2024.
  expect(lastMonths(36)).toEqual({
    start_date: new Date(2024, 0, 1),
    end_date: new Date(2026, 11, 31),
    duration: 36,
  })
  const criteria = { ...lastMonths(12), price_per_sqft_option: null }
  const indicator = { category: 'economic_indicators', identifier: 'hk_gdp' } as const
  expect(withAllTime({ ...criteria, comparison: indicator }).comparison).toEqual(indicator)
  expect(withAllTime({ ...criteria, comparison: { category: 'period', identifier: 'year' } })).toMatchObject({
    start_date: new Date(1997, 0, 1),
    duration: 'all',
    comparison: null,
  })
})
