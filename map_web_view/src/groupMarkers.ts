/*
 * Turns groups of listings into Leaflet markers and updates them with as little work as possible.
 * Each draw works out how every group should look and joins that look with the group's key.
 * Markers whose joined key is unchanged are kept, the rest are removed, and new ones are created
 * over several frames. A new draw cancels the frame still waiting from the last one, so both share
 * the markers map and nextFrame.
 */
import { sortBy } from 'es-toolkit'
import * as L from 'leaflet'
import { captionsWithRoom } from './captions'
import type { Locale } from './messages'
import { number, shortPrice } from './numbers'
import type { Group, Level } from './places'
import { WORDS } from './words'

const PRICES_FROM_ZOOM = 16
/**
 * A frame lasts about 16 ms at 60 Hz, so this leaves most of it to moving and painting the map.
 */
const MS_PER_FRAME = 4

interface MarkerStyle {
  level: Level
  zoom: number
  locale: Locale
  prices: { currency: string; rate: number }
}

/** Keeps the markers on the map in step with the groups in view, touching only what changed. */
export class GroupMarkers {
  private readonly layer: L.LayerGroup
  private nextFrame = 0
  /**
   * The key holds the group's key and its look as JSON, so a changed count, caption or price leads
   * to a new marker.
   */
  private markers = new Map<string, { marker: L.Marker; group: Group }>()

  constructor(
    private readonly map: L.Map,
    private readonly onTap: (group: Group) => void,
  ) {
    this.layer = L.layerGroup().addTo(map)
  }

  draw(groups: Group[], style: MarkerStyle): void {
    // Must come first: a batch left over from the former draw would add markers of groups that are
    // no longer wanted.
    window.cancelAnimationFrame(this.nextFrame)
    const previous = this.markers
    this.markers = new Map()
    const named = this.groupsWithRoomForName(groups, style)
    const added: NewMarker[] = []
    for (const group of groups) {
      const look = lookOf(group, style, named.has(group))
      const key = JSON.stringify([group.key, look])
      const kept = previous.get(key)
      // What is still in previous after the loop has no place in the new view and is removed
      // below.
      previous.delete(key)
      // The marker stays but gets the new group, so that a tap hands over current data.
      if (kept) this.markers.set(key, { ...kept, group })
      else added.push({ key, group, look })
    }
    for (const { marker } of previous.values()) marker.remove()
    const { lat, lng } = this.map.getCenter()
    this.add(sortBy(added, [({ group }) => Math.hypot(group.latitude - lat, group.longitude - lng)]))
  }

  /** From the middle outwards, as many in each frame as the phone can bear: a hundred at once would hold up the map. */
  private add(waiting: NewMarker[]): void {
    const end = performance.now() + MS_PER_FRAME
    let added = 0
    // At least one marker is made per frame even when time is short, so the queue always gets
    // shorter.
    while (added < waiting.length && (added === 0 || performance.now() < end)) {
      const { key, group, look } = waiting[added++]!
      this.markers.set(key, { marker: this.createMarker(key, group, look), group })
    }
    const others = waiting.slice(added)
    if (others.length) this.nextFrame = window.requestAnimationFrame(() => this.add(others))
  }

  private groupsWithRoomForName(groups: Group[], { level, zoom }: MarkerStyle): Set<Group> {
    if (level === 'building') return new Set()
    const captions = groups.map((group) => {
      // Measured at the zoom being drawn, since the room between two names in pixels doubles with
      // each zoom level.
      const { x, y } = this.map.project([group.latitude, group.longitude], zoom)
      return { x, y, name: group.name, group }
    })
    return new Set([...captionsWithRoom(captions)].map(({ group }) => group))
  }

  private createMarker(key: string, group: Group, look: Look): L.Marker {
    // What fades in is styled anew in every frame, so nothing out of view does.
    const isInView = this.map.getBounds().pad(0.1).contains([group.latitude, group.longitude])
    const className = isInView ? 'place appearing' : 'place'
    // With no size, the icon's corner lies exactly on the coordinates, and the styles decide how
    // the bubble sits around it.
    const icon = L.divIcon({ html: elementOf(look), className, iconSize: [0, 0] })
    const marker = L.marker([group.latitude, group.longitude], { icon, riseOnHover: true })
    // The element exists only once the marker is on the map, so the label has to wait for this
    // event, and the listener must precede addTo.
    marker.on('add', () => marker.getElement()?.setAttribute('aria-label', look.label))
    marker.on('click', () => {
      // Looked up at the time of the tap, because a later draw may have replaced the group this
      // marker was created with.
      const current = this.markers.get(key)
      if (current) this.onTap(current.group)
    })
    return marker.addTo(this.layer)
  }
}

interface NewMarker {
  key: string
  group: Group
  look: Look
}

/**
 * All of this goes into the marker's key, so a field added here also decides when a marker is made
 * anew.
 */
interface Look {
  kind: 'area' | 'building'
  size: 'small' | 'medium' | 'large'
  count: string
  caption: string
  price: string
  label: string
}

/**
 * 99 listings make a small bubble, 100 a medium one and 1000 a large one.
 */
function lookOf(group: Group, { level, zoom, locale, prices }: MarkerStyle, hasCaption: boolean): Look {
  const { name } = group
  const count = number(group.count, locale)
  return {
    kind: level === 'building' ? 'building' : 'area',
    size: group.count >= 1000 ? 'large' : group.count >= 100 ? 'medium' : 'small',
    count,
    caption: hasCaption ? name : '',
    price: level === 'building' && zoom >= PRICES_FROM_ZOOM ? priceOf(group, locale, prices) : '',
    label: [name, `${count} ${WORDS[locale].listings}`].filter(Boolean).join(', '),
  }
}

function priceOf({ lowestPrice, highestPrice }: Group, locale: Locale, { currency, rate }: MarkerStyle['prices']) {
  // A lowest price of 15000 and a rate of 0.1 give the short form of 1500, with a plus if the
  // highest price differs.
  if (lowestPrice === null) return ''
  return shortPrice(lowestPrice * rate, locale, currency) + (highestPrice === lowestPrice ? '' : '+')
}

function elementOf({ kind, size, count, caption, price }: Look): HTMLElement {
  const element = document.createElement('div')
  element.className = `bubble ${kind} ${size}${price ? ' priced' : ''}`
  element.append(part('count', count))
  if (price) element.append(part('price', price))
  if (caption) element.append(part('caption', caption))
  return element
}

function part(className: string, text: string): HTMLElement {
  const element = document.createElement('span')
  element.className = className
  // Set as text, so characters such as "<" in a name are shown and not read as markup.
  element.textContent = text
  return element
}
