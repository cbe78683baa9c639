export interface Coordinates {
  latitude: number
  longitude: number
}

export type Locale = 'en' | 'zh-HK' | 'zh-TW' | 'zh-CN'
export type BaseLayer = 'road_view' | 'satellite_view'
export type ListingFilter = Record<string, unknown>

export interface City extends Coordinates {
  id: number
  currency_code?: string | null
}

export interface Neighbourhood extends Coordinates {
  id: number
  name: string
}

export interface Territory {
  id: number
  name: string
  parent_city_region_id?: number | null
  neighbourhoods?: { id: number }[] | null
}

export interface StartMessage {
  eventType: 'invokeMapInitialize'
  filters: ListingFilter
  mapSessionData: { lastZoom: number; lastLayer: BaseLayer; lastLatitude: number; lastLongitude: number }
  DOMIVERA_API_URL: string
  /** Address of the map pictures, with {layer}, {z}, {x} and {y} to fill in. */
  tileUrl?: string
  platformConstants: { IS_TABLET: boolean }
  /** Those of the app's maps, with "try_again" and "retry". */
  translations: Record<string, string>
  locale: Locale
  /** The currency to show prices in, and how much of it one unit of the city's is worth. */
  prices?: { currency: string; rate: number }
  deviceLocationCountryCode: string | null
  currentCity: City
  cityNeighbourhoods: Neighbourhood[]
  cityTerritories: Territory[]
  showRegionsLayer: boolean
}

export type OverlayCode = 'affordability' | 'tracking' | 'affordability_income' | 'census' | 'schools' | 'haunted'

export interface ShowOverlayMessage {
  eventType: 'mapOverlayAction'
  action: 'show'
  overlay_code: OverlayCode
  url: string
  url_boundary?: string
  data?: Record<string, unknown>
  legend_items?: { to?: string; set_income?: string; currency_code?: string }
  /** Heads the legend. */
  title?: string
}

export type MapMessage =
  | { eventType: 'changeFilter'; listings_search: ListingFilter }
  | { eventType: 'setGeoMarker'; coordinates: Coordinates }
  | { eventType: 'removeGeoMarker' }
  | ShowOverlayMessage
  | { eventType: 'mapOverlayAction'; action: 'hide' }
  | { eventType: 'switchBaseLayer'; target: BaseLayer }

export interface Region extends Coordinates {
  latitudeDelta: number
  longitudeDelta: number
}

export interface Circle extends Coordinates {
  /** In metres. */
  radius: number
}

/** In place of a start: shows one region without a search. Sent again, it changes what is shown. */
export interface ShowRegionMessage {
  eventType: 'showRegion'
  tileUrl?: string
  region: Region
  pins: readonly Coordinates[]
  pinLabel: string
  outlines: readonly (readonly Coordinates[])[]
  circle?: Circle
  /** Around the region, in pixels. */
  padding: number
  isFixed: boolean
}

export type AppMessage = StartMessage | MapMessage | ShowRegionMessage

export interface MapState {
  lastZoom: number
  coordinates: Coordinates
}

export type Report =
  | { eventType: 'mapInitialized' }
  | { eventType: 'showListOfListings'; listingIds: number[]; mapState: MapState }
  | { eventType: 'showStreetView'; mapState: MapState }
  | { eventType: 'pinPressed'; index: number }
  | { eventType: 'spotHeld'; coordinates: Coordinates }
  | { eventType: 'updateDisplayedListingsCount'; listingsCount: number }
  | { eventType: 'logWebViewError'; message: string; stack?: string }
