/*
 * Checks the instalment formula and the rounding of the loan amount.
 */
import { expect, test } from 'vitest'

import { calculate_monthly_payment } from './calculate_monthly_payment'
import { mortgageEstimate } from './mortgageEstimate'

// 360,000 over 360 months and 366,000 over 366 both make 1,000.
test.each([
  ['without interest', 360_000, 0, 30, 1000],
  ['at the usual rate', 4_920_000, 3.25, 30, 21_412.15],
  ['over half a year more', 366_000, 0, 30.5, 1000],
  ['of nothing', 0, 3.25, 30, 0],
])('an equal monthly instalment %s', (_, principal, rate, years, instalment) => {
  expect(calculate_monthly_payment(principal, rate, years)).toBeCloseTo(instalment, 2)
})

test('lends 60% of the price in whole numbers', () => {
  // 60% of 5, 7 and 9 is 3, 4.2 and 5.4.
  expect([5, 7, 9, 0].map((price) => mortgageEstimate(price).loanAmount)).toEqual([3, 4, 5, 0])
})
