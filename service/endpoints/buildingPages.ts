/*
 * Answers what building, estate and neighbourhood pages show: cards with offers and sales figures,
 * popular buildings, nearby stops and the spread of past sales. `buildingOf` turns an id from a
 * path or query into a building or a 404, and `card` joins the building's record with `offersOf`
 * and `figuresOf`, which read the world's listings and sales anew on each call. The stops mix the
 * world's train lines with buses made up from a seed. The statistics route narrows the sales first
 * and then lets `sharesOf` turn them into percentages.
 */
import { levelsOf, type Building } from '../data/buildings'
import { TAIPEI } from '../data/geography'
import { inLocale, type Locale } from '../data/names'
import { Random } from '../data/random'
import { isCommercial, type Sale } from '../data/sales'
import type { World } from '../data/world'
import type { Records } from '../records'
import { Refusal, type Json, type Router } from '../router'
import { monthOf, MonthlySales } from '../salesFigures'

/**
 * The null is one of the choices picked from, so some minibus routes come without a company.
 */
const HONG_KONG_COMPANIES = { bus: ['KMB', 'NWFB'], minibus: ['GMB', null] }

const isEstate = ({ phases, blocks }: Building) => phases.length + blocks.length > 0

/** What the pages of a building, an estate and a neighbourhood ask for beside its own record. */
export function addBuildingPageEndpoints(router: Router, world: World, records: Records): void {
  const buildingOf = (id: unknown): Building => {
    const building = world.buildingById.get(Number(id))
    if (!building) throw new Refusal(404)
    return building
  }

  // A listing counts for each building that `levelsOf` names for it, so an offer can show up at
  // more than one level. The kind of offer is part of the member names, which lets `card` spread
  // the rental and the sale result into one object without a clash.
  function offersOf(building: Building, isRental: boolean) {
    const prices = world.listings
      .filter(
        (listing) =>
          !listing.record.is_expired &&
          !listing.record.is_paused &&
          listing.record.is_rental === isRental &&
          levelsOf(listing.building).includes(building.id),
      )
      .map(({ record }) => record.price)
    // Listings without a price above zero stay in the count but not in the range. If none is left
    // the range is null, since Math.min of nothing would be Infinity.
    const known = prices.filter((price) => price > 0)
    const name = isRental ? 'rental' : 'sale'
    return {
      [`${name}_listings_count`]: prices.length,
      [`minimum_${name}_listing_price`]: known.length > 0 ? Math.min(...known) : null,
      [`maximum_${name}_listing_price`]: known.length > 0 ? Math.max(...known) : null,
    }
  }

  /** The last twelve months, or those asked for, and as many before them. */
  function figuresOf(building: Building, query: Record<string, Json>) {
    // A missing or unreadable end date gives NaN and falls back to the present month. Months are
    // plain running numbers here, so they can be subtracted across the turn of a year.
    const last = monthOf(Date.parse(query.end_date) || Date.now())
    const first = query.start_date ? monthOf(Date.parse(query.start_date)) : last - 11
    // Normally the earlier span ends right before the later one begins; for a comparison by year
    // it lies twelve months back. For months 103 to 105 that means 100 to 102, or 91 to 93 by
    // year.
    const back = query.comparison?.identifier === 'year' ? 12 : last - first + 1
    const city = world.cities.find(({ id }) => id === building.cityId)!
    const sales = new MonthlySales(world.sales.of({ buildingId: building.id }))
    const [now, before] = [sales.between(first, last), sales.between(first - back, last - back)]
    // Turns a missing average into 0 after conversion. `price_per_net_area` does not pass through
    // here and stays in the city's own money.
    const inHongKongDollars = (amount: number | null) => Math.round((amount ?? 0) * city.inHongKongDollars)
    return {
      price_per_net_area: now.price,
      current_year_transaction_price_per_area: inHongKongDollars(now.price),
      previous_year_transaction_price_per_area: inHongKongDollars(before.price),
      current_year_transaction_count: now.count,
      previous_year_transaction_count: before.count,
      current_year_transaction_aggregate_price: inHongKongDollars(now.turnover),
      previous_year_transaction_aggregate_price: inHongKongDollars(before.turnover),
    }
  }

  // Later spreads win over earlier ones, so a member added to the building's record must not share
  // a name with the figures. A building outside an estate stands in for its own estate in the last
  // count.
  const card = (building: Building, query: Record<string, Json>, locale: Locale) => ({
    ...records.building(building, locale),
    ...offersOf(building, true),
    ...offersOf(building, false),
    ...figuresOf(building, query),
    estate_level_sale_listings_count: offersOf(building.estate ?? building, false).sale_listings_count,
    project_handover_date: String(building.builtYear),
  })

  router.on('GET /api/buildings/*/housing_estate_children_buildings', ({ params: [id], query, locale }) => {
    const estate = buildingOf(id)
    const phase = query.phase_building_id ? buildingOf(query.phase_building_id) : undefined
    // Without a phase, the blocks of all phases come first, then those that belong to the estate
    // directly.
    const blocks = phase ? phase.blocks : [...estate.phases.flatMap((each) => each.blocks), ...estate.blocks]
    return { housing_estate_children_buildings: blocks.map((block) => card(block, query, locale)) }
  })

  // The ten with the most recorded sales, whatever their date. Outside the commercial case only
  // estates that have no estate above them qualify, so a phase does not appear beside the whole it
  // belongs to. Sales are counted before sorting, once per building.
  const popular = (id: unknown, commercial: boolean) =>
    world.buildings
      .filter(
        (building) =>
          building.neighbourhood.id === Number(id) &&
          (commercial ? isCommercial(building) : isEstate(building) && !building.estate),
      )
      .map((building) => ({ building, sales: world.sales.of({ buildingId: building.id }).length }))
      .sort((a, b) => b.sales - a.sales)
      .slice(0, 10)
      .map(({ building }) => building)
  router.on('GET /api/neighbourhoods/*/popular_buildings', ({ params: [id], query, locale }) => ({
    popular_estate_buildings: popular(id, false).map((building) => card(building, query, locale)),
  }))
  router.on('GET /api/neighbourhoods/*/popular_buildings/transactions', ({ params: [id], query, locale }) => ({
    popular_estate_buildings: popular(id, query.is_commercial_listing === 'true').map((building) =>
      card(building, query, locale),
    ),
  }))

  router.on('GET /api/buildings/*/nearby_public_transport_stops', ({ params: [id], locale }) => {
    const building = buildingOf(id)
    // The empty stop list comes after the spread on purpose: it replaces any stops the line's
    // record brings along.
    const trains = building.nearStops.map(({ stop, distance }) => ({
      ...records.stop(stop, locale),
      distance_to_building_in_km: Math.round(distance * 100) / 100,
      public_transport_routes: world.lines
        .filter((line) => line.stops.some((each) => each.id === stop.id))
        .map((line) => ({ ...records.line(line, locale), public_transport_stops: [] })),
    }))
    // Everybody who waits at a neighbourhood's stops finds the same buses there.
    const random = new Random(building.neighbourhood.id * 3)
    // Every distance, route count, name and company comes from the one seeded sequence, so an
    // added or moved draw changes all that follow it. For neighbourhood 12 the bus stops get ids
    // 1200 and 1201 and, with `from` at 4, the minibus stops 1204 and 1205; their routes start at
    // 12000, 12010, 12040 and 12050.
    const roads = (kind: string, companies: (string | null)[], from: number) =>
      [0, 1].map((index) => ({
        id: building.neighbourhood.id * 100 + from + index,
        name: inLocale(
          { en: `${building.neighbourhood.name.en} ${kind === 'bus' ? 'Bus Stop' : 'Stop'} ${index + 1}`, zh: `${building.neighbourhood.name.zh}${index + 1}號站` }, // prettier-ignore
          locale,
        ),
        distance_to_building_in_km: random.integer(5, 60) / 100,
        public_transport_routes: Array.from({ length: random.integer(2, 5) }, (_, route) => ({
          id: building.neighbourhood.id * 1000 + from * 10 + index * 10 + route,
          name: `${random.integer(1, 98)}${random.pick(['', '', 'A', 'M', 'X'])}`,
          hex_color_code: '#7A8790',
          company_identifier: random.pick(companies),
        })),
      }))
    // Taipei's buses run under the city's own name.
    const companies = building.cityId === TAIPEI ? { bus: [null], minibus: [null] } : HONG_KONG_COMPANIES
    // Buses must be drawn before minibuses, as both calls use up the same random sequence.
    const groups = [
      ['train', trains],
      ['bus', roads('bus', companies.bus, 0)],
      ['minibus', roads('minibus', companies.minibus, 4)],
    ] as const
    // Numbered after the empty groups are gone: with no train nearby, the buses get id 1.
    return {
      public_transport_stops_grouped_by_transport_type: groups
        .filter(([, stops]) => stops.length > 0)
        .map(([type, stops], index) => ({
          id: index + 1,
          transport_type_identifier: type,
          public_transport_stops: stops,
        })),
    }
  })

  router.on('GET /api/real_estate/transaction/statistics/characteristics', ({ query }) => {
    const building = query.building_id ? buildingOf(query.building_id) : undefined
    // A missing or unreadable date leaves that end of the span open.
    const [start, end] = [Date.parse(query.start_date) || -Infinity, Date.parse(query.end_date) || Infinity]
    // A building takes precedence over a neighbourhood, and with neither the whole of city 1 is
    // used. Sales without a net area drop out, because two of the categories read it or divide by
    // it.
    const sales = world.sales
      .of(
        building
          ? { buildingId: building.id }
          : query.neighbourhood_id
            ? { neighbourhoodIds: [Number(query.neighbourhood_id)] }
            : { cityId: 1 },
      )
      .filter(({ registeredAt, unit }) => registeredAt >= start && registeredAt <= end && unit.netArea)
    // A share per building says something only where several can occur, so a single building is
    // not offered `distribution`. The first entry is also the fallback for an unknown category:
    // `distribution` if present, otherwise `area`.
    const categories = [...(!building || isEstate(building) ? ['distribution'] : []), ...Object.keys(BUCKETS)]
    // Leaves before `sharesOf`, which divides by the number of sales.
    if (sales.length === 0) return { actual_category: null, category_list: [], chart_data: {}, round_amount: 0 }
    const category = categories.includes(query.category) ? String(query.category) : categories[0]!
    return {
      actual_category: category,
      category_list: categories,
      chart_data: sharesOf(sales, category),
      round_amount: category === 'area' ? 1 : 0,
    }
  })
}

/**
 * The keys are the category names the route offers. Bounds must rise, since the first one that is
 * not below the value wins, and a value equal to a bound belongs to its range.
 */
const BUCKETS: Record<string, { bounds: number[]; valueOf: (sale: Sale) => number }> = {
  area: { bounds: [300, 500, 700, 1000], valueOf: ({ unit }) => unit.netArea! },
  age: {
    bounds: [5, 10, 20, 30, 40],
    // The year of building counts as the first: built and sold in the same year gives 1.
    valueOf: ({ unit, registeredAt }) => new Date(registeredAt).getFullYear() - unit.building.builtYear + 1,
  },
  price_per_net_area: { bounds: [10000, 15000, 20000, 25000], valueOf: ({ price, unit }) => price / unit.netArea! },
  price: { bounds: [4e6, 6e6, 8e6, 12e6, 20e6], valueOf: ({ price }) => price },
}

/** By the upper bound of each range, or by building with the eight largest apart. */
function sharesOf(sales: Sale[], category: string): Record<string, number> {
  const counts = new Map<string, number>()
  const bucket = BUCKETS[category]
  // Ranges start at zero so that those without a sale still appear in the chart.
  for (const key of bucket ? [...bucket.bounds.map(String), 'max'] : []) counts.set(key, 0)
  for (const sale of sales) {
    // An area of 500 lands in `500`, 501 in `700` and 1200 in `max`.
    const key = bucket
      ? String(bucket.bounds.find((bound) => bucket.valueOf(sale) <= bound) ?? 'max')
      : String(sale.unit.building.id)
    counts.set(key, (counts.get(key) ?? 0) + 1)
  }
  let shares = [...counts]
  if (!bucket) {
    shares.sort((a, b) => b[1] - a[1])
    // Sorting comes first so that the eight largest are kept; the remainder is summed, and `other`
    // is left out when nothing remains.
    const rest = shares.slice(8).reduce((sum, [, count]) => sum + count, 0)
    shares = [...shares.slice(0, 8), ...(rest > 0 ? [['other', rest] as [string, number]] : [])]
  }
  // Percentages to one decimal: 1 sale of 3 gives 33.3. Rounded one by one, they may not add up to
  // exactly 100.
  return Object.fromEntries(shares.map(([key, count]) => [key, Math.round((count / sales.length) * 1000) / 10]))
}
