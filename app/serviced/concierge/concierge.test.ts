/*
 * Checks the concierge form's data without drawing it: the budgets on offer, the request made from
 * the answers, the phone rules and the check-in day. The cases call the real functions with a
 * small city, reading and form, and compare texts in English.
 */
import dayjs from 'dayjs'
import { beforeEach, expect, it } from 'vitest'

import { setI18nConfig } from '../../core/i18n'
import type { City } from '../../core/records'
import { budgetChoices } from './budgetChoices'
import { conciergeChoices } from './conciergeChoices'
import { conciergeRequest, conciergeRules, unlessPast } from './conciergeRequest'

const hongKong = { id: 1, currency_code: 'HKD' } as City
/**
 * Has no rates, so the conversions below rely on those the converter falls back to.
 */
const reading = { locale: 'en', currency: 'HKD', unit: 'sqft' } as const

// The expected texts and messages are English, so the language is set before each case.
beforeEach(() => void setI18nConfig('en'))

it('offers budgets that meet, in round amounts of the user’s currency', () => {
  const offered = budgetChoices(hongKong, reading)
  expect(offered.map(({ text }) => text)).toEqual([
    'Any Budget Range',
    'Below HK$15,000',
    'HK$15,000 - HK$20,000',
    'HK$20,000 - HK$25,000',
    'HK$25,000 - HK$30,000',
    'HK$30,000 - HK$40,000',
    'HK$40,000 - HK$50,000',
    'Above HK$50,000',
  ])
  // Each upper bound returns as the next lower one; null marks an open end.
  expect(offered.map(({ sent }) => Object.values(sent))).toEqual([
    [null, null],
    [null, 15000],
    [15000, 20000],
    [20000, 25000],
    [25000, 30000],
    [30000, 40000],
    [40000, 50000],
    [50000, null],
  ])
})

// The first amount is already in the city's currency and stays whole. The second is divided by the
// rate from Hong Kong to US dollars. The third currency has no ratio, so it is read as Hong Kong
// dollars.
it.each([
  ['TWD', 'TWD', 'Above NT$250,000', 250000],
  ['USD', 'HKD', 'Above US$5,000', 5000 / 0.12739929762362],
  ['XTS', 'HKD', 'Above HK$50,000', 50000],
])('reads %s in a city priced in %s', (currency, currency_code, text, least) => {
  const highest = budgetChoices({ ...hongKong, currency_code }, { currency }).at(-1)!
  expect(highest.text).toBe(text)
  expect(highest.sent).toEqual({ budget_range_min: expect.closeTo(least, 6), budget_range_max: null })
})

// Each currency offers eight answers. Without the shared "any" the first list has seven, and 7 + 8
// = 15 shows that no other id occurs twice.
it('never takes a budget picked in one currency for one in another', () => {
  const [anyBudget, ...inDollars] = budgetChoices(hongKong, { currency: 'HKD' }).map(({ id }) => id)
  const inUsDollars = budgetChoices(hongKong, { currency: 'USD' }).map(({ id }) => id)
  expect(new Set([...inDollars, ...inUsDollars]).size).toBe(15)
  expect(inUsDollars[0]).toBe(anyBudget)
})

const values = { name: 'Gwen', email: 'gwen@example.com', phone_body: '9123-4567', message: '', chosen: {} }
/**
 * Both have the id 4, so only the region type can tell them apart.
 */
const regions = [
  { id: 4, name: 'Central', region_type: 'neighbourhoods' },
  { id: 4, name: 'Island', region_type: 'city_region' },
]

// Area 0 is the answer for any region, which adds nothing; 1 and 2 are the two regions above. For
// 'cls' the region goes under one name whatever its type.
it.each([
  ['sa', 0, { stay_duration_range: 'one_month', bedroom_count_range: 'any' }],
  ['sa', 1, { stay_duration_range: 'one_month', bedroom_count_range: 'any', neighbourhood_id: 4 }],
  ['sa', 2, { stay_duration_range: 'one_month', bedroom_count_range: 'any', city_region_id: 4 }],
  ['cls', 0, { stay_duration_range: '1,1' }],
  ['cls', 2, { stay_duration_range: '1,1', region_name_en: 4 }],
] as const)('sends the wishes of %s with area %i', (kind, area, wishes) => {
  const questions = conciergeChoices(kind, { city: hongKong, regions, reading })
  // Takes the first answer to each question but the region, as an untouched form would.
  const choices = Object.entries(questions).map(([name, answers]) => answers[name === 'region' ? area : 0]!)
  const request = conciergeRequest(values, 'hk', choices)
  // The round trip through JSON drops undefined members, so the missing check-in day and the empty
  // message needn't be listed.
  expect(JSON.parse(JSON.stringify(request))).toEqual({
    contact_name: 'Gwen',
    contact_email: 'gwen@example.com',
    contact_phone: '+85291234567',
    budget_range_min: null,
    budget_range_max: null,
    ...wishes,
  })
})

it('needs a phone number that is right under its calling code', async () => {
  // Gathers every message instead of stopping at the first, so the lists below also prove that an
  // empty number isn't called invalid as well.
  const wrongs = async (phone_body: string, country: string) =>
    conciergeRules(country)
      .validate({ ...values, phone_body }, { abortEarly: false })
      .then(
        () => [],
        ({ errors }) => errors,
      )
  expect(await wrongs('', 'hk')).toEqual(['Missing phone number'])
  expect(await wrongs('9123 4567', 'hk')).toEqual([])
  expect(await wrongs('9123 4567', 'us')).toEqual(['Invalid phone number'])
})

it('drops a check-in day that has gone by since it was picked', () => {
  // Counts from the current day, so the test holds whenever it runs. Today itself is kept.
  const day = (from: number) => dayjs().add(from, 'day').format('YYYY-MM-DD')
  expect([day(-1), day(0), day(1), undefined].map(unlessPast)).toEqual([undefined, day(0), day(1), undefined])
})
