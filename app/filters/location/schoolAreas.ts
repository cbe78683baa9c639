import type { CityRegion, SchoolCatchmentArea } from '../../core/records'

/** Districts have no net number of their own; they go by their names. */
export const areDistricts = (areas: readonly SchoolCatchmentArea[]): boolean =>
  String(areas[0]?.school_net_identifier) === '0'

export const schoolAreasIn = (regions: readonly CityRegion[], areas: readonly SchoolCatchmentArea[]) =>
  regions.flatMap(({ id }) => areas.filter((area) => area.city_region_record_id === id))
