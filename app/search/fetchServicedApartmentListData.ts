import { projectListOf } from '../common/criteria/searchSections'
import { AppConfig } from '../core/config/AppConfig'
import { requireList } from '../core/models/requireMember'
import type { Id, SearchSectionCode, ServicedApartmentFilter, ServicedProject } from '../core/records'
import { ajax_with_promise } from '../core/web/ajax_with_promise'
import { toQueryString } from '../core/web/queryString'
import type { Reply } from '../core/web/Reply'
import { sortServicedProjects } from './sortServicedProjects'

export type ServicedListCriteria = {
  section: SearchSectionCode
  cityId: Id | undefined
  sortValue: string
} & Pick<
  ServicedApartmentFilter,
  'neighbourhood_ids' | 'price_min' | 'price_max' | 'include_serviced_apartment' | 'include_coliving_space'
>

/** All projects of a section that match, sorted. */
export async function fetchServicedApartmentListData(criteria: ServicedListCriteria): Promise<ServicedProject[]> {
  const list = projectListOf(criteria.section)
  const query = toQueryString({
    city_id: criteria.cityId,
    neighbourhood_ids: criteria.neighbourhood_ids?.length ? criteria.neighbourhood_ids : null,
    price_min: criteria.price_min ?? null,
    price_max: criteria.price_max ?? null,
    include_serviced_apartment: criteria.include_serviced_apartment,
    include_coliving_space: criteria.include_coliving_space,
  })
  const reply: Reply<{ [List in typeof list]?: ServicedProject[] }> = await ajax_with_promise({
    url: `${AppConfig.DOMIVERA_API_URL}/${list}?${query}`,
  })
  const projects = requireList(reply?.data?.[list], 'fetchServicedApartmentListData error', { data: reply })
  return sortServicedProjects(projects, criteria.sortValue)
}
