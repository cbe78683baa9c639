/*
 * Checks how state made by createSharedState and the key-value store keep in step, in both
 * directions. Each case makes its own state over two bound fields and a plain counter, after the
 * store has been emptied. What is stored beforehand must be there before createState runs, as it
 * is read on creation.
 */
import { beforeEach, expect, it, vi } from 'vitest'

import { keyValueStore } from '../../platform/keyValueStore'
import { createSharedState } from './createSharedState'

beforeEach(() => keyValueStore.clearAll())

const createState = () =>
  createSharedState(
    { ids: null as number[] | null, currency: null as string | null, count: 0 },
    { bound: { ids: { key: 'IDS', kind: 'object' }, currency: { key: 'CURRENCY', kind: 'string' } } },
  )

it('starts with what is stored and writes what is set', () => {
  keyValueStore.set('IDS', [1, 2])
  const state = createState()
  expect(state.getState().ids).toEqual([1, 2])
  state.getState().setIds((ids) => [...(ids ?? []), 3])
  state.getState().setCurrency('TWD')
  expect(keyValueStore.getObject('IDS')).toEqual([1, 2, 3])
  expect(keyValueStore.getString('CURRENCY')).toBe('TWD')
  // Null removes the key instead of storing anything, and the missing key reads back as null.
  state.getState().setCurrency(null)
  expect(keyValueStore.contains('CURRENCY')).toBe(false)
  expect(state.getState()).toMatchObject({ ids: [1, 2, 3], currency: null })
})

it('follows writes from anywhere, and a wipe in one step', () => {
  const state = createState()
  keyValueStore.set('IDS', [4])
  keyValueStore.set('CURRENCY', 'USD')
  expect(state.getState()).toMatchObject({ ids: [4], currency: 'USD' })
  const seen = vi.fn()
  // Subscribes after the two writes, so that only the wipe is recorded: one call with both fields
  // null, not one for each key.
  state.subscribe(({ ids, currency }) => seen(ids, currency))
  keyValueStore.clearAll()
  expect(seen.mock.calls).toEqual([[null, null]])
})

it('tells nobody of an equal value', () => {
  const state = createState()
  state.getState().setIds([1])
  const listener = vi.fn()
  state.subscribe(listener)
  // A new but equal list is dropped by the deep comparison, the unchanged 0 by the setter itself,
  // and 'ANOTHER' belongs to no field.
  state.getState().setIds([1])
  state.getState().setCount(0)
  keyValueStore.set('ANOTHER', 'value')
  expect(listener).not.toHaveBeenCalled()
})

it('counts every update made in one turn', () => {
  const state = createState()
  state.getState().setCount((count) => count + 1)
  // The setter reads the state when it is called, so the second update starts from 1, not from 0.
  state.getState().setCount((count) => count + 1)
  expect(state.getState().count).toBe(2)
})
