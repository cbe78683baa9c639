/*
 * Checks the small rules around a listing's page: the memory of visited places, who gets a
 * mortgage estimate, the shared text and the advertisement's path. All are plain functions, though
 * the shared text also depends on the language set globally.
 */
import { beforeEach, expect, it } from 'vitest'

import { setI18nConfig } from '../core/i18n'
import type { Building, Listing } from '../core/records'
import { adUnitPath } from './advertisement/advertisementPage'
import { withVisited } from './lastVisited'
import { hasMortgage } from './listingPage'
import { shareContent } from './sharing/shareContent'

/**
 * Qualifies for a mortgage as it stands, so each case below changes one field to test one
 * condition.
 */
const listing: Listing = { id: 7, building_id: 1, is_rental: false, price: 5_000_000, posted_at: '' }
const building = { id: 1, name: 'Harbour Court' } as Building

// The sharing test switches the language; setting it anew before each test keeps the order of
// tests from mattering.
beforeEach(() => setI18nConfig('en'))

// A place seen again keeps its position, and a sixth one pushes out the first.
it.each([
  [null, 7, [7]],
  [[1, 2, 3, 4, 5], 3, [1, 2, 3, 4, 5]],
  [[1, 2, 3, 4, 5], 6, [2, 3, 4, 5, 6]],
])('keeps the places visited first to last: %j and %s', (ids, id, kept) => {
  expect(withVisited(ids, id)).toEqual(kept)
})

it.each([
  ['a home for sale', {}, true],
  ['a home to rent', { is_rental: true }, false],
  ['a shop for sale', { is_commercial_listing: true }, false],
  ['a price to be agreed', { price: -1000000001 }, false],
  ['no price', { price: 0 }, false],
])('estimates a mortgage or not for %s', (_, change, isShown) => {
  expect(hasMortgage({ ...listing, ...change })).toBe(isShown)
})

// No bedrooms reads as a studio, while an unknown count leaves the rooms out. The address segment
// differs from the locale: zh-HK leads to zh-tw.
it.each([
  ['en', { bedrooms_count: 2, bathrooms_count: 1 }, 'Harbour Court, 2 bedrooms, 1 bathroom, HK$5M', 'en'],
  ['en', { bedrooms_count: 0 }, 'Harbour Court, studio, HK$5M', 'en'],
  ['en', {}, 'Harbour Court, HK$5M', 'en'],
  ['zh-HK', { bedrooms_count: 2, bathrooms_count: 1 }, 'Harbour Court｜2房1廁｜HK$5M', 'zh-tw'],
  ['zh-CN', { bedrooms_count: 2 }, 'Harbour Court｜2房｜HK$5M', 'zh-cn'],
] as const)('shares a listing in %s with %j', (locale, rooms, detailsText, segment) => {
  setI18nConfig(locale)
  const shared = shareContent({ ...listing, ...rooms }, building, 'HK$5M')
  expect(shared.detailsText).toBe(detailsText)
  expect(shared.url).toBe(`https://www.domivera.example/${segment}/listings/7`)
  // The first line of the message is left unchecked; the details and the address must follow in
  // this order.
  expect(shared.message.split('\n').slice(1)).toEqual([detailsText, shared.url])
  expect(shared.image).toBe('https://www.domivera.example/favicon.ico')
})

it('asks for a commercial advertisement by offer and language', () => {
  // The pattern leaves the middle of the path open and fixes only its ending, where zh-TW becomes
  // hk.
  expect(adUnitPath(true, 'zh-TW')).toMatch(/^\/.*\/hk-app-commercial-listing-rent-top-hk$/)
  expect(adUnitPath(false, 'zh-CN')).toMatch(/-sale-top-cn$/)
  expect(adUnitPath(false, 'en')).toMatch(/-sale-top-en$/)
})
