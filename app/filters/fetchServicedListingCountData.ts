import { projectListOf } from '../common/criteria/searchSections'
import { AppConfig } from '../core/config/AppConfig'
import type { Id, SearchSectionCode, ServicedApartmentFilter } from '../core/records'
import { ajax_with_promise } from '../core/web/ajax_with_promise'
import { CustomError } from '../core/web/CustomError'
import { ErrorCodes } from '../core/web/ErrorCodes'
import { toQueryString } from '../core/web/queryString'
import type { Reply } from '../core/web/Reply'

/** How many serviced projects a filter leaves; with provider ids, of these providers alone. */
export async function fetchServicedListingCountData(
  filter: ServicedApartmentFilter,
  servicedOfficeProviderIds: readonly Id[] | undefined,
  city_id: Id,
  section: SearchSectionCode,
): Promise<number> {
  const query = toQueryString({
    ...filter,
    net_area_min: filter.area_min,
    net_area_max: filter.area_max,
    city_id,
    request_type: 'project_count_only',
    serviced_office_provider_ids: servicedOfficeProviderIds,
  })
  const reply = await ajax_with_promise<Reply<{ project_count?: number }>>({
    url: `${AppConfig.DOMIVERA_API_URL}/${projectListOf(section)}?${query}`,
  })
  if (!reply?.data) throw new CustomError('fetchServicedListingCountData error', ErrorCodes.UNKNOWN_SERVER_SCHEMA_ERROR)
  return reply.data.project_count || 0
}
