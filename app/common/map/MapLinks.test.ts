/*
 * Checks the addresses that the map links build: size, zoom, order of the query and the choice of
 * map application. Static map addresses are read back from the return value, opened ones from a
 * mocked `openURL`.
 */
import { afterEach, expect, it, vi } from 'vitest'

import { AppConfig } from '../../core/config/AppConfig'
import { setI18nConfig } from '../../core/i18n'
import { MapLinks } from './MapLinks'

/**
 * Hoisted because `vi.mock` is moved above the imports and its factory needs this function.
 */
const openURL = vi.hoisted(() => vi.fn(async () => {}))
vi.mock('../../platform/links', () => ({ openURL }))

const place = { latitude: 22.3, longitude: 114.2 }

afterEach(() => {
  openURL.mockClear()
  // The country code is shared by the whole module, so it must not reach the next test.
  AppConfig.vars.deviceLocationCountryCode = null
})

// For 1000 × 800 the width is cut to 650, which gives a height of 520; that is over 450, so the
// width becomes 1000 × 450 / 800 = 562.5, rounded down to 562.
it.each([
  [650, 450, '650,450'],
  [651, 451, '650,450'],
  [1000, 800, '562,450'],
  [1000, 1000, '450,450'],
  [800, 300, '650,243'],
  [300, 1000, '135,450'],
  [393.7, 295.3, '394,296'],
])('asks for a %s × %s map as %s', (width, height, size) => {
  const url = new URL(MapLinks.generate_static_map_url({ ...place, width, height })!)
  expect(url.searchParams.get('size')).toBe(size)
})

it.each([
  [undefined, '16'],
  [13, '13'],
  [18, '17'],
])('asks for zoom %s as %s', (zoom, sent) => {
  const url = new URL(MapLinks.generate_static_map_url({ ...place, size: '800,600', zoom })!)
  expect(url.searchParams.get('z')).toBe(sent)
})

it('writes the longitude first and the marker last', () => {
  setI18nConfig('zh-HK')
  const options = { ...place, size: '800,600', zoom: 13 }
  const query = 'lang=zh-HK&ll=114.2%2C22.3&z=13&l=map&size=800%2C600'
  expect(MapLinks.generate_static_map_url(options)).toMatch(`/1.x/?${query}&pt=114.2%2C22.3%2Chome`)
  expect(MapLinks.generate_static_map_url({ ...options, no_markers: true })).toMatch(new RegExp(`size=800%2C600$`))
})

// A width alone gives no size, since both measures must be finite numbers.
it('has no map without a size or a position', () => {
  expect(MapLinks.generate_static_map_url({ ...place, width: 100 })).toBeNull()
  expect(MapLinks.generate_static_map_url({ width: 100, height: 100 })).toBeNull()
})

it.each([
  [null, 'https://www.google.com/maps/search/?api=1&query=1%20King%20St%20%26%20Co'],
  ['CN', 'geo:22.3,114.2'],
])('opens the map of a phone in %s', (country, url) => {
  AppConfig.vars.deviceLocationCountryCode = country
  MapLinks.open_map_view('1 King St & Co', 22.3, 114.2)
  expect(openURL).toHaveBeenCalledWith(url)
})
