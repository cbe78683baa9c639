/*
 * Joins the app, the map and the listing finder. MapPage holds messages back until the start
 * message arrives, then passes them to the one StartedMap. That turns filters and map moves into
 * orders for the finder, and draws the groups, count and failures it hears back. The finder
 * answers later, so news is checked against the present search number or zoom before it is used.
 * Moves by the user are reported to the app, with knownView keeping track of what the app already
 * knows.
 */
import * as L from 'leaflet'
import { allowOnly, resolved } from './addresses'
import { report, reportError } from './appHost'
import { type BaseMap, createBaseMap } from './baseMap'
import { countText } from './countText'
import { GroupMarkers } from './groupMarkers'
import type { FinderNews, FinderOrder } from './listingFinder'
import type { Coordinates, ListingFilter, MapMessage, MapState, ShowOverlayMessage, StartMessage } from './messages'
import { Notice } from './notice'
import { Legend } from './overlays/legend'
import { Overlay } from './overlays/overlay'
import { type Bounds, type Group, levelAt, MAX_ZOOM } from './places'
import { PositionMarker } from './positionMarker'
import { startFinder } from './startFinder'
import { RequestFailed, WebService } from './webService'

interface Elements {
  map: HTMLElement
  count: HTMLElement
  notice: HTMLElement
  legend: HTMLElement
}

/** Everything on the page, driven by the app's messages. */
export class MapPage {
  /**
   * Messages that came before the start, in their order of arrival.
   */
  private readonly waiting: MapMessage[] = []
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
    else this.started = new StartedMap(this.elements, this.legend, message)
    report({ eventType: 'mapInitialized' })
    // splice(0) empties the list while handing it over, so a repeated start does not replay old
    // messages.
    for (const waiting of this.waiting.splice(0)) this.started.receive(waiting)
  }
}

class StartedMap {
  private readonly base: BaseMap
  private readonly map: L.Map
  private readonly markers: GroupMarkers
  private readonly position: PositionMarker
  private service!: WebService
  /** Takes orders only once the page may call the service. */
  private readonly find: (order: FinderOrder) => void
  /**
   * Number of the latest search; news that bears another number is out of date.
   */
  private searches = 0
  private overlay: Overlay | null = null
  private filter: ListingFilter = {}
  /** Where the app believes the map to stand. */
  private knownView = ''
  private nextFrame = 0
  private readonly notice: Notice

  constructor(
    private readonly elements: Elements,
    private readonly legend: Legend,
    private data: StartMessage,
  ) {
    this.notice = new Notice(elements.notice, () => this.retryWhatFailed())
    allowOnly({ service: data.DOMIVERA_API_URL, pictures: data.tileUrl })
    this.find = startFinder((news) => this.hear(news))
    this.base = createBaseMap(elements.map, {
      tileUrl: data.tileUrl,
      onUserMove: () => this.reportView(),
      onLongPress: (spot) => report({ eventType: 'showStreetView', mapState: this.mapState(spot) }),
    })
    this.map = this.base.map
    // Done before the 'moveend' listener is added, so that this first placing does not set off a
    // lookup; useData() asks for the groups itself.
    this.showStoredView()
    this.markers = new GroupMarkers(this.map, (group) => this.open(group))
    this.position = new PositionMarker(this.map)
    // Every finished move is also a chance to retry. That costs nothing when all is loaded, since
    // both the search and the overlay then return at once.
    this.map.on('moveend', () => {
      this.lookNextFrame()
      this.retryWhatFailed()
    })
    window.addEventListener('online', () => this.retryWhatFailed())
    this.useData()
  }

  restart(data: StartMessage): void {
    // Must be compared before the new data replaces the old. An overlay belongs to its city, so it
    // goes when the city changes.
    if (data.currentCity.id !== this.data.currentCity.id) this.hideOverlay()
    // From here on storedView reads the new data, which the next comparison relies on.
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

  /**
   * Has the same keys in the same order as mapState(), because the two are compared as JSON text.
   */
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
    const { DOMIVERA_API_URL, locale, mapSessionData, cityNeighbourhoods, cityTerritories, showRegionsLayer } =
      this.data
    document.documentElement.lang = locale
    this.service = new WebService(resolved(DOMIVERA_API_URL), locale)
    this.base.showLayer(mapSessionData.lastLayer)
    this.look()
    const geography = {
      neighbourhoods: cityNeighbourhoods,
      territories: cityTerritories,
      showRegions: showRegionsLayer,
    }
    // Sent after the view: the finder answers this order for the view it was last given, which on
    // a restart would otherwise be the former one.
    this.find({ type: 'group', geography })
  }

  private changeFilter(filter: ListingFilter): void {
    this.filter = filter
    this.notice.hide()
    const { DOMIVERA_API_URL, locale, currentCity } = this.data
    const serviceUrl = resolved(DOMIVERA_API_URL).href
    // The number goes up before the order leaves. If search 3 is still running, this one is 4, and
    // whatever is yet to come from 3 is dropped in hear().
    this.find({ type: 'search', search: ++this.searches, serviceUrl, locale, cityId: currentCity.id, filter })
  }

  private hear(news: FinderNews): void {
    // Groups carry no search number; draw() checks their zoom instead.
    if (news.type === 'groups') return this.draw(news)
    if (news.search !== this.searches) return
    if (news.type === 'progress') return this.showCount(news)
    // A failed request is only shown to the user; any other error is also reported to the app.
    if (!news.isExpected) reportError(news.error)
    this.showFailure()
  }

  private showCount({ totalCount, isLoading }: Extract<FinderNews, { type: 'progress' }>): void {
    const { count } = this.elements
    const { translations, locale } = this.data
    // While a new search has no total yet, the former text stays and is marked as loading. If the
    // search ends without a total, the text is emptied and hidden.
    if (totalCount !== null) count.textContent = countText(totalCount, this.filter, translations, locale)
    else if (!isLoading) count.textContent = ''
    count.hidden = totalCount === null && !isLoading
    count.classList.toggle('loading', isLoading)
  }

  /** The map's own pictures come first: both at once would hold up the frame that ends a zoom. */
  private lookNextFrame(): void {
    // nextFrame holds whichever of the two nested frames is pending, so a new move cancels the
    // lookup at either stage.
    window.cancelAnimationFrame(this.nextFrame)
    this.nextFrame = window.requestAnimationFrame(() => {
      this.nextFrame = window.requestAnimationFrame(() => this.look())
    })
  }

  private get zoom(): number {
    // The map can stand between two levels, while groups are made for whole ones: 14.6 asks for
    // 15.
    return Math.round(this.map.getZoom())
  }

  /** Asks what is to be shown where the map stands. */
  private look(): void {
    // Adds 40% of the view's size on each side, so a view 0.10 degrees wide asks for 0.18. After a
    // short drag the markers are already there.
    const wider = this.map.getBounds().pad(0.4)
    const bounds: Bounds = [wider.getWest(), wider.getSouth(), wider.getEast(), wider.getNorth()]
    this.find({ type: 'show', zoom: this.zoom, bounds })
  }

  private draw({ zoom, groups }: Extract<FinderNews, { type: 'groups' }>): void {
    // The map has moved on, and asks again.
    if (zoom !== this.zoom) return
    const level = levelAt(zoom, this.data.showRegionsLayer)
    const { locale, currentCity } = this.data
    // Without prices from the app, amounts stay in the city's own currency at rate 1; a city with
    // no currency code falls back to HKD.
    const prices = this.data.prices ?? { currency: currentCity.currency_code || 'HKD', rate: 1 }
    this.markers.draw(groups, { level, zoom, locale, prices })

    // The groups cover the wider bounds asked for in look(), so those outside the visible map must
    // not be counted.
    const inView = this.map.getBounds()
    const shown = groups.filter(({ latitude, longitude }) => inView.contains([latitude, longitude]))
    const listingsCount = shown.reduce((sum, group) => sum + group.count, 0)
    report({ eventType: 'updateDisplayedListingsCount', listingsCount })
  }

  /** Zooms into a group; one building, or what no zoom can part, opens as a list. */
  private open(group: Group): void {
    // A glide still under way would report a move, and with it an empty pick, after this one.
    this.map.stop()
    const { listingIds } = group
    if (listingIds) return report({ eventType: 'showListOfListings', listingIds, mapState: this.mapState() })
    const [west, south, east, north] = group.bounds
    const bounds = L.latLngBounds([south, west], [north, east])
    const zoom = this.map.getZoom()
    // The group has to fit the map less 140 pixels of width and 220 of height.
    const fittingZoom = this.map.getBoundsZoom(bounds, false, L.point(140, 220))
    // Goes in by at least one level, up to MAX_ZOOM. From zoom 12, a group that fits at 11 leads
    // to 13, and one that fits at 16 leads to 16.
    this.map.setView(bounds.getCenter(), Math.min(MAX_ZOOM, Math.max(zoom + 1, fittingZoom)))
  }

  private showOverlay(message: ShowOverlayMessage): void {
    // The former overlay must go first: both use the one legend, and removing it later would close
    // the new one's card.
    this.hideOverlay()
    this.overlay = new Overlay(this.map, this.service, this.legend, message, (error) => {
      if (!(error instanceof RequestFailed)) reportError(error)
      this.showFailure()
    })
    this.elements.map.classList.add('overlaid')
    void this.overlay.load()
  }

  private hideOverlay(): void {
    this.overlay?.remove()
    this.overlay = null
    this.elements.map.classList.remove('overlaid')
  }

  private showFailure(): void {
    // A text the app did not send becomes empty rather than "undefined".
    const { network_error = '', try_again = '', retry = '' } = this.data.translations
    this.notice.show(navigator.onLine ? try_again : network_error, retry)
  }

  private retryWhatFailed(): void {
    this.notice.hide()
    this.find({ type: 'retry' })
    void this.overlay?.load()
  }

  /** An empty pick opens nothing; it only lets the app remember where the map stands. */
  private reportView(): void {
    const mapState = this.mapState()
    const view = JSON.stringify(mapState)
    if (view === this.knownView) return
    // When the app sends this view back with a repeated start, restart() recognises it and leaves
    // the map where it is.
    this.knownView = view
    report({ eventType: 'showListOfListings', listingIds: [], mapState })
  }

  private mapState(spot?: Coordinates): MapState {
    // After a pan around the world the longitude can lie beyond 180; wrap() turns 474 into 114.
    const { lat, lng } = this.map.getCenter().wrap()
    return { lastZoom: this.map.getZoom(), coordinates: spot ?? { latitude: lat, longitude: lng } }
  }
}
