/*
 * Runs tables of ages through the rules for typing, placing the thumbs and dragging them.
 */
import { expect, it } from 'vitest'

import { agesInOrder, type BuildingAges, dragAge, stopsOf } from './buildingAgeRules'

const ages = (building_age_min: number | null, building_age_max: number | null): BuildingAges => ({
  building_age_min,
  building_age_max,
})

it.each([
  ['minimum', ages(30, 20), ages(20, 20)],
  ['maximum', ages(10, 5), ages(10, 10)],
  ['minimum', ages(60, null), ages(60, null)],
  ['maximum', ages(null, 0), ages(null, 0)],
] as const)('puts a typed %s right: %j', (typed, before, after) => expect(agesInOrder(before, typed)).toEqual(after))

// No minimum is stop 0 and no maximum is stop 51, which ages above 50 share.
it.each([
  [ages(null, null), 0, 51],
  [ages(60, null), 51, 51],
  [ages(10, 80), 10, 51],
  [ages(0, 0), 0, 0],
])('stands the thumbs for %j on %i and %i', (held, low, high) => expect(stopsOf(held)).toEqual({ low, high }))

// Stop 51 has two outcomes: a maximum of 80 lies beyond the slider and stays, while 20 becomes no
// bound.
it.each([
  ['low', 20, ages(10, 80), ages(20, 80)],
  ['low', 0, ages(10, 20), ages(null, 20)],
  ['high', 51, ages(10, 80), ages(10, 80)],
  ['high', 51, ages(10, 20), ages(10, null)],
  ['high', 40, ages(10, 80), ages(10, 40)],
] as const)('drags the %s thumb to %i from %j', (thumb, stop, before, after) =>
  expect(dragAge(before, thumb, stop)).toEqual(after),
)
