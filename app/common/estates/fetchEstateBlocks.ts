/*
 * Requests the child buildings of one estate in a single web call and returns them as a list,
 * narrowed to a phase and given a dated comparison where the caller asks for them.
 */
import { requireList } from '../../core/models/requireMember'
import type { Building, Id, TransactionCriteria } from '../../core/records'
import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import type { Reply } from '../../core/web/Reply'
import { serviceAddress } from '../../core/web/serviceAddress'

/** The blocks of an estate, or of one of its phases, with their prices, sales and listings. */
export async function fetchEstateBlocks(
  estate: Id,
  phase: Id | undefined,
  { start_date, end_date, comparison }: Partial<TransactionCriteria> = {},
): Promise<Building[]> {
  // The dates travel only as a pair: with one of them missing, neither date nor the comparison is
  // sent.
  const reply: Reply<{ housing_estate_children_buildings?: Building[] }> = await ajax_with_promise({
    url: serviceAddress(['buildings', estate, 'housing_estate_children_buildings'], {
      phase_building_id: phase,
      ...(start_date && end_date ? { start_date, end_date, comparison: comparison ?? undefined } : undefined),
    }),
  })
  // A missing reply, data or list becomes an empty array before requireList sees it.
  return requireList(reply?.data?.housing_estate_children_buildings ?? [], 'fetchEstateBlocks error', { data: reply })
}
