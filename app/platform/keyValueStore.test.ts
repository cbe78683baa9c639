/*
 * Checks that the key-value store gives back each kind of value, counts unreadable text as absent
 * and tells its listeners of changes. The tests share one store, so it is wiped before each of
 * them.
 */
import { beforeEach, expect, it, vi } from 'vitest'

import { keyValueStore } from './keyValueStore'
import { textEntries } from './textEntries'

beforeEach(() => keyValueStore.clearAll())

it('gives back what was set, by kind', () => {
  keyValueStore.set('text', 'true')
  keyValueStore.set('number', 0)
  keyValueStore.set('boolean', false)
  keyValueStore.set('object', { id: 3, names: ['香港'] })
  expect(keyValueStore.getString('text')).toBe('true')
  expect(keyValueStore.getNumber('number')).toBe(0)
  expect(keyValueStore.getBoolean('boolean')).toBe(false)
  expect(keyValueStore.getObject('object')).toEqual({ id: 3, names: ['香港'] })
  expect(keyValueStore.getAllKeys().sort()).toEqual(['boolean', 'number', 'object', 'text'])
})

// `null` and `7` are valid JSON but no objects, and the cut-off text doesn't parse. Written past
// the store, straight into `textEntries`, as `set` would never produce the cut-off one. `contains`
// asks only whether there is text, so it still says true.
it.each(['{"id":', 'null', '7', ''])('counts the text %j as no object', (text) => {
  textEntries.set('city', text)
  expect(keyValueStore.getObject('city')).toBeUndefined()
  expect(keyValueStore.contains('city')).toBe(true)
})

it('tells of writes, removals and wipes, after they have happened', () => {
  const seen: unknown[] = []
  // Reads the entry while being told: if the listener were called before the write, the first pair
  // would hold undefined instead of '1'.
  const unsubscribe = keyValueStore.subscribe((key) => seen.push([key, keyValueStore.getString('a')]))
  keyValueStore.set('a', '1')
  keyValueStore.remove('a')
  keyValueStore.set('a', '2')
  keyValueStore.clearAll()
  unsubscribe()
  keyValueStore.set('a', '3')
  expect(seen).toEqual([
    ['a', '1'],
    ['a', undefined],
    ['a', '2'],
    [null, undefined],
  ])
})

it('keeps telling the others when a listener leaves meanwhile', () => {
  const second = vi.fn()
  // Leaves while the listeners are being gone through; the second one must still get its call.
  const leaveFirst = keyValueStore.subscribe(() => leaveFirst())
  const leaveSecond = keyValueStore.subscribe(second)
  keyValueStore.set('a', '1')
  leaveSecond()
  expect(second).toHaveBeenCalledOnce()
})
