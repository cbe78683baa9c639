/*
 * Asks the service for the number of developments matching a filter in one city, and reads a reply
 * without a count as 0.
 */
import { requireRecord } from '../../core/models/requireMember'
import type { Id, NewDevelopmentFilter } from '../../core/records'
import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import type { Reply } from '../../core/web/Reply'
import { serviceAddress } from '../../core/web/serviceAddress'

/** How many developments of a city a filter leaves, whatever is typed above their list. */
export async function fetchBuildingCountData(filter: NewDevelopmentFilter, city_id: Id): Promise<number> {
  // Order matters: the keys after the spread replace the filter's own, so neither its city nor its
  // typed text can change the count.
  const query = { ...filter, city_id, query: '', request_type: 'building_count_only' }
  const reply: Reply<{ building_count?: number }> = await ajax_with_promise({
    url: serviceAddress(['new_property_developments'], query),
  })
  return requireRecord(reply?.data, 'fetchBuildingCountData error').building_count || 0
}
