import { expect, it } from 'vitest'

import type { Neighbourhood, PublicTransportRoute, SchoolCatchmentArea } from '../../core/records'
import { type CityPlaces, locationOf } from './searchLocation'

const stop = (id: number) => ({ id, name: `Stop ${id}` })
const area = (id: number) => ({ id, school_net_identifier: '11', district_name: 'Central', city_region_record_id: 1 })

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
const ids = {
  neighbourhood_ids: [2, 1],
  public_transport_stop_ids: [3, 2],
  city_school_catchment_area_ids: [3, 2],
}

it('narrows a search to one kind of place and empties the others', () => {
  expect(locationOf('neighbourhoods', ids, places)).toEqual({
    neighbourhood_ids: [2, 1],
    neighbourhoods: [
      { id: 1, name: 'One' },
      { id: 2, name: 'Two' },
    ],
    public_transport_stop_ids: [],
    public_transport_stops: [],
    city_school_catchment_area_ids: [],
    city_school_catchment_areas: [],
  })
})

it('lists a stop of two lines once', () => {
  expect(locationOf('public_transport_route', ids, places).public_transport_stops).toEqual([stop(2), stop(3)])
})

it('keeps the school levels apart', () => {
  expect(locationOf('city_primary_school_catchment_area', ids, places).city_school_catchment_area_ids).toEqual([2])
  expect(locationOf('city_secondary_school_catchment_area', ids, places).city_school_catchment_area_ids).toEqual([3])
})
