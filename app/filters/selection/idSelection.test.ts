/*
 * Checks which ids toggling leaves and in what order: added ones go to the end, and kept ones hold
 * their places.
 */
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

// Phase 9 stays when block 2 is taken out, so the next toggle adds only the 2. With no blocks at
// all, they count as all selected, and the phase goes.
it('takes a phase along with its blocks', () => {
  const [phase, blocks] = [9, [1, 2, 3]]
  const all = toggleAll([], blocks, [phase])
  expect(all).toEqual([1, 2, 3, 9])
  const again = toggleAll(toggleId(all, 2), blocks, [phase])
  expect(again).toEqual([1, 3, 9, 2])
  expect(toggleAll(again, blocks, [phase])).toEqual([])
  expect(toggleAll([9, 5], [], [phase])).toEqual([5])
})
