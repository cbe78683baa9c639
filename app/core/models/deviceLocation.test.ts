/*
 * Checks how the device's country, city and provider are settled: from the geolocation reply if it
 * names a country, else by whether the map tiles answer. Each case starts from the same old
 * values, so what must stay untouched shows too.
 */
import { expect, it } from 'vitest'

import { AppConfig } from '../config/AppConfig'
import { fakeService, settle } from '../web/fakeService.fixture'
import { DeviceLocationUtils } from './deviceLocation'

const service = fakeService()
const lostNetwork = () => {
  throw new TypeError('Network request failed')
}

it.each([
  ['is found', { countryCode: 'TW', city: '', isp: 'Net' }, false, { country: 'TW', city: '-N/A-', isp: 'Net' }],
  ['is unknown, the tiles answer', null, true, { country: 'HK', city: 'Kowloon', isp: 'Old' }],
  ['is unknown and so are the tiles', {}, false, { country: 'CN', city: 'Kowloon', isp: 'Old' }],
])('when the place %s', async (_, place, tileIsReachable, { country, city, isp }) => {
  const { vars } = AppConfig
  Object.assign(vars, {
    deviceLocationCountryCode: 'HK',
    deviceLocationCity: 'Kowloon',
    userISP: 'Old',
    networkType: null,
  })
  // A null place becomes a 503, a failed look-up; the empty object arrives but lacks a country.
  service.answer(`${AppConfig.IP_GEOLOCATION_URL}/json`, place ?? new Response('', { status: 503 }))
  service.answer(`${AppConfig.MAP_TILE_PROBE_URL}/vt`, tileIsReachable ? new Response('an image') : lostNetwork)
  await DeviceLocationUtils.detect_and_set_device_info_and_location()
  // The detection doesn't wait for the network type, which may be stored later.
  await settle()
  expect(vars).toMatchObject({ deviceLocationCountryCode: country, deviceLocationCity: city, userISP: isp })
  expect(vars.networkType).not.toBeNull()
})
