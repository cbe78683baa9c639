/*
 * Invents the listings of the given buildings, with prices, sizes, features, contacts and
 * pictures. The number of listings depends on the building's kind, and each is then drawn from one
 * generator shared by the whole run, so an added draw or building changes what comes after it. The
 * details of a listing's own page come from a second generator seeded by its id and are laid over
 * the finished record. Prices are rounded to steps people would ask for, except for a marker value
 * that means no stated price.
 */
import { usualPricePerSqft, type Building } from './buildings'
import { TAIPEI } from './geography'
import { nameOf, type Name } from './names'
import { Random } from './random'

export interface Listing {
  building: Building
  /** Kept apart from the record because the service sends them in the caller's language. */
  project?: { id: number; name: Name; type: ProjectType }
  /**
   * Undefined when the lister isn't an agent.
   */
  agency?: { name: Name; logo: string }
  speaksEnglish: boolean
  score: number
  record: ListingRecord
}

export type ProjectType = 'serviced_apartment' | 'coliving_space' | 'serviced_office' | 'coworking_space'

/** The members that searching and sorting read; the rest is sent along. */
export interface ListingRecord {
  id: number
  building_id: number
  is_rental: boolean
  is_commercial_listing: boolean
  price: number
  /** Null where the lister didn't say. */
  net_area: number | null
  gross_area: number | null
  bedrooms_count: number
  bathrooms_count: number
  posted_at: string
  logical_posted_at: string
  is_expired: boolean
  [member: string]: unknown
}

/**
 * Stands in the price member in place of an amount, so any arithmetic on a price must test for it
 * first, as detailsOf does.
 */
export const NEGOTIABLE = -1000000001
/**
 * Each becomes a has_view_ member of the record.
 */
const VIEWS = ['sea', 'river', 'mountain', 'city', 'building', 'garden', 'court', 'pool', 'open', 'racecourse']
const ORIENTATIONS = ['east', 'south', 'west', 'north', 'southeast', 'southwest', 'northwest', 'northeast']
const FURNITURE = [
  'sofa',
  'tv_cabinet',
  'kitchen_cabinets',
  'dining_table',
  'bed',
  'wardrobe',
  'desk',
  'chair',
  'shoe_cabinet',
  'lockers',
  'coffee_table',
  'bookshelf',
  'dressing_table',
  'curtain',
]
const APPLIANCES = [
  'television',
  'air_conditioner',
  'refrigerator',
  'range_hood',
  'induction_cooker',
  'microwave',
  'washing_machine',
  'dryer',
  'water_heater',
  'thermo_ventilator',
  'dehumidifier',
  'air_purifier',
  'oven',
  'steam_oven',
  'dishwasher',
  'wine_cabinet',
]
/**
 * The position in this list also makes the logo's path and the agency's licence number.
 */
const AGENCIES = [
  'Harbourline Properties|海線地產',
  'Maple & Stone|楓石物業',
  'Keystone Homes|基石置業',
  'Blue Door Realty|藍門地產',
  'Lantern Estates|燈籠地產',
].map(nameOf)
const PEOPLE = ['Chan', 'Wong', 'Lee', 'Lam', 'Cheung', 'Ho', 'Ng', 'Yip', 'Lau', 'Tsang']
const GIVEN = ['Amy', 'Kelvin', 'Joyce', 'Ricky', 'Michelle', 'Jason', 'Karen', 'Alvin', 'Vivian', 'Eric']
/**
 * The index is the number of bedrooms, from 0 to 4. The shares add up to 1, which bedroomsFor
 * relies on.
 */
const ROOMS = [
  { share: 0.09, net: [170, 290] },
  { share: 0.26, net: [280, 430] },
  { share: 0.36, net: [380, 620] },
  { share: 0.22, net: [560, 1050] },
  { share: 0.07, net: [1150, 2400] },
] as const

/** To a step that a person would ask for: about one per cent of the amount. */
export function roundPrice(amount: number): number {
  // The step is a tenth of the leading power of ten, halved where fewer than 30 steps fit. 23,456
  // has a step of 1,000, halved to 500, and becomes 23,500; 8,640,000 keeps 100,000 and becomes
  // 8,600,000.
  const step = 10 ** Math.max(0, Math.floor(Math.log10(amount)) - 1)
  return Math.round(amount / (step / (amount / step < 30 ? 2 : 1))) * (step / (amount / step < 30 ? 2 : 1))
}

export function makeListings(buildings: Building[], random: Random, now: number): Listing[] {
  const homes = { private: 1, public: 0.5, subsidised: 0.6, village: 0.8, house: 0.7 } as const
  const rooms = { office: 1, industrial: 1, shop: 0.7 } as const
  const listings: Listing[] = []
  for (const building of buildings) {
    // A building that consists of phases or blocks gets no listings itself.
    if (building.phases.length > 0 || building.blocks.length > 0) continue
    const home = homes[building.kind as keyof typeof homes]
    const room = rooms[building.kind as keyof typeof rooms]
    // A kind found in neither table, such as 'new', ends at 0 and gets no listings. A private
    // building in an estate has a base of 2, one outside an estate 3.8.
    const usual = home ? home * (building.estate ? 2 : 3.8) : room ? room * 3.4 : 0
    for (let count = Math.round(usual * random.between(0.5, 1.6)); count > 0; count -= 1) {
      // The list's length serves as the counter, so ids run on from 100001 without gaps.
      listings.push(makeListing(100001 + listings.length, building, random, now))
    }
  }
  return listings
}

/**
 * Draws happen in the order written, including those inside the record literal, so moving a member
 * that draws changes the values after it.
 */
export function makeListing(id: number, building: Building, random: Random, now: number): Listing {
  const { kind, cityId } = building
  const commercial = kind === 'office' || kind === 'industrial' || kind === 'shop'
  const subsidised = kind === 'public' || kind === 'subsidised'
  const taipei = cityId === TAIPEI
  const isRental = random.chance(kind === 'public' ? 0.2 : 0.56)
  const bedrooms = commercial ? 0 : bedroomsFor(kind, random)
  const size = commercial ? (kind === 'shop' ? [220, 1600] : [420, 4200]) : ROOMS[bedrooms]!.net
  // Squaring favours small premises: a draw of 0.5 counts as 0.25, which makes an office 1,365
  // rather than 2,310.
  const skew = commercial ? random.next() ** 2 : random.next()
  const net = Math.round((size[0]! + (size[1]! - size[0]!) * skew) * (taipei && !commercial ? 1.45 : 1))
  // Net area comes to between 72 and 84 per cent of gross.
  const gross = Math.round(net / random.between(0.72, 0.84))

  const worth = usualPricePerSqft(building) * random.between(0.93, 1.08)
  // A year's rent as a share of what the place is worth. At 10,000 per square foot, a net area of
  // 500 is worth 5,000,000; 2.9 per cent of that over 12 months is 12,083, rounded to 12,000.
  const yearly = (taipei ? 0.018 : 0.029) * (commercial ? 1.15 : 1) * (subsidised ? 1.5 : 1)
  const price = random.chance(commercial ? 0.03 : 0.006)
    ? NEGOTIABLE
    : roundPrice(isRental ? (worth * net * yearly) / 12 : worth * net)

  // None is close to a day old, where it could turn while somebody looks.
  const hoursAgo = random.chance(0.06) ? random.between(0.3, 23) : 25 + random.next() ** 1.8 * 24 * 75
  // The power of 1.8 crowds the ages towards the recent end: a draw of 0.5 gives about 542 hours,
  // some 23 days, out of a range of 75 days.
  const posted = new Date(now - hoursAgo * 3600_000).toISOString()
  const agent = random.chance(0.82)
  const agencyIndex = random.integer(0, AGENCIES.length - 1)
  const furnished = !commercial && random.chance(isRental ? 0.5 : 0.2)
  const appliances = !commercial && random.chance(isRental ? 0.7 : 0.3)
  // 0 is the ground floor. From -1000001 to -1000003 the lister gives only a low, middle or high
  // level and no number, so code that compares floors must treat negative values apart.
  const floor =
    kind === 'shop' || (kind === 'house' && random.chance(0.7))
      ? 0
      : random.chance(0.35)
        ? -1000000 - random.integer(1, 3)
        : random.integer(1, building.floors)
  // The markers are tested along with real floors, and -1000001 falls through to low. Of 30
  // floors, 10 to 19 are middle and 20 up are high.
  const level =
    floor === 0
      ? 'ground_floor'
      : floor === -1000003 || floor > building.floors * 0.66
        ? 'high_level'
        : floor === -1000002 || floor > building.floors * 0.33
          ? 'mid_level'
          : 'low_level'
  const facility = building.facilities
  const parking = random.chance(kind === 'house' || kind === 'village' ? 0.7 : 0.08)
  const featured = random.chance(0.07)
  // Takes no draw when the feature isn't possible, so the number of draws differs between kinds of
  // listing.
  const flag = (probability: number, possible = true) => possible && random.chance(probability)
  const phone = taipei
    ? `+8869${random.integer(10000000, 99999999)}`
    : `+852${random.pick([5, 6, 9])}${random.integer(1000000, 9999999)}`

  const record: ListingRecord = {
    id,
    building_id: building.id,
    domivera_reference_id: `DV${id}`,
    remote_reference_id: agent ? `A${random.integer(10000, 99999)}` : null,
    is_rental: isRental,
    is_commercial_listing: commercial,
    price,
    special_payment_status: subsidised && !isRental ? random.pick(['premium_paid', 'premium_unpaid']) : null,
    has_prepaid_discount: flag(0.06, isRental),
    gross_area: gross,
    net_area: net,
    bedrooms_count: bedrooms,
    bathrooms_count: commercial ? 0 : Math.max(1, bedrooms - random.integer(0, 2)),
    suite_count: bedrooms >= 3 ? random.integer(1, 2) : null,
    utility_room_count: flag(0.4, bedrooms >= 3) ? 1 : null,
    indoor_parking_space_count: parking && kind !== 'village' ? 1 : null,
    outdoor_parking_space_count: parking && kind === 'village' ? random.integer(1, 2) : null,
    garage_count: parking && kind === 'house' ? 1 : null,
    floor,
    floor_description: kind === 'house' ? 'whole_block' : level,
    orientation: random.pick(ORIENTATIONS),
    furnished: furnished ? 'included' : 'none',
    furniture: furnished ? random.some(FURNITURE, 0.65) : [],
    has_electrical_appliance: appliances,
    electrical_appliances: appliances ? random.some(APPLIANCES, 0.55) : [],
    kitchen_type_identifier: bedrooms < 2 && random.chance(0.6) ? 'open kitchen' : 'closed kitchen',
    renovation_status: random.pick(['simple', 'refined', 'refined', 'none', null]),
    last_renovated_year: random.chance(0.4)
      ? random.integer(Math.max(building.builtYear, 2012), new Date(now).getFullYear())
      : null,
    posted_at: posted,
    logical_posted_at: posted,
    is_expired: random.chance(0.03),
    is_paused: false,
    is_featured: featured,
    listed_by_agent: agent,
    linked_with_real_estate_developers: false,
    property_images: random.chance(0.06) ? [] : pictures(building, 'home', bedrooms, id, random),
    video_id: random.chance(0.08) ? `sample-${id}` : null,
    standalone_panorama_urls: random.chance(0.06) ? [`/web/panorama/${id}`] : [],
    contact_name: `${random.pick(GIVEN)} ${random.pick(PEOPLE)}`,
    contact_phone: phone,
    whatsapp_contact_phone: random.chance(0.8) ? phone : null,
    contact_email: `lister${id}@example.com`,
    is_contact_info_preferred_hidden: false,
    agent_license_number: agent ? `E-${random.integer(100000, 699999)}` : null,
    property_agency_license_number: agent ? `C-0${10000 + agencyIndex * 317}` : null,
    agent_has_key: flag(0.3, agent),
    has_sole_agent: flag(0.1, agent),
    short_rental: flag(0.08, isRental && !commercial),
    flat_share_allowed: flag(0.1, isRental && bedrooms > 1),
    own_in_company_structure: flag(0.05, !isRental),
    occupy_by_tenant: flag(0.1, !isRental),
    is_village_house: kind === 'village',
    is_detached_house: kind === 'house',
    near_mtr: (building.nearStops[0]?.distance ?? 9) < 0.6,
    nearby_electric_vehicle_charging_station_present: building.charging,
    has_feature_car_park: parking,
    has_feature_balcony: flag(0.3, !commercial),
    has_feature_terrace: flag(0.05, !commercial),
    has_feature_roof: flag(kind === 'village' ? 0.5 : 0.04, !commercial),
    has_feature_garden: facility.private_garden,
    has_feature_personal_garden: flag(kind === 'village' || kind === 'house' ? 0.4 : 0.02, !commercial),
    has_feature_club_house: facility.club_house,
    has_feature_pool: facility.swimming_pool,
    has_feature_gym: facility.gymnasium,
    has_feature_tennis: facility.tennis_court,
    has_feature_lift: facility.elevator,
    has_feature_pet_friendly: building.petFriendly,
    has_feature_duplex: flag(0.04, bedrooms > 2),
    has_feature_adjacent_unit: flag(0.02),
    has_feature_foreclosure: flag(0.015, !isRental),
    ...(commercial && {
      commercial_listing: {
        is_type_commercial_shop: kind === 'shop',
        is_type_commercial_office: kind === 'office' || (kind === 'industrial' && random.chance(0.2)),
        is_type_commercial_industrial: kind === 'industrial',
      },
    }),
  }
  // Must come after the literal, since it replaces members set there, such as the areas, is_paused
  // and is_contact_info_preferred_hidden. The true net and gross are passed along because the
  // record may lose them here.
  Object.assign(record, detailsOf(record, net, gross, price))
  for (const view of VIEWS)
    record[`has_view_${view}`] = flag(
      view === 'racecourse' ? 0.01 : view === 'building' || view === 'city' ? 0.3 : 0.14,
      !commercial,
    )

  // In the score, being featured adds 14 and chance up to 40, while age takes away 1 for every 40
  // hours: a listing 1,000 hours old loses 25.
  return {
    building,
    agency: agent ? { name: AGENCIES[agencyIndex]!, logo: `/pictures/logo/${agencyIndex}.png` } : undefined,
    speaksEnglish: random.chance(0.6),
    score: (featured ? 14 : 0) + random.between(0, 40) - hoursAgo / 40,
    record,
  }
}

/** What only a listing's own page shows, and what the lister left out. */
function detailsOf(record: ListingRecord, net: number, gross: number, price: number): Partial<ListingRecord> {
  // A generator of its own keeps these draws from shifting the shared one, and ties the details to
  // the id.
  const random = new Random(record.id * 7 + 1)
  const { is_rental: isRental, is_commercial_listing: commercial } = record
  // The marker price becomes 0, which rules out fees below. For a sale, 3 per cent of the price
  // stands for the yearly rent.
  const yearlyRent = price === NEGOTIABLE ? 0 : isRental ? price * 12 : price * 0.03
  const fees = random.chance(isRental ? 0.25 : 0.75) && yearlyRent > 0
  // A rent of 12,000 a month is 144,000 a year, which gives 4,320 of government rent and 1,800 of
  // rates a quarter. The management fee uses the true net area even where the record's own is made
  // null.
  return {
    net_area: random.chance(commercial ? 0.5 : 0.03) ? null : net,
    gross_area: !commercial && random.chance(0.3) ? null : gross,
    annual_government_rent: fees ? Math.round(yearlyRent * 0.03) : null,
    quarterly_rates: fees ? Math.round((yearlyRent * 0.05) / 4) : null,
    monthly_management_fee: fees || random.chance(0.2) ? Math.round(net * random.between(2.4, 4.6)) : null,
    verified_only: random.chance(0.15),
    contact_phone_2: random.chance(0.15) ? `+8523${random.integer(1000000, 9999999)}` : null,
    is_contact_info_preferred_hidden: random.chance(0.04),
    linked_with_real_estate_developers: !record.listed_by_agent && random.chance(0.2),
    is_paused: random.chance(0.02),
  }
}

function bedroomsFor(kind: Building['kind'], random: Random): number {
  if (kind === 'house') return random.integer(3, 4)
  if (kind === 'village') return random.integer(2, 3)
  if (kind === 'public' || kind === 'subsidised') return random.integer(1, 3)
  // Takes the shares off the draw until it falls below zero: 0.5 leaves 0.41, then 0.15, then
  // -0.21, so two bedrooms. Should rounding leave a remainder after the last share, findIndex
  // gives -1 and the maximum makes it a studio.
  let rest = random.next()
  return Math.max(
    0,
    ROOMS.findIndex(({ share }) => (rest -= share) < 0),
  )
}

/**
 * Kinds that aren't listed here are shown with a 'facade'.
 */
const BUILDINGS: Partial<Record<Building['kind'], string>> = {
  village: 'cottage',
  house: 'cottage',
  office: 'offices',
  industrial: 'factory',
}

/** The rooms are the listing's own; building, entrance and street are the same for all who live there. */
export function pictures(
  { id: buildingId, kind, estate }: Building,
  use: 'home' | ProjectType,
  bedrooms: number,
  seed: number,
  random: Random,
): { url: string }[] {
  const outside = BUILDINGS[kind] ?? 'facade'
  const office = kind === 'office' || kind === 'industrial'
  const rooms = office
    ? ['office', 'meeting', 'office']
    : kind === 'shop'
      ? ['shop', 'shop']
      : use === 'coliving_space'
        ? ['bedroom', 'living', 'kitchen', 'bathroom']
        : [
            'living',
            'bedroom',
            'kitchen',
            'bathroom',
            ...(bedrooms > 1 ? ['bedroom'] : []),
            ...(random.chance(0.5) && outside === 'facade' ? ['view'] : []),
          ]
  // The upper bound lies past the end on purpose of slice, which then keeps the whole set: with
  // four rooms, 4, 5 and 6 all give four.
  const scenes = rooms.slice(0, random.integer(2, rooms.length + 2))
  // Each extra has an even chance. They are drawn even when the outside picture opens the list and
  // they go unused.
  const extras = [outside, ...(estate || office ? ['lobby'] : []), 'street'].filter(() => random.chance(0.5))
  // Some listers open with the building or the view.
  if (random.chance(0.18)) scenes.unshift(outside)
  else scenes.push(...extras)
  // Moves the view to the front rather than copying it, so it appears once.
  if (random.chance(0.15) && scenes.includes('view')) scenes.unshift(...scenes.splice(scenes.indexOf('view'), 1))
  // Homes with three and four bedrooms share the same plan.
  if (!office && kind !== 'shop' && random.chance(0.4)) scenes.push(`plan-${Math.min(3, bedrooms)}`)
  return scenes.map((scene, index) => {
    // Shared scenes are numbered by the building alone, so its listings show the same entrance and
    // street. Own rooms use the seed and position: seed 100001 at index 2 gives 1000012. At most
    // ten scenes can come together, so the index stays a single digit and doesn't run into the
    // next seed's numbers.
    const shared = scene === outside || scene === 'lobby' || scene === 'street'
    return { url: `/pictures/${scene}/${shared ? buildingId * 10 : seed * 10 + index}.jpg` }
  })
}
