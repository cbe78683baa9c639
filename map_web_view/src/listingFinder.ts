import { type BuildingCache, type BuildingListings, ListingSearch } from './listingSearch'
import type { ListingFilter, Locale } from './messages'
import { PlaceIndexes } from './placeIndexes'
import type { Bounds, Geography, Group } from './places'
import { RequestFailed, WebService } from './webService'

const PAUSE_MS = 120

/** Each search has a number, by which what is told of a former one is known. */
export type FinderOrder =
  | { type: 'search'; search: number; serviceUrl: string; locale: Locale; cityId: number; filter: ListingFilter }
  | { type: 'retry' }
  | { type: 'group'; geography: Geography }
  | { type: 'show'; zoom: number; bounds: Bounds }

export type FinderNews =
  | { type: 'progress'; search: number; totalCount: number | null; isLoading: boolean }
  | { type: 'failure'; search: number; error: Error; isExpected: boolean }
  | { type: 'groups'; zoom: number; groups: Group[] }

/** Finds the listings and merges them into what the map is to show. Knows no document, so it also runs in a worker. */
export class ListingFinder {
  private readonly buildingCache: BuildingCache = new Map()
  private locale: Locale | undefined
  private search: ListingSearch | null = null
  private searchNumber = 0
  private found: BuildingListings[] = []
  private geography: Geography = { neighbourhoods: [], territories: [], showRegions: false }
  private indexes = new PlaceIndexes(this.found, this.geography)
  private view: { zoom: number; bounds: Bounds } | null = null
  private timer: ReturnType<typeof setTimeout> | undefined

  constructor(private readonly tell: (news: FinderNews) => void) {}

  receive(order: FinderOrder): void {
    switch (order.type) {
      case 'search':
        return this.startSearch(order)
      case 'retry':
        return void this.search?.load()
      case 'group':
        this.geography = order.geography
        return this.merge()
      case 'show':
        this.view = order
        return this.showGroups()
    }
  }

  private startSearch(order: Extract<FinderOrder, { type: 'search' }>): void {
    this.search?.cancel()
    // The buildings' names are in the former language.
    if (order.locale !== this.locale) this.buildingCache.clear()
    this.locale = order.locale
    this.searchNumber = order.search
    const service = new WebService(new URL(order.serviceUrl), order.locale)
    this.search = new ListingSearch(service, order.cityId, order.filter, this.buildingCache, {
      onProgress: () => this.tellSoon(),
      onFailure: (failure) => {
        const error = failure instanceof Error ? failure : new Error(String(failure))
        this.tell({ type: 'failure', search: order.search, error, isExpected: error instanceof RequestFailed })
      },
    })
    void this.search.load()
  }

  /** Pages arrive in quick succession; one merging serves several. */
  private tellSoon(): void {
    this.timer ??= setTimeout(() => {
      this.timer = undefined
      if (!this.search) return
      const { totalCount, isLoading } = this.search
      // The former listings stay until the first of the new ones are there, or have failed to come.
      if (totalCount !== null || !isLoading) {
        this.found = this.search.byBuilding()
        this.merge()
      }
      this.tell({ type: 'progress', search: this.searchNumber, totalCount, isLoading })
    }, PAUSE_MS)
  }

  private merge(): void {
    this.indexes.stop()
    this.indexes = new PlaceIndexes(this.found, this.geography)
    this.showGroups()
  }

  private showGroups(): void {
    if (!this.view) return
    const { zoom, bounds } = this.view
    this.tell({ type: 'groups', zoom, groups: this.indexes.at(zoom).groupsIn(bounds) })
    // While pages still arrive, all would have to be merged again.
    if (!this.search?.isLoading) this.indexes.prepareAround(zoom)
  }
}
