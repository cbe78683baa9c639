/**
 * Describes which period of transactions to look at, by duration or by dates, and what to compare
 * it with, if anything.
 */
export type TransactionDuration = number | 'all' | 'custom'

export interface TransactionComparison {
  category: 'period' | 'economic_indicators'
  /** A comparison period or an economic indicator. */
  identifier: string
}

export interface TransactionCriteria {
  start_date: Date | null
  end_date: Date | null
  duration: TransactionDuration | null
  comparison: TransactionComparison | null
  price_per_sqft_option: 'average' | 'first_and_last_month' | null
}
