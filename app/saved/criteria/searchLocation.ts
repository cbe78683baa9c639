/*
 * Turns places ticked in the location lists into fields of a saved search, and those fields into
 * chips that can be removed. A search holds its places twice, as ids and as records with names,
 * and both have to change together. Choosing goes through movedTo, which empties the former place
 * before it sets the new one, so the search is narrowed by one kind at a time. Showing goes
 * through locationChips, and withoutChip takes a chip back to the fields it came from.
 */
import { uniqBy } from 'es-toolkit'

import { placeRangeText } from '../../common/criteria/placeRangeText'
import { AppConfig } from '../../core/config/AppConfig'
import type { t as translate } from '../../core/i18n'
import type { Id, Neighbourhood, PublicTransportRoute, SchoolCatchmentArea } from '../../core/records'
import { searchingAt } from '../../filters/location/locationRecord'
import type { LocationSubcategory } from '../../filters/location/LocationSubcategories'
import type { EditedSearch } from './editedSearch'

/** What is ticked in the location lists; both school levels share one. */
export type LocationIds = Pick<
  EditedSearch,
  'neighbourhood_ids' | 'public_transport_stop_ids' | 'city_school_catchment_area_ids'
>

/**
 * The places that can be chosen in one city. A list may be empty while it is missing, and the
 * school levels are separate because the ids alone don't tell them apart.
 */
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

// Also what a saved search says a second time, as records. The service keeps what isn't sent, so the place goes out empty.
const NO_PLACE = { location_ranges: [], location_range: AppConfig.pristineFilters.location_range }
/**
 * Laid over the search before the new location, so that records of another kind can't outlive the
 * change. The chips are chosen by which records are there, so a leftover would show the wrong
 * kind.
 */
const NO_RECORDS = {
  ...NO_PLACE,
  neighbourhood_id: null,
  neighbourhoods: [],
  public_transport_stops: [],
  city_school_catchment_areas: [],
} satisfies Partial<EditedSearch>

/** The search narrowed to what is ticked of one kind, and to nothing else that it was narrowed to before. */
export const movedTo = (search: EditedSearch, kind: LocationSubcategory, ids: LocationIds, places: CityPlaces) =>
  searchingAt({ ...search, ...NO_RECORDS }, locationOf(kind, ids, places))

/**
 * Gives just the fields of one kind; movedTo has already emptied the records of the others.
 */
function locationOf(kind: LocationSubcategory, ids: LocationIds, places: CityPlaces): Partial<EditedSearch> {
  switch (kind) {
    case 'neighbourhoods': {
      const { neighbourhood_ids } = ids
      // Only id and name are stored, not the city's whole record. With 2 and 1 ticked, the ids
      // stay 2, 1 while the records come as 1, 2, in the city's order.
      const neighbourhoods = chosen(places.neighbourhoods, neighbourhood_ids).map(({ id, name }) => ({ id, name }))
      return { neighbourhood_ids, neighbourhoods }
    }
    case 'public_transport_route': {
      const { public_transport_stop_ids } = ids
      // A stop where lines meet occurs in several routes. Without this it would be stored twice
      // and give two chips with the same id.
      const stops = uniqBy(
        places.routes.flatMap((route) => route.public_transport_stops ?? []),
        ({ id }) => id,
      )
      const public_transport_stops = chosen(stops, public_transport_stop_ids).map(({ id, name }) => ({ id, name }))
      return { public_transport_stop_ids, public_transport_stops }
    }
    case 'city_primary_school_catchment_area':
      // The ticked ids cover both levels, so they are filtered by the areas of this one: with 3
      // and 2 ticked and areas 1 and 2 primary, 2 is left.
      return schoolLocation(chosen(places.primaryAreas, ids.city_school_catchment_area_ids))
    case 'city_secondary_school_catchment_area':
      return schoolLocation(chosen(places.secondaryAreas, ids.city_school_catchment_area_ids))
  }
}

/**
 * The ids are taken from the areas found, not from what was ticked, which is what keeps the other
 * level out.
 */
const schoolLocation = (areas: SchoolCatchmentArea[]): Partial<EditedSearch> => ({
  city_school_catchment_area_ids: areas.map(({ id }) => id),
  city_school_catchment_areas: areas.map(({ id, school_net_identifier, district_name }) => ({
    id,
    school_net_identifier,
    district_name,
  })),
})

/**
 * Keeps the order of places, not that of ids, and skips ids without a place. Both sides are
 * compared as strings, so 7 and '7' match.
 */
function chosen<Place extends { id: Id }>(places: readonly Place[], ids: readonly Id[]): Place[] {
  const wanted = new Set(ids.map(String))
  return places.filter(({ id }) => wanted.has(String(id)))
}

/**
 * Pairs each list of ids with the records that repeat it, so that withoutChip can shorten both.
 */
const RECORDS = {
  neighbourhood_ids: 'neighbourhoods',
  public_transport_stop_ids: 'public_transport_stops',
  city_school_catchment_area_ids: 'city_school_catchment_areas',
} as const

/**
 * The key names the field that the chip came from, and withoutChip needs it to know what to
 * change.
 */
export interface LocationChip {
  id: Id
  name: string
  key: keyof LocationIds | 'location_ranges'
}

/** What a search is narrowed to: the place that it looks around, and the places of one kind. */
export function locationChips(search: EditedSearch, places: CityPlaces, t: typeof translate): LocationChip[] {
  // The id is just the position in the list, as a range is shown without one of its own; the key
  // keeps it apart from a place with the same number.
  const around = (search.location_ranges ?? []).map((range, id) => ({
    id,
    name: placeRangeText(range, t),
    key: 'location_ranges' as const,
  }))
  return [...around, ...listedChips(search, places, t)]
}

/**
 * The first kind that has records decides, in the order neighbourhoods, school areas, stops. This
 * relies on movedTo leaving records of one kind only.
 */
function listedChips(search: EditedSearch, places: CityPlaces, t: typeof translate): LocationChip[] {
  if (search.neighbourhoods?.length) {
    // Without the city's list, the search's own records still name where it looks.
    const known = places.neighbourhoods.length ? places.neighbourhoods : search.neighbourhoods
    // The ids decide which of the known places are shown, and a record without a name gives an
    // empty text.
    return chosen<{ id: Id; name?: string }>(known, search.neighbourhood_ids).map(({ id, name = '' }) => ({
      id,
      name,
      key: 'neighbourhood_ids',
    }))
  }
  if (search.city_school_catchment_areas?.length) {
    const key = 'city_school_catchment_area_ids'
    // Primary areas are named by their school net and secondary ones by their district, so each
    // level is looked up in its own list.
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
  // Stops are named from the search's own records, so these chips don't need the city's routes.
  return (search.public_transport_stops ?? []).map(({ id, name }) => ({ id, name, key: 'public_transport_stop_ids' }))
}

/**
 * Returns a new search and leaves the given one as it was. Unlike movedTo, it touches nothing but
 * the field of the chip and its records.
 */
export function withoutChip(search: EditedSearch, { id, key }: LocationChip): EditedSearch {
  // The id plays no part here: the ranges are emptied as a whole, together with location_range.
  if (key === 'location_ranges') return { ...search, ...NO_PLACE }
  // Ids and records lose the same place. If the record stayed, a removed stop would still have its
  // chip, and the last neighbourhood taken out would still make listedChips stop at that kind.
  const records: { id: Id }[] = search[RECORDS[key]] ?? []
  return {
    ...search,
    [key]: search[key].filter((each) => each !== id),
    [RECORDS[key]]: records.filter((record) => record.id !== id),
  }
}
