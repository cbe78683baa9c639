/*
 * Builds the cities, regions, neighbourhoods, railway lines and school areas from the source
 * tables in places. One Geography object starts with two cities and empty lists, and the helpers
 * then push into it: districts and school areas for those two cities, then lines, then cities
 * abroad with one neighbourhood each. Ids are computed from the city's id and the position in the
 * tables, so reordering or inserting source rows changes them. A separate search finds the stops
 * close to a point.
 */
import { cellAround, kilometresBetween, type Point } from './coast'
import { nameOf, type Name } from './names'
import {
  HONG_KONG_DISTRICTS,
  HONG_KONG_LINES,
  OVERSEAS,
  STATIONS,
  TAIPEI_DISTRICTS,
  TAIPEI_LINES,
  TERRITORIES,
  type DistrictSource,
} from './places'

export interface City {
  id: number
  name: Name
  countryCode: string
  countryName?: Name
  currency: string
  position: Point
  /** What one unit of the city's currency is worth in Hong Kong dollars. */
  inHongKongDollars: number
}

/**
 * Two levels share this type: a territory has a null parentId, and a district names its territory.
 * A neighbourhood's id is listed in both.
 */
export interface Region {
  id: number
  cityId: number
  name: Name
  parentId: number | null
  order: number
  neighbourhoodIds: number[]
}

export interface Neighbourhood {
  id: number
  cityId: number
  regionId: number
  name: Name
  position: Point
  boundary: Point[]
  pricePerSqft: number
  /** Letters of places.ts: what stands here. */
  kinds: string
  /**
   * The primary net first, then the secondary area; empty for cities abroad.
   */
  schoolAreaIds: number[]
}

export interface Stop {
  id: number
  name: Name
  position: Point
}

export interface Line {
  id: number
  cityId: number
  name: Name
  code: string
  colour: string
  stops: Stop[]
}

export interface SchoolArea {
  id: number
  cityId: number
  regionId: number
  level: 'primary' | 'secondary'
  net: string
  district: Name
  neighbourhoodIds: number[]
}

export interface Geography {
  cities: City[]
  regions: Region[]
  neighbourhoods: Neighbourhood[]
  lines: Line[]
  schoolAreas: SchoolArea[]
}

/**
 * These ids are also the base of others: regions and lines start at a hundred times the id,
 * neighbourhoods and school areas at a thousand times.
 */
export const HONG_KONG = 1
export const TAIPEI = 2

export function makeGeography(): Geography {
  const geography: Geography = {
    cities: [
      {
        id: HONG_KONG,
        name: nameOf('Hong Kong|香港'),
        countryCode: 'HK',
        currency: 'HKD',
        position: [22.302, 114.172],
        inHongKongDollars: 1,
      },
      {
        id: TAIPEI,
        name: nameOf('Taipei|台北'),
        countryCode: 'TW',
        currency: 'TWD',
        position: [25.0445, 121.5355],
        inHongKongDollars: 0.262,
      },
    ],
    regions: [],
    neighbourhoods: [],
    lines: [],
    schoolAreas: [],
  }
  addPlaces(geography, HONG_KONG, TERRITORIES.hongKong, HONG_KONG_DISTRICTS)
  addPlaces(geography, TAIPEI, TERRITORIES.taipei, TAIPEI_DISTRICTS)
  addLines(geography)
  addOverseasCities(geography)
  return geography
}

function addPlaces(geography: Geography, cityId: number, territories: string[], districts: DistrictSource[]) {
  // Rows of the whole city rather than of one district, because ids are numbered across the city
  // and each boundary is worked out against all its centres.
  const rows = districts.flatMap((district) =>
    district.neighbourhoods
      .trim()
      .split('\n')
      .map((row) => row.split('|')),
  )
  const centres = rows.map((row): Point => [Number(row[2]), Number(row[3])])

  territories.forEach((source, index) => {
    const territory: Region = {
      id: cityId * 100 + index + 1,
      cityId,
      name: nameOf(source),
      parentId: null,
      order: index + 1,
      neighbourhoodIds: [],
    }
    geography.regions.push(territory)
    // Matched by English name, so a district whose territory is spelt differently would be left
    // out without an error.
    districts
      .filter((district) => territory.name.en === district.territory)
      .forEach((district) => {
        // Districts start at 20 to stay clear of the territories: in city 1, territories count
        // from 101 and districts from 120.
        const region: Region = {
          id: cityId * 100 + 20 + districts.indexOf(district),
          cityId,
          name: nameOf(district.name),
          parentId: territory.id,
          order: districts.indexOf(district) + 1,
          neighbourhoodIds: [],
        }
        // Secondary areas start at 500 and primary ones use their net's number, so net numbers
        // must stay below 500 to keep ids apart.
        const secondary: SchoolArea = {
          id: cityId * 1000 + 500 + districts.indexOf(district),
          cityId,
          regionId: region.id,
          level: 'secondary',
          net: '0',
          district: region.name,
          neighbourhoodIds: [],
        }
        const primary = district.primaryNets.map((net): SchoolArea => ({
          id: cityId * 1000 + Number(net),
          cityId,
          regionId: region.id,
          level: 'primary',
          net,
          district: region.name,
          neighbourhoodIds: [],
        }))
        const own = district.neighbourhoods
          .trim()
          .split('\n')
          .map((row) => row.split('|'))
        own.forEach((row, position) => {
          const centre: Point = [Number(row[2]), Number(row[3])]
          // Shares the district's nets out in runs: with five neighbourhoods and two nets,
          // positions 0 to 2 get the first and 3 and 4 the second. A district needs at least one
          // net, or net.id below throws.
          const net = primary[Math.floor((position * primary.length) / own.length)]!
          // Found by English name, which must therefore be unique within the city; two equal names
          // would get the same id.
          const id = cityId * 1000 + rows.findIndex((other) => other[0] === row[0]) + 1
          geography.neighbourhoods.push({
            id,
            cityId,
            regionId: region.id,
            name: { en: row[0]!, zh: row[1]! },
            position: centre,
            boundary: cellAround(centre, centres, cityId === HONG_KONG ? 1.5 : 2.6),
            pricePerSqft: Number(row[4]),
            kinds: row[5] ?? '',
            schoolAreaIds: [net.id, secondary.id],
          })
          for (const holder of [region, territory, net, secondary]) holder.neighbourhoodIds.push(id)
        })
        geography.regions.push(region)
        // With more nets than neighbourhoods some nets stay empty, and those are dropped.
        geography.schoolAreas.push(...primary.filter((area) => area.neighbourhoodIds.length > 0), secondary)
      })
  })
}

function addLines(geography: Geography) {
  // Keyed by English name, so lines that meet at a station share one Stop object and one id.
  const stops = new Map(
    STATIONS.trim()
      .split('\n')
      .map((row, index) => {
        const [en = '', zh = '', latitude, longitude] = row.split('|')
        const stop: Stop = { id: 7001 + index, name: { en, zh }, position: [Number(latitude), Number(longitude)] }
        return [en, stop] as const
      }),
  )
  for (const [cityId, lines] of [
    [HONG_KONG, HONG_KONG_LINES],
    [TAIPEI, TAIPEI_LINES],
  ] as const) {
    lines.forEach(([name, code, colour, stations], index) => {
      // Station names must match the STATIONS rows exactly, spaces around the commas included, or
      // the list would hold undefined.
      geography.lines.push({
        id: cityId * 100 + index,
        cityId,
        name: nameOf(name),
        code,
        colour,
        stops: stations.split(',').map((station) => stops.get(station)!),
      })
    })
  }
}

function addOverseasCities(geography: Geography) {
  // Starts clear of the two cities above and runs on across countries.
  let id = 11
  for (const [country, countryCode, currency, inHongKongDollars, cities] of OVERSEAS) {
    for (const row of cities) {
      const [en = '', zh = '', latitude, longitude, price] = row.split('|')
      const position: Point = [Number(latitude), Number(longitude)]
      const name = { en, zh }
      geography.cities.push({
        id,
        name,
        countryCode,
        countryName: nameOf(country),
        currency,
        position,
        inHongKongDollars,
      })
      // The city doubles as its only neighbourhood, under the same name object: city 11 gets
      // neighbourhood 11000. Region 0 is not in the list of regions.
      geography.neighbourhoods.push({
        id: id * 1000,
        cityId: id,
        regionId: 0,
        name,
        position,
        boundary: cellAround(position, [], 2),
        pricePerSqft: Number(price),
        kinds: '',
        schoolAreaIds: [],
      })
      id += 1
    }
  }
}

/**
 * The limit itself counts as near. Nearest come first, and the caller's array keeps its order
 * because the sort works on a mapped copy.
 */
export function stopsNear(stops: Stop[], position: Point, kilometres: number): { stop: Stop; distance: number }[] {
  return stops
    .map((stop) => ({ stop, distance: kilometresBetween(stop.position, position) }))
    .filter(({ distance }) => distance <= kilometres)
    .sort((a, b) => a.distance - b.distance)
}
