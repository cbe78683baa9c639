/*
 * Checks the rules behind the menu without drawing it: how many filters count as applied, which
 * categories and items are asked for each kind of search, how building types replace each other,
 * and what the selection holds and drops. Every filter starts from the pristine one with a few
 * changes, so each case shows only what matters to it. The titles are compared as translated
 * texts, so a changed translation breaks these tests as well as a changed order.
 */
import { describe, expect, it } from 'vitest'

import { AppConfig } from '../../core/config/AppConfig'
import { t } from '../../core/i18n'
import type { ListingSearchFilter } from '../../core/records'
import { indexOfCurrentOption } from '../options/filterOptions'
import { countMoreFilters } from './moreFilterKeys'
import { buildingTypeOptions } from './moreOptions'
import { moreCategories, moreSectionKeys, type MoreSectionKey } from './moreSections'
import { moreSelectionOf, withoutUnaskedItems } from './MoreSelection'

/**
 * The changes come last in the spread, so they win over the pristine values.
 */
const filterWith = (changes: Partial<ListingSearchFilter>): ListingSearchFilter => ({
  ...AppConfig.pristineFilters,
  ...changes,
})

// The first row holds only what other menus set and counts nothing. A range counts once, even from
// 0 to 0, which is a studio and not an empty answer. List entries count singly: included furniture
// with two pieces makes 1 + 2 = 3, and two developers, three orientations and one floor make 6.
// The payment status adds nothing to its building type.
it.each<[Partial<ListingSearchFilter>, number]>([
  [{ price_min: 1, gross_max: 2, neighbourhood_ids: [1], building_ids: [2], building_id: 3, is_rental: false }, 0],
  [{ bedrooms_count_min: 2 }, 1],
  [{ bedrooms_count_min: 0, bedrooms_count_max: 0 }, 1],
  [{ building_age_min: 5, building_age_max: 10 }, 1],
  [{ include_hk_hos_estates_only: true, special_payment_status: 'premium_unpaid' }, 1],
  [{ furnished_state: 'included', furniture_list: ['sofa', 'bed'] }, 3],
  [
    {
      real_estate_developer_entity_ids: [1, 2],
      orientations: ['east', 'west', 'north'],
      floor_descriptions: ['high_level'],
    },
    6,
  ],
  [{ has_feature_car_park: true, is_haunted_house: true }, 2],
])('counts %o', (changes, count) => expect(countMoreFilters(filterWith(changes))).toBe(count))

describe('the categories', () => {
  // One developer is enough for the category to appear; the test for its absence passes an empty
  // list instead.
  const developers = [{ id: 7, name: 'Harbour & Sons' }]
  const titles = (section: MoreSectionKey, filter: Partial<ListingSearchFilter>, entities = developers) =>
    moreCategories(section, { t, filter: filterWith(filter), developers: entities }).map(({ title }) => title)

  it('are all there for homes', () => {
    expect(titles('listing_features', {})).toEqual([
      'Layout',
      'Indoor Features',
      'Orientation & View',
      'Other Listing Features',
    ])
    expect(titles('building_features', {})).toEqual([
      'Building Type',
      'Building Age',
      'Building Facilities',
      'Developer',
      'Other Building Features',
    ])
    expect(titles('other_features', {})).toEqual(['Others', 'Listing Source', 'Listing Age'])
  })

  // Two categories are left in each section, six in all, against twelve for homes.
  it('are few for offices and shops', () => {
    const commercial = { is_commercial_listing: true }
    expect(titles('listing_features', commercial)).toEqual(['Orientation & View', 'Listing Types'])
    expect(titles('building_features', commercial)).toEqual(['Building Type', 'Building Age'])
    expect(titles('other_features', commercial)).toEqual(['Listing Source', 'Listing Age'])
  })

  it('leave out developers while there are none, and the building on its own page', () => {
    expect(titles('building_features', {}, [])).not.toContain('Developer')
    expect(moreSectionKeys(true)).toEqual(['listing_features', 'other_features'])
  })

  // The second column is only what stands between the items shared by rent and sale, so it also
  // fixes where the special ones are put in.
  it.each([
    [true, ['Foreclosure', 'Has Floor Plans', 'Has Photos', 'Flat Share', 'Short Term Rental', 'Prepaid Discount']],
    [false, ['Foreclosure', 'Owned in Company Structure', 'Occupied by Tenant', 'Has Floor Plans', 'Has Photos']],
  ])('ask what matters to rent: %s', (is_rental, between) => {
    const [others] = moreCategories('other_features', { t, filter: filterWith({ is_rental }), developers })
    const [group] = others!.groups
    // The check of the kind narrows the union for the compiler; a group of another kind would
    // yield false and fail the comparison.
    expect(group?.kind === 'checks' && group.items.map(({ displayText }) => displayText)).toEqual([
      'Sole Agent',
      'Agent Has Key',
      ...between,
      'English Speaking Lister',
    ])
  })
})

describe('a building type', () => {
  const sale = buildingTypeOptions(t, false)

  it('replaces any other, of rent or sale', () => {
    const serviced = filterWith({ is_serviced_apartment: true })
    // A serviced apartment is offered for rent but not for sale, so no sale option matches, not
    // even the one for any type.
    expect(indexOfCurrentOption(sale, serviced)).toBe(-1)
    // Index 4 of the sale list is the unpaid premium type. Its changes also set the other type
    // flags to false, which clears the serviced apartment.
    const chosen = { ...serviced, ...sale[4]!.api }
    expect(chosen).toMatchObject({
      is_serviced_apartment: false,
      include_hk_hos_estates_only: true,
      special_payment_status: 'premium_unpaid',
    })
    expect(indexOfCurrentOption(sale, chosen)).toBe(4)
  })
})

describe('the selection', () => {
  it('holds what the menu edits', () => {
    const selection = moreSelectionOf(filterWith({ price_min: 5 }))
    // The number changes when the pristine record gains a member, unless that is listed among the
    // keys the menu leaves out.
    expect(Object.keys(selection)).toHaveLength(70)
    expect(selection).not.toHaveProperty('price_min')
  })

  // Each list depends on its own state, so the sofa goes while the oven stays.
  it('drops furniture and appliances that are not to be included', () => {
    const selection = moreSelectionOf(
      filterWith({
        furnished_state: 'none',
        furniture_list: ['sofa'],
        electrical_appliance_state: 'included',
        electrical_appliances: ['oven'],
      }),
    )
    expect(withoutUnaskedItems(selection)).toMatchObject({ furniture_list: [], electrical_appliances: ['oven'] })
  })
})
