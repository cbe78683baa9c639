/*
 * Counts the chosen locations of a record by kind, and picks from those counts the one kind to
 * name. The hook only fetches the current city's school areas and hands them to the pure function,
 * which therefore works without a store.
 */
import { useShallow } from 'zustand/react/shallow'

import { SearchCriteriaHelpers } from '../../common/criteria/SearchCriteriaHelpers'
import { useCityContext } from '../../core/stores/CityContext'
import type { SchoolCatchmentArea } from '../../core/records'
import type { LocationRecord } from './locationRecord'
import type { LocationSubcategory } from './LocationSubcategories'

export type LocationCounts = Record<LocationSubcategory, number>

type SchoolAreas = Record<'primary' | 'secondary', readonly SchoolCatchmentArea[]>

/** How many locations of each kind a record holds. */
export function locationCounts(record: LocationRecord, { primary, secondary }: SchoolAreas): LocationCounts {
  // Primary and secondary ids share one list in the record, so only the city's own areas tell them
  // apart.
  const schoolAreasAmong = (areas: readonly SchoolCatchmentArea[]) =>
    SearchCriteriaHelpers.matching_ids_in_object_array_count(record.city_school_catchment_area_ids, areas)
  return {
    neighbourhoods: record.neighbourhood_ids?.length ?? 0,
    public_transport_route: record.public_transport_stop_ids?.length ?? 0,
    city_primary_school_catchment_area: schoolAreasAmong(primary),
    city_secondary_school_catchment_area: schoolAreasAmong(secondary),
  }
}

export function useLocationCounts(record: LocationRecord): LocationCounts {
  // The selector builds a new object each time; the shallow comparison keeps the former one while
  // both lists are the same, which spares needless renders.
  const areas = useCityContext(
    useShallow((city) => ({
      primary: city.currentCityPrimarySchoolCatchmentAreas,
      secondary: city.currentCitySecondarySchoolCatchmentAreas,
    })),
  )
  return locationCounts(record, areas)
}

/**
 * Order decides, not size: one primary area beside five stops still gives the primary kind.
 */
const DESCRIBED_ORDER = [
  'city_primary_school_catchment_area',
  'city_secondary_school_catchment_area',
  'public_transport_route',
  'neighbourhoods',
] as const

/** The kind that the warning speaks of. */
export const describedLocation = (counts: LocationCounts): LocationSubcategory | undefined =>
  DESCRIBED_ORDER.find((kind) => counts[kind] > 0)
