/*
 * Checks how choosing places narrows a search and how the result is shown as chips and taken away
 * again. The tests share one small city and one set of ticked ids, and pass them through movedTo,
 * locationChips and withoutChip. The main concern is that nothing of a former place stays behind
 * in another field.
 */
import { omit } from 'es-toolkit'
import { expect, it } from 'vitest'

import { AppConfig } from '../../core/config/AppConfig'
import { t } from '../../core/i18n'
import type { Neighbourhood, PublicTransportRoute, SchoolCatchmentArea } from '../../core/records'
import { type EditedSearch, editedSearchOf } from './editedSearch'
import { type CityPlaces, locationChips, movedTo, withoutChip } from './searchLocation'

const stop = (id: number) => ({ id, name: `Stop ${id}` })
const area = (id: number) => ({ id, school_net_identifier: '11', district_name: 'Central', city_region_record_id: 1 })

/**
 * Stop 2 lies on both routes, to show that it is listed once. Areas 1 and 2 are primary and 3 is
 * secondary.
 */
const places: CityPlaces = {
  neighbourhoods: [
    { id: 1, name: 'One' },
    { id: 2, name: 'Two' },
  ] as Neighbourhood[],
  routes: [
    { public_transport_stops: [stop(1), stop(2)] },
    { public_transport_stops: [stop(2), stop(3)] },
  ] as PublicTransportRoute[],
  primaryAreas: [area(1), area(2)] as SchoolCatchmentArea[],
  secondaryAreas: [area(3)] as SchoolCatchmentArea[],
}
/**
 * The order differs from the city's on purpose, and the areas mix both levels.
 */
const ids = {
  neighbourhood_ids: [2, 1],
  public_transport_stop_ids: [3, 2],
  city_school_catchment_area_ids: [3, 2],
}

/**
 * A search without any place, so that each test adds just the one it is about.
 */
const search = editedSearchOf({ ...AppConfig.pristineFilters, id: 7, city_id: 1, created_at: '' })
const around = { latitude: '22.28', longitude: '114.16', radius_in_meter: 500, location_name: 'Pier' }

it.each<[string, Partial<EditedSearch>]>([
  ['stops', { public_transport_stop_ids: [3], public_transport_stops: [stop(3)] }],
  ['a neighbourhood of old', { neighbourhood_id: 5 }],
  ['a building', { building_id: 9 }],
  ['a place', { location_ranges: [around] }],
])('leaves nothing of %s when neighbourhoods replace it', (_, former) => {
  // Each row puts one kind of former place into the search, and the outcome must be the same for
  // all of them.
  const moved = movedTo({ ...search, ...former }, 'neighbourhoods', ids, places)
  // Taken apart because the records follow the city's order, 1 and 2, while the ids below keep the
  // order of ticking, 2 and 1.
  const { neighbourhoods, ...rest } = moved
  expect(neighbourhoods).toEqual([
    { id: 1, name: 'One' },
    { id: 2, name: 'Two' },
  ])
  // Compares the whole rest of the search, so a field left over from the former place fails the
  // test even if it isn't named here.
  expect(rest).toEqual({
    ...omit(search, ['neighbourhoods']),
    neighbourhood_ids: [2, 1],
    neighbourhood_id: null,
    location_ranges: [],
    // Sent empty, as the service keeps what isn't sent.
    location_range: AppConfig.pristineFilters.location_range,
    building_ids: [],
  })
})

it('shows the place as a chip, which takes it away', () => {
  const [chip, ...others] = locationChips({ ...search, location_ranges: [around] }, places, t)
  expect([chip?.name, others]).toEqual(['Around Pier (within 500m)', []])
  const removed = withoutChip({ ...search, location_ranges: [around] }, chip!)
  expect(locationChips(removed, places, t)).toEqual([])
  // Emptying location_ranges alone would not do: the single location_range has to be back at its
  // pristine value too.
  expect(removed.location_range).toEqual(AppConfig.pristineFilters.location_range)
})

// The chips then come from the records that movedTo stored in the search.
it('names the neighbourhoods while the city’s list is missing', () => {
  const moved = movedTo(search, 'neighbourhoods', ids, places)
  const chips = locationChips(moved, { ...places, neighbourhoods: [] }, t)
  expect(chips.map(({ name }) => name)).toEqual(['One', 'Two'])
})

it('lists a stop of two lines once', () => {
  expect(movedTo(search, 'public_transport_route', ids, places).public_transport_stops).toEqual([stop(2), stop(3)])
})

// Both levels are ticked in one list of ids, here 3 and 2, and each kind may keep only its own.
it.each([
  ['city_primary_school_catchment_area', [2]],
  ['city_secondary_school_catchment_area', [3]],
] as const)('keeps the school levels apart: %s', (kind, areas) => {
  expect(movedTo(search, kind, ids, places).city_school_catchment_area_ids).toEqual(areas)
})
