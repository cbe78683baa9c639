/*
 * Checks how buildings are gathered into places at each level, which level belongs to a zoom, and
 * when neighbouring places merge into one marker. The buildings and areas are made up so that each
 * way of finding a place occurs.
 */
import { expect, test } from 'vitest'
import type { BuildingListings } from './listingSearch'
import { levelAt, PlaceIndex, placesOf } from './places'

/**
 * Each house has two listings, numbered after it: house 1 has 10 and 11.
 */
const at = (id: number, neighbourhood_id: number | null, latitude: number, longitude: number): BuildingListings => ({
  building: { id, name: `House ${id}`, neighbourhood_id, latitude, longitude },
  listingIds: [id * 10, id * 10 + 1],
  lowestPrice: null,
  highestPrice: null,
})

/**
 * Whole has no parent and so does not count as a region; Isle, which lies only in Whole, therefore
 * keeps its own marker at region level.
 */
const geography = {
  showRegions: true,
  neighbourhoods: [
    { id: 1, name: 'Quay', latitude: 22.1, longitude: 114.1 },
    { id: 2, name: 'Hill', latitude: 22.2, longitude: 114.1 },
    { id: 3, name: 'Isle', latitude: 22.9, longitude: 114.1 },
  ],
  territories: [
    { id: 5, name: 'Whole', parent_city_region_id: null, neighbourhoods: [{ id: 1 }, { id: 2 }, { id: 3 }] },
    { id: 6, name: 'Shore', parent_city_region_id: 5, neighbourhoods: [{ id: 1 }, { id: 2 }] },
  ],
}
/**
 * House 4 belongs to no neighbourhood and must show under its own name at all three levels.
 */
const buildings = [at(1, 1, 22.11, 114.1), at(2, 2, 22.21, 114.1), at(3, 3, 22.91, 114.1), at(4, null, 22.5, 114.5)]

test.each([
  ['region', ['Shore', 'Isle', 'House 4']],
  ['neighbourhood', ['Quay', 'Hill', 'Isle', 'House 4']],
  ['building', ['House 1', 'House 2', 'House 3', 'House 4']],
] as const)('a %s marker stands for what belongs to it', (level, names) => {
  const places = placesOf(level, buildings, geography)
  expect(places.map(({ name }) => name)).toEqual(names)
  // No building may get lost or be counted in two places.
  expect(places.flatMap(({ members }) => members)).toHaveLength(4)
})

test('regions show only far out, and only where the city has them', () => {
  expect([9, 11, 12, 13, 14].map((zoom) => levelAt(zoom, true))).toEqual([
    'region',
    'region',
    'neighbourhood',
    'neighbourhood',
    'building',
  ])
  expect(levelAt(9, false)).toBe('neighbourhood')
})

test('markers that would cover each other become one, with all their listings', () => {
  // At zoom 14 a ten-thousandth of a degree is little more than one pixel, far below the merge
  // radius of 46. At zoom 17 the hundredth of a degree used further down is about a thousand
  // pixels.
  const index = new PlaceIndex(
    'building',
    placesOf('building', [at(1, 1, 22.3, 114.1), at(2, 1, 22.3001, 114.1)], geography),
    14,
  )
  const world = [-180, -85, 180, 85] as const
  const [group, ...others] = index.groupsIn([...world])
  expect(others).toEqual([])
  // Four is the number of listings, not of houses. The ids stay null because the two spots differ
  // and closer zooms can still part them.
  expect(group).toMatchObject({ count: 4, name: '', listingIds: null, bounds: [114.1, 22.3, 114.1, 22.3001] })
  expect(
    new PlaceIndex(
      'building',
      placesOf('building', [at(1, 1, 22.3, 114.1), at(2, 1, 22.31, 114.1)], geography),
      17,
    ).groupsIn([...world]),
  ).toHaveLength(2)
})
