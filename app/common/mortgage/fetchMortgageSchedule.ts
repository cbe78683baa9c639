/*
 * Asks the web service for the schedule of a loan; the terms travel in the request's address.
 */
import { requireRecord } from '../../core/models/requireMember'
import type { Id, MortgageSchedule } from '../../core/records'
import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import type { Reply } from '../../core/web/Reply'
import { serviceAddress } from '../../core/web/serviceAddress'

export interface MortgageTerms {
  city_id: Id
  /** In Hong Kong dollars. */
  listing_price: number
  /** In the user's currency. */
  monthly_payment: number
  loan_term_years: number
  loan_term_months?: number
  /**
   * In percent, not as a fraction: 60 stands for 60% of the price. The two rates below are
   * percentages as well.
   */
  loan_amount_percentage: number
  commission_rate_percentage: number
  annual_interest_rate_percentage: number
  /** In Hong Kong dollars. */
  legal_fee?: number
  is_permanent_resident?: boolean
  is_first_time_buyer?: boolean
}

export async function fetchMortgageSchedule(terms: MortgageTerms): Promise<MortgageSchedule> {
  const reply: Reply<MortgageSchedule> = await ajax_with_promise({
    url: serviceAddress(['real_estate', 'mortgages', 'calculator', 'schedule'], terms),
  })
  // `reply?.data` lets an empty reply get as far as `requireRecord`, which is given the whole
  // reply along with the message.
  return requireRecord(reply?.data, 'fetchMortgageSchedule error', { data: reply })
}
