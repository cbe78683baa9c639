import { SearchCriteriaHelpers } from '../../common/criteria/SearchCriteriaHelpers'
import type { ListingSearchFilter, SchoolCatchmentArea } from '../../core/records'
import type { LocationSubcategory } from './LocationSubcategories'

type Locations = Pick<
  ListingSearchFilter,
  'public_transport_stop_ids' | 'neighbourhood_ids' | 'city_school_catchment_area_ids'
>

/** The kind of location that a search is narrowed by at present. */
export function appliedLocationKind(
  { public_transport_stop_ids, neighbourhood_ids, city_school_catchment_area_ids }: Locations,
  primaryAreas: readonly SchoolCatchmentArea[],
  secondaryAreas: readonly SchoolCatchmentArea[],
): LocationSubcategory | null {
  const holdsAnyOf = (areas: readonly SchoolCatchmentArea[]) =>
    SearchCriteriaHelpers.matching_ids_in_object_array_count(city_school_catchment_area_ids, areas) > 0
  if (public_transport_stop_ids.length) return 'public_transport_route'
  if (neighbourhood_ids.length) return 'neighbourhoods'
  if (holdsAnyOf(primaryAreas)) return 'city_primary_school_catchment_area'
  return holdsAnyOf(secondaryAreas) ? 'city_secondary_school_catchment_area' : null
}
