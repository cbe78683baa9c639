/*
 * Checks a list of recent records kept under the key 'notes': the limit of twenty, the order of
 * change, deletion and stored data of another shape. All cases share that one list, so the store
 * is emptied before each.
 */
import { isString } from 'es-toolkit'
import { beforeEach, expect, it } from 'vitest'

import { keyValueStore } from '../../platform/keyValueStore'
import { createRecentRecords } from './createRecentRecords'

const isText = (stored: unknown): stored is string => isString(stored)
const notes = createRecentRecords('notes', isText)

beforeEach(() => keyValueStore.clearAll())

it('keeps what was changed last, and nothing over a sign-out', () => {
  for (let number = 1; number <= 20; number += 1) notes.set(String(number), 'text')
  // Changing 1 moves it to the front, so the 21st name pushes out 2, by then the oldest.
  notes.set('1', 'changed')
  notes.set('21', 'text')
  expect([notes.get('1'), notes.get('2'), notes.get('3')]).toEqual(['changed', undefined, 'text'])
  notes.delete('1')
  expect(notes.get('1')).toBeUndefined()
  keyValueStore.clearAll()
  // Deleting a name that isn't there must write nothing, or an empty list would reappear after the
  // wipe.
  notes.delete('3')
  expect(keyValueStore.getAllKeys()).toEqual([])
})

it.each(['{"1":"text"}', '[null,7,["1"],["1",{}],["2","text"]]'])(
  'reads only records of its kind from %s',
  (stored) => {
    keyValueStore.set('notes', stored)
    expect(notes.get('1')).toBeUndefined()
    notes.set('1', 'new')
    expect(notes.get('1')).toBe('new')
  },
)
