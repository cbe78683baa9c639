/*
 * Tests the listing helpers in two halves. The first compares texts and needs only the English
 * interface. The second opens pages against a fake service and a mocked navigation, and checks
 * both which page was pushed and which requests were made, in order.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'

import { setI18nConfig } from '../../core/i18n'
import { CoworkingSpaceModel } from '../../core/models/servicedProjectModels'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { Building, City, Listing, Neighbourhood } from '../../core/records'
import { fakeService } from '../../core/web/fakeService.fixture'
import { ListingShortlistApi } from '../shortlists/ListingShortlistApi'
import { ListingHelpers } from './ListingHelpers'

// Vitest moves this above the imports, so the helpers already get the mocked push and no real
// navigation is needed.
vi.mock('../../core/navigation/NavigationHelpers', () => ({ NavigationHelpers: { push: vi.fn() } }))

/**
 * A plain rental without project, rooms or area, to which each test adds what it is about.
 */
const listing = (members: Partial<Listing> = {}): Listing => ({
  id: 7,
  building_id: 70,
  is_rental: true,
  price: 15000,
  posted_at: '2024-03-05T00:00:00Z',
  ...members,
})

describe('texts', () => {
  beforeEach(() => void setI18nConfig('en'))

  // A serviced apartment wins over a business centre. The listing's own commercial type wins over
  // the centre's, so "shop" leaves it without a label even though it has a centre. An overseas
  // project has a page but no label.
  it.each([
    [
      { serviced_apartment: { id: 1, name: '' }, business_center: { id: 2, type: 'serviced_office' } },
      'Serviced Apartment',
    ],
    [{ coliving_space: { id: 1, name: '' } }, 'Coliving Space'],
    [
      { business_center: { id: 2, type: 'serviced_office' }, commercial_type_identifier: 'coworking_space' },
      'Coworking Space',
    ],
    [{ business_center: { id: 2, type: 'serviced_office' } }, 'Serviced Office'],
    [{ business_center: { id: 2 }, commercial_type_identifier: 'shop' }, undefined],
    [{ building_type_identifier: 'overseas_marketing' }, undefined],
  ])('name the project of %o', (members, text) => {
    expect(ListingHelpers.linked_serviced_resource_label_text(listing(members))).toBe(text)
  })

  // A text of the lister's own replaces the count, and a missing count reads like 0.
  it.each([
    [{ custom_room_type_description_text: 'Penthouse', bedrooms_count: 3 }, 'Penthouse'],
    [{ bedrooms_count: 0 }, 'Studio'],
    [{}, 'Studio'],
    [{ bedrooms_count: 1 }, '1 bedroom'],
    [{ bedrooms_count: 3 }, '3 bedrooms'],
  ])('name the room type of %o', (members, text) => expect(ListingHelpers.overseas_listing_type(members)).toBe(text))

  // 1,000 square feet come to 92.9 m², shown as 93. The shop's bedroom is left out because the
  // listing is commercial.
  it('put rooms and area in one line', () => {
    expect(
      ListingHelpers.listing_details_text(listing({ bedrooms_count: 2, bathrooms_count: 1, net_area: 1000 }), 'sqm'),
    ).toBe('2 bd 1 ba 93 m²')
    expect(ListingHelpers.listing_details_text(listing(), 'sqm')).toBe('')
    const commercial_listing = { is_type_commercial_shop: true, is_type_commercial_industrial: true }
    const shop = listing({ is_commercial_listing: true, commercial_listing, gross_area: 800, bedrooms_count: 1 })
    expect(ListingHelpers.listing_details_text(shop, 'sqft')).toBe('Shop/Industrial 800 ft²')
  })

  // Only 0, -1 and the three markers have wordings; another negative floor such as -2 is written
  // as it is.
  it.each([
    [-1000003, 'High'],
    [-1000002, 'Mid'],
    [-1000001, 'Low'],
    [0, 'G'],
    [-1, 'UG'],
    [-2, '-2'],
    [38, '38'],
  ])('write floor %s', (floor, text) => expect(ListingHelpers.listing_floor_text(floor)).toBe(text))

  // Strings and numbers both work as area bounds. A missing bound leaves the other alone, and for
  // bedrooms a 0 is kept.
  it('write ranges', () => {
    const { listing_area_range, listing_bedroom_count_range } = ListingHelpers
    expect([listing_area_range('500', '800'), listing_area_range(500, 500), listing_area_range(null, '800')]).toEqual([
      '500 - 800',
      '500',
      '800',
    ])
    expect(listing_area_range('500', '800', true)).toBe('500 -\n800')
    expect([
      listing_bedroom_count_range(1, 3),
      listing_bedroom_count_range(0, 0),
      listing_bedroom_count_range(null, 2),
    ]).toEqual(['1 - 3', '0', '2'])
  })

  // Two zeros are a studio, but a zero with an unknown end gives nothing.
  it.each([
    [0, 0, 'Studio'],
    [2, 2, '2 bed(s)'],
    [0, 2, 'Studio - 2 bed(s)'],
    [1, 3, '1 - 3 bed(s)'],
    [0, null, undefined],
    [null, null, undefined],
    [null, 3, '3 bed(s)'],
  ])('write bedrooms from %s to %s', (min, max, text) =>
    expect(ListingHelpers.listing_bedroom_count_short(min, max)).toBe(text),
  )

  // Each case changes one or two members of a licensed agent with an agency. The agency's line
  // goes when the license or the name is the agent's own, and a lister who is no agent is shown by
  // name only.
  it.each([
    [{ listed_by_agent: false }, 'Mei Chan'],
    [{}, 'Mei Chan (E-1)\n[Harbour Homes (C-9)]'],
    [{ property_agency_license_number: null }, 'Mei Chan (E-1)\n[Harbour Homes]'],
    [{ property_agency_license_number: 'E-1' }, 'Mei Chan (E-1)'],
    [{ property_agency_name: 'Mei Chan' }, 'Mei Chan (E-1)'],
    [{ agent_license_number: null, property_agency_name: null }, 'Mei Chan\n[ (C-9)]'],
  ])('name the lister with %o', (members, text) => {
    const agent = {
      contact_name: 'Mei Chan',
      listed_by_agent: true,
      agent_license_number: 'E-1',
      property_agency_name: 'Harbour Homes',
      property_agency_license_number: 'C-9',
    }
    expect(ListingHelpers.listing_contact_name(listing({ ...agent, ...members }))).toBe(text)
  })
})

describe('the service', () => {
  const push = vi.mocked(NavigationHelpers.push)
  // Ids are linked as the look-ups follow them: building 70 leads to neighbourhood 700, and that
  // to city 1.
  const place = {
    building: { id: 70, neighbourhood_id: 700 } as Building,
    neighbourhood: { id: 700, city_id: 1 } as Neighbourhood,
    city: { id: 1 } as City,
  }
  const servicedApartment = listing({ serviced_apartment: { id: 5, name: 'The Quay' } })
  const office = listing({ business_center: { id: 6, type: 'serviced_office' } })
  const overseas = listing({ building_type_identifier: 'overseas_marketing' })

  const service = fakeService()
  // Wraps each reply in "data", as the service does. A path that isn't given here has no answer,
  // which is how the tests make a look-up fail.
  const serve = (replies: Record<string, object>) => {
    for (const [path, data] of Object.entries(replies)) service.answer(path, { data })
  }
  const isPageView = (request: string) => request.includes('page_view')

  // Replies, recorded requests and pushes are shared by the tests of this half, so they are
  // cleared after each.
  afterEach(() => {
    service.reset()
    push.mockClear()
  })

  // Both taps come before the first look-up has ended. They must lead to a single push and a
  // single counted page view.
  it('gives what a listing’s page needs, and one page for two taps', async () => {
    serve({
      '/buildings/70': { building: place.building },
      '/neighbourhoods/700': { neighbourhood: place.neighbourhood },
      '/cities/1': { city: place.city },
    })
    await Promise.all([ListingHelpers.open_listing_page(listing()), ListingHelpers.open_listing_page(listing())])
    expect(push.mock.calls).toEqual([['ListingDetails', { listing: listing(), ...place }]])
    expect(service.calls().filter(isPageView)).toHaveLength(1)
  })

  // Only the building is answered, so the neighbourhood look-up fails and neither a page nor a
  // page view follows. The second tap brings its place along and needs no look-up, which shows
  // that the failed one doesn't block it.
  it('opens nothing when a look-up fails, and the next tap works', async () => {
    serve({ '/buildings/70': { building: place.building } })
    await ListingHelpers.open_listing_page(listing())
    expect(push).not.toHaveBeenCalled()
    expect(service.calls().filter(isPageView)).toEqual([])
    await ListingHelpers.open_listing_or_project_page({ listing: listing(), ...place })
    expect(push).toHaveBeenCalledOnce()
  })

  // Each case gives a listing, the service's replies, the exact requests in order, and the page
  // pushed. An office takes a second request for its details, and the page gets those instead of
  // the listed project. Only the last case counts a page view, because only there does the
  // listing's own page open.
  it.each([
    [
      'a serviced apartment',
      servicedApartment,
      { '/serviced_apartments': { serviced_apartments: [{ id: 5 }] } },
      ['GET /serviced_apartments?serviced_apartment_ids[]=5'],
      [
        'ServicedApartmentDetails',
        { project: { id: 5 }, neighbourhood: place.neighbourhood, city: place.city, propertyType: 'sa' },
      ],
    ],
    [
      'a serviced office with its details',
      office,
      { '/serviced_offices': { serviced_offices: [{ id: 6 }] }, '/serviced_offices/6/details': { id: 6, offices: [] } },
      ['GET /serviced_offices?serviced_office_ids[]=6', 'GET /serviced_offices/6/details'],
      [
        'ServicedApartmentDetails',
        { project: { id: 6, offices: [] }, neighbourhood: place.neighbourhood, city: place.city, propertyType: 'so' },
      ],
    ],
    [
      'an overseas project',
      overseas,
      { '/overseas_properties/available_property_projects': { available_property_projects: [{ id: 8 }] } },
      ['GET /overseas_properties/available_property_projects?building_ids[]=70'],
      ['OverseasPropertiesDetails', { project: { id: 8 } }],
    ],
    [
      'the listing itself when its project is no longer listed',
      office,
      { '/serviced_offices': { serviced_offices: [] } },
      ['GET /serviced_offices?serviced_office_ids[]=6', 'POST /listings/tracking/events/page_view/increment'],
      ['ListingDetails', { listing: office, ...place }],
    ],
  ])('opens %s', async (_, chosen, replies, expectedRequests, opened) => {
    serve(replies)
    await ListingHelpers.open_listing_or_project_page({ listing: chosen, ...place })
    expect(push.mock.calls).toEqual([opened])
    expect(service.calls()).toEqual(expectedRequests)
  })

  // The building alone isn't enough, and the missing neighbourhood and city have no reply here.
  it('opens nothing without its place', async () => {
    serve({})
    await ListingHelpers.open_listing_or_project_page({ listing: listing(), building: place.building })
    expect(push).not.toHaveBeenCalled()
  })

  // Differs from a project that is no longer listed: an empty list falls back to the listing's own
  // page, a failed look-up opens nothing.
  it('opens nothing when the project look-up fails', async () => {
    serve({})
    await ListingHelpers.open_listing_or_project_page({ listing: servicedApartment, ...place })
    expect(push).not.toHaveBeenCalled()
  })

  // The request is recorded during the call itself, so nothing is awaited.
  it('hears of shown listings, but not of none', () => {
    serve({})
    ListingHelpers.track_listing_impressions([])
    expect(service.calls()).toEqual([])
    ListingHelpers.track_listing_impressions([1, 2])
    expect(service.calls()).toEqual(['POST /listings/tracking/events/impression/increment'])
  })

  // An empty object as details is refused, and the error carries it as text under the name given
  // to the model. The shortlist fails for want of a session before it sends anything.
  it('must send a project’s details and knows a shortlist only with a session', async () => {
    serve({ '/coworking_spaces/3/details': {} })
    await expect(CoworkingSpaceModel.find(3)).rejects.toMatchObject({
      name: 'CoworkingSpaceModel.find error',
      message: 'UNKNOWN_SERVER_SCHEMA_ERROR',
      coworking_space_data: '{}',
    })
    // Forgets the request for the details, so the empty list below speaks for the shortlist alone.
    service.reset()
    await expect(ListingShortlistApi.shortlist(7)).rejects.toMatchObject({ message: 'CANNOT_BE_AUTHENTICATED' })
    expect(service.calls()).toEqual([])
  })
})
