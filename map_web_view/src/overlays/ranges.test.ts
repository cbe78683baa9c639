/*
 * Checks by fixed examples how values are cut into legend ranges, which colour a value then gets
 * and which slider steps follow from rents.
 */
import { expect, test } from 'vitest'
import { colourOf, incomeStepsFor, NO_DATA_COLOUR, scaleOf, SHARE_OF_INCOME_SCALE } from './ranges'

/**
 * Leaves the colours out, so that the table below compares only the edges.
 */
const bounds = (values: number[]) => scaleOf(values).ranges.map(({ from, to }) => [from, to])

test.each([
  [
    'spread evenly',
    Array.from({ length: 101 }, (_, i) => i),
    [
      [0, 20],
      [20, 40],
      [40, 60],
      [60, 80],
      [80, 100],
    ],
  ],
  [
    'rising and falling',
    [-4, -2, -1, 1, 3, 5],
    [
      [-4, -2],
      [-2, 0],
      [0, 3],
      [3, 5],
    ],
  ],
  ['all alike', [7, 7, 7], [[7, 7]]],
  ['mostly alike', [0, 0, 0, 0, 0, 0, 0, 10], [[0, 10]]],
  [
    'small',
    [0.7, 0.8, 0.9, 1, 1.1],
    [
      [0.7, 0.78],
      [0.78, 0.86],
      [0.86, 0.94],
      [0.94, 1.02],
      [1.02, 1.1],
    ],
  ],
  ['missing', [], []],
])('values %s get readable ranges', (_, values, expected) => {
  expect(bounds(values)).toEqual(expected)
})

test('every value has the colour of its range, the highest included', () => {
  const scale = scaleOf([-4, -2, -1, 1, 3, 5])
  const [low, , , high] = scale.ranges
  expect([-4, 5, undefined].map((value) => colourOf(value, scale))).toEqual([low?.colour, high?.colour, NO_DATA_COLOUR])
  // 50 is not below the end of the range 40 to 50, so it falls into the open last one, as 300
  // does.
  expect(colourOf(300, SHARE_OF_INCOME_SCALE)).toBe(colourOf(50, SHARE_OF_INCOME_SCALE))
})

test('the income slider fits the rents of the city', () => {
  // The middle rent is 12000; a quarter of it, 3000, rounds down to the power of ten 1000 as step.
  expect(incomeStepsFor([8000, 12000, 20000])).toEqual({ min: 6000, max: 120000, step: 1000, start: 36000 })
})
