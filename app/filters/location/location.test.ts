/*
 * Checks the location filters on small hand-made records: how a choice rewrites a filter record,
 * which neighbourhoods a section offers, how regions nest, and which kind of location a record is
 * said to hold. The fixtures carry few fields and are cast to the full types, so a function that
 * starts to read another field gets undefined here without a type error.
 */
import { describe, expect, it } from 'vitest'

import { pristineFilters } from '../../core/config/pristineFilters'
import type { CityRegion, Neighbourhood, SchoolCatchmentArea } from '../../core/records'
import { appliedLocationKind } from './appliedLocationKind'
import { neighbourhoodsIn, regionsHolding, regionsOf, territoriesAmong } from './cityRegions'
import { describedLocation, locationCounts } from './locationCounts'
import { type LocationRecord, withoutPlace, withTicked } from './locationRecord'
import { neighbourhoodsOnOffer } from './neighbourhoodsOnOffer'

/**
 * Neighbourhood ids may be numbers or text, since the region test below depends on both matching.
 */
const region = (id: number, parent: number | null, neighbourhoodIds: (number | string)[]) =>
  ({
    id,
    name: `R${id}`,
    parent_city_region_id: parent,
    neighbourhoods: neighbourhoodIds.map((id) => ({ id })),
  }) as CityRegion

/**
 * Neighbourhood 3 has no flag at all, so it is offered only where no flag is asked for or where
 * custom ids name it.
 */
const neighbourhoods = [
  { id: 1, has_coworking_spaces: true },
  { id: 2, has_rental_commercial_listings: true },
  { id: 3 },
] as Neighbourhood[]

const ids = (records: readonly { id: number }[]) => records.map(({ id }) => id)

describe('withTicked', () => {
  // The starting record has no `location_range` member, so the expected results gain no place or
  // building members either.
  const stops = { public_transport_stop_ids: [7], neighbourhood_ids: [], city_school_catchment_area_ids: [] }
  it.each<[string, LocationRecord, number[], LocationRecord]>([
    [
      'drops the other kinds for a choice',
      stops,
      [1, 2],
      { public_transport_stop_ids: [], neighbourhood_ids: [1, 2], city_school_catchment_area_ids: [] },
    ],
    ['keeps the other kinds without one', { ...stops, neighbourhood_ids: [1] }, [], stops],
    [
      'writes the lists into a record without them',
      {},
      [1],
      { public_transport_stop_ids: [], neighbourhood_ids: [1], city_school_catchment_area_ids: [] },
    ],
  ])('%s', (_, record, chosen, expected) => expect(withTicked(record, 'neighbourhood_ids', chosen)).toEqual(expected))
})

it('leaves no place or building behind a choice, and takes them away by themselves', () => {
  const location_range = { latitude: '22', longitude: '114', radius_in_meter: 500, location_name: 'Pier' }
  // `price_max` stands for the criteria that have nothing to do with location and must outlive
  // each of the changes below.
  const held = { ...pristineFilters, price_max: 9, location_range, building_id: 4, building_ids: [5] }
  expect(withTicked(held, 'neighbourhood_ids', [1])).toEqual({
    ...pristineFilters,
    price_max: 9,
    neighbourhood_ids: [1],
  })
  // With nothing ticked only the neighbourhood list is rewritten, and it was empty already, so the
  // 500 metre circle and the buildings stay.
  expect(withTicked(held, 'neighbourhood_ids', [])).toEqual(held)
  // Here the ticked neighbourhood survives, because only the place and building members go back to
  // their pristine values.
  expect(withoutPlace({ ...held, neighbourhood_ids: [1] })).toEqual({
    ...pristineFilters,
    price_max: 9,
    neighbourhood_ids: [1],
  })
})

// 'rr' has no flag and offers all three; null counts as no limit; [3, 9] yields 3 despite its
// missing flag and skips the unknown 9; an empty list is still a limit and offers nothing.
it.each([
  ['rr', undefined, [1, 2, 3]],
  ['cr', null, [2]],
  ['cws', undefined, [1]],
  ['cws', [3, 9], [3]],
  ['so', [], []],
] as const)('offers neighbourhoods in %s, limited to %o', (section, customIds, expected) =>
  expect(ids(neighbourhoodsOnOffer(neighbourhoods, section, customIds))).toEqual(expected),
)

it('finds the territories and regions that hold neighbourhoods, also by ids held as text', () => {
  // Region 20 is a territory without neighbourhoods, and 12 holds only 99, which is not among the
  // three, so both have to drop out below.
  const regions = [region(10, null, [1, '2']), region(20, null, []), region(11, 10, ['2']), region(12, 10, [99])]
  const territories = regionsHolding(neighbourhoods, territoriesAmong(regions))
  expect(ids(territories)).toEqual([10])
  expect(ids(neighbourhoodsIn(regions[0]!, neighbourhoods))).toEqual([1, 2])
  expect(ids(regionsHolding(neighbourhoods, regionsOf(regions[0]!, regions)))).toEqual([11])
})

// Each row gives the record, the applied kind and the described kind. The third row holds a school
// area and a stop, and there the two answers differ. In the fourth, 99 belongs to no known area
// and must not count.
it.each([
  [
    { city_school_catchment_area_ids: [1, 2, 3] },
    'city_primary_school_catchment_area',
    'city_primary_school_catchment_area',
  ],
  [
    { city_school_catchment_area_ids: [2] },
    'city_secondary_school_catchment_area',
    'city_secondary_school_catchment_area',
  ],
  [
    { city_school_catchment_area_ids: [1], public_transport_stop_ids: [5] },
    'public_transport_route',
    'city_primary_school_catchment_area',
  ],
  [{ city_school_catchment_area_ids: [99], neighbourhood_ids: [5] }, 'neighbourhoods', 'neighbourhoods'],
  [{}, null, undefined],
] as const)('finds the kind of %o', (record, applied, described) => {
  const primary = [{ id: 1 }] as SchoolCatchmentArea[]
  const secondary = [{ id: 2 }, { id: 3 }] as SchoolCatchmentArea[]
  // `toBe` keeps the two ways of saying none apart: null here, undefined from `describedLocation`.
  expect(appliedLocationKind(record as LocationRecord, primary, secondary)).toBe(applied)
  expect(describedLocation(locationCounts(record as LocationRecord, { primary, secondary }))).toBe(described)
})
