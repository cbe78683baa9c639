/*
 * Asks the server for the projects of one section and returns them sorted. The section picks the
 * model to ask, and sortValue is applied here afterwards, so neither is part of the request.
 */
import { servicedProjectModelOf } from '../common/criteria/searchSections'
import { sortServicedProjects } from '../common/listings/sortServicedProjects'
import { requireList } from '../core/models/requireMember'
import type { Id, SearchSectionCode, ServicedApartmentFilter, ServicedProject } from '../core/records'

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
  // An empty or missing neighbourhood list is sent as null. The prices use `??`, so a price of 0
  // goes out as 0 and only a missing one becomes null.
  const projects = await servicedProjectModelOf(criteria.section).fetch_all_from_server({
    city_id: criteria.cityId,
    neighbourhood_ids: criteria.neighbourhood_ids?.length ? criteria.neighbourhood_ids : null,
    price_min: criteria.price_min ?? null,
    price_max: criteria.price_max ?? null,
    include_serviced_apartment: criteria.include_serviced_apartment,
    include_coliving_space: criteria.include_coliving_space,
  })
  return sortServicedProjects(requireList(projects, 'fetchServicedApartmentListData error'), criteria.sortValue)
}
