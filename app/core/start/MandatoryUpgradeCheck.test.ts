/*
 * Checks how versions compare, then whether the check runs anew in each start of the registry and
 * passes on its verdict.
 */
import { expect, it, vi } from 'vitest'

import { fakeService } from '../web/fakeService.fixture'
import { AppInitializers } from './AppInitializers'
import { isOlderVersion } from './isOlderVersion'
import { MandatoryUpgradeCheck } from './MandatoryUpgradeCheck'

const service = fakeService()

// Parts compare as numbers, so 7.14.10 is above 7.14.3. A fourth part does not count, and what is
// no version asks for no upgrade.
it.each([
  ['7.15.0', true],
  ['7.14.4', true],
  ['7.14.10', true],
  ['8.0', true],
  ['7.14.3', false],
  ['7.14.3.1', false],
  ['7.9.9', false],
  ['7.14', false],
  ['next', false],
  ['', false],
  [undefined, false],
])('7.14.3 against %s', (other, expected) => expect(isOlderVersion('7.14.3', other)).toBe(expected))

it('asks for the lowest supported version at every start', async () => {
  const setShow = vi.fn()
  MandatoryUpgradeCheck.add_initializer(setShow)
  const start = () => {
    AppInitializers.reset_state()
    return AppInitializers.run_initializers_promise(true)
  }
  service.answer('/minimum_supported_version', { android_version: '999.0.0' })
  await start()
  service.reset()
  // Adds no call: without an answer the earlier verdict stands.
  await start()
  expect(setShow.mock.calls).toEqual([[true]])
  service.answer('/minimum_supported_version', { android_version: '1.0.0' })
  await start()
  expect(setShow).toHaveBeenLastCalledWith(false)
})
