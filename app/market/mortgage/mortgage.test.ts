/*
 * Checks the mortgage calculator's pure functions without rendering a screen: how inputs open,
 * react to typed text and change currency, and how a schedule becomes rows, costs and chart
 * series. A last test checks that the instalment columns fit phone widths. The input cases start
 * from one shared HKD opening, and the figure cases from one small hand-made schedule whose sums
 * can be followed by hand.
 */
import { expect, test } from 'vitest'

import { figureColumns } from '../../common/blocks/columns/figureColumns'
import { CurrencyConverter } from '../../common/format/CurrencyConverter'
import type { MortgageSchedule } from '../../core/records'
import { costsIn, installmentCount, installmentRows, mortgageSeries, totalPayment } from './mortgageFigures'
import { amountText, inCurrency, leaveField, type MortgageInputs, openingInputs, openingPrice } from './mortgageInputs'

// The first finite number of at least 1 wins and is rounded; zero, text, null and NaN are passed
// over.
test.each([
  [[6_543_210.4, undefined], 6_543_210],
  [[undefined, 800_000], 800_000],
  [[0, 5_000_000], 5_000_000],
  [['Negotiable', null, NaN], undefined],
])('opens with the price among %j', (given, price) => {
  expect(openingPrice(given)).toBe(price)
})

/**
 * Price 6,000,000, loan 3,600,000 at 60%, commission 60,000 and legal fee 10,000. Sharing it is
 * possible because the functions return new objects or the same one, and do not change their
 * argument.
 */
const opening = openingInputs('HKD')

// Only the listed members are compared. A price of 7,000,000 pulls the loan to 60%, 4,200,000, and
// the commission to 1%, 70,000. Text without digits reads as 0, which for a price is raised to
// 1,000,000. In "3.2.5" parsing stops at the second point, and a loan above the price is capped at
// it.
test.each<[keyof typeof leaveField, string, Partial<MortgageInputs>]>([
  ['price', '7,000,000', { price: 7_000_000, loanAmount: 4_200_000, commission: 70_000 }],
  ['price', '7,000,000.50', { price: 7_000_000 }],
  ['price', 'none', { price: 1_000_000, loanAmount: 600_000, commission: 10_000 }],
  ['interestRate', '3.2.5', { interestRate: 3.2 }],
  ['interestRate', '3,5', { interestRate: 3.5 }],
  ['interestRate', '120', { interestRate: 100 }],
  ['interestRate', '', { interestRate: 0 }],
  ['loanAmount', '9000000', { loanAmount: 6_000_000, loanPercentage: 100 }],
  ['loanAmount', '', { loanAmount: 0, loanPercentage: 0 }],
  ['loanPercentage', '150', { loanAmount: 6_000_000, loanPercentage: 100 }],
  ['loanPercentage', '55.1', { loanAmount: 3_306_000, loanPercentage: 55.1 }],
  ['legalFee', '', { legalFee: 0 }],
])('leaving %s with "%s" in it', (field, text, changes) => {
  expect(leaveField[field](opening, text)).toMatchObject(changes)
})

// toBe asks for the very same object. The loan of 3,333,333 is 55.555…% of the price and shows as
// 55.56; reading that back would make it 3,333,600. Rebuilding from an unchanged price would
// likewise reset the typed commission of 50,000 to 60,000.
test('looking at a field changes nothing', () => {
  const typed = leaveField.commission(leaveField.loanAmount(opening, '3,333,333'), '50,000')
  expect(leaveField.price(typed, amountText(typed.price))).toBe(typed)
  expect(leaveField.loanPercentage(typed, '55.56')).toBe(typed)

  // One percent of 6,543,210 is 65,432.1, so the field shows a rounded amount, and leaving it
  // stores what was shown.
  const uneven = openingInputs('HKD', 6_543_210)
  expect(amountText(uneven.commission)).toBe('65,432')
  expect(leaveField.commission(uneven, '65,432').commission).toBe(65_432)
})

// The loan is taken from the already rounded price: 60% of 764,396 is 458,637.6, hence 458,638.
test('keeps the home when the currency changes', () => {
  const inDollars = inCurrency(opening, 'USD')
  expect(inDollars).toMatchObject({ currency: 'USD', price: 764_396, loanAmount: 458_638, loanPercentage: 60 })
})

// Without a rate the price, loan and fees return to the opening values of the new currency; only
// the interest rate and term carry over.
test('never takes an amount over into a currency that has no rate', () => {
  const ownHome = { ...openingInputs('BRL', 56_000_000), interestRate: 2, years: 20 }
  expect(inCurrency(ownHome, 'HKD')).toEqual({ ...opening, interestRate: 2, years: 20 })
})

/**
 * The balance has a fraction so that rounding shows: 1000.4 is listed as 1,000.
 */
const month = (number: number) => ({ month: number, pmt_value: 10, principle: 8, interest: 2, loan_balance: 1000.4 })
const year = (number: number, months: number) => ({
  year: number,
  monthly_schedule: Array.from({ length: months }, (_, index) => month(index + 1)),
  ytd_pmt_value: 10 * months,
  ytd_principle: 8 * months,
  ytd_interest: 2 * months,
  loan_balance: 500 * number,
})
/**
 * The second year has only 6 months, so 18 months and 2 yearly totals give 20 rows.
 */
const schedule: MortgageSchedule = {
  stamp_duty: 100,
  ad_valorem_stamp_duty: 100,
  commission: 60,
  legal_fee: 10,
  other_fees: 70,
  down_payment: 4000,
  total_principal: 6000,
  total_interest: 2000.6,
  schedule_data: [year(1, 12), year(2, 6)],
}

// Index 19 is the total that closes the second year: 6 payments of 10 make 60. A year whose months
// are null still yields its total row.
test('lists every month and a total after each year', () => {
  const rows = installmentRows(schedule, 'HKD', (number) => `Year ${number}`)
  expect(installmentCount(schedule)).toBe(18)
  expect(rows).toHaveLength(20)
  expect(rows[0]).toEqual({ isTotal: false, cells: ['1', '10', '8', '2', '1,000'] })
  expect(rows[19]).toEqual({ isTotal: true, cells: ['Year 2', '60', '48', '12', '1,000'] })
  expect(installmentCount({ ...schedule, schedule_data: null })).toBe(0)
  expect(
    installmentRows({ ...schedule, schedule_data: [{ ...year(1, 0), monthly_schedule: null }] }, 'HKD', String),
  ).toHaveLength(1)
})

/**
 * Fits the schedule above: 10,000 less a loan of 6,000 leaves the down payment of 4,000.
 */
const small: MortgageInputs = { ...opening, price: 10_000, loanAmount: 6000, commission: 60, legalFee: 10 }

// Interest of 2000.6 is rounded before adding: 4,000 + 100 + 60 + 6,000 + 2,001 = 12,161. With the
// legal fee of 10 it would be 12,171.
test('adds up rounded amounts, without the legal fee, and takes a missing one as 0', () => {
  expect(totalPayment(costsIn('HKD', schedule, small))).toBe(12_161)
  const { stamp_duty: _, ...rest } = schedule
  const series = mortgageSeries(costsIn('HKD', rest as MortgageSchedule, small))
  expect(series.map(({ amount }) => amount)).toEqual([6000, 4000, 2001, 0, 70])
})

// The schedule's legal fee of 540 must not show through the typed 10,000, while stamp duty, which
// nobody types, is still converted from the answer.
test('shows what was typed as it was, however the service rounds it in Hong Kong dollars', () => {
  const inYen = { ...opening, currency: 'JPY', price: 60_000_000, loanAmount: 36_000_000, legalFee: 10_000 }
  const costs = costsIn('JPY', { ...schedule, legal_fee: 540 }, { ...inYen, commission: 600_000 })
  expect(costs).toMatchObject({
    total_principal: 36_000_000,
    down_payment: 24_000_000,
    legal_fee: 10_000,
    other_fees: 610_000,
  })
  expect(costs.stamp_duty).toBe(Math.round(CurrencyConverter.convert(100, 'JPY')!))
})

// The row holds wide texts for each column. A precision of -1 in closeTo accepts any font size
// less than 5 away from 14.
test.each([320, 390])('at a width of %i instalments stand in readable columns, or below each other', (width) => {
  const titles = ['Month', 'Install\u00ADment', 'Princi\u00ADpal', 'Inter\u00ADest', 'Out\u00ADstanding']
  const row = ['Year 30\nTotal', '188,009', '72,076', '115,933', '3,594,083']
  const texts = { titles: titles.map((text) => ({ text })), rows: [row.map((text) => ({ text }))] }
  expect(figureColumns(texts, width).columns).toMatchObject({ isOneRow: true, fontSize: expect.closeTo(14, -1) })
  expect(figureColumns(texts, width, 2).columns.isOneRow).toBe(false)
})
