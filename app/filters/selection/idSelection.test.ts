import { expect, it } from 'vitest'

import { toggleAll, toggleId } from './idSelection'

it.each([
  { selection: [9], all: [1, 2], expected: [9, 1, 2] },
  { selection: [2, 9], all: [1, 2, 3], expected: [2, 9, 1, 3] },
  { selection: [1, 9, 2], all: [2, 1], expected: [9] },
  { selection: [9], all: [], expected: [9] },
])('toggles all of $all in $selection', ({ selection, all, expected }) =>
  expect(toggleAll(selection, all)).toEqual(expected),
)

it('adds an id at the end and takes it out again', () => {
  expect(toggleId([3, 1], 2)).toEqual([3, 1, 2])
  expect(toggleId([3, 1, 2], 3)).toEqual([1, 2])
})
