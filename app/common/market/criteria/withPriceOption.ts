import type { TransactionCriteria } from '../../../core/records'

/** The end of a period is compared with its own start, an average with the period before, where there is one. */
export const withPriceOption = (
  criteria: TransactionCriteria,
  option: 'average' | 'first_and_last_month',
): TransactionCriteria => ({
  ...criteria,
  price_per_sqft_option: option,
  comparison: option === 'average' && criteria.duration !== 'all' ? { category: 'period', identifier: 'period' } : null,
})
