import { servicedProjectModelOf } from '../common/criteria/searchSections'
import type { Id, SearchSectionCode, ServicedApartmentFilter } from '../core/records'
import { CustomError } from '../core/web/CustomError'
import { ErrorCodes } from '../core/web/ErrorCodes'

/** How many serviced projects a filter leaves; with provider ids, of these providers alone. */
export async function fetchServicedListingCountData(
  filter: ServicedApartmentFilter,
  servicedOfficeProviderIds: readonly (Id | string)[] | undefined,
  city_id: Id,
  section: SearchSectionCode,
): Promise<number> {
  const reply = await servicedProjectModelOf(section).fetch_count_from_server({
    ...filter,
    net_area_min: filter.area_min,
    net_area_max: filter.area_max,
    city_id,
    serviced_office_provider_ids: servicedOfficeProviderIds,
  })
  if (!reply?.data) throw new CustomError('fetchServicedListingCountData error', ErrorCodes.UNKNOWN_SERVER_SCHEMA_ERROR)
  return reply.data.project_count || 0
}
