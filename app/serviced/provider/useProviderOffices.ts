/*
 * Loads the offices of the given providers in the current city and sorts them on the device. The
 * filter becomes a query for the server, while the sort value is applied to the answer in `load`.
 * Once offices have arrived, `onAdded` may note their neighbourhoods, which the filter bar then
 * offers.
 */
import { compact, uniq } from 'es-toolkit'
import { useState } from 'react'

import { sortServicedProjects } from '../../common/listings/sortServicedProjects'
import { usePagedLoader } from '../../common/loading/usePagedLoader'
import { AppConfig } from '../../core/config/AppConfig'
import { useCityContext } from '../../core/stores/CityContext'
import { requireList } from '../../core/models/requireMember'
import { ServicedOfficeModel } from '../../core/models/servicedProjectModels'
import type { Id, ListingSortValue, ServicedApartmentFilter, ServicedProject } from '../../core/records'

/** The offices of these providers in the current city. */
export function useProviderOffices(
  providerIds: readonly (Id | string)[],
  filter: ServicedApartmentFilter,
  sortValue: ListingSortValue,
) {
  const city_id = useCityContext((state) => state.currentCity?.id)
  // Undefined until offices have arrived with no filter applied.
  const [customNeighbourhoodIds, setCustomNeighbourhoodIds] = useState<Id[]>()

  // With no neighbourhood chosen the query carries null, not an empty list.
  const query = {
    city_id,
    neighbourhood_ids: filter.neighbourhood_ids.length > 0 ? filter.neighbourhood_ids : null,
    is_rental: true,
    include_serviced_apartment: true,
    is_commercial_listing: true,
    include_coliving_space: false,
    serviced_office_provider_ids: providerIds,
    price_min: filter.price_min,
    price_max: filter.price_max,
    net_area_min: filter.area_min,
    net_area_max: filter.area_max,
  }
  const load = async () => {
    const offices = requireList(await ServicedOfficeModel.fetch_all_from_server(query), 'useProviderOffices error')
    return { items: sortServicedProjects(offices, sortValue) }
  }
  const onAdded = (offices: ServicedProject[]) => {
    // The filter offers the neighbourhoods of all offices, whatever is chosen later.
    if (AppConfig.getAppliedServicedApartmentFiltersCount(filter) > 0) return
    // Offices in neighbourhoods 4, 4 and none give [4]. The first list stays, even an empty one,
    // as `??` replaces only null and undefined.
    const ids = uniq(compact(offices.map(({ building }) => building?.neighbourhood?.id)))
    setCustomNeighbourhoodIds((first) => first ?? ids)
  }
  // `sortValue` stands beside the query because the order is made inside `load`.
  const { items, isLoading, hasFailed, retry } = usePagedLoader([query, sortValue], load, { onAdded })
  return { offices: items, customNeighbourhoodIds, isLoading, hasFailed, retry }
}
