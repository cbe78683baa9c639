/*
 * Counts serviced projects through the model that belongs to the section, after adding the city,
 * the providers and the net area to the filter.
 */
import { servicedProjectModelOf } from '../common/criteria/searchSections'
import { requireRecord } from '../core/models/requireMember'
import type { Id, SearchSectionCode, ServicedApartmentFilter } from '../core/records'

/** How many serviced projects a filter leaves; with provider ids, of these providers alone. */
export async function fetchServicedListingCountData(
  filter: ServicedApartmentFilter,
  servicedOfficeProviderIds: readonly (Id | string)[] | undefined,
  city_id: Id,
  section: SearchSectionCode,
): Promise<number> {
  // The area limits are sent under both names: an area_min of 100 also goes out as net_area_min
  // 100. The added keys come after the spread, so they win over fields of the same name in the
  // filter.
  const reply = await servicedProjectModelOf(section).fetch_count_from_server({
    ...filter,
    net_area_min: filter.area_min,
    net_area_max: filter.area_max,
    city_id,
    serviced_office_provider_ids: servicedOfficeProviderIds,
  })
  return requireRecord(reply?.data, 'fetchServicedListingCountData error').project_count || 0
}
