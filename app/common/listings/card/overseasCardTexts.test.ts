/*
 * Checks an overseas project's card: how its place, area and rooms are joined, and which of its
 * two price sources is used.
 */
import { beforeEach, expect, it } from 'vitest'

import { setI18nConfig } from '../../../core/i18n'
import type { Listing } from '../../../core/records'
import type { Reading } from '../../format/Reading'
import { overseasCardTexts } from './overseasCardTexts'

// "void" keeps the hook from returning anything, as vitest would call a returned function as a
// clean-up.
beforeEach(() => void setI18nConfig('en'))

// 500 square feet come to 46.5 m², shown as 46, and are written once because both bounds are
// equal.
it('names a city state once and joins only what differs', () => {
  const project = {
    id: 1,
    name: 'Lotus Court',
    country: { name: 'Singapore' },
    city: { name: 'Singapore' },
    area_size_range: { min_net_area_size: 500, max_net_area_size: 500 },
    bedrooms_count_range: { minimum_bedroom_count: 1, maximum_bedroom_count: 2 },
    min_price_in_hkd: 2_910_000,
  }
  expect(overseasCardTexts(project, { locale: 'en', currency: 'HKD', unit: 'sqm' })).toMatchObject({
    place: 'Singapore',
    area: 'Net 46 m²',
    bedrooms: '1 - 2',
    price: 'HK$2.91M',
  })
})

// The -1 is skipped and 500,000 is the cheapest unit, already in Singapore dollars. Without units
// the Hong Kong sum is converted, which gives another figure.
it('prices a project as its page does, where its units are known', () => {
  const project = {
    id: 1,
    name: 'Lotus Court',
    country: { name: 'Singapore', currency_code: 'SGD' },
    min_price_in_hkd: 2_910_000,
    listings: [-1, 700_000, 500_000].map((price) => ({ price }) as Listing),
  }
  const reading: Reading = { locale: 'en', currency: 'SGD', unit: 'sqm' }
  expect(overseasCardTexts(project, reading).price).toBe('S$500K')
  expect(overseasCardTexts({ ...project, listings: [] }, reading).price).toBe('S$480.68K')
})
