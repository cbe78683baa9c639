import { useTransactionCriteria } from './useTransactionCriteria'

/** A year, from its first month to its last. */
export const useSummaryCriteria = () =>
  useTransactionCriteria(
    { months: 12, price_per_sqft_option: 'first_and_last_month' },
    'HIDE_TRANSACTION_DURATION_ALL_ALERT',
  )
