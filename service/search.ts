/*
 * Turns the loosely typed criteria of a search into one yes-or-no function over listings, and puts
 * listings in order. `matcher` reads the filter once: its helpers add a closure to a shared list
 * for each criterion in use, and the function it returns asks that all of them hold, so a filter
 * without known criteria lets every listing through. Two tables cover the plain on-off criteria,
 * and other kinds are handled one by one. `sorted` works apart from the filter and shares with it
 * the choice of area and the mark for negotiable prices.
 */
import { levelsOf } from './data/buildings'
import { kilometresBetween } from './data/coast'
import { NEGOTIABLE, type Listing } from './data/listings'
import { amount, idList, type Json } from './router'

type Filter = Record<string, Json>

/** Criteria that ask for a member of the listing to be true. */
const FLAGS: Record<string, string> = {
  ...Object.fromEntries(
    [
      'is_village_house',
      'is_detached_house',
      'has_feature_car_park',
      'has_feature_balcony',
      'has_feature_roof',
      'has_feature_terrace',
      'has_feature_duplex',
      'has_feature_adjacent_unit',
      'has_sole_agent',
      'agent_has_key',
      'has_feature_foreclosure',
      'has_view_sea',
      'has_view_open',
      'has_view_mountain',
      'has_view_city',
      'has_view_racecourse',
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
      'has_prepaid_discount',
      'near_mtr',
      'short_rental',
    ].map((key) => [key, key]),
  ),
  has_feature_personal_garden_only: 'has_feature_personal_garden',
  nearby_electric_vehicle_charging_station_present_only: 'nearby_electric_vehicle_charging_station_present',
  has_indoor_parking_space: 'indoor_parking_space_count',
  has_outdoor_parking_space: 'outdoor_parking_space_count',
  has_garage: 'garage_count',
  flat_share_allowed_only: 'flat_share_allowed',
  owned_by_company_only: 'own_in_company_structure',
  occupied_by_tenant_only: 'occupy_by_tenant',
}

/** Criteria that look further than the listing's own members. */
const TESTS: Record<string, (listing: Listing) => boolean> = {
  // Not every listing belongs to a project, and the `?.` makes those without one fail these tests
  // instead of throwing.
  is_serviced_apartment: ({ project }) => project?.type === 'serviced_apartment',
  include_coliving_space_only: ({ project }) => project?.type === 'coliving_space',
  include_serviced_office_only: ({ project }) => project?.type === 'serviced_office',
  include_coworking_space_only: ({ project }) => project?.type === 'coworking_space',
  include_hk_hos_estates_only: ({ building }) => building.kind === 'subsidised',
  include_public_housing_only: ({ building }) => building.kind === 'public',
  has_building_floor_plans: ({ building }) => building.floorPlan,
  has_images: ({ record }) => (record.property_images as unknown[]).length > 0,
  is_haunted_house: ({ building }) => building.haunted,
  accept_english_speaking_listers_only: ({ speaksEnglish }) => speaksEnglish,
}

/**
 * Kept out of `FLAGS` because flags must all hold, while a listing needs to fit only one of the
 * chosen types.
 */
const COMMERCIAL_TYPES = ['is_type_commercial_shop', 'is_type_commercial_office', 'is_type_commercial_industrial']

/** The area that cards show: net for homes, gross for business premises. */
const areaOf = ({ record }: Listing): number | null =>
  record.is_commercial_listing ? record.gross_area : record.net_area

/** Builds the test once, so that each of some thousand listings passes only the criteria in use. */
export function matcher(filter: Filter, now = Date.now()): (listing: Listing) => boolean {
  const tests: ((listing: Listing) => boolean)[] = []
  // Both ends count as inside and a missing one is open. Zero is a real bound, so 0 to 0 finds
  // listings with no bedrooms, and a null value fails once either bound is given. The result tells
  // the caller whether a test was added.
  const range = (min: unknown, max: unknown, valueOf: (listing: Listing) => number | null) => {
    const low = amount(min)
    const high = amount(max)
    const limited = low !== null || high !== null
    if (limited) {
      tests.push((listing) => {
        const value = valueOf(listing)
        return value !== null && value >= (low ?? -Infinity) && value <= (high ?? Infinity)
      })
    }
    return limited
  }
  // Arrays skip `idList`, which would drop words such as 'east' as non-numbers; the text
  // '1015,1016' becomes two ids. Both sides are compared as text, so 1015 equals '1015'. An empty
  // choice adds no test.
  const oneOf = (wanted: unknown, valuesOf: (listing: Listing) => unknown[]) => {
    const set = new Set(Array.isArray(wanted) ? wanted.map(String) : idList(wanted).map(String))
    if (set.size > 0) tests.push((listing) => valuesOf(listing).some((value) => set.has(String(value))))
  }
  const allOf = (wanted: unknown, member: string) => {
    if (Array.isArray(wanted) && wanted.length > 0)
      tests.push(({ record }) => wanted.every((item) => (record[member] as unknown[]).includes(item)))
  }
  // False is a criterion like any other; only null, undefined and empty text are skipped. The
  // comparison is strict, so `wanted` must have the member's own type.
  const equal = (wanted: unknown, member: string) => {
    if (wanted != null && wanted !== '') tests.push(({ record }) => record[member] === wanted)
  }

  // The text 'true' would never equal a boolean and so would find nothing; anything but a real
  // boolean leaves the criterion out.
  if (typeof filter.is_rental === 'boolean') equal(filter.is_rental, 'is_rental')
  if (typeof filter.is_commercial_listing === 'boolean') equal(filter.is_commercial_listing, 'is_commercial_listing')
  // The mark for a negotiable price is a number and could lie within a half-open range, so any
  // price bound also rules it out.
  if (range(filter.price_min, filter.price_max, ({ record }) => record.price))
    tests.push(({ record }) => record.price !== NEGOTIABLE)
  range(filter.gross_min, filter.gross_max, areaOf)
  for (const room of ['bedrooms', 'bathrooms', 'suite', 'utility_room']) {
    // A missing count becomes NaN, which fails both comparisons once a bound is set.
    range(filter[`${room}_count_min`], filter[`${room}_count_max`], ({ record }) => Number(record[`${room}_count`]))
  }
  const thisYear = new Date(now).getFullYear()
  // A building dated two years ahead would have age -2; it counts as 0, so a minimum of 0 still
  // takes it in.
  range(filter.building_age_min, filter.building_age_max, ({ building }) => Math.max(0, thisYear - building.builtYear))
  // The age is in seconds and dates are in milliseconds: 86400 lets through what was posted in the
  // last 86,400,000 ms. Zero sets no limit.
  const age = amount(filter.age)
  if (age) tests.push(({ record }) => now - Date.parse(record.posted_at) <= age * 1000)

  equal(filter.renovation_status, 'renovation_status')
  equal(filter.special_payment_status, 'special_payment_status')
  equal(filter.furnished_state, 'furnished')
  if (filter.lister_type === 'agent' || filter.lister_type === 'owner')
    equal(filter.lister_type === 'agent', 'listed_by_agent')
  if (filter.kitchen_type && filter.kitchen_type !== 'any')
    equal(String(filter.kitchen_type).replace('_', ' '), 'kitchen_type_identifier')
  if (filter.electrical_appliance_state)
    equal(filter.electrical_appliance_state === 'included', 'has_electrical_appliance')
  allOf(filter.furniture_list, 'furniture')
  allOf(filter.electrical_appliances, 'electrical_appliances')
  oneOf(filter.floor_descriptions, ({ record }) => [record.floor_description])
  oneOf(filter.orientations, ({ record }) => [record.orientation])

  // False doesn't exclude anything; only true adds a test. `Boolean` lets counts serve as flags:
  // two garages pass, none fails.
  for (const [key, member] of Object.entries(FLAGS))
    if (filter[key] === true) tests.push(({ record }) => Boolean(record[member]))
  for (const [key, test] of Object.entries(TESTS)) if (filter[key] === true) tests.push(test)
  const types = COMMERCIAL_TYPES.filter((key) => filter[key] === true)
  if (types.length > 0) {
    tests.push(({ record }) =>
      types.some((type) => (record.commercial_listing as Record<string, boolean> | undefined)?.[type]),
    )
  }

  // The list and the single id are separate tests, so a listing must satisfy both when both are
  // sent.
  oneOf(filter.neighbourhood_ids, ({ building }) => [building.neighbourhood.id])
  oneOf(filter.neighbourhood_id, ({ building }) => [building.neighbourhood.id])
  oneOf(filter.public_transport_stop_ids, ({ building }) => building.nearStops.map(({ stop }) => stop.id))
  oneOf(filter.city_school_catchment_area_ids, ({ building }) => building.neighbourhood.schoolAreaIds)
  oneOf(filter.building_ids, ({ building }) => levelsOf(building))
  oneOf(filter.building_id, ({ building }) => levelsOf(building))
  oneOf(filter.real_estate_developer_entity_ids, ({ building }) => [building.developerId])
  // Comparing with null keeps 0 as a valid coordinate. Coordinates may be text, and a radius that
  // is missing, zero or not a number becomes 500 metres.
  const { latitude, longitude, radius_in_meter: radius } = filter.location_range ?? {}
  if (latitude != null && longitude != null) {
    const centre: [number, number] = [Number(latitude), Number(longitude)]
    tests.push(({ building }) => kilometresBetween(building.position, centre) * 1000 <= (Number(radius) || 500))
  }
  return (listing) => tests.every((test) => test(listing))
}

/**
 * Without an area the divisor is 1, so the price itself is the value and nothing is divided by
 * zero.
 */
const perArea = (listing: Listing) => listing.record.price / (areaOf(listing) || 1)
const ORDERS: Record<string, (listing: Listing) => number> = {
  score: ({ score }) => score,
  time: ({ record }) => Date.parse(record.posted_at),
  price: ({ record }) => record.price,
  gross: (listing) => areaOf(listing) ?? 0,
  price_area: perArea,
}

/** Negotiable prices come last whichever way prices are sorted. */
export function sorted(listings: Listing[], sort: unknown): Listing[] {
  // The first group is greedy, so 'price_area_asc' gives 'price_area' and 'asc'. Text that doesn't
  // fit sorts by score, highest first.
  const [, order = 'score', direction = 'desc'] = /^(.*)_(asc|desc)$/.exec(String(sort)) ?? []
  const valueOf = ORDERS[order] ?? ORDERS.score!
  const sign = direction === 'asc' ? 1 : -1
  // Covers `price` and `price_area` alike. A negotiable price becomes Infinity when ascending and
  // -Infinity when descending, which is the far end in both.
  const byPrice = order.startsWith('price')
  // `map` makes a new array, so the caller's keeps its order. Ties go by ascending id in both
  // directions, which keeps pages from overlapping; the equality check also spares subtracting two
  // infinities.
  return listings
    .map((listing) => ({
      listing,
      value: byPrice && listing.record.price === NEGOTIABLE ? Infinity * sign : valueOf(listing),
    }))
    .sort((a, b) =>
      a.value === b.value ? a.listing.record.id - b.listing.record.id : sign * (a.value < b.value ? -1 : 1),
    )
    .map(({ listing }) => listing)
}
