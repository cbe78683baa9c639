/*
 * Returns a fresh object for the map's search: a copy of the listing filter as it stands, or the
 * pristine filters overlaid with the city and the few serviced criteria that carry over.
 */
import { omit } from 'es-toolkit'

import { isServicedSection } from '../../common/criteria/searchSections'
import { AppConfig } from '../../core/config/AppConfig'
import type { Id, ListingSearchFilter, SearchSectionCode, ServicedApartmentFilter } from '../../core/records'

/** What the map searches with. It knows listings alone, so a serviced section's criteria are put in their terms. */
export function mapFilterRecord(
  section: SearchSectionCode,
  cityId: Id | undefined,
  globalFilter: ListingSearchFilter,
  servicedFilter: ServicedApartmentFilter,
): Record<string, unknown> {
  if (!isServicedSection(section)) return { ...globalFilter }
  const { price_min, price_max, neighbourhood_ids, include_serviced_apartment, include_coliving_space } = servicedFilter
  // Co-living narrows the search only while serviced apartments are switched off. With both on,
  // the result has is_serviced_apartment true and no include_coliving_space_only key, as omit has
  // taken it out of the defaults.
  const isColivingOnly = include_coliving_space && !include_serviced_apartment
  return {
    ...omit(AppConfig.pristineFilters, ['include_coliving_space_only']),
    city_id: cityId,
    price_min,
    price_max,
    neighbourhood_ids,
    is_serviced_apartment: include_serviced_apartment,
    ...(isColivingOnly ? { include_coliving_space_only: true } : {}),
  }
}
