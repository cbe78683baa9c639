/*
 * Registers the endpoints that report what flats were sold for: single sales, the units of a
 * building, statistics over a period, and rankings of areas and estates. A handler turns its
 * request into a place, and for figures also into a period of months; world.sales supplies the
 * sales of that place, and MonthlySales adds them up between two months. The helpers inside
 * addTransactionEndpoints share the world and records passed to it and keep nothing between
 * requests. Unknown ids and unusable dates end the request by throwing a Refusal.
 */
import { HONG_KONG, type Region } from '../data/geography'
import { indicatorIn } from '../data/indicators'
import { inLocale, type Locale } from '../data/names'
import type { Place, Sale } from '../data/sales'
import type { World } from '../data/world'
import type { Records } from '../records'
import { idList, paged, Refusal, Reply, type Json, type Router } from '../router'
import { firstDay, monthOf, MonthlySales, type Figures } from '../salesFigures'

/**
 * Names are English and Chinese joined by a bar, which regionRows splits. Districts are compared
 * with name.en of the world's regions, so one spelt differently drops out of the sums without an
 * error.
 */
const REGIONS: [name: string, districts: string[]][] = [
  ['Hong Kong Island|香港島', ['Central and Western', 'Wan Chai', 'Eastern', 'Southern']],
  ['Kowloon|九龍', ['Yau Tsim Mong', 'Sham Shui Po', 'Kowloon City', 'Wong Tai Sin', 'Kwun Tong']],
  ['New Territories East|新界東', ['Sai Kung', 'Sha Tin', 'Tai Po', 'North']],
  ['New Territories West|新界西', ['Yuen Long', 'Tuen Mun', 'Tsuen Wan', 'Kwai Tsing']],
  ['Islands|離島', ['Islands']],
]

/** What was paid for flats, one by one and added up. */
export function addTransactionEndpoints(router: Router, world: World, records: Records): void {
  // An id that is not a number becomes NaN, finds no building and gets the same 404 as an unknown
  // one.
  const buildingOf = (id: unknown) => {
    const building = world.buildingById.get(Number(id))
    if (!building) throw new Refusal(404)
    return building
  }

  /** A building wins over a neighbourhood; without either the whole of Hong Kong is meant. */
  function placeOf(query: Record<string, Json>): { place: Place; cityId: number } {
    // The city is returned beside the place because a building or neighbourhood place does not
    // carry it, yet currencyOf needs it. An id that is given but unknown is refused; it does not
    // fall back to the whole city.
    if (query.building_id) {
      const { id, cityId } = buildingOf(query.building_id)
      return { place: { buildingId: id }, cityId }
    }
    if (query.neighbourhood_id) {
      const neighbourhood = world.neighbourhoods.find(({ id }) => id === Number(query.neighbourhood_id))
      if (!neighbourhood) throw new Refusal(404)
      return { place: { neighbourhoodIds: [neighbourhood.id] }, cityId: neighbourhood.cityId }
    }
    return { place: { cityId: HONG_KONG }, cityId: HONG_KONG }
  }
  // The id has to be that of a city in world.cities, since the result of find is used unchecked.
  const currencyOf = (cityId: number) => world.cities.find(({ id }) => id === cityId)!.currency

  // A unit without a net area gives that empty value as its price per area too, which avoids a
  // division by zero. Otherwise 6,000,000 for 450 becomes 13,333.
  const record = ({ id, unit, price, registeredAt }: Sale, locale: Locale) => ({
    id,
    building: records.building(unit.building, locale),
    price,
    price_currency_identifier: currencyOf(unit.building.cityId),
    price_per_net_area_unit: unit.netArea && Math.round(price / unit.netArea),
    net_area_size: unit.netArea,
    floor_label: unit.floor,
    flat_label: unit.flat,
    registered_at: new Date(registeredAt).toISOString(),
    real_estate_unit_record_id: unit.id,
  })
  // Paging comes first, so building records are made only for the sales on the page that is sent.
  function reply(sales: Sale[], page: unknown, size: unknown, locale: Locale) {
    const { page: found, pagination } = paged(sales, page, size)
    return new Reply({
      data: { real_estate_transaction_records: found.map((sale) => record(sale, locale)) },
      pagination,
    })
  }

  router.on('GET /api/real_estate/transaction/records', ({ query, locale }) => {
    const sales = world.sales.of(placeOf(query).place)
    // Sales without a net area are left out unless the parameter is exactly 'true'. This happens
    // before paging, so that the pagination counts the same sales as the list.
    return reply(
      query.allow_empty_net_area_size === 'true' ? sales : sales.filter(({ unit }) => unit.netArea),
      query.page,
      query.page_size,
      locale,
    )
  })

  router.on('POST /api/transactions/searches', ({ body, locale }) => {
    // A missing or unreadable time parses to NaN, which gives way to an infinite limit, so that
    // side stays open.
    const earliest = Date.parse(body.earliest_transacted_time_limit) || -Infinity
    const latest = Date.parse(body.latest_transacted_time_limit) || Infinity
    // Neighbourhoods are asked for separately because only the second kind is limited to
    // commercial sales. Buildings carry no such mark, so both lists of building ids are merged.
    const places: Place[] = [
      { neighbourhoodIds: idList(body.residential_neighbourhood_ids) },
      { neighbourhoodIds: idList(body.commercial_neighbourhood_ids), commercial: true },
      ...idList([body.residential_building_ids ?? [], body.commercial_building_ids ?? []].flat()).map((buildingId) => ({
        buildingId,
      })),
    ]
    // A sale can be found through its neighbourhood and its building; the Set keeps one of them,
    // comparing by object identity. Newest come first, and the id decides between equal times so
    // that pages do not shift between requests.
    const sales = [...new Set(places.flatMap((place) => world.sales.of(place)))]
      .filter(({ registeredAt }) => registeredAt >= earliest && registeredAt <= latest)
      .sort((a, b) => b.registeredAt - a.registeredAt || b.id - a.id)
    return reply(sales, body.page, body.page_size, locale)
  })

  router.on('GET /api/buildings/*/units', ({ params: [id], locale }) => ({
    units: world.sales.unitsOf(buildingOf(id)).map((unit) => ({
      id: unit.id,
      building_id: unit.building.id,
      building_name: records.building(unit.building, locale, 'brief').name,
      floor: unit.floor,
      flat: unit.flat,
      net_area_size: unit.netArea,
      gross_area_size: unit.grossArea,
      real_estate_transactions: unit.sales.map(({ price, registeredAt }) => ({
        price,
        registered_at: new Date(registeredAt).toISOString(),
      })),
    })),
  }))

  /** The months asked for, and how far back lie those they are compared with. */
  function periodOf(query: Record<string, Json>) {
    const [start, end] = [Date.parse(query.start_date), Date.parse(query.end_date)]
    // Written as a negation because comparisons with NaN are false: missing or unreadable dates
    // are refused here along with a start after the end.
    if (!(start <= end)) throw new Refusal(422, { errors: [{ path: 'start_date', type: 'invalid' }] })
    const [first, last] = [monthOf(start), monthOf(end)]
    // For months 600 to 602 back is 3, so the comparison covers 597 to 599. With 'year' it is 12,
    // which gives 588 to 590, the same months a year earlier.
    return {
      first,
      last,
      back: query.comparison?.identifier === 'year' ? 12 : last - first + 1,
      /** The price of a period is that of its end, compared with its start. */
      byEnds: query.price_per_sqft_option === 'first_and_last_month',
    }
  }
  type Period = ReturnType<typeof periodOf>
  /** What was sold in a period, and before it. */
  function soldIn({ first, last, back, byEnds }: Period, sales: MonthlySales): [now: Figures, before: Figures] {
    const [now, before] = [sales.between(first, last), sales.between(first - back, last - back)]
    if (!byEnds) return [now, before]
    const [start, end] = sales.ends(first, last)
    // Only the prices are replaced. Counts and turnover still set the period against the earlier
    // one, while the "before" price is now that of the start of the same period.
    return [
      { ...now, price: end },
      { ...before, price: start },
    ]
  }
  const comparedIn = (period: Period, place: Place) =>
    compared(...soldIn(period, new MonthlySales(world.sales.of(place))))

  router.on('GET /api/real_estate/transaction/statistics', ({ query, locale }) => {
    const { place, cityId } = placeOf(query)
    const period = periodOf(query)
    const { first, last, back } = period
    const { category, identifier } = query.comparison || {}
    // The category decides which columns of a row are filled: 'period' the prev_ ones,
    // 'economic_indicators' the comparison_data ones. With another category or none, both stay
    // undefined.
    const isWithEarlier = category === 'period'
    // The month before the present one is the latest for which an indicator is asked.
    const lastMeasured = monthOf(Date.now()) - 1
    const length = last - first + 1
    const sales = new MonthlySales(world.sales.of(place))

    // Up to 36 months give one row each, up to 120 a row per three months, and longer periods a
    // row per twelve. So 48 months make quarterly rows.
    const [step, interval] = length <= 36 ? [1, 'monthly'] : length <= 120 ? [3, 'quarterly'] : [12, 'yearly']
    const rows = []
    // Rows begin at multiples of the step, wherever the period starts: with step 3 and first 605,
    // the first row is 603.
    for (let month = first - (first % step); month <= last; month += step) {
      // The outer rows are cut to the months asked for. In that example the row labelled 603 adds
      // up month 605 alone.
      const [from, to] = [Math.max(first, month), Math.min(last, month + step - 1)]
      const now = sales.between(from, to)
      const before = isWithEarlier ? sales.between(from - back, to - back) : undefined
      // A row that reaches past the last measured month takes the value of that month; one that
      // begins after it has none.
      const measured =
        category === 'economic_indicators' && from <= lastMeasured
          ? indicatorIn(Math.min(to, lastMeasured), identifier)
          : undefined
      rows.push({
        first_day_of_the_month: firstDay(month),
        average_transaction_price: now.price,
        transaction_count: now.count,
        prev_start_date: before && firstDay(month - back),
        prev_period_average_transaction_price: before?.price,
        prev_transaction_count: before?.count,
        comparison_data_start_date: measured && firstDay(measured.month),
        comparison_data_value: measured?.value,
      })
    }

    // Totals are taken from the sales again, since an average price cannot be had by averaging the
    // rows. They include the earlier period whatever the category, and only they follow the option
    // to price by ends.
    const [whole, before] = soldIn(period, sales)
    // Null counts as 0, and the leading 0 keeps an empty list from giving -Infinity.
    const top = (values: (number | null)[]) => Math.max(0, ...values.map(Number))
    const prices = top(rows.map((row) => row.average_transaction_price))
    const oldPrices = top(rows.map((row) => row.prev_period_average_transaction_price ?? 0))
    const oldCounts = top(rows.map((row) => row.prev_transaction_count ?? 0))
    // The empty array makes flatMap drop rows without a value, while a measured 0 stays.
    const measured = rows.flatMap((row) => row.comparison_data_value ?? [])
    // Without measurements this is false, and spreading false below adds no members, where
    // Math.min of nothing would give Infinity.
    const range = measured.length > 0 && { min: Math.min(...measured), max: Math.max(...measured) }
    return {
      currency_code: currencyOf(cityId),
      chart_interval_type: interval,
      transaction_statistics_grouped_by_interval: rows,
      transaction_statistics_by_city_region: place.cityId ? regionRows(period, locale) : [],
      transaction_statistics_for_chart: {
        transaction_price_current_max: prices,
        transaction_price_previous_max: oldPrices,
        transaction_price_overall_max: Math.max(prices, oldPrices),
        transaction_count_previous_max: oldCounts,
        transaction_count_overall_max: Math.max(oldCounts, top(rows.map((row) => row.transaction_count))),
        ...(range && {
          comparison_data_min: range.min,
          comparison_data_max: range.max,
          comparison_data_difference: range.max - range.min,
        }),
      },
      total_cases: whole.count,
      total_turnover: whole.turnover,
      period_transaction_price: whole.price,
      prev_total_cases: before.count,
      prev_total_turnover: before.turnover,
      prev_period_transaction_price: before.price,
    }
  })

  // Adds up the neighbourhoods of each group's districts. Regions without a parent are passed
  // over, so that a territory is not taken for a district of the same name.
  function regionRows(period: Period, locale: Locale) {
    return REGIONS.map(([source, districts]) => {
      const [en = '', zh = ''] = source.split('|')
      const neighbourhoodIds = world.regions
        .filter(
          ({ cityId, parentId, name }) => cityId === HONG_KONG && parentId !== null && districts.includes(name.en),
        )
        .flatMap((region) => region.neighbourhoodIds)
      return { name: inLocale({ en, zh }, locale), name_en: en, ...comparedIn(period, { neighbourhoodIds }) }
    })
  }

  // The nulls are spread last so that they replace the earlier figures when no comparison was
  // asked for; the members stay present either way.
  const rankedIn = (period: Period, comparison: Json, place: Place) => ({
    ...comparedIn(period, place),
    ...(comparison ? {} : { previous_transaction_price: null, previous_total_count: null, previous_turnover: null }),
  })
  // Used for two routes: as it stands it ranks areas, and with a region's id behind it the estates
  // of that region.
  const rankings = 'GET /api/real_estate/transaction/statistics/estate_rankings/city_regions'
  // Each territory heads the list of its districts.
  router.on(rankings, ({ query, locale }) => {
    const period = periodOf(query)
    const row = ({ id, name, neighbourhoodIds }: Region) => ({
      id,
      name: inLocale(name, locale),
      ...rankedIn(period, query.comparison, { neighbourhoodIds }),
    })
    const regions = world.regions.filter(({ cityId }) => cityId === HONG_KONG)
    return {
      currency_code: currencyOf(HONG_KONG),
      transaction_statistics: regions
        .filter(({ parentId }) => parentId === null)
        .map((territory) => [territory, ...regions.filter(({ parentId }) => parentId === territory.id)].map(row)),
    }
  })
  router.on(`${rankings}/*`, ({ params: [id], query, locale }) => {
    // Any region will do, whether territory or district and in whichever city, which is why the
    // currency comes from the region.
    const region = world.regions.find((each) => each.id === Number(id))
    if (!region) throw new Refusal(404)
    const period = periodOf(query)
    // An estate here is a building that belongs to no other estate and has phases or blocks, so
    // its parts are not ranked beside it. All are added up before paging because the order depends
    // on their counts; those without sales in the period are dropped.
    const estates = world.buildings
      .filter(
        ({ neighbourhood, estate, phases, blocks }) =>
          region.neighbourhoodIds.includes(neighbourhood.id) && !estate && phases.length + blocks.length > 0,
      )
      .map(({ id: buildingId, name }) => ({
        id: buildingId,
        name: inLocale(name, locale),
        ...rankedIn(period, query.comparison, { buildingId }),
      }))
      .filter(({ current_total_count }) => current_total_count > 0)
      .sort((a, b) => b.current_total_count - a.current_total_count)
    const { page, pagination } = paged(estates, query.page, query.page_size)
    return new Reply({
      data: { currency_code: currencyOf(region.cityId), transaction_statistics: page },
      pagination,
    })
  })
}

/**
 * rankedIn overrides the previous_ members by name, so both places must use the same names.
 */
const compared = (now: Figures, before: Figures) => ({
  current_transaction_price: now.price,
  previous_transaction_price: before.price,
  current_total_count: now.count,
  previous_total_count: before.count,
  current_turnover: now.turnover,
  previous_turnover: before.turnover,
})
