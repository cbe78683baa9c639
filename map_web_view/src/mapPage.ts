import * as L from 'leaflet'
import { allowOnly } from './addresses'
import { report, reportError } from './appHost'
import { type BaseMap, createBaseMap } from './baseMap'
import { countText } from './countText'
import { GroupMarkers } from './groupMarkers'
import { type BuildingCache, type BuildingListings, ListingSearch } from './listingSearch'
import type { Coordinates, ListingFilter, MapMessage, MapState, ShowOverlayMessage, StartMessage } from './messages'
import { Notice } from './notice'
import { Legend } from './overlays/legend'
import { Overlay } from './overlays/overlay'
import { PlaceIndexes } from './placeIndexes'
import { type Bounds, type Group, levelAt, MAX_ZOOM } from './places'
import { PositionMarker } from './positionMarker'
import { RequestFailed, WebService } from './webService'

const REDRAW_PAUSE_MS = 120

interface Elements {
  map: HTMLElement
  count: HTMLElement
  notice: HTMLElement
  legend: HTMLElement
}

/** Everything on the page, driven by the app's messages. */
export class MapPage {
  private readonly waiting: MapMessage[] = []
  private readonly buildingCache: BuildingCache = new Map()
  private readonly legend: Legend
  private started: StartedMap | null = null

  constructor(private readonly elements: Elements) {
    this.legend = new Legend(elements.legend)
  }

  receive(message: StartMessage | MapMessage): void {
    if (message.eventType === 'invokeMapInitialize') this.start(message)
    else if (this.started) this.started.receive(message)
    else this.waiting.push(message)
  }

  /** A repeated start takes over the new data and keeps the one map. */
  private start(message: StartMessage): void {
    if (this.started) this.started.restart(message)
    else this.started = new StartedMap(this.elements, this.legend, this.buildingCache, message)
    report({ eventType: 'mapInitialized' })
    for (const waiting of this.waiting.splice(0)) this.started.receive(waiting)
  }
}

class StartedMap {
  private readonly base: BaseMap
  private readonly map: L.Map
  private readonly markers: GroupMarkers
  private readonly position: PositionMarker
  private service!: WebService
  private search: ListingSearch | null = null
  private overlay: Overlay | null = null
  private filter: ListingFilter = {}
  private buildings: BuildingListings[] = []
  private indexes!: PlaceIndexes
  /** Where the app believes the map to stand. */
  private knownView = ''
  private redrawTimer: number | undefined
  private nextFrame = 0
  private readonly notice: Notice

  constructor(
    private readonly elements: Elements,
    private readonly legend: Legend,
    private readonly buildingCache: BuildingCache,
    private data: StartMessage,
  ) {
    this.notice = new Notice(elements.notice, () => this.retryWhatFailed())
    allowOnly({ service: data.DOMIVERA_API_URL, pictures: data.tileUrl })
    this.base = createBaseMap(elements.map, {
      tileUrl: data.tileUrl,
      onUserMove: () => this.reportView(),
      onLongPress: (spot) => report({ eventType: 'showStreetView', mapState: this.mapState(spot) }),
    })
    this.map = this.base.map
    this.showStoredView()
    this.markers = new GroupMarkers(this.map, (group) => this.open(group))
    this.position = new PositionMarker(this.map)
    this.map.on('moveend', () => {
      this.drawNextFrame()
      this.retryWhatFailed()
    })
    window.addEventListener('online', () => this.retryWhatFailed())
    this.useData()
  }

  restart(data: StartMessage): void {
    if (data.currentCity.id !== this.data.currentCity.id) this.hideOverlay()
    // The buildings' names are in the former language.
    if (data.locale !== this.data.locale) this.buildingCache.clear()
    this.data = data
    // Otherwise the start would undo a move that is still under way.
    if (JSON.stringify(this.storedView) !== this.knownView) this.showStoredView()
    this.useData()
  }

  receive(message: MapMessage): void {
    switch (message.eventType) {
      case 'changeFilter':
        return this.changeFilter(message.listings_search)
      case 'setGeoMarker':
        return this.position.show(message.coordinates)
      case 'removeGeoMarker':
        return this.position.remove()
      case 'switchBaseLayer':
        return this.base.showLayer(message.target)
      case 'mapOverlayAction':
        return message.action === 'show' ? this.showOverlay(message) : this.hideOverlay()
    }
  }

  private get storedView(): MapState {
    const { lastZoom, lastLatitude, lastLongitude } = this.data.mapSessionData
    return { lastZoom, coordinates: { latitude: lastLatitude, longitude: lastLongitude } }
  }

  private showStoredView(): void {
    const { lastZoom, coordinates } = this.storedView
    this.knownView = JSON.stringify(this.storedView)
    this.map.setView([coordinates.latitude, coordinates.longitude], lastZoom, { animate: false })
  }

  private useData(): void {
    const { DOMIVERA_API_URL, locale, mapSessionData } = this.data
    document.documentElement.lang = locale
    this.service = new WebService(DOMIVERA_API_URL, locale)
    this.base.showLayer(mapSessionData.lastLayer)
    this.mergePlaces()
    this.draw()
  }

  private changeFilter(filter: ListingFilter): void {
    this.search?.cancel()
    this.filter = filter
    this.notice.hide()
    const search = new ListingSearch(this.service, this.data.currentCity.id, filter, this.buildingCache, {
      onProgress: () => this.redrawSoon(),
      onFailure: (error) => this.showFailure(error),
    })
    this.search = search
    void search.load()
  }

  /** Pages arrive in quick succession; one redraw serves several. */
  private redrawSoon(): void {
    this.redrawTimer ??= window.setTimeout(() => {
      this.redrawTimer = undefined
      if (!this.search) return
      // The former listings stay until the first of the new ones are there, or have failed to come.
      if (this.search.totalCount !== null || !this.search.isLoading) {
        this.buildings = this.search.byBuilding()
        this.mergePlaces()
        this.draw()
      }
      this.showCount(this.search)
    }, REDRAW_PAUSE_MS)
  }

  private showCount({ totalCount, isLoading }: ListingSearch): void {
    const { count } = this.elements
    const { translations, locale } = this.data
    if (totalCount !== null) count.textContent = countText(totalCount, this.filter, translations, locale)
    else if (!isLoading) count.textContent = ''
    count.hidden = totalCount === null && !isLoading
    count.classList.toggle('loading', isLoading)
  }

  /** The map's own pictures come first: both at once would hold up the frame that ends a zoom. */
  private drawNextFrame(): void {
    window.cancelAnimationFrame(this.nextFrame)
    this.nextFrame = window.requestAnimationFrame(() => {
      this.nextFrame = window.requestAnimationFrame(() => this.draw())
    })
  }

  private draw(): void {
    const zoom = Math.round(this.map.getZoom())
    const level = levelAt(zoom, this.data.showRegionsLayer)
    const inView = this.map.getBounds()
    const wider = inView.pad(0.4)
    const bounds: Bounds = [wider.getWest(), wider.getSouth(), wider.getEast(), wider.getNorth()]
    const groups = this.indexes.at(zoom).groupsIn(bounds)
    const { locale, currentCity } = this.data
    const prices = this.data.prices ?? { currency: currentCity.currency_code || 'HKD', rate: 1 }
    this.markers.draw(groups, { level, zoom, locale, prices })

    const shown = groups.filter(({ latitude, longitude }) => inView.contains([latitude, longitude]))
    const listingsCount = shown.reduce((sum, group) => sum + group.count, 0)
    report({ eventType: 'updateDisplayedListingsCount', listingsCount })
    // While pages still arrive, all would have to be merged again.
    if (!this.search?.isLoading) this.indexes.prepareAround(zoom)
  }

  private mergePlaces(): void {
    const { cityNeighbourhoods, cityTerritories, showRegionsLayer } = this.data
    this.indexes?.stop()
    this.indexes = new PlaceIndexes(this.buildings, {
      neighbourhoods: cityNeighbourhoods,
      territories: cityTerritories,
      showRegions: showRegionsLayer,
    })
  }

  /** Zooms into a group; one building, or what no zoom can part, opens as a list. */
  private open(group: Group): void {
    // A glide still under way would report a move, and with it an empty pick, after this one.
    this.map.stop()
    const members = group.places.flatMap((place) => place.members)
    const bounds = L.latLngBounds(members.map(({ building }) => [building.latitude, building.longitude]))
    const isOneSpot = bounds.getSouthWest().equals(bounds.getNorthEast())
    const zoom = this.map.getZoom()
    if (isOneSpot || zoom >= MAX_ZOOM) {
      const listingIds = members.flatMap((member) => member.listingIds)
      report({ eventType: 'showListOfListings', listingIds, mapState: this.mapState() })
      return
    }
    const fittingZoom = this.map.getBoundsZoom(bounds, false, L.point(140, 220))
    this.map.setView(bounds.getCenter(), Math.min(MAX_ZOOM, Math.max(zoom + 1, fittingZoom)))
  }

  private showOverlay(message: ShowOverlayMessage): void {
    this.hideOverlay()
    this.overlay = new Overlay(this.map, this.service, this.legend, message, (error) => this.showFailure(error))
    this.elements.map.classList.add('overlaid')
    void this.overlay.load()
  }

  private hideOverlay(): void {
    this.overlay?.remove()
    this.overlay = null
    this.elements.map.classList.remove('overlaid')
  }

  private showFailure(error: unknown): void {
    if (!(error instanceof RequestFailed)) reportError(error)
    const { network_error = '', try_again = '', retry = '' } = this.data.translations
    this.notice.show(navigator.onLine ? try_again : network_error, retry)
  }

  private retryWhatFailed(): void {
    this.notice.hide()
    void this.search?.load()
    void this.overlay?.load()
  }

  /** An empty pick opens nothing; it only lets the app remember where the map stands. */
  private reportView(): void {
    const mapState = this.mapState()
    const view = JSON.stringify(mapState)
    if (view === this.knownView) return
    this.knownView = view
    report({ eventType: 'showListOfListings', listingIds: [], mapState })
  }

  private mapState(spot?: Coordinates): MapState {
    const { lat, lng } = this.map.getCenter().wrap()
    return { lastZoom: this.map.getZoom(), coordinates: spot ?? { latitude: lat, longitude: lng } }
  }
}
