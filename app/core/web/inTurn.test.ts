/*
 * Checks on faked time how inTurn lines up calls about one thing and when readBetweenCalls reads a
 * list anew. The records of calls belong to the module and outlast a case, so each case runs its
 * timers out before it ends.
 */
import { delay } from 'es-toolkit'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'

import { inTurn, readBetweenCalls } from './inTurn'

const SECOND = 1000

beforeEach(() => void vi.useFakeTimers())
afterEach(() => vi.useRealTimers())

it.each([
  ['at once while one of another kind hangs', 'shortlists', 15 * SECOND, 1, 100],
  ['anew after one that ended meanwhile', 'followings', 50, 2, 200],
  ['anew after one that ends soon', 'followings', SECOND, 2, 1100],
  ['soon while one hangs', 'followings', 15 * SECOND, 1, 2100],
] as const)('reads a list between calls: %s', async (_, kind, callTime, expectedReads, expectedTime) => {
  const start = Date.now()
  const call = inTurn(kind, 'one', () => delay(callTime))
  const read = vi.fn(() => delay(100))
  // The time is noted as the reading ends, since the timers run on to the end of a hanging call. A
  // call of 1000 outlasts the first read: the second starts at 1000 and ends at 1100.
  const reading = readBetweenCalls('followings', read).then(() => Date.now() - start)
  await vi.runAllTimersAsync()
  expect([await reading, read.mock.calls.length]).toEqual([expectedTime, expectedReads])
  await call
})

it.each([
  ['all at once', 0],
  ['the last when the first is through', 200],
])('makes three quick changes of one thing one after the other: %s', async (_, pause) => {
  const done: string[] = []
  const change = (name: string, time: number) =>
    inTurn('shortlists', 'one', async () => {
      done.push(`${name} begins`)
      await delay(time)
      done.push(`${name} ends`)
    })
  // With a pause of 200 the first has ended at 100 and the second runs until 400, so the third
  // must queue behind the second.
  void change('first', 100)
  void change('second', 300)
  await vi.advanceTimersByTimeAsync(pause)
  void change('third', 10)
  await vi.runAllTimersAsync()
  expect(done).toEqual(['first', 'second', 'third'].flatMap((name) => [`${name} begins`, `${name} ends`]))
})
