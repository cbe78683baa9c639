/*
 * Builds the test for whether a listing falls under what a request body names. followedMatcher
 * turns the body into sets once and returns a function that checks one listing against them, so
 * the same matcher can be run over many listings without reading the body again.
 */
import { levelsOf, usualPricePerSqft } from './data/buildings'
import type { Listing } from './data/listings'
import type { World } from './data/world'
import { idList, type Json } from './router'

const homes = ({ record }: Listing) => !record.is_commercial_listing

/** What the special categories stand for. */
const CATEGORIES: Record<string, (listing: Listing) => boolean> = {
  // With a usual price of 15,000 the limit is 13,500: a flat of 500 for 6,500,000 costs 13,000 and
  // counts as a deal.
  include_great_deals_listings: ({ record, building }) =>
    !record.is_rental && record.net_area !== null && record.price / record.net_area < 0.9 * usualPricePerSqft(building),
  include_luxury_homes_listings: ({ record }) => record.price >= (record.is_rental ? 100_000 : 50_000_000),
  // A price of 0 does not count as cheap.
  include_starter_homes_listings: ({ record }) => record.price > 0 && record.price <= (record.is_rental ? 12_000 : 5_000_000), // prettier-ignore
  include_village_houses_listings: ({ building }) => building.kind === 'village',
  include_home_ownership_scheme_listings: ({ building }) => building.kind === 'subsidised',
}

/** Whether a listing belongs to anything that the search names: a place, something near it, a category or a country. */
export function followedMatcher(body: Record<string, Json>, world: World): (listing: Listing) => boolean {
  const ids = (member: string) => new Set(idList(body[member]))
  const [homeAreas, businessAreas] = [ids('residential_neighbourhood_ids'), ids('commercial_neighbourhood_ids')]
  const [homeBuildings, businessBuildings] = [ids('residential_building_ids'), ids('commercial_building_ids')]
  const stops = ids('public_transport_stop_ids')
  // Their ids are those of the neighbourhood with one more digit.
  const around = new Set(
    ['city_school_ids', 'landmark_ids', 'domivera_street_ids'].flatMap((member) =>
      idList(body[member]).map((id) => Math.floor(id / 10)),
    ),
  )
  // Only the value true switches a category on; a text such as 'true' does not.
  const categories = Object.entries(CATEGORIES).filter(([member]) => body[member] === true)
  const countries: unknown[] = body.country_names ?? []
  const cities = new Set(world.cities.filter((city) => countries.includes(city.countryName?.en)).map(({ id }) => id))

  return (listing) => {
    const { building } = listing
    // A country takes in commercial listings too, so it is checked before homes and businesses
    // part.
    if (cities.has(building.cityId)) return true
    const isHome = homes(listing)
    // Homes are held against the residential ids only, businesses against the commercial ones.
    // Schools, landmarks, streets, stops and categories apply to homes alone, and categories
    // further only in city 1.
    const [areas, buildings] = isHome ? [homeAreas, homeBuildings] : [businessAreas, businessBuildings]
    return (
      areas.has(building.neighbourhood.id) ||
      levelsOf(building).some((id) => buildings.has(id)) ||
      (isHome &&
        (around.has(building.neighbourhood.id) ||
          building.nearStops.some(({ stop }) => stops.has(stop.id)) ||
          (building.cityId === 1 && categories.some(([, fits]) => fits(listing)))))
    )
  }
}
