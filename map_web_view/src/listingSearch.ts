/*
 * Fetches the listings that match one filter, and the buildings they belong to, and groups the
 * listings by building. load() takes page 1 first, whose reply fills the queue with the remaining
 * pages; a few lanes then empty that queue side by side. A page that fails goes back into the
 * queue, where the next load() finds it. byBuilding() can be asked at any time and gives what has
 * arrived so far. cancel() is final: a later load() returns at once.
 */
import type { ListingFilter } from './messages'
import { stopIfAborted, type WebService } from './webService'

const PAGE_SIZE = 1000
const PAGES_AT_ONCE = 3
const BUILDINGS_PER_REQUEST = 400

export interface Building {
  id: number
  name: string
  latitude: number
  longitude: number
  neighbourhood_id: number | null
}

export interface BuildingListings {
  building: Building
  listingIds: number[]
  /** Prices that are on display; "negotiable" ones are not. */
  lowestPrice: number | null
  highestPrice: number | null
}

interface Listing {
  id: number
  building_id: number | null
  price?: number
}

interface ListingsReply {
  data?: { listings?: Listing[] }
  pagination?: { total_record_count?: number; last_page_number?: number }
}

interface BuildingsReply {
  data?: { buildings?: Building[] }
}

interface SearchEvents {
  onProgress(): void
  onFailure(error: unknown): void
}

/** Positions are the same in every search, so all searches share them. */
export type BuildingCache = Map<number, Building>

/** Loads all listings that match one filter, a few pages at a time, and pairs them with their buildings. */
export class ListingSearch {
  /**
   * Null until the first page has come, which load() takes as the sign that the queue does not yet
   * hold the other pages.
   */
  totalCount: number | null = null
  isLoading = false
  private readonly listings = new Map<number, Listing>()
  /**
   * Buildings asked for by this search, answered or not, so that two lanes do not fetch the same
   * one.
   */
  private readonly requestedBuildings = new Set<number>()
  private readonly abort = new AbortController()
  private waitingPages = [1]
  private lastPage = 1

  constructor(
    private readonly service: WebService,
    private readonly cityId: number,
    private readonly filter: ListingFilter,
    private readonly buildings: BuildingCache,
    private readonly events: SearchEvents,
  ) {}

  /** Loads what is still missing: everything at first, the failed pages after a failure. */
  async load(): Promise<void> {
    // Calling again while loading, after a cancel or with nothing left to fetch does nothing, so
    // callers may retry freely.
    if (this.isLoading || this.abort.signal.aborted || this.waitingPages.length === 0) return
    this.isLoading = true
    this.events.onProgress()
    try {
      // The first page tells how many there are.
      if (this.totalCount === null) await this.loadNextPage()
      const lanes = Array.from({ length: PAGES_AT_ONCE }, () => this.loadWaitingPages())
      // Waits for every lane, even when one has failed. Otherwise isLoading would turn false too
      // early, and a retry could start new lanes beside the old ones.
      const failure = (await Promise.allSettled(lanes)).find((lane) => lane.status === 'rejected')
      if (failure) throw failure.reason
    } catch (error) {
      if (!this.abort.signal.aborted) this.events.onFailure(error)
    }
    this.isLoading = false
    if (!this.abort.signal.aborted) this.events.onProgress()
  }

  /** Ends the search for good; replies still under way are dropped. */
  cancel(): void {
    this.abort.abort()
  }

  /** The listings whose building has a position. */
  byBuilding(): BuildingListings[] {
    const groups = new Map<number, BuildingListings>()
    for (const { id, building_id, price } of this.listings.values()) {
      const building = building_id === null ? undefined : this.buildings.get(building_id)
      if (!building) continue
      let group = groups.get(building.id)
      if (!group) {
        group = { building, listingIds: [], lowestPrice: null, highestPrice: null }
        groups.set(building.id, group)
      }
      group.listingIds.push(id)
      // A price that is missing or 0 leaves the range alone: 0, 30000 and 25000 give a lowest of
      // 25000 and a highest of 30000. With no usable price both stay null.
      if (price !== undefined && price > 0) {
        group.lowestPrice = Math.min(group.lowestPrice ?? price, price)
        group.highestPrice = Math.max(group.highestPrice ?? price, price)
      }
    }
    return [...groups.values()]
  }

  private async loadWaitingPages(): Promise<void> {
    while (this.waitingPages.length > 0) await this.loadNextPage()
  }

  private async loadNextPage(): Promise<void> {
    // Both callers have found the queue filled with no await in between, so there is a page to
    // take, and no two lanes take the same one.
    const page = this.waitingPages.shift()!
    try {
      const reply = await this.fetchPage(page)
      const listings = reply.data?.listings ?? []
      // Comes before the listings are stored: if it fails, the page counts as not loaded and is
      // fetched again whole.
      await this.fetchBuildings(listings)
      for (const listing of listings) {
        // Keyed by id, so a listing that turns up on two pages counts once.
        this.listings.set(listing.id, { id: listing.id, building_id: listing.building_id, price: listing.price })
      }
      this.totalCount = reply.pagination?.total_record_count ?? this.listings.size
      const lastPage = reply.pagination?.last_page_number ?? 1
      // If page 1 names 4 as the last page, 2, 3 and 4 are queued. A later reply that names 5 adds
      // only page 5, and a lower number adds nothing.
      for (; this.lastPage < lastPage; this.lastPage++) this.waitingPages.push(this.lastPage + 1)
    } catch (error) {
      this.waitingPages.push(page)
      throw error
    }
    this.events.onProgress()
  }

  private async fetchPage(page: number): Promise<ListingsReply> {
    const { signal } = this.abort
    const body = {
      page,
      page_size: PAGE_SIZE,
      listing_search: this.filter,
      city_id: this.cityId,
      do_not_save_listing_search: true,
    }
    const reply = await this.service.post('/searches/listings', body, { signal })
    stopIfAborted(signal)
    return reply as ListingsReply
  }

  private async fetchBuildings(listings: Listing[]): Promise<void> {
    const missing = new Set<number>()
    for (const { building_id } of listings) {
      if (building_id === null || building_id === undefined) continue
      // A building that another lane is fetching is not waited for; byBuilding() leaves its
      // listings out until it is there.
      if (!this.buildings.has(building_id) && !this.requestedBuildings.has(building_id)) missing.add(building_id)
    }
    const ids = [...missing]
    const requests: Promise<void>[] = []
    // 950 ids make three requests, of 400, 400 and 150.
    for (let start = 0; start < ids.length; start += BUILDINGS_PER_REQUEST) {
      requests.push(this.fetchBuildingsById(ids.slice(start, start + BUILDINGS_PER_REQUEST)))
    }
    await Promise.all(requests)
  }

  private async fetchBuildingsById(ids: number[]): Promise<void> {
    // Marked before the first await, so that the other lanes already see it.
    for (const id of ids) this.requestedBuildings.add(id)
    try {
      const { signal } = this.abort
      const reply = (await this.service.get(`/buildings/page/1/per/1000?ids=${ids.join(',')}`, {
        signal,
      })) as BuildingsReply
      for (const building of reply.data?.buildings ?? []) {
        // Listings in a building without a position stay out of byBuilding(), though not out of
        // totalCount.
        if (!Number.isFinite(building.latitude) || !Number.isFinite(building.longitude)) continue
        const { id, name, latitude, longitude, neighbourhood_id } = building
        this.buildings.set(id, { id, name, latitude, longitude, neighbourhood_id })
      }
    } catch (error) {
      // Lets the retried page ask for these buildings again.
      for (const id of ids) this.requestedBuildings.delete(id)
      throw error
    }
  }
}
