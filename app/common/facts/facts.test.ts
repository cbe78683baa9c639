/*
 * Checks the texts and pictures derived from a building record, and which addresses a link may
 * lead to. The expected strings are English, so the language is set before each test. The handover
 * cases freeze the clock, which is released after each test so that no other inherits it.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'

import { setI18nConfig } from '../../core/i18n'
import { floorPlanPictures, handoverOf, nearestStopText, schoolNetsText } from './buildingFacts'
import { markdownLink } from './markdownLink'

beforeEach(() => void setI18nConfig('en'))
afterEach(() => void vi.useRealTimers())

const stop = (name: string, walking_time_in_seconds?: number) => ({ id: name.length, name, walking_time_in_seconds })

// B wins with 300 / 60 = 5 minutes. A stop without a time counts as infinitely far, so D comes
// first with 89 / 60, rounded to 1. Where no stop has a time, there is no text at all.
it.each([
  [[stop('A', 420), stop('B', 300), stop('C', 600)], '5 mins to B'],
  [[stop('Unknown'), stop('D', 89)], '1 mins to D'],
  [[stop('Unknown')], undefined],
  [undefined, undefined],
])('names the nearest of %j', (nearest_public_transport_stops, text) => {
  expect(nearestStopText({ id: 1, name: '', nearest_public_transport_stops })).toBe(text)
})

// The tertiary area yields no line, not even an empty one.
it('gives each school net a line', () => {
  const area = { id: 1, city_region_record_id: 1 }
  const school_catchment_areas = [
    { ...area, education_level: 'primary', school_net_identifier: 11 },
    { ...area, education_level: 'secondary', district_name: 'Central and Western' },
    { ...area, education_level: 'tertiary' },
  ]
  expect(schoolNetsText({ id: 1, name: '', school_catchment_areas })).toBe(
    'Primary: 11\nSecondary: Central and Western',
  )
})

// Only months count: from March 2019 to February 2024 there are 59, and floor(59 / 12) = 4. A
// handover one month ahead gives floor(-1 / 12) = -1, not 0.
it.each([
  ['2019-03-20', 4],
  ['2023-02-28', 1],
  ['2023-03-01', 0],
  ['2024-03-01', -1],
])('counts whole years by months since %s', (handover_start_time, count) => {
  // Months start at 0 here, so this is 10 February 2024.
  vi.useFakeTimers({ now: new Date(2024, 1, 10) })
  expect(handoverOf({ id: 1, name: '', handover_start_time })?.count).toBe(count)
})

// The scheme is matched without regard to case, and spaces around the address are trimmed off.
it.each([
  ['https://example.com/a', true],
  [' mailto:a@example.com', true],
  ['TEL:+85212345678', true],
  ['javascript:alert(1)', false],
  ['domivera://home', false],
  ['intent://example.com', false],
  ['sms:123', false],
  ['/relative', false],
])('lets a lister’s link lead to %s: %s', (address, isAllowed) => {
  expect(markdownLink(address)).toBe(isAllowed ? address.trim() : undefined)
})

// An entry whose versions are null adds no picture, so three entries give two addresses.
it('takes the floor plans in the size of the device, else in the other', () => {
  const both = { enlarged: { url: 'large' }, thumbnail: { url: 'small' } }
  const floor_plan_images = [{ versions: both }, { versions: null }, { versions: { enlarged: { url: 'only' } } }]
  expect(floorPlanPictures({ id: 1, name: '', floor_plan_images }, false)).toEqual(['small', 'only'])
  expect(floorPlanPictures({ id: 1, name: '', floor_plan_images }, true)).toEqual(['large', 'only'])
  expect(floorPlanPictures({ id: 1, name: '' }, true)).toEqual([])
})
