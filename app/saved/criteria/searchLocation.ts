import { uniqBy } from 'es-toolkit'

import type { t as translate } from '../../core/i18n'
import type { Id, Neighbourhood, PublicTransportRoute, SchoolCatchmentArea } from '../../core/records'
import type { LocationSubcategory } from '../../filters/location/LocationSubcategories'
import type { EditedSearch } from './editedSearch'

/** What is ticked in the location lists; both school levels share one. */
export type LocationIds = Pick<
  EditedSearch,
  'neighbourhood_ids' | 'public_transport_stop_ids' | 'city_school_catchment_area_ids'
>

export interface CityPlaces {
  neighbourhoods: readonly Neighbourhood[]
  routes: readonly PublicTransportRoute[]
  primaryAreas: readonly SchoolCatchmentArea[]
  secondaryAreas: readonly SchoolCatchmentArea[]
}

export const locationIdsOf = (search: EditedSearch): LocationIds => ({
  neighbourhood_ids: search.neighbourhood_ids,
  public_transport_stop_ids: search.public_transport_stop_ids,
  city_school_catchment_area_ids: search.city_school_catchment_area_ids,
})

const NO_LOCATION = {
  neighbourhood_ids: [],
  neighbourhoods: [],
  public_transport_stop_ids: [],
  public_transport_stops: [],
  city_school_catchment_area_ids: [],
  city_school_catchment_areas: [],
} satisfies Partial<EditedSearch>

/** The members of a search narrowed to what is ticked of one kind; the other kinds are emptied. */
export function locationOf(kind: LocationSubcategory, ids: LocationIds, places: CityPlaces): Partial<EditedSearch> {
  switch (kind) {
    case 'neighbourhoods': {
      const { neighbourhood_ids } = ids
      const neighbourhoods = chosen(places.neighbourhoods, neighbourhood_ids).map(({ id, name }) => ({ id, name }))
      return { ...NO_LOCATION, neighbourhood_ids, neighbourhoods }
    }
    case 'public_transport_route': {
      const { public_transport_stop_ids } = ids
      const stops = uniqBy(
        places.routes.flatMap((route) => route.public_transport_stops),
        ({ id }) => id,
      )
      const public_transport_stops = chosen(stops, public_transport_stop_ids).map(({ id, name }) => ({ id, name }))
      return { ...NO_LOCATION, neighbourhood_id: null, public_transport_stop_ids, public_transport_stops }
    }
    case 'city_primary_school_catchment_area':
      return schoolLocation(chosen(places.primaryAreas, ids.city_school_catchment_area_ids))
    case 'city_secondary_school_catchment_area':
      return schoolLocation(chosen(places.secondaryAreas, ids.city_school_catchment_area_ids))
  }
}

const schoolLocation = (areas: SchoolCatchmentArea[]): Partial<EditedSearch> => ({
  ...NO_LOCATION,
  neighbourhood_id: null,
  city_school_catchment_area_ids: areas.map(({ id }) => id),
  city_school_catchment_areas: areas.map(({ id, school_net_identifier, district_name }) => ({
    id,
    school_net_identifier,
    district_name,
  })),
})

function chosen<Place extends { id: Id }>(places: readonly Place[], ids: readonly Id[]): Place[] {
  const wanted = new Set(ids.map(String))
  return places.filter(({ id }) => wanted.has(String(id)))
}

const RECORDS = {
  neighbourhood_ids: 'neighbourhoods',
  public_transport_stop_ids: 'public_transport_stops',
  city_school_catchment_area_ids: 'city_school_catchment_areas',
} as const

export interface LocationChip {
  id: Id
  name: string
  key: keyof LocationIds
}

/** The places of one kind that a search is narrowed to. */
export function locationChips(search: EditedSearch, places: CityPlaces, t: typeof translate): LocationChip[] {
  if (search.neighbourhoods?.length)
    return chosen(places.neighbourhoods, search.neighbourhood_ids).map(({ id, name }) => ({
      id,
      name,
      key: 'neighbourhood_ids',
    }))
  if (search.city_school_catchment_areas?.length) {
    const key = 'city_school_catchment_area_ids'
    const primary = chosen(places.primaryAreas, search[key]).map(({ id, school_net_identifier }) => ({
      id,
      name: t('commons.school_net', { school_net_number: school_net_identifier }),
      key,
    }))
    const secondary = chosen(places.secondaryAreas, search[key]).map(({ id, district_name }) => ({
      id,
      name: t('commons.secondary_school_district', { district_name }),
      key,
    }))
    return [...primary, ...secondary] as LocationChip[]
  }
  return (search.public_transport_stops ?? []).map(({ id, name }) => ({ id, name, key: 'public_transport_stop_ids' }))
}

export function withoutPlace(search: EditedSearch, { id, key }: LocationChip): EditedSearch {
  const records: { id: Id }[] = search[RECORDS[key]] ?? []
  return {
    ...search,
    [key]: search[key].filter((each) => each !== id),
    [RECORDS[key]]: records.filter((record) => record.id !== id),
  }
}
