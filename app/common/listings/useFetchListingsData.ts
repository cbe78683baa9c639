import { isNotNil, omitBy, uniq } from 'es-toolkit'

import { BuildingModel } from '../../core/models/BuildingModel'
import { CityModel } from '../../core/models/CityModel'
import { NeighbourhoodModel } from '../../core/models/NeighbourhoodModel'
import { requireList } from '../../core/models/requireMember'
import type { Advertisement, Building, City, Id, Listing, Neighbourhood, Pagination } from '../../core/records'
import { AppInitializers } from '../../core/start/AppInitializers'
import { AdsStore, type AdvertisementSlot } from '../../core/loaders/AdsStore'
import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import type { Reply } from '../../core/web/Reply'
import { serviceAddress } from '../../core/web/serviceAddress'
import { usePagedLoader, type Page } from '../loading/usePagedLoader'
import { ListingHelpers } from './ListingHelpers'

/** A row of a listing list; what the service doesn't know of the listing's place is missing. */
export type ListingItem = {
  id: Id
  listing: Listing
  building?: Building
  neighbourhood?: Neighbourhood
  city?: City
}

/** The sponsored row. */
export type AdvertisementItem = { id: 'advertisement' } & Pick<
  Advertisement,
  'link_url' | 'image_url' | 'title' | 'subtitle'
>

export type ListingListItem = ListingItem | AdvertisementItem

/** Sent whole with the request, also the members named here. */
export type ListingsParameters = {
  /** 20 when left out. */
  page_size?: number
  advertisement_identifier?: AdvertisementSlot
  /** Just these listings; none for an empty list. */
  ids?: Id[]
  /** Nothing is fetched while the list's owner is out of sight. */
  is_not_focused?: boolean
  [member: string]: unknown
}

const PAGE_SIZE = 20
const ADVERTISEMENT_INDEX = 2

export const isAdvertisementItem = (item: ListingListItem): item is AdvertisementItem => item.id === 'advertisement'

const idsOf = (ids: (Id | null | undefined)[]): Id[] => uniq(ids.filter(isNotNil))
const byId = <Item extends { id: Id }>(items: Item[]) => new Map(items.map((item) => [item.id, item]))

/** Each listing with its building, neighbourhood and city. */
export async function joinPlaces(listings: Listing[]): Promise<ListingItem[]> {
  const buildings = await BuildingModel.find_all_by_ids(idsOf(listings.map(({ building_id }) => building_id)))
  const neighbourhoods = await NeighbourhoodModel.find_all_by_ids(
    idsOf(buildings.map(({ neighbourhood_id }) => neighbourhood_id)),
  )
  const cities = await CityModel.find_all_by_ids(idsOf(neighbourhoods.map(({ city_id }) => city_id)))

  const buildingsById = byId(buildings)
  const neighbourhoodsById = byId(neighbourhoods)
  const citiesById = byId(cities)
  return listings.map((listing) => {
    const building = buildingsById.get(listing.building_id)
    const neighbourhood = building && neighbourhoodsById.get(building.neighbourhood_id as Id)
    const city = neighbourhood && citiesById.get(neighbourhood.city_id)
    return { id: listing.id, listing, building, neighbourhood, city }
  })
}

/** One page of listings with their places, and its paging record. */
export async function fetchData(
  parameters: ListingsParameters,
  page: number,
  page_size: number = PAGE_SIZE,
): Promise<[ListingItem[], Partial<Pagination>]> {
  if (parameters.ids?.length === 0) return [[], {}]
  await AppInitializers.run_initializers_promise()
  const reply: Reply<{ listings?: Listing[] }> = await ajax_with_promise({
    url: serviceAddress(['searches', 'listings']),
    method: 'POST',
    data: { page, page_size, ...omitBy(parameters, (value) => value === undefined) },
  })
  const listings = requireList(reply?.data?.listings, 'fetchData error', { data: reply })
  return [await joinPlaces(listings), reply?.pagination ?? {}]
}

/** A page as its list shows it: with what the section's slot holds by then in the third place. */
export async function fetchPageWithAdvertisement(
  parameters: ListingsParameters,
  page: number,
): Promise<Page<ListingListItem>> {
  const [listings, pagination] = await fetchData(parameters, page, parameters.page_size)
  const items: ListingListItem[] = listings
  const slot = parameters.advertisement_identifier
  const advertisement = slot && AdsStore[slot]
  if (advertisement) {
    const { link_url, image_url, title, subtitle } = advertisement
    items.splice(ADVERTISEMENT_INDEX, 0, { id: 'advertisement', link_url, image_url, title, subtitle })
  }
  return { items, pagination }
}

const reportImpressions = (added: ListingListItem[]) =>
  ListingHelpers.track_listing_impressions(added.map(({ id }) => id).filter((id) => typeof id === 'number'))

/**
 * The listings behind every list of the app, page by page. Starts over when the content of the
 * parameters or the language changes; a page that fails leaves the list as it was, for `retry`.
 */
export function useFetchListingsData(parameters: ListingsParameters) {
  const { items, pagination, isLoading, hasFailed, fetchMore, retry } = usePagedLoader<ListingListItem>(
    parameters,
    (page) => fetchPageWithAdvertisement(parameters, page),
    { isPaused: parameters.is_not_focused, onAdded: reportImpressions },
  )
  return { items, pagination, shouldFetch: isLoading, hasFailed, fetchMore, retry }
}
