import type { Id } from '../../core/records'

/** The location members of a filter record; some records only know neighbourhoods. */
export type LocationRecord = {
  neighbourhood_ids?: Id[]
  public_transport_stop_ids?: Id[]
  city_school_catchment_area_ids?: Id[]
}

/** The record narrowed to these ids. A record holds one kind of location: choosing some of one drops the others. */
export const withLocation = <Filter extends LocationRecord>(
  record: Filter,
  key: keyof LocationRecord,
  ids: readonly Id[],
): Filter => ({
  ...record,
  ...(ids.length > 0 && { neighbourhood_ids: [], public_transport_stop_ids: [], city_school_catchment_area_ids: [] }),
  [key]: [...ids],
})
