import { expect, it, vi } from 'vitest'

import { AppConfig } from '../config/AppConfig'
import { settle } from '../web/fakeService.fixture'
import { DeviceLocationUtils } from './deviceLocation'

const answers = (place: unknown, tileIsReachable: boolean) =>
  vi.stubGlobal('fetch', async (url: string) => {
    if (url.includes('/json')) return new Response(JSON.stringify(place), { status: place ? 200 : 503 })
    if (!tileIsReachable) throw new TypeError('Network request failed')
    return new Response('an image')
  })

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
  answers(place, tileIsReachable)
  await DeviceLocationUtils.detect_and_set_device_info_and_location()
  await settle()
  expect(vars).toMatchObject({ deviceLocationCountryCode: country, deviceLocationCity: city, userISP: isp })
  expect(vars.networkType).not.toBeNull()
})
