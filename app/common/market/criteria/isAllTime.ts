import { AppConfig } from '../../../core/config/AppConfig'
import type { TransactionCriteria } from '../../../core/records'

const { DEFAULT_START_DATE, DEFAULT_END_DATE } = AppConfig.transactions

/** Whether the period reaches back to the first records, so that none lies before it. */
export const isAllTime = ({ start_date, end_date }: TransactionCriteria): boolean =>
  start_date?.getTime() === DEFAULT_START_DATE.getTime() && end_date?.getTime() === DEFAULT_END_DATE.getTime()
