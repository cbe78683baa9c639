/*
 * Checks how rents are written in the room table and on the office card, in English and with Hong
 * Kong dollars for both city and reader.
 */
import { beforeEach, expect, it } from 'vitest'

import { setI18nConfig } from '../core/i18n'
import type { City, Listing, ServicedProject } from '../core/records'
import { roomsForRent } from './project/roomsForRent'
import { officeCardTexts } from './provider/officeCardTexts'

const city = { id: 1, currency_code: 'HKD' } as City
const reading = { locale: 'en', currency: 'HKD', unit: 'sqft' } as const
const projectWith = (...listings: Partial<Listing>[]) => ({ id: 3, listings }) as ServicedProject

// `void` drops the result, as Vitest would take a returned function for a cleanup.
beforeEach(() => void setI18nConfig('en'))

it.each([
  [-1, 'Available upon Request'],
  [undefined, 'Available upon Request'],
  [0, 'From HK$0'],
  [12500, 'From HK$12,500'],
])('writes a rent of %s', (price, text) => {
  expect(roomsForRent(projectWith({ price }), 'so', city, reading)[0]).toMatchObject({ area: 'N/A', price: text })
})

// The lowest of 150, 98 and -1 is 98, as negative prices don't count. Nor does 0 on the card,
// though the table writes it out.
it.each([
  [[-1, 0], 'Available upon Request'],
  [[150, 98, -1], 'HK$98 up'],
  [[], 'Available upon Request'],
])('starts an office’s rents %j at the lowest', (prices, text) => {
  const project = projectWith(...prices.map((price) => ({ price })))
  expect(officeCardTexts(project, null, city, reading).price).toBe(text)
})
