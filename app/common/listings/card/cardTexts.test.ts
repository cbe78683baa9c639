/*
 * Checks the texts made for listing cards, compact rows and serviced project cards against literal
 * English or Chinese strings. The clock stands still at one moment and every posting time is
 * counted back from it, so ages and the "Just Added" limit can be tested to the millisecond. The
 * interface language is set again before each test, because one of them changes it.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'

import { setI18nConfig } from '../../../core/i18n'
import type { Building, City, Listing, Neighbourhood, ServicedKind, ServicedProject } from '../../../core/records'
import type { Reading } from '../../format/Reading'
import { listingCardTexts, listingRowTexts, servicedCardTexts } from './cardTexts'

const NOW = Date.parse('2024-03-05T12:00:00Z')
const DAY = 86_400_000
/**
 * Counts back from the fixed moment; a negative time gives a moment in the future.
 */
const ago = (time: number) => new Date(NOW - time).toISOString()

const building = { id: 70, name: 'Pine Terrace' } as Building
const neighbourhood = { id: 5, city_id: 1, name: 'Sheung Wan' } as Neighbourhood
const city = { id: 1, name: 'Hong Kong', currency_code: 'HKD' } as City
const place = { building, neighbourhood, city }
const english: Reading = { locale: 'en', currency: 'HKD', unit: 'sqft' }
/**
 * Differs from the English reading in its area unit only.
 */
const metric: Reading = { ...english, unit: 'sqm' }

/**
 * By default a rental posted three days ago, too old for "Just Added", so a label in a result
 * comes from the members a test passes.
 */
const listing = (members: Partial<Listing> = {}): Listing => ({
  id: 7,
  building_id: 70,
  is_rental: true,
  price: 18000,
  posted_at: ago(3 * DAY),
  ...members,
})
/**
 * Compares labels by wording and order, leaving their colours out.
 */
const labelsOf = (texts: { labels: { text: string }[] }) => texts.labels.map(({ text }) => text)
const serviced_apartment = { id: 1, name: 'Northstar' }

beforeEach(() => {
  vi.useFakeTimers({ now: NOW })
  setI18nConfig('en')
})
afterEach(() => void vi.useRealTimers())

// The negotiable marker is recognised before any conversion, so the reader's US dollars don't
// matter there. A currency that isn't known leaves the price in Hong Kong dollars.
it.each([
  [{ price: 18000 }, english, 'HK$18,000'],
  [{ price: 8_500_000, is_rental: false }, english, 'HK$8.5M'],
  [{ price: 8_500_000, is_rental: false }, { ...english, locale: 'zh-HK' } as const, 'HK$850萬'],
  [{ price: -1000000001 }, { ...english, currency: 'USD' }, 'Price Negotiable'],
  [{ price: 18000 }, { ...english, currency: 'unknown' }, 'HK$18,000'],
])('prices %o', (members, reading, price) => {
  expect(listingCardTexts(listing(members), place, reading).price).toBe(price)
})

// A listing is new for less than a day: one millisecond short of it still has the label, a full
// day doesn't. Being listed by an agent or linked with developers turns "Selected" into
// "Featured", and a project's name takes the place of "Just Added".
it.each<[Partial<Listing>, string[]]>([
  [{ posted_at: ago(DAY - 1) }, ['Just Added']],
  [{ posted_at: ago(DAY) }, []],
  [{ is_featured: true, posted_at: ago(1) }, ['Selected', 'Just Added']],
  [{ is_featured: true, listed_by_agent: true }, ['Featured']],
  [{ is_featured: true, linked_with_real_estate_developers: true }, ['Featured']],
  [{ serviced_apartment, posted_at: ago(1) }, ['Serviced Apartment']],
])('labels the card of %o', (members, labels) => {
  expect(labelsOf(listingCardTexts(listing(members), place, english))).toEqual(labels)
})

// The row shortens only ages told in days. At 31 days the text is still "a month ago", and one
// millisecond more makes it "1 month+ ago".
describe('the posted age', () => {
  it.each([
    [3 * DAY, '3 days ago', '3d ago'],
    [31 * DAY, 'a month ago', 'a month ago'],
    [31 * DAY + 1, '1 month+ ago', '1 month+ ago'],
    // The phone's clock is behind.
    [-60_000, 'a few seconds ago', 'a few seconds ago'],
  ])('of %s ms', (age, onCard, inRow) => {
    const posted = listing({ posted_at: ago(age) })
    expect(listingCardTexts(posted, place, english).postedAge).toBe(onCard)
    expect(listingRowTexts(posted, place, english).postedAge).toBe(inRow)
  })

  // Both the interface and the reading are switched to Chinese here.
  it('is in the language of the interface', () => {
    setI18nConfig('zh-HK')
    expect(listingCardTexts(listing(), place, { ...english, locale: 'zh-HK' }).postedAge).toBe('3 天前')
  })

  // The time in the feed is an hour ago but the posting is 50 days old: the age follows the first,
  // while "Just Added" still goes by the second and stays away. Without the flag the age goes by
  // the posting too.
  it('goes by the feed among followings, which leaves the labels alone', () => {
    const old = listing({ posted_at: ago(50 * DAY), logical_posted_at: ago(3600_000) })
    expect(listingCardTexts(old, place, english, true)).toMatchObject({ postedAge: 'an hour ago', labels: [] })
    expect(listingCardTexts(old, place, english).postedAge).toBe('1 month+ ago')
  })
})

// 1,200 square feet come to 111.5 m², shown as 111, and the net 900 is ignored.
it('describes a commercial listing by its kinds and gross area', () => {
  const commercial_listing = { is_type_commercial_shop: true, is_type_commercial_industrial: true }
  const shop = listing({ is_commercial_listing: true, commercial_listing, gross_area: 1200, net_area: 900 })
  expect(listingCardTexts(shop, place, metric)).toMatchObject({ commercialTypes: 'Shop/Industrial |', area: '111 m²' })
  expect(listingRowTexts(shop, place, metric).area).toBe('111 m² (Gross)')

  const bare = listingCardTexts(listing({ is_commercial_listing: true, net_area: 900 }), place, english)
  // Joined by "||", the two are falsy only if both are, so this checks types and area at once.
  expect(bare.commercialTypes || bare.area).toBeFalsy()
})

// A count or an area of zero is treated like one that isn't known.
it('shows rooms and net area where there are any', () => {
  const home = listingCardTexts(listing({ net_area: 500, bedrooms_count: 2, bathrooms_count: 0 }), place, english)
  expect(home).toMatchObject({ area: 'Net 500 ft²', bedrooms: '2', bathrooms: undefined })
  expect(listingRowTexts(listing({ net_area: 0 }), place, english).area).toBeUndefined()
})

// With a country the place is made of city and country, and the neighbourhood is left out; without
// a city the country stands alone.
it('names the project and the country before building and neighbourhood', () => {
  const overseas = { ...place, country: { name: 'Japan' } }
  expect(listingCardTexts(listing({ serviced_apartment }), overseas, english)).toMatchObject({
    title: 'Northstar',
    place: 'Hong Kong, Japan',
  })
  expect(listingCardTexts(listing(), { country: { name: 'Japan' } }, english).place).toBe('Japan')
})

// The title falls back to the kind of offer, and the price stays in Hong Kong dollars without a
// city to tell the currency.
it('does without building, neighbourhood and city', () => {
  expect(listingCardTexts(listing(), {}, english)).toMatchObject({ title: 'For Rent', place: '', price: 'HK$18,000' })
})

// "Selected" wins over "Just Added". A serviced apartment gets neither here, but its project text
// instead.
it.each<[Partial<Listing>, object]>([
  [
    { is_featured: true, posted_at: ago(1) },
    { labels: ['Selected'], project: undefined },
  ],
  [{ posted_at: ago(1) }, { labels: ['Just Added'], project: undefined }],
  [
    { serviced_apartment, posted_at: ago(1) },
    { labels: [], project: 'Serviced Apartment' },
  ],
])('has room for one label in the row of %o', (members, expected) => {
  const texts = listingRowTexts(listing(members), place, english)
  expect({ labels: labelsOf(texts), project: texts.project }).toEqual(expected)
  // The project text stands where the age would be, so a row has exactly one of them.
  expect(Boolean(texts.postedAge)).toBe(!texts.project)
})

// The project has a building name but none of its own, and it is shown as a serviced apartment
// unless a test names another kind.
describe('a serviced project', () => {
  const texts = (members: Partial<ServicedProject>, kind: ServicedKind = 'sa') =>
    servicedCardTexts({ id: 1, building: { name: 'Tower' }, ...members } as ServicedProject, place, kind, english)

  // Zero and negative prices are no rents: of 0, 15,000 and 12,000 the lowest is 12,000. With
  // nothing left, or no listings at all, the price is on request.
  it.each([
    [[0, 15000, 12000], 'From HK$12,000'],
    [[0, -1], 'Available upon Request'],
    [undefined, 'Available upon Request'],
  ])('with prices %o', (prices, price) => {
    const listings = prices?.map((each) => ({ price: each }) as Listing)
    expect(texts({ listings }).price).toBe(price)
  })

  // Only offices prefer the gross size, and they do so for each bound by itself: the second case
  // has no gross minimum, so it runs from the net 80 to the gross 2,000. Equal bounds are written
  // once.
  it.each<[ServicedKind, NonNullable<ServicedProject['area_size_range']>, string | undefined]>([
    ['sa', { min_net_area_size: 300, max_net_area_size: 650, min_gross_area_size: 400 }, 'Net 300 - 650 ft²'],
    ['so', { min_net_area_size: 80, max_net_area_size: 1500, max_gross_area_size: 2000 }, '80 - 2,000 ft²'],
    ['cls', { min_net_area_size: 300, max_net_area_size: 300 }, 'Net 300 ft²'],
    ['cws', {}, undefined],
  ])('%s with areas %o', (kind, area_size_range, area) => expect(texts({ area_size_range }, kind).area).toBe(area))

  // The mark depends on the kind the card is shown as and on the project's own flag, so the same
  // project loses it when shown as "cls".
  it('marks a co-living space only among serviced apartments', () => {
    expect(labelsOf(texts({}))).toEqual(['Coliving Space'])
    expect(labelsOf(texts({}, 'cls'))).toEqual([])
    expect(labelsOf(texts({ is_serviced_apartment: true, is_featured: true }))).toEqual(['Featured'])
  })
})
