/*
 * Checks readWebSitePath against a table of paths in three languages, then against paths that it
 * must refuse. A row gives the path, the expected action and the params that differ from the
 * defaults. Rows without an action stand for paths that the app has no screen for, which is a
 * result and not an error.
 */
import { expect, it } from 'vitest'

import { readWebSitePath } from './readWebSitePath'

/**
 * The city stays the slug from the path, since the reader doesn't turn it into a number.
 */
const hk = { city_id: 'hong-kong' }
/**
 * The neighbourhood is the bare number, whether the path says "12" or "12-central".
 */
const central = { ...hk, neighbourhood_id: '12' }

// Several rows differ in one segment to pin down a rule. "/n/12-central" gives a summary where the
// plain "12-central" form doesn't announce one, and a closing "for-sale" turns new developments
// into a sales search. The country slug must be in the language of the path: 台灣 is found under
// zh-tw, 台湾 is not.
it.each<[string, string | undefined, object?]>([
  ['/', 'home'],
  ['/zh-tw', 'home'],
  ['/en/listings/4821', 'listings', { id: '4821' }],
  ['/zh-tw/listings/4821', 'listings', { id: '4821' }],
  ['/en/hong-kong/for-rent', 'residential_rental', { ...hk, is_rental: true }],
  ['/en/c/hong-kong/for-sale', 'residential_sales', hk],
  ['/en/hong-kong/12-central/for-rent', 'residential_rental', { ...central, is_rental: true }],
  ['/zh-tw/hong-kong/n/12-central/租屋', 'neighbourhood_listings', { ...central, is_rental: true }],
  ['/en/commercial/hong-kong', 'commercial_home', { ...hk, is_commercial_listing: true }],
  ['/en/commercial/hong-kong/for-sale', 'commercial_sales', { ...hk, is_commercial_listing: true }],
  ['/zh-tw/工商舖/hong-kong/出租', 'commercial_rental', { ...hk, is_commercial_listing: true, is_rental: true }],
  ['/en/hong-kong/n/12-central', 'neighbourhood_summary', central],
  ['/en/hong-kong/n/12-central/b/345-some-court', 'building_summary', { ...central, id: '345' }],
  ['/en/hong-kong/n/12/b/345', 'building_summary', { ...central, id: '345' }],
  ['/en/hong-kong/n/12/b/345/for-rent', 'building_listings', { ...central, id: '345', is_rental: true }],
  ['/en/hong-kong/n/12-central/b/345-some-court/transactions', 'building_transactions', { ...central, id: '345' }],
  ['/zh-cn/hong-kong/n/12/楼市', 'neighbourhood_transactions', central],
  ['/en/hong-kong/transactions', 'all_transactions', hk],
  ['/en/hong-kong/mortgages/calculator', 'mortgage_calculator', hk],
  ['/en/hong-kong/coliving-spaces/12-central/77-the-hub', 'coliving_spaces', { ...central, id: '77' }],
  [
    '/en/hong-kong/serviced-apartments/central/55-some-suites',
    'serviced_apartments',
    { ...hk, neighbourhood_id: 'central', id: '55' },
  ],
  ['/zh-tw/hong-kong/服務式住宅/tsim-sha-tsui', 'serviced_apartments', { ...hk, neighbourhood_id: 'tsim-sha-tsui' }],
  ['/zh-tw/hong-kong/酒店式公寓', undefined],
  ['/en/hong-kong/new-property-developments', 'new_development', hk],
  ['/en/hong-kong/new-property-developments/for-sale', 'residential_sales', hk],
  [
    '/en/international/countries/japan/cities/77-tokyo/880-some-tower',
    'overseas_properties',
    { country_id: 'Japan', city_id: '77-tokyo', id: '880' },
  ],
  ['/zh-tw/海外物業/台灣', 'overseas_properties', { country_id: 'Taiwan' }],
  ['/zh-tw/海外物業/台湾', 'overseas_properties'],
  ['/en/blog/some-post', 'blog'],
  ['/zh-tw/blog/樓市', 'blog'],

  // A listing is announced by its letter, wherever it stands.
  ['/en/hong-kong/n/12/l/4821-a-flat', 'listings', { ...central, id: '4821' }],
  ['/en/hong-kong/n/12/b/345/l/4821', 'listings', { ...central, id: '4821' }],
  ['/en/commercial/hong-kong/n/12/b/345/l/4821', 'listings', { ...central, id: '4821', is_commercial_listing: true }],
  ['/en/hong-kong/12-central/345-some-court/4821', 'listings', { ...central, id: '4821' }],
  ['/en/hong-kong/serviced-apartments/n/12/e/55', 'serviced_apartments', { ...central, id: '55' }],

  // Nothing here that the app could show.
  ['/en/hong-kong', undefined],
  ['/en/mortgages/calculator', undefined],
  ['/constructor/for-x', undefined],
])('reads %s as %s', (path, action, params) => {
  // The reader expects an encoded path, as a URL has it. encodeURI keeps the slashes and encodes
  // the Chinese segments.
  const { link } = readWebSitePath(encodeURI(path))
  expect(link?.action).toBe(action)
  // toEqual ignores keys whose value is undefined, so a row needn't list params that the reader
  // left empty, such as the country_id of an unknown country.
  if (action) expect(link!.params).toEqual({ is_rental: false, is_commercial_listing: false, ...params })
})

// Three paths end on a letter that announces something, and the last one breaks off inside a
// three-byte character. They are passed as they stand: encodeURI would turn "%" into "%25" and
// make the last one decodable.
it.each(['/en/hong-kong/n', '/en/hong-kong/n/12/b', '/en/hong-kong/n/12/l', '/en/%E4%B8'])('refuses %s', (path) => {
  expect(() => readWebSitePath(path)).toThrow()
})
