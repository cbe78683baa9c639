/*
 * Checks the wait of `register_device` to the millisecond, then that nothing is sent without a
 * push token.
 */
import { expect, it, vi } from 'vitest'

import { AppConfig } from '../config/AppConfig'
import { register_device } from './register_device'
import { requests } from './session.fixture'

it('registers the device once for a burst of calls, and only with a push token', async () => {
  for (let call = 0; call < 5; call++) {
    register_device()
    await vi.advanceTimersByTimeAsync(40)
  }
  // The loop already let 40 ms pass after its last call; 259 more make 299, one short of the wait.
  await vi.advanceTimersByTimeAsync(259)
  expect(requests).toHaveLength(0)
  await vi.advanceTimersByTimeAsync(1)
  expect(requests).toHaveLength(1)
  AppConfig.vars.fcmToken = null
  register_device()
  await vi.advanceTimersByTimeAsync(1000)
  expect(requests).toHaveLength(1)
})
