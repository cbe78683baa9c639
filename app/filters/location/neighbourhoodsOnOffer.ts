/*
 * Narrows a city's neighbourhoods to those a search section can offer, keeping their order.
 */
import type { Id, Neighbourhood, SearchSectionCode } from '../../core/records'

/**
 * A section without an entry here, such as 'rr', gets the full list.
 */
const FLAGS = {
  sa: 'has_serviced_apartments',
  cls: 'has_coliving_spaces',
  cr: 'has_rental_commercial_listings',
  cs: 'has_sale_commercial_listings',
  nd: 'has_new_property_developments',
  cws: 'has_coworking_spaces',
  so: 'has_serviced_offices',
} as const satisfies Partial<Record<SearchSectionCode, keyof Neighbourhood>>

/** Those that have something in the section, or exactly the `customIds` when given. */
export function neighbourhoodsOnOffer(
  neighbourhoods: readonly Neighbourhood[],
  section: SearchSectionCode,
  customIds?: readonly Id[] | null,
): readonly Neighbourhood[] {
  // An empty array is truthy and so offers nothing, while null and undefined fall through to the
  // flags.
  if (customIds) return neighbourhoods.filter(({ id }) => customIds.includes(id))
  const flag = section in FLAGS ? FLAGS[section as keyof typeof FLAGS] : undefined
  return flag ? neighbourhoods.filter((neighbourhood) => neighbourhood[flag]) : neighbourhoods
}
