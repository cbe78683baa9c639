/*
 * Pins down how a record is matched against a table of options, and how flags and list entries are
 * switched.
 */
import { expect, test } from 'vitest'

import { type FilterOption, indexOfCurrentOption, isFilterOn, toggleFilter } from './filterOptions'

type Rooms = { min?: number | null; max?: number | null; age?: number | null }

/**
 * The expected places below are indexes into this table, so its order matters. The last two
 * options differ in `max` alone, which makes a match on `min` insufficient.
 */
const rooms: FilterOption<Rooms>[] = [
  { displayText: 'Any', api: { min: null, max: null } },
  { displayText: '2', api: { min: 2, max: 2 } },
  { displayText: '2+', api: { min: 2, max: null } },
]

// Members that an option doesn't name, such as `age`, play no part. The comparison is strict: in
// `{ min: null }` the absent `max` is undefined rather than null, so not even 'Any' matches.
test.each<[string, Rooms, number]>([
  ['all members match', { min: 2, max: null, age: 5 }, 2],
  ['one member differs', { min: 2, max: 3 }, -1],
  ['an absent member is not null', { min: null }, -1],
  ['0 is not null', { min: 0, max: null }, -1],
])('the current option: %s', (_, record, place) => {
  expect(indexOfCurrentOption(rooms, record)).toBe(place)
})

// The record also matches '2' at place 2, but the empty option stands before it and wins.
test('an option without members matches every record', () => {
  expect(indexOfCurrentOption([{ displayText: 'Any', api: {} }, ...rooms], { min: 2, max: 2 })).toBe(0)
})

test('a flag is switched whether it is there or not', () => {
  const filter = { displayText: 'Gym', apiKey: 'gym' as const }
  expect(toggleFilter<{ gym?: boolean | null }>(filter, {})).toEqual({ gym: true })
  expect(toggleFilter<{ gym?: boolean | null }>(filter, { gym: true })).toEqual({ gym: false })
})

test('an id is appended, or taken out with all its copies', () => {
  const east = { displayText: 'East', apiKey: 'orientations' as const, id: 'east' }
  const added = toggleFilter(east, { orientations: ['west'], age: 5 })
  expect(added).toEqual({ orientations: ['west', 'east'], age: 5 })
  expect(isFilterOn(east, added)).toBe(true)
  expect(toggleFilter(east, { orientations: ['east', 'west', 'east'] })).toEqual({ orientations: ['west'] })
})
