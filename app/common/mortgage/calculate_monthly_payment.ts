/** The monthly instalment of a loan repaid in equal parts, unrounded; the term may be a fraction of years. */
export function calculate_monthly_payment(
  principal: number,
  annual_interest_rate_percentage: number,
  loan_term_years: number,
): number {
  const rate = annual_interest_rate_percentage / 12 / 100
  const months = loan_term_years * 12
  if (rate === 0) return principal / months
  const growth = (1 + rate) ** months
  return (rate / (growth - 1)) * (principal * growth)
}
