/*
 * Checks how boundary pairs become a region with a centre and a span, and how a record's own
 * coordinates become a position or null.
 */
import { expect, it } from 'vitest'

import { boundaryPoints, positionOf, regionOf } from './mapRegion'

// Latitudes from 22 to 22.5 give the centre 22.25 and the span 0.5; a span of zero is widened to
// 0.01.
it.each([
  [
    'a boundary, also of texts',
    [
      ['22.5', '114'],
      [22, 114.5],
      [22.25, 114.25],
    ],
    [22.25, 114.25, 0.5, 0.5],
  ],
  ['a single point with some room around it', [[22, 114]], [22, 114, 0.01, 0.01]],
  [
    'a straight line',
    [
      [22, 114],
      [22.5, 114],
    ],
    [22.25, 114, 0.5, 0.01],
  ],
] as const)('shows the region of %s', (_name, pairs, [latitude, longitude, latitudeDelta, longitudeDelta]) => {
  expect(regionOf(boundaryPoints(pairs))).toEqual({ latitude, longitude, latitudeDelta, longitudeDelta })
})

it('knows no region without a boundary', () => {
  expect(regionOf(boundaryPoints(undefined))).toBeNull()
  expect(regionOf(boundaryPoints([[114]] as never))).toBeNull()
})

// Empty texts must give null, though `Number('')` would make them 0.
it.each([
  [
    { latitude: '22.5', longitude: 114 },
    { latitude: 22.5, longitude: 114 },
  ],
  [{ latitude: null, longitude: null }, null],
  [{ latitude: '', longitude: '' }, null],
  [{ latitude: 22.5 }, null],
])('finds the position of %j', (record, position) => expect(positionOf(record)).toEqual(position))
