/*
 * Starts overlapping requests with chosen delays and checks which of the wrapped promises settle,
 * by result or by failure.
 */
import { expect, test } from 'vitest'

import { createLatestRequest } from './useLatestRequest'

const later = <Value>(value: Value, delay: number) =>
  new Promise<Value>((resolve) => setTimeout(() => resolve(value), delay))

test('only the newest request settles, also when an older one answers last or fails', async () => {
  const latest = createLatestRequest()
  const settled: unknown[] = []
  const note = (outcome: unknown) => settled.push(outcome)
  latest(later('slow', 20)).then(note, note)
  // Already rejected, yet its callback runs only after the next line has made a newer request.
  latest(Promise.reject(new Error('overtaken'))).then(note, note)
  latest(later('newest', 5)).then(note, note)
  await later(null, 40)
  expect(settled).toEqual(['newest'])
})

test('a failure of the newest is passed on; after a cancel nothing settles', async () => {
  const latest = createLatestRequest()
  await expect(latest(Promise.reject(new Error('lost')))).rejects.toThrow('lost')
  let isSettled = false
  latest(later(1, 1)).then(() => (isSettled = true))
  latest.cancel()
  // The request itself resolves after 1 ms, so 10 ms would show a result that got through.
  await later(null, 10)
  expect(isSettled).toBe(false)
})
