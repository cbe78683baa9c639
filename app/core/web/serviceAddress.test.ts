/*
 * Checks how criteria, path segments and whole addresses are encoded, with the expected text
 * written out in full.
 */
import { expect, it } from 'vitest'

import { pathSegment } from './pathSegment'
import { toQueryString } from './queryString'
import { serviceAddress } from './serviceAddress'

it('writes criteria the way the service reads them', () => {
  const criteria = {
    neighbourhood_ids: [3, 7],
    none: [],
    absent: undefined,
    price: { min: null, max: 5 },
    sea_view: true,
    keywords: "King's Rd & 北角",
  }
  expect(toQueryString(criteria)).toBe(
    'neighbourhood_ids%5B%5D=3&neighbourhood_ids%5B%5D=7&price%5Bmin%5D=&price%5Bmax%5D=5&sea_view=true&keywords=King%27s%20Rd%20%26%20%E5%8C%97%E8%A7%92',
  )
})

it.each([
  [12, '12'],
  ['mid-levels', 'mid-levels'],
  ['../users?x=1#y', '..%2Fusers%3Fx%3D1%23y'],
])('keeps %j one path segment', (value, segment) => expect(pathSegment(value)).toBe(segment))

// encodeURIComponent leaves dots as they are, so "." and ".." would reach the address as steps
// within the path; an empty value would leave two slashes in a row.
it.each(['', '.', '..'])('refuses the path segment %j', (value) =>
  expect(() => pathSegment(value)).toThrow('INPUT_INVALID'),
)

it('puts a service address together from encoded segments and a query, if there is any', () => {
  expect(serviceAddress(['buildings', 'a/b', 7], { ids: [1], none: undefined })).toBe(
    'http://service.test/api/buildings/a%2Fb/7?ids%5B%5D=1',
  )
  // A query whose members are all undefined comes out empty, and then no question mark may trail
  // the address.
  expect(serviceAddress(['cities'], { city_id: undefined })).toBe('http://service.test/api/cities')
})
