/*
 * Fetches one page of second-hand homes and joins each to its building, neighbourhood and city.
 * The request waits for the app's initializers, the reply is checked for a list, and homes that
 * lack any of the three places are dropped before the page is returned.
 */
import { joinPlaces, type ListingItem } from '../../common/listings/useFetchListingsData'
import type { Page } from '../../common/loading/usePagedLoader'
import { requireList } from '../../core/models/requireMember'
import type { Listing, OverseasFilter } from '../../core/records'
import { AppInitializers } from '../../core/start/AppInitializers'
import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import type { Reply } from '../../core/web/Reply'
import { serviceAddress } from '../../core/web/serviceAddress'

export type HomeInPlace = Required<ListingItem>

/**
 * Also narrows the type, so the cards can rely on all three places being there.
 */
const hasPlaces = (item: ListingItem): item is HomeInPlace => Boolean(item.building && item.neighbourhood && item.city)

/** One page of second-hand homes abroad. One whose place the service doesn't know couldn't be opened, and is left out. */
export async function fetchSecondHandListingsData(
  page: number,
  page_size: number,
  criteria: OverseasFilter,
): Promise<Page<HomeInPlace>> {
  await AppInitializers.run_initializers_promise()
  const reply: Reply<{ second_hand_listings?: Listing[] }> = await ajax_with_promise({
    url: serviceAddress(['overseas_properties', 'second_hand_listings'], { page, page_size, ...criteria }),
  })
  // The whole reply goes along as data for the error.
  const listings = requireList(reply?.data?.second_hand_listings, 'fetchSecondHandListingsData error', { data: reply })
  const items = await joinPlaces(listings)
  // The pagination is passed on untouched, so a page may hold fewer homes than it counts: of 20
  // homes with 2 lacking a place, 18 remain. The length of items doesn't tell whether this was the
  // last page.
  return { items: items.filter(hasPlaces), pagination: reply?.pagination }
}
