import { calculate_monthly_payment } from './calculate_monthly_payment'

/** The usual loan, for a buyer who lives here and owns no other home. */
export const USUAL_LOAN = {
  loan_term_years: 30,
  loan_amount_percentage: 60,
  commission_rate_percentage: 1,
  annual_interest_rate_percentage: 3.25,
  is_permanent_resident: true,
  is_first_time_buyer: true,
} as const

export function mortgageEstimate(listing_price: number) {
  const { loan_amount_percentage, annual_interest_rate_percentage, loan_term_years } = USUAL_LOAN
  const loanAmount = Math.round((listing_price * loan_amount_percentage) / 100)
  return {
    loanAmount,
    monthlyPayment: calculate_monthly_payment(loanAmount, annual_interest_rate_percentage, loan_term_years),
  }
}
