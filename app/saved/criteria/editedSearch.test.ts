/*
 * Checks how a saved search becomes an editable one, what a change by the user clears, and how
 * developer ids turn back into records. One saved rental search serves as the start; each test
 * copies it with its own fields, so no test depends on another. The listing type tests also check
 * that the building type options still match the search afterwards.
 */
import { expect, it } from 'vitest'

import { AppConfig } from '../../core/config/AppConfig'
import { t } from '../../core/i18n'
import type { ListingSearch } from '../../core/records'
import { buildingTypeOptions } from '../../filters/more/moreOptions'
import { indexOfCurrentOption } from '../../filters/options/filterOptions'
import { edited, type EditedSearch, editedSearchOf, withDeveloperRecords } from './editedSearch'

/**
 * The ids and the records disagree on purpose: 99 is not among the neighbourhoods, so a result of
 * 3 can only come from the record. The two developers stand for one that the city no longer lists
 * and one that it lists under another name.
 */
const saved: ListingSearch = {
  ...AppConfig.pristineFilters,
  id: 7,
  city_id: 1,
  created_at: '2024-01-01T00:00:00Z',
  is_rental: true,
  price_min: 15000,
  price_max: 30000,
  neighbourhood_ids: [99],
  neighbourhoods: [{ id: 3 }],
  real_estate_developer_entities: [
    { id: 5, name: 'Gone Estates' },
    { id: 2, name: 'Old name' },
  ],
}

// Missing stops become an empty list, and fields such as the price pass through.
it('takes the places and developers from their records', () => {
  expect(editedSearchOf(saved)).toMatchObject({
    neighbourhood_ids: [3],
    real_estate_developer_entity_ids: [5, 2],
    public_transport_stops: [],
    price_min: 15000,
  })
  expect(editedSearchOf(saved)).not.toHaveProperty('building_ids')
})

// The first change keeps the listing type, so all but the new flag must stay equal. The second
// turns rent into sale: prices and short_rental go, while is_detached_house holds for both and
// stays.
it('clears what does not hold for the other listing type, and only then', () => {
  const search = { ...editedSearchOf(saved), short_rental: true, is_detached_house: true }
  expect(edited(search, (last) => ({ ...last, has_images: true }))).toEqual({ ...search, has_images: true })
  expect(edited(search, (last) => ({ ...last, is_rental: false }))).toMatchObject({
    price_min: null,
    price_max: null,
    short_rental: false,
    is_detached_house: true,
  })
})

// Each row gives a title, the listing type changed to, the fields held before and what must be
// left of them.
it.each<[string, boolean, Partial<EditedSearch>, Partial<EditedSearch>]>([
  [
    'HOS with its premium paid',
    true,
    { include_hk_hos_estates_only: true, special_payment_status: 'premium_paid' },
    { include_hk_hos_estates_only: false, special_payment_status: null },
  ],
  [
    'public housing with its premium paid',
    true,
    { include_public_housing_only: true, special_payment_status: 'premium_paid' },
    { include_public_housing_only: true, special_payment_status: null },
  ],
  ['public housing', false, { include_public_housing_only: true }, { include_public_housing_only: false }],
  ['a prepaid discount', false, { has_prepaid_discount: true }, { has_prepaid_discount: false }],
])('asks for nothing that the other listing type does not offer: %s', (_, is_rental, held, left) => {
  // Starts from the opposite type, so that the change is a real switch; with the same type nothing
  // would be cleared.
  const search = { ...editedSearchOf(saved), ...held, is_rental: !is_rental }
  const next = edited(search, (last) => ({ ...last, is_rental }))
  expect(next).toMatchObject(left)
  // An index below 0 would mean that no building type option fits, leaving the user without a
  // marked choice.
  expect(indexOfCurrentOption(buildingTypeOptions(t, is_rental), next)).toBeGreaterThanOrEqual(0)
})

it('keeps developers that the city does not list, unless they were taken out', () => {
  const listed = [
    { id: 1, name: 'One' },
    { id: 2, name: 'Two' },
  ]
  const search = editedSearchOf(saved)
  const names = (ids: number[]) =>
    withDeveloperRecords({ ...search, real_estate_developer_entity_ids: ids }, listed).real_estate_developer_entities
  // Developer 2 comes first although 5 was chosen first, because the listed ones lead, and it
  // takes the city's name for it. Developer 5 keeps the name saved with the search.
  expect(names([5, 2])).toEqual([
    { id: 2, name: 'Two' },
    { id: 5, name: 'Gone Estates' },
  ])
  // Taking out 5 and 2 removes their saved records as well, so an unlisted developer doesn't come
  // back by itself.
  expect(names([1])).toEqual([{ id: 1, name: 'One' }])
})
