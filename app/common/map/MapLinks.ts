import { AppConfig } from '../../core/config/AppConfig'
import { getLocale } from '../../core/i18n'
import { openLink } from '../links/openLink'

export interface StaticMapOptions {
  latitude?: number | string | null
  longitude?: number | string | null
  /** In display points. */
  width?: number
  height?: number
  /** "width,height", sent as it is. */
  size?: string
  zoom?: number
  no_markers?: boolean
}

const GOOGLE_MAPS_URL = 'https://www.google.com/maps'
const WIDEST = 650
const HIGHEST = 450
const USUAL_ZOOM = 16
const CLOSEST_ZOOM = 17

/** The largest picture the service draws, in the given proportions. */
function sizeText(width?: number, height?: number): string | undefined {
  if (!Number.isFinite(width) || !Number.isFinite(height)) return undefined
  let [w, h] = [Math.ceil(width!), Math.ceil(height!)]
  if (w > WIDEST) [w, h] = [WIDEST, Math.floor((height! * WIDEST) / width!)]
  if (h > HIGHEST) [w, h] = [Math.floor((width! * HIGHEST) / height!), HIGHEST]
  return `${w},${h}`
}

/** The address of a map picture; null without a position or a size. The options keep the size and zoom asked for. */
function generate_static_map_url(options: StaticMapOptions): string | null {
  const { latitude, longitude, width, height, zoom, no_markers } = options
  const size = options.size ?? sizeText(width, height)
  if (size === undefined || latitude == null || longitude == null) return null
  options.size = size
  options.zoom = Number.isFinite(zoom) ? Math.min(zoom!, CLOSEST_ZOOM) : USUAL_ZOOM
  const position = `${longitude},${latitude}`
  const query = new URLSearchParams({
    lang: getLocale(),
    ll: position,
    z: String(options.zoom),
    l: 'map',
    size,
    ...(no_markers ? {} : { pt: `${position},home` }),
  })
  return `${AppConfig.STATIC_MAPS_URL}/1.x/?${query}`
}

/** Google Maps can't be reached from mainland China; there the phone's own map application opens. */
const openMap = (latitude: number, longitude: number, googlePath: string) =>
  void openLink(
    AppConfig.vars.deviceLocationCountryCode === 'CN' ? `geo:${latitude},${longitude}` : GOOGLE_MAPS_URL + googlePath,
  )

export const MapLinks = {
  generate_static_map_url,

  open_map_view: (query: string, latitude: number, longitude: number) =>
    openMap(latitude, longitude, `/search/?api=1&query=${encodeURIComponent(query)}`),

  open_street_view: (latitude: number, longitude: number) =>
    openMap(latitude, longitude, `/@?api=1&map_action=pano&viewpoint=${latitude}%2C${longitude}`),

  open_directions: (latitude: number, longitude: number) =>
    openMap(latitude, longitude, `/dir/?api=1&destination=${latitude}%2C${longitude}`),
}
