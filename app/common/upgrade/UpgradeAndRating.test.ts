/*
 * Runs the upgrade and rating checks against a prepared record and a faked store reply, then looks
 * at which alert or screen came up. Each start loads the modules anew, because the checks act once
 * per loaded module. Fake timers carry the run past the six-minute delay without waiting.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'

import { AppConfig } from '../../core/config/AppConfig'
import { fakeService } from '../../core/web/fakeService.fixture'
import { device } from '../../platform/device'

/**
 * The mock factories are moved above the imports, so the functions they return have to be hoisted
 * too. The same two functions survive each module reset, which lets a test count calls over two
 * starts.
 */
const { showAlert, navigate } = vi.hoisted(() => ({ showAlert: vi.fn(), navigate: vi.fn() }))
vi.mock('../../platform/alerts', () => ({ showAlert }))
vi.mock('../../core/navigation/NavigationHelpers', () => ({ NavigationHelpers: { navigate } }))

const service = fakeService()
const DAY = 86400000
const { version } = device

/** A fresh run of the app with this record, a little more than six minutes after the home screen showed. */
async function start(record: object, latest = version) {
  // The store is imported after the reset, so the record lands in the same instance that the code
  // under test will read.
  vi.resetModules()
  const { keyValueStore } = await import('../../platform/keyValueStore')
  keyValueStore.set('APP_VERSION_AND_RATING_INFO', record)
  service.answer(`${AppConfig.STORE_LOOKUP_URL}/lookup`, { results: [{ version: latest }] })
  const { UpgradeAndRating } = await import('./UpgradeAndRating')
  UpgradeAndRating.invoke_upgrade_and_rating()
  UpgradeAndRating.invoke_upgrade_and_rating()
  await vi.advanceTimersByTimeAsync(360001)
}

beforeEach(() => vi.useFakeTimers())
afterEach(() => {
  vi.useRealTimers()
  vi.clearAllMocks()
})

it('offers a newer version once', async () => {
  await start({ rated_app_version: version }, '99.0.0')
  expect(showAlert).toHaveBeenCalledOnce()
  await start({ rated_app_version: version })
  expect(showAlert).toHaveBeenCalledOnce()
})

// Half a day ago lies within the one-day pause and two days ago lies outside it.
it.each([
  ['asks for a rating', {}, 'stars'],
  ['asks again after an upgrade', { rated_app_version: '1.0.0', rating: '1.0.0' }, 'stars'],
  ['asks nothing more in a rated version', { rated_app_version: version }, 'nothing'],
  ['waits a day when put off', { rating: version, rating_remind_me_later_timestamp: Date.now() - DAY / 2 }, 'nothing'],
  ['then reminds in short', { rating: version, rating_remind_me_later_timestamp: Date.now() - 2 * DAY }, 'reminder'],
])('%s', async (_name, record, expected) => {
  await start(record)
  expect(navigate.mock.calls).toEqual(expected === 'stars' ? [['Rate']] : [])
  expect(showAlert).toHaveBeenCalledTimes(expected === 'reminder' ? 1 : 0)
})
