/*
 * Asks the service for the units of one building and returns the list from its reply.
 */
import { requireList } from '../../core/models/requireMember'
import type { Id, RealEstateUnit } from '../../core/records'
import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import type { Reply } from '../../core/web/Reply'
import { serviceAddress } from '../../core/web/serviceAddress'

export async function fetchUnits(building: Id): Promise<RealEstateUnit[]> {
  const reply: Reply<{ units?: RealEstateUnit[] }> = await ajax_with_promise({
    url: serviceAddress(['buildings', building, 'units']),
  })
  // A reply without data or units arrives here as undefined, with the whole reply beside it for
  // the error.
  return requireList(reply?.data?.units, 'fetchUnits error', { data: reply })
}
