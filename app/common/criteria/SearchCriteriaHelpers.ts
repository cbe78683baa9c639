import { orderBy } from 'es-toolkit'

import type { Id, ListingSearch } from '../../core/records'
import { criteria_to_item } from './criteria_to_item'
import { criteria_to_string } from './criteria_to_string'

type LooseId = Id | string | null | undefined

/** How many of the ids belong to the records; numbers and texts of the same digits match. */
function matching_ids_in_object_array_count(
  ids?: readonly LooseId[] | null,
  records?: readonly ({ id?: LooseId } | null | undefined)[] | null,
): number {
  const known = new Set((records ?? []).flatMap((record) => (record?.id == null ? [] : String(record.id))))
  return (ids ?? []).filter((id) => id != null && known.has(String(id))).length
}

type SortableSearch = Pick<ListingSearch, 'id' | 'created_at' | 'new_listing_count'>

/** The ids of saved searches as texts: those with most new listings first, then the latest. */
function sorted_listing_searches(searches: readonly SortableSearch[]): string[]
function sorted_listing_searches(searches?: readonly SortableSearch[] | null): string[] | undefined
function sorted_listing_searches(searches?: readonly SortableSearch[] | null) {
  if (!searches) return undefined
  const byId = new Map(searches.map((search) => [String(search.id), search]))
  const newListings = (search: SortableSearch) => search.new_listing_count ?? 0
  const createdAt = (search: SortableSearch) => Math.round(Date.parse(search.created_at) / 1000) || 0
  return orderBy(
    [...byId.values()],
    [newListings, createdAt, (search) => Number(search.id)],
    ['desc', 'desc', 'asc'],
  ).map(({ id }) => String(id))
}

export const SearchCriteriaHelpers = {
  criteria_to_string,
  criteria_to_item,
  matching_ids_in_object_array_count,
  sorted_listing_searches,
}
