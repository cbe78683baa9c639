/*
 * Works out the instalment of a home loan, its schedule by month and year, and the costs of
 * buying. The price and term are checked first, since the later sums divide by the number of
 * months. One running balance passes through all years in order, and amounts are rounded as they
 * are put into the answer.
 */
import { amount, Refusal, type Router } from '../router'

/** Up to each price: a rate on the whole of it, or a sum and a rate on what lies above the step before. */
const STAMP_DUTY: { upTo: number; base?: number; rate: number }[] = [
  { upTo: 4_000_000, base: 100, rate: 0 },
  { upTo: 4_323_780, base: 100, rate: 0.2 },
  { upTo: 4_500_000, rate: 0.015 },
  { upTo: 4_935_480, base: 67_500, rate: 0.1 },
  { upTo: 6_000_000, rate: 0.0225 },
  { upTo: 6_642_860, base: 135_000, rate: 0.1 },
  { upTo: 9_000_000, rate: 0.03 },
  { upTo: 10_080_000, base: 270_000, rate: 0.1 },
  { upTo: 20_000_000, rate: 0.0375 },
  { upTo: 21_739_120, base: 750_000, rate: 0.1 },
  { upTo: Infinity, rate: 0.0425 },
]

/**
 * Takes the first step whose limit is not below the price; the Infinity at the end makes sure
 * there is one. For 4,200,000 that is 100 plus 0.2 of the 200,000 above the step before, 40,100;
 * for 5,000,000 it is 0.0225 of the whole, 112,500.
 */
function stampDutyOn(price: number): number {
  const index = STAMP_DUTY.findIndex(({ upTo }) => price <= upTo)
  const { base, rate } = STAMP_DUTY[index]!
  return Math.round(base === undefined ? price * rate : base + (price - (STAMP_DUTY[index - 1]?.upTo ?? 0)) * rate)
}

const cents = (value: number) => Math.round(value * 100) / 100

/** What a home loan costs, month by month, in Hong Kong dollars. */
export function addMortgageEndpoints(router: Router): void {
  router.on('GET /api/real_estate/mortgages/calculator/schedule', ({ query }) => {
    const price = amount(query.listing_price)
    const months = Math.round((amount(query.loan_term_years) ?? 0) * 12 + (amount(query.loan_term_months) ?? 0))
    if (price === null || price < 0 || months < 1 || months > 1200)
      throw new Refusal(422, {
        errors: [{ path: price === null ? 'listing_price' : 'loan_term_years', type: 'invalid' }],
      })
    const loan = (price * (amount(query.loan_amount_percentage) ?? 0)) / 100
    // From a yearly percentage to a monthly fraction: 3.6 becomes 0.003.
    const rate = (amount(query.annual_interest_rate_percentage) ?? 0) / 1200
    // Without interest the usual formula would divide zero by zero, so the loan is split evenly.
    const instalment = rate === 0 ? loan / months : (loan * rate) / (1 - (1 + rate) ** -months)

    // Stays unrounded and is carried from month to month by the callbacks below, which must
    // therefore run in order. Rounding it here would add up over the term.
    let balance = loan
    // The last year may be short: 30 months give years of 12, 12 and 6.
    const schedule = Array.from({ length: Math.ceil(months / 12) }, (_, year) => {
      const monthly = Array.from({ length: Math.min(12, months - year * 12) }, (__, month) => {
        const interest = balance * rate
        balance = Math.max(0, balance - (instalment - interest))
        return {
          month: month + 1,
          pmt_value: cents(instalment),
          principle: cents(instalment - interest),
          interest: cents(interest),
          loan_balance: cents(balance),
        }
      })
      // Adds the rounded rows, so that a year's totals agree with the months shown under it.
      const sum = (member: 'pmt_value' | 'principle' | 'interest') =>
        cents(monthly.reduce((total, row) => total + row[member], 0))
      return {
        year: year + 1,
        monthly_schedule: monthly,
        ytd_pmt_value: sum('pmt_value'),
        ytd_principle: sum('principle'),
        ytd_interest: sum('interest'),
        loan_balance: cents(balance),
      }
    })

    const duty = stampDutyOn(price)
    const commission = cents((price * (amount(query.commission_rate_percentage) ?? 0)) / 100)
    const legalFee = cents(amount(query.legal_fee) ?? 10_000)
    return {
      down_payment: cents(price - loan),
      stamp_duty: duty,
      ad_valorem_stamp_duty: duty,
      commission,
      legal_fee: legalFee,
      other_fees: commission + legalFee,
      total_principal: cents(loan),
      total_interest: cents(instalment * months - loan),
      schedule_data: schedule,
    }
  })
}
