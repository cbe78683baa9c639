/*
 * Draws a region with its pins, outlines and circle on a map that is created by the first message
 * and kept for later ones. Each message replaces the marks, while the view is fitted only when the
 * region changes or the container is resized before the user has moved the map. What the user does
 * goes back to the app as reports.
 */
import * as L from 'leaflet'
import pinPicture from '../../app/assets/images/detail_pin.svg'
import { allowOnly } from './addresses'
import { report } from './appHost'
import { type BaseMap, createBaseMap } from './baseMap'
import type { Coordinates, ShowRegionMessage } from './messages'

const OUTLINE: L.PathOptions = { color: '#257cd4', weight: 2, fillColor: '#257cd4', fillOpacity: 0.1 }

const point = ({ latitude, longitude }: Coordinates) => L.latLng(latitude, longitude)

/** One region with what is marked in it; the whole page where the app shows a map without a search. */
export class SmallMap {
  private base: BaseMap | null = null
  private readonly marks = L.layerGroup()
  private shown: ShowRegionMessage | null = null
  private isMoved = false

  constructor(private readonly container: HTMLElement) {}

  show(message: ShowRegionMessage): void {
    const before = this.shown
    this.shown = message
    // Must come before the region and the marks, which both need the map.
    this.base ??= this.create(message)
    // The user's own moves stand until another region is asked for.
    if (JSON.stringify(before?.region) !== JSON.stringify(message.region)) this.showRegion()
    this.draw(message)
    report({ eventType: 'mapInitialized' })
  }

  private create({ tileUrl, isFixed }: ShowRegionMessage): BaseMap {
    allowOnly({ pictures: tileUrl })
    const base = createBaseMap(this.container, {
      tileUrl,
      isFixed,
      onUserMove: () => (this.isMoved = true),
      onLongPress: (coordinates) => report({ eventType: 'spotHeld', coordinates }),
    })
    base.showLayer('road_view')
    // A new size changes what fits, so the region is fitted again, but not once the user has
    // chosen a view.
    base.map.on('resize', () => {
      if (!this.isMoved) this.showRegion()
    })
    this.marks.addTo(base.map)
    return base
  }

  private showRegion(): void {
    const { region, padding } = this.shown!
    const { latitude, longitude, latitudeDelta, longitudeDelta } = region
    // The deltas are full spans: latitude 22.3 with a delta of 0.2 reaches from 22.2 to 22.4.
    const corner = (side: 1 | -1) =>
      L.latLng(latitude + (side * latitudeDelta) / 2, longitude + (side * longitudeDelta) / 2)
    // The fitted view counts as untouched, so later resizes may fit it again.
    this.isMoved = false
    this.base!.map.fitBounds(L.latLngBounds(corner(-1), corner(1)), { padding: [padding, padding], animate: false })
  }

  private draw({ pins, outlines, circle, isFixed, pinLabel }: ShowRegionMessage): void {
    this.marks.clearLayers()
    for (const outline of outlines) {
      // A single point has no outline to draw.
      if (outline.length > 1) L.polygon(outline.map(point), { ...OUTLINE, interactive: false }).addTo(this.marks)
    }
    if (circle) L.circle(point(circle), { ...OUTLINE, radius: circle.radius, interactive: false }).addTo(this.marks)
    // The anchor is the middle of the lower edge, 15 of 30 across and 36 of 36 down, which puts
    // the foot of the pin on the spot.
    const icon = L.icon({ iconUrl: pinPicture, iconSize: [30, 36], iconAnchor: [15, 36], className: 'pin' })
    pins.forEach((pin, index) => {
      const marker = L.marker(point(pin), { icon, interactive: !isFixed, keyboard: !isFixed, alt: pinLabel })
      // The app gets the pin's position in the message's list, so that order must be kept.
      marker.on('click', () => report({ eventType: 'pinPressed', index })).addTo(this.marks)
    })
  }
}
