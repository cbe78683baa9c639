import { signedIn, type Accounts, type ShortlistKind, type User } from '../accounts'
import { DEVELOPERS } from '../data/buildings'
import { followable } from '../data/followable'
import { inLocale, type Locale } from '../data/names'
import type { World } from '../data/world'
import { changeFollowing, FOLLOWING_KINDS, kindOf } from '../followings'
import { idList, Refusal, type Call, type Router, type Json } from '../router'
import { matcher } from '../search'

export function addSavedEndpoints(router: Router, world: World, accounts: Accounts): void {
  addShortlists(router, world)
  addSavedSearches(router, world, accounts)
  addFollowings(router, world, accounts)
}

function addShortlists(router: Router, world: World): void {
  const change = (kind: ShortlistKind, method: 'add' | 'delete', idOf: (call: Call) => unknown) => (call: Call) => {
    const user = signedIn(call)
    const id = Number(idOf(call))
    const exists = {
      listings: world.listingById.has(id),
      buildings: world.buildingById.has(id),
      projects: world.projects.some((project) => project.id === id),
    }[kind]
    if (!exists) throw new Refusal(404)
    user.shortlists[kind][method](id)
    return {}
  }
  router.on(
    'POST /api/listings/*/shortlistings',
    change('listings', 'add', ({ params }) => params[0]),
  )
  router.on(
    'DELETE /api/listings/*/shortlistings',
    change('listings', 'delete', ({ params }) => params[0]),
  )
  for (const [path, key, kind] of [
    ['shortlisted_buildings', 'building_id', 'buildings'],
    ['shortlisted_serviced_apartment_entries', 'serviced_apartment_entry_id', 'projects'],
    ['shortlisted_coliving_space_entries', 'coliving_space_entry_id', 'projects'],
    ['shortlisted_domivera_business_center_entries', 'domivera_business_center_entry_id', 'projects'],
  ] as const) {
    router.on(
      `POST /api/my/${path}/create`,
      change(kind, 'add', ({ query, body }) => query[key] ?? body[key]),
    )
    router.on(
      `DELETE /api/my/${path}/destroy`,
      change(kind, 'delete', ({ query }) => query[key]),
    )
  }

  router.on('GET /api/my/shortlisted_listings/ids', (call) => {
    const ids = [...signedIn(call).shortlists.listings]
    const expired = (id: number) => Boolean(world.listingById.get(id)?.record.is_expired)
    return { listing_ids: ids.filter((id) => !expired(id)), expired_listing_ids: ids.filter(expired) }
  })
  router.on('GET /api/my/shortlisted_buildings/ids', (call) => ({
    building_ids: [...signedIn(call).shortlists.buildings],
    expired_building_ids: [],
  }))
  for (const type of ['serviced_apartment', 'coliving_space', 'serviced_office', 'coworking_space'] as const) {
    router.on(`GET /api/my/shortlisted_${type}_entries/ids`, (call) => {
      const chosen = signedIn(call).shortlists.projects
      return {
        [`${type}_ids`]: world.projects
          .filter((project) => project.type === type && chosen.has(project.id))
          .map(({ id }) => id),
        [`expired_${type}_ids`]: [],
      }
    })
  }
}

function addSavedSearches(router: Router, world: World, accounts: Accounts): void {
  const find = (user: User, id: unknown) => {
    const search = user.searches.find((each) => each.id === Number(id))
    if (!search) throw new Refusal(404)
    return search
  }
  const own = [
    'id',
    'created_at',
    'last_seen_listings_logical_posted_at',
    'mobile_notification_frequency_identifier',
    'email_notification_frequency_identifier',
  ]
  const criteriaOf = (search: Record<string, Json>) =>
    JSON.stringify(
      Object.entries(search)
        .filter(([key, value]) => !own.includes(key) && value !== undefined)
        .sort(([a], [b]) => a.localeCompare(b)),
    )

  function record(search: Record<string, Json>, locale: Locale) {
    const seen = Date.parse(search.last_seen_listings_logical_posted_at)
    const matches = matcher(search)
    const stops = idList(search.public_transport_stop_ids)
    const developers = idList(search.real_estate_developer_entity_ids)
    return {
      ...search,
      neighbourhoods: idList(search.neighbourhood_ids).map((id) => ({ id })),
      public_transport_stops: [
        ...new Map(
          world.lines
            .flatMap((line) => line.stops)
            .filter(({ id }) => stops.includes(id))
            .map((stop) => [stop.id, stop]),
        ).values(),
      ].map(({ id, name }) => ({ id, name: inLocale(name, locale) })),
      city_school_catchment_areas: idList(search.city_school_catchment_area_ids).map((id) => ({ id })),
      location_ranges: search.location_range?.latitude != null ? [search.location_range] : [],
      real_estate_developer_entities: DEVELOPERS.map((name, index) => ({
        id: index + 1,
        name: inLocale(name, locale),
      })).filter(({ id }) => developers.includes(id)),
      new_listing_count: world.listings.filter(
        (listing) =>
          listing.building.cityId === search.city_id &&
          !listing.record.is_expired &&
          !listing.record.is_paused &&
          Date.parse(listing.record.logical_posted_at) > seen &&
          matches(listing),
      ).length,
    }
  }

  router.on('GET /api/my/listing_searches', (call) => {
    const { city_id: city = 'all' } = call.query
    return {
      listing_searches: signedIn(call)
        .searches.filter((search) => city === 'all' || search.city_id === Number(city))
        .map((search) => record(search, call.locale)),
    }
  })
  router.on('POST /api/my/listing_searches', (call) => {
    const user = signedIn(call)
    const criteria = {
      ...call.body.listing_search,
      city_id: Number(call.query.city_id ?? call.body.listing_search?.city_id ?? 1),
    }
    if (user.searches.some((search) => criteriaOf(search) === criteriaOf(criteria))) {
      throw new Refusal(409, {
        errors: [{ path: 'listing_search', type: 'already_exists' }],
        message: 'This search is saved already',
      })
    }
    const now = Date.now()
    const search = {
      ...criteria,
      id: accounts.nextId() + 31000,
      created_at: new Date(now).toISOString(),
      // As if seen two days ago, so that a fresh search has something new to show.
      last_seen_listings_logical_posted_at: new Date(now - 2 * 86400_000).toISOString(),
      mobile_notification_frequency_identifier: 'daily',
      email_notification_frequency_identifier: 'daily',
    }
    user.searches.push(search)
    return { listing_search: record(search, call.locale) }
  })
  router.on('PATCH /api/my/listing_searches/*/*', (call) => {
    const search = find(signedIn(call), call.params[0])
    const { frequency } = call.body
    switch (call.params[1]) {
      case 'update': {
        const kept = Object.fromEntries(own.map((key) => [key, search[key]]))
        Object.assign(search, call.body.listing_search, kept)
        break
      }
      case 'update_last_seen_timestamp':
        search.last_seen_listings_logical_posted_at = new Date(
          Number(call.query.last_seen_listings_logical_posted_at),
        ).toISOString()
        break
      case 'update_app_notifications_subscription':
        search.mobile_notification_frequency_identifier = frequency === 'off' ? null : frequency
        break
      case 'update_email_notifications_subscription':
        search.email_notification_frequency_identifier = frequency === 'off' ? null : frequency
        break
      default:
        throw new Refusal(404)
    }
    return { listing_search: record(search, call.locale) }
  })
  router.on('DELETE /api/my/listing_searches/*', (call) => {
    const user = signedIn(call)
    const search = find(user, call.params[0])
    user.searches = user.searches.filter((each) => each !== search)
    return {}
  })
}

function addFollowings(router: Router, world: World, accounts: Accounts): void {
  const find = followable(world)
  const read = (name: string) => (call: Call) => {
    const { list, nested } = kindOf(name)
    return {
      [list]: (signedIn(call).followings[name] ?? []).map((row) =>
        nested ? { ...row, [nested]: { id: row.target, name: inLocale(find(name, row.target)!, call.locale) } } : row,
      ),
    }
  }
  router.on('GET /api/my/building_followings', read('buildings'))
  router.on('GET /api/my/neighbourhood_followings', read('neighbourhoods'))
  for (const name of Object.keys(FOLLOWING_KINDS).slice(2)) router.on(`GET /api/my/following/${name}`, read(name))

  const change = (name: string, target: unknown, action: string | undefined, call: Call) => {
    const user = signedIn(call)
    if (action === undefined && !find(name, target)) throw new Refusal(404)
    changeFollowing(user, accounts.nextId, { name, target, action, ...call.body })
    return {}
  }

  router.on('POST /api/my/following/special_categories/*', (call) =>
    change('special_categories', call.params[0], undefined, call),
  )
  router.on('PATCH /api/my/following/*/*/*', (call) =>
    change(call.params[0]!, idOrText(call.params[1]!), call.params[2], call),
  )
  const targetOf = (call: Call) => call.body.id ?? call.body[kindOf(call.params[0]).key]
  router.on('POST /api/my/following/*', (call) => change(call.params[0]!, targetOf(call), undefined, call))
  router.on('PATCH /api/my/following/*/*', (call) => change(call.params[0]!, targetOf(call), call.params[1], call))
}

const idOrText = (value: string) => (/^\d+$/.test(value) ? Number(value) : value)
