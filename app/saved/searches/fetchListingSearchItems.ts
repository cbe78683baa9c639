/*
 * Turns saved searches into items that carry the records of their building, neighbourhoods and
 * city. The lookups run one after another because each feeds the next: buildings add neighbourhood
 * ids, and neighbourhoods add city ids. The result has one item per search, in the order given; a
 * place that isn't found is just missing from its item.
 */
import { compact, uniq } from 'es-toolkit'

import { BuildingModel } from '../../core/models/BuildingModel'
import { CityModel } from '../../core/models/CityModel'
import { NeighbourhoodModel } from '../../core/models/NeighbourhoodModel'
import type { Id, ListingSearch, ListingSearchItem } from '../../core/records'
import { AppInitializers } from '../../core/start/AppInitializers'

/**
 * Ids that are null or undefined drop out and repeats are asked for once: [5, null, 5, 7] becomes
 * [5, 7].
 */
const distinct = (ids: (Id | null | undefined)[]): Id[] => uniq(compact(ids))

/** Looks up the places of saved searches, which name them by id. */
export async function fetchListingSearchItems(searches: readonly ListingSearch[]): Promise<ListingSearchItem[]> {
  if (!searches.length) return []
  await AppInitializers.run_initializers_promise()

  const buildings = await BuildingModel.find_all_by_ids(distinct(searches.map(({ building_id }) => building_id)))
  const neighbourhoods = await NeighbourhoodModel.find_all_by_ids(
    distinct([
      ...searches.flatMap((search) => search.neighbourhoods?.map(({ id }) => id) ?? []),
      ...buildings.map(({ neighbourhood_id }) => neighbourhood_id),
    ]),
  )
  const cities = await CityModel.find_all_by_ids(
    distinct([...neighbourhoods, ...searches].map(({ city_id }) => city_id)),
  )

  return searches.map((listing_search) => {
    const building = buildings.find(({ id }) => id === listing_search.building_id)
    // A building that was found outranks the search's own neighbourhoods: if it lies in 5 and the
    // search names 6 and 7, only 5 is kept.
    const ids = building ? [building.neighbourhood_id] : listing_search.neighbourhoods?.map(({ id }) => id)
    const places = neighbourhoods.filter(({ id }) => ids?.includes(id))
    // The search's own city counts only when no neighbourhood was found.
    const cityId = places[0]?.city_id ?? listing_search.city_id
    const city = cities.find(({ id }) => id === cityId)
    return { id: listing_search.id, listing_search, building, neighbourhoods: places, city }
  })
}
