/*
 * Runs the whole service and checks it through HTTP, as a client would. One instance serves all
 * tests and is reset before each, so no test may count on what another has left behind. Most go
 * through `call`, which returns status and JSON without throwing on refusals; `search`, `signIn`
 * and `newcomer` build on it. Many tests get the same facts by two routes, such as a filtered
 * search and a hand-made selection, and demand that they agree. Checks that something was found at
 * all keep such comparisons from passing on empty lists.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest'
import sharp from 'sharp'
import type { Json } from './router'
import { startService, type RunningService } from './startService'

let service: RunningService

// Started once for all tests, with a fixed seed; the tests name fixed ids such as neighbourhood
// 1015 and rely on the data holding them.
beforeAll(async () => {
  service = await startService({ seed: 3 })
})
afterAll(() => service.close())
beforeEach(() => call('POST', '/__test/reset'))

/**
 * Without a session the spread adds no header, and an undefined body stays out of the request,
 * since `fetch` rejects a GET that has one. The reply is always parsed as JSON, so pictures can't
 * be fetched this way.
 */
async function call(method: string, path: string, body?: unknown, session?: string) {
  const response = await fetch(service.url + path, {
    method,
    headers: {
      'Content-Type': 'application/json',
      ...(session && { 'X-Domivera-API-Mobile-V1-Authorization': session }),
    },
    body: body === undefined ? undefined : JSON.stringify(body),
  })
  return { status: response.status, body: await response.json() }
}

/**
 * Spread before the criteria in `search`, so a test can turn to sales or business premises by
 * naming the member again.
 */
const homesForRent = { is_rental: true, is_commercial_listing: false }

/**
 * `rest` goes beside the criteria and comes last, so it can replace the page size or ask for a
 * bare count. The default of 1000 is the largest page that `paged` gives out.
 */
async function search(criteria: Record<string, unknown>, rest: Record<string, unknown> = {}) {
  const { body } = await call('POST', '/api/searches/listings', {
    listing_search: { ...homesForRent, ...criteria },
    city_id: 1,
    page_size: 1000,
    ...rest,
  })
  return body as { data: { listings: Json[]; listing_count?: number }; pagination: Record<string, number | null> }
}

/**
 * Gives the two keys joined by a colon, the form in which `call` sends a session.
 */
async function signIn(email = 'demo@example.com', password = 'demo-pass') {
  const { body } = await call('POST', '/api/users/sessions', { user: { email, password } })
  return `${body.data.user_session.access_key}:${body.data.user_session.secret_access_key}`
}

/** Somebody who has saved and followed nothing yet. */
async function newcomer() {
  // No password is sent; the one to sign in with comes back in the reply to the registration.
  const { body } = await call('POST', '/api/users/registrations', { user: { email: 'new@example.com' } })
  return signIn(body.data.user.email, body.data.user.password)
}

/**
 * Pairs criteria with a check on the listing as it is sent out, written without the service's own
 * matching code. `gross_min` is checked against `net_area` because homes are measured by their net
 * area.
 */
const cases: [Record<string, unknown>, (listing: Json) => boolean][] = [
  [{ price_min: 15000, price_max: 20000 }, ({ price }) => price >= 15000 && price <= 20000],
  [{ bedrooms_count_min: 0, bedrooms_count_max: 0 }, ({ bedrooms_count }) => bedrooms_count === 0],
  [{ gross_min: 600 }, ({ net_area }) => net_area >= 600],
  [{ is_commercial_listing: true, gross_max: 900 }, ({ gross_area }) => gross_area <= 900],
  [{ kitchen_type: 'open_kitchen' }, ({ kitchen_type_identifier }) => kitchen_type_identifier === 'open kitchen'],
  [
    { furnished_state: 'included', furniture_list: ['sofa', 'bed'] },
    ({ furniture }) => furniture.includes('sofa') && furniture.includes('bed'),
  ],
  [{ orientations: ['east', 'south'] }, ({ orientation }) => ['east', 'south'].includes(orientation)],
  [{ lister_type: 'owner' }, ({ listed_by_agent }) => !listed_by_agent],
  [{ is_serviced_apartment: true }, ({ serviced_apartment }) => Boolean(serviced_apartment)],
  [
    { is_commercial_listing: true, is_type_commercial_shop: true, is_type_commercial_industrial: true },
    ({ commercial_listing: type }) => type.is_type_commercial_shop || type.is_type_commercial_industrial,
  ],
  [{ age: 86400 }, ({ posted_at }) => Date.now() - Date.parse(posted_at) < 86400_000 + 5000],
]

test.each(cases)('finds only and all listings with %j', async (criteria, fits) => {
  // Only the choice between homes and business premises is kept, so this is the full set from
  // which the criteria must select.
  const all = await search({ is_commercial_listing: criteria.is_commercial_listing ?? false })
  const wanted: number[] = []
  // One page may not hold everything, so all pages are walked and filtered here to build the
  // expected ids.
  for (let page = 1; page <= all.pagination.last_page_number!; page += 1) {
    const { data } = await search({ is_commercial_listing: criteria.is_commercial_listing ?? false }, { page })
    // A negotiable price carries the mark -1000000001; such listings are dropped only where a
    // price range is asked for, as the service does.
    wanted.push(
      ...data.listings
        .filter((listing) => listing.price !== -1000000001 || !('price_min' in criteria))
        .filter(fits)
        .map(({ id }) => id),
    )
  }
  const found = await search(criteria)
  // The criteria must select some listings but not all; otherwise a filter that is ignored could
  // still match the expectation.
  expect(wanted.length).toBeGreaterThan(0)
  expect(wanted.length).toBeLessThan(all.pagination.total_record_count!)
  // `sort` compares ids as text here, which does no harm because both lists are sorted in the same
  // way.
  expect(found.data.listings.map(({ id }) => id).sort()).toEqual(wanted.sort())
  expect((await search(criteria, { listing_count_only: true })).data.listing_count).toBe(wanted.length)
})

test('every criterion of the filter record has an effect', async () => {
  // Destructured straight from the reply: the count of all homes for sale, the upper limit for
  // every criterion below.
  const {
    data: { listing_count: all },
  } = await search({ is_rental: false }, { listing_count_only: true })
  // Each is sent alone as true, so one that the service doesn't know would leave the count at its
  // full size and fail.
  const flags = [
    'is_village_house',
    'is_detached_house',
    'include_hk_hos_estates_only',
    'include_public_housing_only',
    'has_feature_car_park',
    'has_feature_balcony',
    'has_feature_roof',
    'has_feature_terrace',
    'has_feature_duplex',
    'has_feature_personal_garden_only',
    'has_feature_adjacent_unit',
    'has_sole_agent',
    'agent_has_key',
    'has_feature_foreclosure',
    'has_view_sea',
    'has_view_open',
    'has_view_mountain',
    'has_view_city',
    'has_view_building',
    'has_view_garden',
    'has_view_river',
    'has_view_pool',
    'has_view_court',
    'has_feature_club_house',
    'has_feature_gym',
    'has_feature_pool',
    'has_feature_tennis',
    'has_feature_lift',
    'has_feature_garden',
    'has_feature_pet_friendly',
    'has_building_floor_plans',
    'nearby_electric_vehicle_charging_station_present_only',
    'has_indoor_parking_space',
    'has_outdoor_parking_space',
    'has_garage',
    'has_images',
    'near_mtr',
    'owned_by_company_only',
    'occupied_by_tenant_only',
    'accept_english_speaking_listers_only',
  ]
  // The last entry sends its coordinates as text and adds a name for the place, which must not
  // disturb the search.
  for (const criteria of [
    ...flags.map((flag) => ({ [flag]: true })),
    { special_payment_status: 'premium_paid' },
    { renovation_status: 'refined' },
    { building_age_max: 10 },
    { bathrooms_count_min: 2 },
    { suite_count_min: 1 },
    { utility_room_count_min: 1 },
    { floor_descriptions: ['high_level'] },
    { electrical_appliance_state: 'included', electrical_appliances: ['oven'] },
    { public_transport_stop_ids: [7012] },
    { city_school_catchment_area_ids: [1014] },
    { neighbourhood_ids: [1015] },
    { real_estate_developer_entity_ids: [2] },
    { location_range: { latitude: '22.28', longitude: '114.18', radius_in_meter: 1000, location_name: 'Here' } },
  ]) {
    const { data } = await search({ is_rental: false, ...criteria }, { listing_count_only: true })
    // Both limits are strict: a criterion that finds nothing fails here, one that changes nothing
    // fails below. The message names the criteria at fault, which a loop would otherwise hide.
    expect(data.listing_count, JSON.stringify(criteria)).toBeGreaterThan(0)
    expect(data.listing_count, JSON.stringify(criteria)).toBeLessThan(all!)
  }
})

test('pages hold every listing once, in the order asked for', async () => {
  // Seven to a page forces several pages, so that the order is also tested across their edges.
  const first = await search({ neighbourhood_ids: [1015, 1016] }, { sort: 'price_asc', page_size: 7 })
  const listings = [...first.data.listings]
  // Follows the number given by each reply and stops at null, which marks the last page.
  for (let next = first.pagination.next_page_number; next;) {
    const reply = await search({ neighbourhood_ids: [1015, 1016] }, { sort: 'price_asc', page_size: 7, page: next })
    listings.push(...reply.data.listings)
    next = reply.pagination.next_page_number!
  }
  // Negotiable prices are negative yet come last even in ascending order, so they are left out
  // before the order is checked.
  const prices = listings.map(({ price }) => price).filter((price) => price > 0)
  // A listing skipped between pages would leave fewer distinct ids than the total.
  expect(new Set(listings.map(({ id }) => id)).size).toBe(first.pagination.total_record_count)
  // The copy matters: `sort` works in place, and without it the list would be compared with
  // itself.
  expect(prices).toEqual([...prices].sort((a, b) => a - b))
})

test('sessions, accounts and refusals', async () => {
  expect(
    (await call('POST', '/api/users/sessions', { user: { email: 'demo@example.com', password: 'wrong' } })).status,
  ).toBe(401)
  // The demo account is there after a reset, so its address is already taken.
  const taken = await call('POST', '/api/users/registrations', { user: { email: 'demo@example.com' } })
  expect([taken.status, taken.body.data.errors[0].type]).toEqual([422, 'already_exists'])
  const { body } = await call('POST', '/api/users/registrations', { user: { email: 'new@example.com' } })
  const session = await signIn(body.data.user.email, body.data.user.password)
  expect((await call('GET', '/api/my/user_profile', undefined, session)).body.data.user.email).toBe('new@example.com')
  // The same session is used before and after signing out: the profile must be readable first and
  // refused with 401 afterwards.
  expect((await call('DELETE', '/api/users/sessions', undefined, session)).status).toBe(200)
  expect((await call('GET', '/api/my/user_profile', undefined, session)).status).toBe(401)
})

test('shortlists, followings and saved searches are kept per user', async () => {
  // A fresh account starts with empty lists, so the exact contents can be expected below.
  const session = await newcomer()
  const {
    data: {
      listings: [{ id }],
    },
  } = (await search({})) as Json
  await call('POST', `/api/listings/${id}/shortlistings`, {}, session)
  expect(
    (await call('GET', '/api/my/shortlisted_listings/ids?city_id=all', undefined, session)).body.data.listing_ids,
  ).toEqual([id])
  await call('POST', '/api/my/following/neighbourhoods', { id: 1015, follow_type: 'residential' }, session)
  expect(
    (await call('GET', '/api/my/neighbourhood_followings', undefined, session)).body.data.neighbourhood_followings,
  ).toMatchObject([{ neighbourhood_id: 1015 }])
  // Unfollowing sends the same id and type as following did, and must leave an empty list rather
  // than a row switched off.
  await call('PATCH', '/api/my/following/neighbourhoods/unfollow', { id: 1015, follow_type: 'residential' }, session)
  expect(
    (await call('GET', '/api/my/neighbourhood_followings', undefined, session)).body.data.neighbourhood_followings,
  ).toEqual([])
  // A function rather than a promise, so that the very same search can be sent twice.
  const save = () =>
    call(
      'POST',
      '/api/my/listing_searches?city_id=1',
      { listing_search: { ...homesForRent, price_max: 20000 } },
      session,
    )
  // The elements are awaited from left to right, so the first save is done before the second
  // begins and is refused as a duplicate with 409.
  expect([(await save()).status, (await save()).status]).toEqual([200, 409])
  // The new search is looked for at the end of the list.
  expect(
    (await call('GET', '/api/my/listing_searches?city_id=all', undefined, session)).body.data.listing_searches.at(-1),
  ).toMatchObject({ city_id: 1, price_max: 20000 })
})

test('projects match only when one room has the price asked for', async () => {
  const list = async (query: string) =>
    (await call('GET', `/api/serviced_apartments?city_id=1&include_serviced_apartment=true&${query}`)).body.data
  // `price_min` is present but empty, which must mean no lower limit and not a limit of zero or an
  // error.
  const { serviced_apartments: found } = await list('include_coliving_space=false&price_min=&price_max=20000')
  // `every` holds for an empty list, so the check below would prove nothing without this one.
  expect(found.length).toBeGreaterThan(0)
  // The price must belong to a single room of the project. Asking for more than 0 keeps a
  // negotiable room, whose price is negative, from counting as cheap.
  expect(
    found.every(
      (project: Json) =>
        project.is_serviced_apartment && project.listings.some(({ price }: Json) => price > 0 && price <= 20000),
    ),
  ).toBe(true)
  // The count alone must agree with the length of the list for the same query.
  expect(
    (await list('include_coliving_space=false&price_max=20000&request_type=project_count_only')).project_count,
  ).toBe(found.length)
})

test('a rule delays or fails chosen calls, as often as it says', async () => {
  // The rule names the path without `/api` and is good for one call: the first request gets 503
  // and the next is served as usual.
  await call('POST', '/__test/rules', { method: 'GET', path: '/cities', status: 503, times: 1 })
  expect((await call('GET', '/api/cities')).status).toBe(503)
  expect((await call('GET', '/api/cities')).status).toBe(200)
  const { body } = await call('GET', '/__test/requests')
  // Both requests for cities are logged, the failed one too, while calls under `/__test` are not.
  expect(body.requests).toHaveLength(2)
})

test('pictures come as bitmaps of the size asked for', async () => {
  const { data } = await search({ has_images: true })
  // Not every listing has an agency logo, so the first one with both a picture and a logo is
  // taken.
  const { property_images: pictures, real_estate_agency_logo_url: logo } = data.listings.find(
    (listing) => listing.real_estate_agency_logo_url,
  )
  for (const [address, type] of [
    [`${pictures[0].url}?w=320&h=200`, 'jpeg'],
    [logo, 'png'],
  ]) {
    // The addresses are complete and the replies aren't JSON, so `call` is of no use here.
    const response = await fetch(address)
    const picture = await sharp(await response.arrayBuffer()).metadata()
    // The header and the decoded bytes are checked together, so a picture labelled with the wrong
    // format fails.
    expect([response.headers.get('content-type'), picture.format]).toEqual([`image/${type}`, type])
    if (type === 'jpeg') expect(picture).toMatchObject({ width: 320, height: 200 })
  }
})

test('what was paid is one story in records, units and figures', async () => {
  const { data } = await search({ is_rental: false })
  const get = async (path: string) => (await call('GET', `/api/real_estate/transaction/${path}`)).body
  // Goes 300 days back and then to the start of that month in UTC. `MonthlySales` adds up whole
  // months, so a start in the middle of one could make the hand-made count differ.
  const [start, end] = [new Date(Date.now() - 300 * 86400_000), new Date()]
  start.setUTCDate(1)
  start.setUTCHours(0, 0, 0, 0)
  const period = `start_date=${start.toISOString()}&end_date=${end.toISOString()}`
  // Taken from a home on offer, so the building is sure to exist; that it has recent sales is
  // checked further down.
  const id = data.listings.map(({ building_id }) => building_id)[0]

  // Sales without a known area are asked for explicitly, so that this list is complete and can
  // serve as the measure for units and figures.
  const first = await get(`records?building_id=${id}&page_size=1000&allow_empty_net_area_size=true`)
  const sales: Json[] = first.data.real_estate_transaction_records
  // The same period, selected by hand from the records, to be held against the statistics.
  const recent = sales.filter(({ registered_at }) => new Date(registered_at) >= start)
  expect(recent.length).toBeGreaterThan(0)
  // Newest first: the dates are compared as text, which suits a format that runs from year to
  // second.
  expect(sales.map(({ registered_at }) => registered_at)).toEqual(
    sales.map(({ registered_at }) => registered_at).sort((a, b) => b.localeCompare(a)),
  )
  expect(sales.every(({ building }) => building.id === id)).toBe(true)

  const { units } = (await call('GET', `/api/buildings/${id}/units`)).body.data
  // The sales hang on single units there; flattened, they must number as many as the records.
  expect(units.flatMap((unit: Json) => unit.real_estate_transactions)).toHaveLength(sales.length)

  const figures = (await get(`statistics?building_id=${id}&${period}`)).data
  expect(figures.total_cases).toBe(recent.length)
  expect(figures.total_turnover).toBe(recent.reduce((sum, { price }) => sum + price, 0))
  expect(
    figures.transaction_statistics_grouped_by_interval.reduce(
      (sum: number, row: Json) => sum + row.transaction_count,
      0,
    ),
  ).toBe(recent.length)

  // Without the extra parameter, sales of unknown area are left out before the pages are cut. Page
  // 2 with 3 to a page is then positions 3 to 5, hence `slice(3, 6)`.
  const measured = await get(`records?building_id=${id}&page=2&page_size=3`)
  expect(measured.data.real_estate_transaction_records.map((sale: Json) => sale.id)).toEqual(
    sales
      .filter(({ net_area_size }) => net_area_size)
      .slice(3, 6)
      .map((sale) => sale.id),
  )
})

test('figures are compared with the period or the indicator asked for', async () => {
  const rowsWith = async (comparison: string): Promise<Json[]> => {
    // 16:00 UTC is midnight at UTC+8, so the period runs from 1 January to 1 December 2020 by
    // local clocks. Read in UTC, the start would fall in December 2019.
    const query = `start_date=2019-12-31T16:00:00.000Z&end_date=2020-11-30T16:00:00.000Z&${comparison}`
    const { body } = await call('GET', `/api/real_estate/transaction/statistics?${query}`)
    return body.data.transaction_statistics_grouped_by_interval
  }
  const comparedWith = (category: string, identifier: string) =>
    rowsWith(`comparison[category]=${category}&comparison[identifier]=${identifier}`)

  // The first row begins in January 2020, so compared with a year earlier it must point to 1
  // January 2019.
  const [before] = await comparedWith('period', 'year')
  expect(before).toMatchObject({ prev_start_date: '2019-01-01', prev_transaction_count: expect.any(Number) })
  const growth = await comparedWith('economic_indicators', 'hk_gdp')
  // Row 4, counted from zero, must point to the quarter that begins on 1 April. Four distinct
  // values over the whole period show that rows within a quarter share one figure.
  expect(growth[4]).toMatchObject({ comparison_data_start_date: '2020-04-01' })
  expect(new Set(growth.map((row) => row.comparison_data_value)).size).toBe(4)
  // An empty comparison must leave the extra members out altogether, not set them to null.
  const [alone] = await rowsWith('comparison=')
  expect(alone).not.toHaveProperty('prev_transaction_count')
})

test('a home loan is paid off by its schedule', async () => {
  // One year and six months add up, so 18 payments are expected. The loan is 60% of 6,000,000,
  // which is 3,600,000 and leaves 2,400,000 as down payment.
  const query = 'listing_price=6000000&loan_term_years=1&loan_term_months=6&loan_amount_percentage=60'
  const { data } = (
    await call('GET', `/api/real_estate/mortgages/calculator/schedule?${query}&annual_interest_rate_percentage=3.25`)
  ).body
  // The schedule is grouped by year; flattening it gives the months in order, so the last one must
  // end at a balance of exactly 0.
  const months = data.schedule_data.flatMap((year: Json) => year.monthly_schedule)
  expect(months).toHaveLength(18)
  expect(months.at(-1).loan_balance).toBe(0)
  // Monthly parts may be rounded, so their sum may miss the loan by less than half a unit.
  expect(months.reduce((sum: number, month: Json) => sum + month.principle, 0)).toBeCloseTo(3600000, 0)
  expect(data).toMatchObject({ total_principal: 3600000, stamp_duty: 135000, down_payment: 2400000 })
})

test('a listing report must say what is wrong and who says so', async () => {
  const { data } = await search({})
  // Valid as it stands, so each refusal below comes from the one member that was changed.
  const report = { listing_id: data.listings[0].id, problem_type: 'spam', reporter_email: 'a@example.com' }
  const send = async (change: object) => {
    const { status, body } = await call('POST', '/api/listings/problems/reports', {
      listing_problem_report: { ...report, ...change },
    })
    // Gives the place of the first error, or undefined where the reply lists none, as on success
    // and for an unknown listing.
    return [status, body.data.errors?.[0].path]
  }
  expect(await send({})).toEqual([200, undefined])
  // An unknown listing is a matter of something not found, 404, and not of a malformed report,
  // 422.
  expect(await send({ listing_id: 1 })).toEqual([404, undefined])
  for (const [member, value] of Object.entries({ problem_type: 'boring', reporter_email: 'abc', reporter_phone: '12' }))
    expect(await send({ [member]: value })).toEqual([422, `listing_problem_report.${member}`])
})

test('every kind of thing can be followed, told apart and let go', async () => {
  const session = await newcomer()
  const { data } = await search({})
  // Each endpoint names its list differently, so the first value in `data` is taken whatever its
  // key.
  const rows = async (path: string) => Object.values((await call('GET', `/api/my/${path}`, undefined, session)).body.data)[0] // prettier-ignore
  const cases: [kind: string, read: string, target: Json, found: Json][] = [
    ['buildings', 'building_followings', { id: data.listings[0].building_id }, { building_id: data.listings[0].building_id }], // prettier-ignore
    ['countries', 'following/countries', { country_name_en: 'Japan' }, { country_name_en: 'Japan' }],
    ['schools', 'following/schools', { city_school_id: 10151 }, { city_school: { id: 10151 } }],
    ['landmarks', 'following/landmarks', { landmark_id: 10150 }, { landmark: { id: 10150 } }],
    ['streets', 'following/streets', { street_id: 10152 }, { domivera_street: { id: 10152 } }],
  ]
  // All kinds share one account. Each is followed, read and let go before the next, so exactly one
  // row is expected, then none.
  for (const [kind, read, target, found] of cases) {
    const body = { ...target, follow_type: 'residential' }
    expect((await call('POST', `/api/my/following/${kind}`, body, session)).status).toBe(200)
    expect(await rows(read)).toMatchObject([found])
    await call('PATCH', `/api/my/following/${kind}/unfollow`, body, session)
    expect(await rows(read)).toEqual([])
  }
  // Following a building that doesn't exist is refused instead of being stored.
  expect((await call('POST', '/api/my/following/buildings', { id: 1 }, session)).status).toBe(404)
})

test('the news feed holds what is followed and nothing else', async () => {
  const feed = async (body: Json): Promise<Json[]> =>
    (await call('POST', '/api/searches/listings', { hide_all_on_default_filter: true, page_size: 1000, ...body })).body
      .data.listings
  // Following nothing must show nothing. In an ordinary search an empty list of ids sets no limit
  // and would let everything through, so the feed needs this case handled apart.
  expect(await feed({ is_rental: true, residential_neighbourhood_ids: [] })).toEqual([])
  // Homes are followed in 1016 and business premises in 1004, so a listing that turns up under the
  // wrong area gives a mix-up away.
  const rentals = await feed({ is_rental: true, residential_neighbourhood_ids: [1016], commercial_neighbourhood_ids: [1004] }) // prettier-ignore
  const { body } = await call('GET', `/api/buildings/page/1/per/1000?ids=${rentals.map((each) => each.building_id)}`)
  // Listings are traced to their neighbourhood through their buildings, which are fetched in one
  // request by id.
  const areas = new Map(body.data.buildings.map((each: Json) => [each.id, each.neighbourhood_id]))
  expect(rentals.map((each) => [each.is_rental, each.is_commercial_listing, areas.get(each.building_id)])).toEqual(
    rentals.map((each) => [true, each.is_commercial_listing, each.is_commercial_listing ? 1004 : 1016]),
  )
  // Both areas must really occur; an empty feed would pass the comparison above.
  expect(new Set(areas.values())).toEqual(new Set([1016, 1004]))
})

test('one side of a building can be unfollowed, and its options set, without the other', async () => {
  const session = await signIn()
  const { data } = await search({})
  const id = data.listings[0].building_id
  // Both sides of the same building are followed first, so that each later change has another side
  // it could wrongly touch.
  for (const follow_type of ['residential', 'commercial'])
    await call('POST', '/api/my/following/buildings', { id, follow_type }, session)
  const follow_options = { rental: true, sale: false, rental_transactions: false, sale_transactions: false }
  // Sets options on the residential side only; the call after it drops the commercial side only.
  await call('PATCH', `/api/my/following/buildings/${id}/update_follow_options`, { follow_type: 'residential', follow_options }, session) // prettier-ignore
  await call('PATCH', '/api/my/following/buildings/unfollow', { id, follow_type: 'commercial' }, session)
  // One row carries both sides. `toMatchObject` also demands that the array has exactly one
  // element, so a second row for the commercial side would fail.
  expect(
    (await call('GET', '/api/my/building_followings', undefined, session)).body.data.building_followings,
  ).toMatchObject([
    // prettier-ignore
    {
      is_following_for_residential_content: true,
      is_following_for_residential_rental_content: true,
      is_following_for_residential_sale_content: false,
      is_following_for_commercial_content: false,
      is_following_for_commercial_sale_content: false,
    },
  ])
})

test('the pages of an estate and of its neighbourhood tell of the same sales and offers', async () => {
  const { data } = await search({ is_rental: false })
  // Repeated buildings are dropped and at most 60 are fetched, all at once, in search of one that
  // belongs to an estate.
  const offered = await Promise.all(
    [...new Set(data.listings.map(({ building_id }) => building_id))]
      .slice(0, 60)
      .map(async (id) => (await call('GET', `/api/buildings/${id}`)).body.data.building),
  )
  // Takes the first building that has a parent estate; if none of them had one, destructuring
  // undefined would throw and fail the test.
  const { parent_building_with_type_estate: estate } = offered.find((each) => each.parent_building_with_type_estate)
  const get = async (path: string) => Object.values((await call('GET', `/api/${path}`)).body.data)[0] as Json[]
  const blocks = await get(`buildings/${estate.id}/housing_estate_children_buildings`)
  const popular = await get(`neighbourhoods/${estate.neighbourhood_id}/popular_buildings/transactions`)
  const card = popular.find(({ id }) => id === estate.id)
  // Adds one member over all blocks of the estate, to be held against the figure on the estate's
  // own card.
  const sum = (member: string) => blocks.reduce((total, block) => total + block[member], 0)
  // Without this, blocks and card could agree on zero.
  expect(card.current_year_transaction_count).toBeGreaterThan(0)
  expect(sum('current_year_transaction_count')).toBe(card.current_year_transaction_count)
  expect(sum('sale_listings_count')).toBe(card.sale_listings_count)
  // Searching by the estate's id must also find the homes in its blocks, so the count has to equal
  // the one on the card.
  expect(card.sale_listings_count).toBe(
    (await search({ is_rental: false, building_id: estate.id }, { listing_count_only: true })).data.listing_count,
  )
})

test('a development’s summary, plans and flats tell of the same sale', async () => {
  const { body } = await call('GET', '/api/new_property_developments?city_id=1&page_size=100')
  const listed: Json[] = body.data.new_property_developments
  // The empty `query` must not narrow the result, so the bare count equals the number listed.
  const count = await call('GET', '/api/new_property_developments?city_id=1&request_type=building_count_only&query=')
  expect(count.body.data.building_count).toBe(listed.length)
  for (const { id, unit_summary, minimum_unit_price } of listed) {
    const path = `/api/new_property_developments/${id}`
    const { new_property_development: whole } = (await call('GET', `${path}/details`)).body.data
    const { units } = (await call('GET', `${path}/units`)).body.data as { units: Json[] }
    // Counts the flats themselves, so the summary is checked against its source and not against
    // another total.
    const withStatus = (status: string) => units.filter(({ sale_status }) => sale_status === status).length
    expect(unit_summary).toEqual({
      for_sale: withStatus('for_sale'),
      sold: withStatus('sold'),
      not_for_sale_yet: withStatus('not_for_sale_yet'),
    })
    // Flats without a price give an empty list, which `flatMap` drops, so they can't pull the
    // minimum down.
    const prices = units.flatMap(({ listed_price }) => listed_price || [])
    // `Math.min` of nothing is Infinity, so a development without any priced flat is expected to
    // say null.
    expect(minimum_unit_price).toBe(prices.length ? Math.min(...prices) : null)
    const plans = whole.real_estate_floor_plans.flatMap((plan: Json) => plan.unit_records)
    // Compared as sets, so order doesn't matter: each flat must appear on some plan, and no plan
    // may name a flat that isn't there.
    expect(new Set(plans)).toEqual(new Set(units.map((unit) => unit.id)))
  }
})
