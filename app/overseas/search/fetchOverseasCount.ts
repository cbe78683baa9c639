/*
 * Asks the service how many results a choice would give, without fetching the results themselves.
 * The kind of home decides which list is asked and which count is requested.
 */
import { requireRecord } from '../../core/models/requireMember'
import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import type { Reply } from '../../core/web/Reply'
import { serviceAddress } from '../../core/web/serviceAddress'
import type { OverseasChoice } from './OverseasChoice'

/** How many projects, or second-hand homes, a choice would find. */
export async function fetchOverseasCount(choice: OverseasChoice): Promise<number> {
  // Both values must come from the same row, as each list has its own name for a count request.
  const [list, request_type] = choice.second_hand_listings_mode
    ? ['second_hand_listings', 'listing_count_only']
    : ['available_property_projects', 'project_count_only']
  const reply = await ajax_with_promise<Reply<{ project_count?: number; listing_count?: number }>>({
    url: serviceAddress(['overseas_properties', list], { ...choice, request_type }),
  })
  // Only a missing count falls through to the next: a project_count of 0 is returned as 0.
  const { project_count, listing_count } = requireRecord(reply?.data, 'fetchOverseasCount error')
  return project_count ?? listing_count ?? 0
}
