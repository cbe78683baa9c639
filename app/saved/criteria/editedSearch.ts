import { omit } from 'es-toolkit'

import { idsOfRecords } from '../../common/criteria/idsOfRecords'
import type { ListingSearch, ListingSearchFilter, RealEstateDeveloperEntity } from '../../core/records'
import { withoutUnaskedItems } from '../../filters/more/MoreSelection'

/** A saved search while its criteria are changed. */
export type EditedSearch = ListingSearch & ListingSearchFilter

export const SAVED_SEARCH_INAPPLICABLE_FILTER_KEYS_FOR_MORE_SECTION = ['building_ids', 'location_range'] as const

export function editedSearchOf(search: ListingSearch): EditedSearch {
  const { neighbourhoods, public_transport_stops, city_school_catchment_areas } = search
  return {
    ...omit(search, [...SAVED_SEARCH_INAPPLICABLE_FILTER_KEYS_FOR_MORE_SECTION]),
    neighbourhoods: neighbourhoods ?? [],
    public_transport_stops: public_transport_stops ?? [],
    city_school_catchment_areas: city_school_catchment_areas ?? [],
    ...idsOfRecords(search),
  } as EditedSearch
}

/** What means something else once a search for rent is one for sale, or isn't offered there. */
const CLEARED_WITH_LISTING_TYPE = {
  price_min: null,
  price_max: null,
  is_village_house: false,
  is_serviced_apartment: false,
  include_coliving_space_only: false,
  include_hk_hos_estates_only: false,
  owned_by_company_only: false,
  occupied_by_tenant_only: false,
  flat_share_allowed_only: false,
  short_rental: false,
  has_prepaid_discount: false,
  special_payment_status: null,
} satisfies Partial<ListingSearchFilter>

/** The search after a change by the user, with what follows from it. */
export function edited(search: EditedSearch, change: (search: EditedSearch) => EditedSearch): EditedSearch {
  const next = change(search)
  if (next.is_rental === search.is_rental) return withoutUnaskedItems(next)
  // Public housing is sold by whether its premium is paid, never as such.
  const include_public_housing_only = next.is_rental && next.include_public_housing_only
  return withoutUnaskedItems({ ...next, ...CLEARED_WITH_LISTING_TYPE, include_public_housing_only })
}

/** The chosen developers as records: as the city lists them, then those that it doesn't list. */
export function withDeveloperRecords(search: EditedSearch, listed: readonly RealEstateDeveloperEntity[]): EditedSearch {
  const chosen = new Set(search.real_estate_developer_entity_ids)
  const listedIds = new Set(listed.map(({ id }) => id))
  const others = (search.real_estate_developer_entities ?? []).filter(({ id }) => !listedIds.has(id))
  return { ...search, real_estate_developer_entities: [...listed, ...others].filter(({ id }) => chosen.has(id)) }
}
