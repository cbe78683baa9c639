import type { Id, ListingSearch } from '../../core/records'

const idsOf = (records: { id: Id }[] | null | undefined) => (records ?? []).map(({ id }) => id)

/** The records say which places and developers a saved search holds, whatever its id lists say. */
export const idsOfRecords = (search: ListingSearch) => ({
  neighbourhood_ids: idsOf(search.neighbourhoods),
  public_transport_stop_ids: idsOf(search.public_transport_stops),
  city_school_catchment_area_ids: idsOf(search.city_school_catchment_areas),
  real_estate_developer_entity_ids: idsOf(search.real_estate_developer_entities),
})
