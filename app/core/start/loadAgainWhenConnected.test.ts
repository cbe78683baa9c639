/*
 * Runs the retry loop against fake timers and a simulated phone whose connection the tests can
 * switch. The loads reject or resolve as each test dictates; the clock then moves ten minutes, far
 * past the longest pause of 60 seconds, so a retry still due would show in the call count. The
 * phone's state outlives a test: the first one leaves it connected, so in the later ones the
 * network holds no retry back.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'

import { CustomError } from '../web/CustomError'
import { loadAgainWhenConnected } from './loadAgainWhenConnected'

/**
 * Hoisted together with the mock below, which is moved above the imports and reads it.
 */
const phone = vi.hoisted(() => ({ isConnected: true, listeners: new Set<(isConnected: boolean) => void>() }))
vi.mock('../../platform/network', () => ({
  network: {
    isConnected: async () => phone.isConnected,
    onChange(listener: (isConnected: boolean) => void) {
      // As the phone does, it tells the present state at once.
      listener(phone.isConnected)
      phone.listeners.add(listener)
      return () => phone.listeners.delete(listener)
    },
  },
}))

const connect = (isConnected: boolean) => {
  phone.isConnected = isConnected
  phone.listeners.forEach((listener) => listener(isConnected))
}
const noAnswer = new TypeError('Failed to fetch')

beforeEach(() => void vi.useFakeTimers())
afterEach(() => vi.useRealTimers())

it('waits for the network, and then loads until there is an answer', async () => {
  connect(false)
  const load = vi
    .fn(async (_city: string) => {})
    .mockRejectedValueOnce(noAnswer)
    .mockRejectedValueOnce(noAnswer)
  await expect(loadAgainWhenConnected(load)('Taipei')).rejects.toBe(noAnswer)
  await vi.advanceTimersByTimeAsync(600_000)
  expect(load).toHaveBeenCalledTimes(1)

  // The waiting listener lets the second attempt through; that fails too, and after a pause of
  // 4000 ms the third succeeds.
  connect(true)
  await vi.advanceTimersByTimeAsync(600_000)
  expect(load.mock.calls).toEqual([['Taipei'], ['Taipei'], ['Taipei']])
  expect(phone.listeners.size).toBe(0)
})

it('takes a refusal for an answer', async () => {
  const load = vi.fn().mockRejectedValue(new CustomError('load error', 'NOT_FOUND'))
  await expect(loadAgainWhenConnected(load)()).rejects.toThrow('NOT_FOUND')
  await vi.advanceTimersByTimeAsync(600_000)
  expect(load).toHaveBeenCalledOnce()
})

it('leaves the loading to a newer call', async () => {
  const load = vi.fn(async (_city: string) => {}).mockRejectedValueOnce(noAnswer)
  const loadAgain = loadAgainWhenConnected(load)
  await loadAgain('Taipei').catch(() => {})
  await loadAgain('Hong Kong')
  // At 2000 ms the retry of call 1 wakes, sees that call 2 is the latest and gives up.
  await vi.advanceTimersByTimeAsync(600_000)
  expect(load.mock.calls).toEqual([['Taipei'], ['Hong Kong']])
})

it('tries no more once it is stopped, also while an attempt is under way', async () => {
  const load = vi.fn().mockRejectedValue(noAnswer)
  const loadAgain = loadAgainWhenConnected(load)
  const attempt = loadAgain()
  // The rejection arrives after this, so a retry is still set going, but it finds its call number
  // outdated and loads nothing.
  loadAgain.stop()
  await expect(attempt).rejects.toBe(noAnswer)
  await vi.advanceTimersByTimeAsync(600_000)
  expect(load).toHaveBeenCalledOnce()
})
