/*
 * Tests the range rules mostly on one list of options, where position 0 is no minimum and position
 * 4 is no maximum. The tables name the bounds first and the thumbs' positions after them.
 */
import { describe, expect, it } from 'vitest'

import { dragThumb, inOrder, leaveField, moveThumb, rangeOf, rangeOptions } from './rangeRules'

const options = rangeOptions([5000, 10000, 20000])
const range = (minimum: number | null, maximum: number | null) => rangeOf(minimum, maximum, options)

describe('the options', () => {
  it.each([
    [
      [5000, 10000],
      [0, 5000, 10000, Infinity],
    ],
    [
      [0, 5000, 5000],
      [0, 5000, Infinity],
    ],
    [undefined, [0, Infinity]],
  ])('of %j are %j', (values, expected) => expect(rangeOptions(values)).toEqual(expected))
})

// 12000 lies between two options, so the thumbs stand around it on 2 and 3; 10000 is an option
// itself, so both stand on 2.
it.each([
  [null, null, 0, 4],
  [12000, 12000, 2, 3],
  [25000, null, 3, 4],
  [10000, 10000, 2, 2],
])('puts the thumbs around %s to %s', (minimum, maximum, low, high) =>
  expect(range(minimum, maximum)).toEqual({ minimum, maximum, low, high }),
)

describe('leaving a field', () => {
  it.each([
    ['minimum', 25000, null, [20000, null, 3, 4]],
    ['minimum', 12000, 8000, [12000, 20000, 2, 3]],
    ['minimum', 20000, 15000, [20000, null, 3, 4]],
    ['minimum', 7000, null, [7000, null, 1, 4]],
    ['maximum', null, 3000, [null, 5000, 0, 1]],
    ['maximum', 15000, 8000, [5000, 8000, 1, 2]],
    ['maximum', 7000, 5000, [null, 5000, 0, 1]],
    ['maximum', null, 30000, [null, 30000, 0, 4]],
    ['maximum', 5000, 0, [5000, null, 1, 4]],
  ] as const)('%s of %s to %s', (left, minimum, maximum, [...expected]) => {
    // Low is 1 for any minimum and high is 4 throughout, so the 2 and 3 expected for 12000 over
    // 8000 must come from leaveField.
    const stale = { minimum, maximum, low: minimum === null ? 0 : 1, high: 4 }
    const { minimum: newMinimum, maximum: newMaximum, low, high } = leaveField(stale, left, options)
    expect([newMinimum, newMaximum, low, high]).toEqual(expected)
  })

  // The list is then just 0 and Infinity, so no typed bound is out of range and the thumbs rest on
  // both ends.
  it('keeps typed bounds in a city without options', () => {
    const none = rangeOptions([])
    expect(leaveField(rangeOf(12000, null, none), 'minimum', none)).toMatchObject({ minimum: 12000, low: 0, high: 1 })
    expect(leaveField(rangeOf(null, 9000, none), 'maximum', none)).toMatchObject({ maximum: 9000, low: 0, high: 1 })
  })
})

// 99000 is above the last finite option and still stays, as inOrder compares the bounds only with
// each other.
it('puts only crossed bounds in order', () => {
  expect(inOrder(range(99000, null), 'minimum', options)).toMatchObject({ minimum: 99000, maximum: null })
  expect(inOrder(range(12000, 8000), 'maximum', options)).toMatchObject({ minimum: 5000, maximum: 8000 })
})

// Low dragged to 4 stops on 3 and high dragged to 0 stops on 1. Low on 3 pushes high from 1 to 4,
// which drops the maximum of 5000.
describe('dragging', () => {
  it.each([
    ['low', 2, [5000, 10000], [10000, 20000, 2, 3]],
    ['low', 4, [null, null], [20000, null, 3, 4]],
    ['low', 3, [null, 5000], [20000, null, 3, 4]],
    ['high', 1, [5000, 10000], [null, 5000, 0, 1]],
    ['high', 0, [null, 5000], [null, 5000, 0, 1]],
    ['high', 3, [7000, null], [5000, 20000, 1, 3]],
  ] as const)('the %s thumb to %s from %j', (thumb, position, [minimum, maximum], [...expected]) => {
    const next = dragThumb(range(minimum, maximum), thumb, position, options)
    expect([next.minimum, next.maximum, next.low, next.high]).toEqual(expected)
  })
})

// High on 2 leaves low on 1, so 7000 survives. Low on 3 pushes high from 3 to 4, so 15000 is lost.
it('keeps a typed bound while only the other thumb moves', () => {
  expect(moveThumb(range(7000, 15000), 'high', 2, options)).toMatchObject({ minimum: 7000, maximum: 10000 })
  expect(moveThumb(range(7000, 15000), 'low', 3, options)).toMatchObject({ minimum: 20000, maximum: null })
})
