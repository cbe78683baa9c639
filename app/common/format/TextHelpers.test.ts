/*
 * Checks the texts for dates, projects, listings and buildings against fixed examples. The clock
 * stands still and the language is set back to English before each test, because several results
 * depend on both. Dates are built from local parts, so the expected days hold in the device's own
 * time zone.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'

import { setI18nConfig } from '../../core/i18n'
import type { Building, City, Listing } from '../../core/records'
import { BuildingTextHelpers } from './BuildingTextHelpers'
import { TextHelpers } from './TextHelpers'

const {
  standard_date_format,
  chat_friendly_formatted_time,
  year_month_format,
  subtract_months_from_date,
  subtract_years_from_date,
  range_text_with_separator,
  convert_char_code_to_char,
  string_to_hsl_color,
  name_to_initials,
} = TextHelpers

/**
 * Months count from 0, so this is 6 March 2024, half past nine in the morning.
 */
const NOW = new Date(2024, 2, 6, 9, 30)

beforeEach(() => {
  vi.useFakeTimers({ now: NOW })
  setI18nConfig('en')
})
// Gives the real clock back, so that the frozen one does not outlive its test.
afterEach(() => vi.useRealTimers())

describe('dates', () => {
  it.each([
    ['standard', '2024-03-05', '2024年3月5日'],
    ['day_of_week', 'Tue 2024-03-05', '週二 2024年3月5日'],
    ['month', '2024-03', '2024年3月'],
    ['year', '2024', '2024年'],
  ] as const)('are written as %s', (kind, en, hk) => {
    expect(standard_date_format('2024-03-05', 'en', kind)).toBe(en)
    // The locale argument only picks the pattern. The weekday's name follows the language set for
    // dayjs as a whole, so the app's language is switched before the Chinese text is asked for.
    setI18nConfig('zh-HK')
    expect(standard_date_format('2024-03-05', 'zh-HK', kind)).toBe(hk)
  })

  it('are left out where missing or unreadable', () => {
    for (const date of [null, undefined, '', 'soon']) {
      expect([
        standard_date_format(date, 'en'),
        chat_friendly_formatted_time(date, 'en'),
        year_month_format(date),
      ]).toEqual(['', '', ''])
    }
  })

  // What counts is the calendar day, not 24 hours: midnight on 5 March lies 33.5 hours back and is
  // still "Yesterday", while one minute earlier is not.
  it.each([
    [new Date(2024, 2, 5, 0, 0), 'Yesterday'],
    [new Date(2024, 2, 5, 23, 59), 'Yesterday'],
    [new Date(2024, 2, 6, 0, 1), '2024-03-06'],
    [new Date(2024, 2, 4, 23, 59), '2024-03-04'],
  ])('in a chat: %s', (date, text) => expect(chat_friendly_formatted_time(date, 'en')).toBe(text))

  // With offset 0, 31 March less a month becomes 31 February, which spills over to 3 March in 2023
  // and 2 March in 2024. With the usual offset, one month back is the same month, and 0 months
  // gives no date.
  it.each([
    [new Date(2023, 2, 31), 1, { offset: 0 }, new Date(2023, 2, 3)],
    [new Date(2024, 2, 31), 1, { offset: 0 }, new Date(2024, 2, 2)],
    [new Date(2024, 1, 29), 12, { return_beginning_of_month: true }, new Date(2023, 2, 1)],
    [new Date(2024, 1, 15, 8), 1, {}, new Date(2024, 1, 15, 8)],
    [new Date(2024, 1, 15), 0, {}, undefined],
    [null, 3, {}, undefined],
  ])('%s less %s months with %o', (date, months, options, result) => {
    expect(subtract_months_from_date(date, months, options)).toEqual(result)
  })

  it('go back by years without touching the date given', () => {
    const leapDay = new Date(2024, 1, 29)
    // 2023 has no 29 February, so the date moves on to 1 March.
    expect(subtract_years_from_date(leapDay, 1)).toEqual(new Date(2023, 2, 1))
    expect(leapDay).toEqual(new Date(2024, 1, 29))
    expect(year_month_format(leapDay)).toBe('02/2024')
  })
})

// 0 is a real side of a range, while an empty text, null and undefined are left out.
it.each([
  [1, 3, '1 - 3'],
  [0, null, '0'],
  ['', '8', '8'],
  [null, undefined, '-'],
])('joins %s and %s', (a, b, text) => expect(range_text_with_separator(a, b, { fallback: '-' })).toBe(text))

// 128512 lies above 0xFFFF and needs a full code point. A reference past the end of Unicode and a
// name outside the table stay as written, and a value that is no text comes back untouched.
it.each([
  ['Owner&#8217;s &quot;A &amp; B&quot;', 'Owner’s "A & B"'],
  ['&#128512;&#x2019;', '😀’'],
  ['&amp;lt;b&amp;gt;', '&lt;b&gt;'],
  ['&#99999999; &nbsp;', '&#99999999; &nbsp;'],
  [null, null],
])('decodes %s', (text, decoded) => expect(convert_char_code_to_char(text)).toBe(decoded))

it('makes colours and initials from names', () => {
  expect(string_to_hsl_color('', 30, 80)).toBe('hsl(0, 30%, 80%)')
  // The character codes of "Mei" are 77, 101 and 105. They add up to 77,233, which leaves a hue of
  // 193.
  expect(string_to_hsl_color('Mei', 30, 80)).toBe(`hsl(${((77 * 31 + 101) * 31 + 105) % 360}, 30%, 80%)`)
  // 500 characters push the sum to Infinity, whose remainder is NaN; the hue must then fall back
  // to 0.
  expect(string_to_hsl_color('M'.repeat(500), 30, 80)).toBe('hsl(0, 30%, 80%)')
  // The double space makes an empty part, which must add no initial.
  expect(name_to_initials('chan tai  man')).toBe('CTM')
})

describe('a project’s description', () => {
  const titlesAndContents = (project: object) =>
    TextHelpers.text_components_for_project_desc(project, 'sqm').map(({ title, content }) => [title, content])

  // The empty service description gives no block, and a size given as the text "500.00" counts
  // like a number. The overseas form keeps its disclaimer even for an empty project.
  it('has a block for each text there is', () => {
    const project = {
      general_description: 'Bright<br>and<br/>quiet',
      service_description: '',
      area_size_range: { min_net_area_size: '500.00', max_net_area_size: 800 },
    }
    expect(titlesAndContents(project)).toEqual([
      ['Description', 'Bright\nand\nquiet'],
      ['Size', '46 - 74 m²'],
    ])
    expect(TextHelpers.text_components_for_overseas_properties_desc({}, 'sqft').map(({ title }) => title)).toEqual([
      'Disclaimer',
    ])
  })

  // Equal ends give a single figure; a zero or missing end drops the whole block.
  it.each([
    [500, 500, [['Size', '46 m²']]],
    [0, 800, []],
    [null, 800, []],
  ])('with sizes from %s to %s', (min_net_area_size, max_net_area_size, blocks) => {
    expect(titlesAndContents({ area_size_range: { min_net_area_size, max_net_area_size } })).toEqual(blocks)
  })
})

describe('the texts of a listing’s page', () => {
  // Fills in what the tests do not vary. The city is there for its currency, which shows as "NT$"
  // in the fees.
  const labels = (listing: Partial<Listing>, locale = 'en') =>
    TextHelpers.text_components_for_listing_details_screen(
      listing as Listing,
      null,
      null,
      { currency_code: 'TWD' } as City,
      'sqft',
      locale,
    )
  // 90 times 86,400,000 milliseconds, the same span that the code under test allows.
  const NINETY_DAYS = 7_776_000_000

  it('say only what the listing has', () => {
    expect(labels({})).toEqual({})
    // None of these says anything: equal areas have no ratio worth showing, and counts or fees of
    // 0 or NaN are left out.
    expect(
      labels({ net_area: 500, gross_area: 500, bedrooms_count: 0, quarterly_rates: 0, monthly_management_fee: NaN }),
    ).toEqual({})
    // These areas differ and are not 0, but both vanish in whole units, so there must be no ratio
    // and no division by zero.
    expect(labels({ net_area: 0.2, gross_area: 0.4 })).toEqual({})
    expect(
      labels({
        net_area: 500,
        gross_area: 700,
        bedrooms_count: 2,
        bathrooms_count: 1,
        quarterly_rates: 1200,
        monthly_management_fee: 2500.5,
      }),
    ).toEqual({
      label_text_efficiency_ratio: '71%',
      label_text_bedrooms_count: '2',
      label_text_bathrooms_count: '1',
      label_text_fees: 'Quarterly Rates: NT$1,200\nMonthly Management Fee: NT$2,500.5/mo',
    })
    const commercial_listing = { is_type_commercial_office: true, is_type_commercial_shop: true }
    // The bedrooms are given on purpose: a commercial listing must not show them.
    expect(labels({ is_commercial_listing: true, commercial_listing, bedrooms_count: 2 })).toEqual({
      label_text_commercial_listing_type: 'Shop/Office',
    })
  })

  it('name the last update for ninety days', () => {
    const posted = (age: number) =>
      labels({ posted_at: new Date(NOW.valueOf() - age).toISOString() }).label_text_last_update
    // Exactly ninety days is still shown; one millisecond more is not.
    expect(posted(NINETY_DAYS)).toBe('2023-12-07')
    expect(posted(NINETY_DAYS + 1)).toBeUndefined()
  })

  // Readers of zh-HK and zh-TW get either Traditional text before English, and the zh-TW one when
  // both exist. A zh-CN reader has no such preference and gets the first text there is. An empty
  // text is skipped like a missing one.
  it.each([
    ['zh-HK', { en: 'Sea view', 'zh-HK': '海景' }, '海景'],
    ['zh-TW', { en: 'Sea view', 'zh-HK': '海景' }, '海景'],
    ['zh-HK', { en: 'Sea view', 'zh-HK': '海景', 'zh-TW': '面海' }, '面海'],
    ['zh-CN', { en: 'Sea view', 'zh-HK': '海景' }, 'Sea view'],
    ['en', { en: '', 'zh-HK': '海景' }, '海景'],
    ['en', {}, undefined],
  ])('summarise in %s from %o', (locale, property_summary_translations, summary) => {
    setI18nConfig(locale)
    expect(labels({ property_summary_translations }, locale).label_text_property_summary).toBe(summary)
  })
})

describe('a building', () => {
  const building = {
    address: '1 Harbour Road',
    building_addresses: [{ locale: 'zh-TW', street_address: '港灣道1號' }],
  } as Building
  const { building_address_for_building, building_summary } = BuildingTextHelpers

  it('is addressed in the data language where it can be', () => {
    const [neighbourhood, city] = [{ name: '灣仔' }, { name: '香港' }]
    expect(building_address_for_building(building, neighbourhood, city)).toBe('1 Harbour Road')
    setI18nConfig('zh-HK')
    expect(building_address_for_building(building, neighbourhood, city)).toBe('港灣道1號, 灣仔, 香港')
    expect(building_address_for_building(building, neighbourhood)).toBe('港灣道1號, 灣仔')
    // Without a neighbourhood the plain address comes back, even in Chinese and with a city given.
    expect(building_address_for_building(building, null, city)).toBe('1 Harbour Road')
  })

  // The count of 0 for rent gives no sentence, yet two line breaks remain between the other two.
  it('is summed up in three lines', () => {
    expect(building_summary({ sale: 2, rent: 0, transaction: 5, name: 'Sunrise Court' })).toBe(
      '2 Listings for sale in Sunrise Court\n\n5 Transactions in Sunrise Court',
    )
  })
})
