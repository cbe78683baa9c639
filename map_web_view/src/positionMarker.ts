/*
 * Keeps a single marker at the latest valid position. Whether that marker exists also tells if the
 * view was already moved, so showing a position after a removal moves the map again.
 */
import * as L from 'leaflet'
import type { Coordinates } from './messages'

const FIRST_ZOOM = 15

/** "You are here": the map goes there once, then leaves the view to the user. */
export class PositionMarker {
  private marker: L.Marker | null = null

  constructor(private readonly map: L.Map) {}

  show({ latitude, longitude }: Coordinates): void {
    if (!Number.isFinite(latitude) || !Number.isFinite(longitude)) return
    if (this.marker) {
      this.marker.setLatLng([latitude, longitude])
      return
    }
    const icon = L.divIcon({ className: 'position', iconSize: [18, 18] })
    this.marker = L.marker([latitude, longitude], { icon, interactive: false, keyboard: false, zIndexOffset: 1000 })
    this.marker.addTo(this.map)
    // Zooms in to 15 at least but never out: a map at 17 stays there.
    this.map.setView([latitude, longitude], Math.max(this.map.getZoom(), FIRST_ZOOM))
  }

  remove(): void {
    this.marker?.remove()
    this.marker = null
  }
}
