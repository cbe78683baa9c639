import { sortBy } from 'es-toolkit'
import * as L from 'leaflet'
import { captionsWithRoom } from './captions'
import type { Locale } from './messages'
import { number, shortPrice } from './numbers'
import type { Group, Level, Place } from './places'
import { WORDS } from './words'

const PRICES_FROM_ZOOM = 16
const MARKERS_PER_FRAME = 20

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
  private markers = new Map<string, { marker: L.Marker; group: Group }>()

  constructor(
    private readonly map: L.Map,
    private readonly onTap: (group: Group) => void,
  ) {
    this.layer = L.layerGroup().addTo(map)
  }

  draw(groups: Group[], style: MarkerStyle): void {
    window.cancelAnimationFrame(this.nextFrame)
    const previous = this.markers
    this.markers = new Map()
    const named = this.groupsWithRoomForName(groups, style)
    const added: NewMarker[] = []
    for (const group of groups) {
      const look = lookOf(group, style, named.has(group))
      const key = JSON.stringify([group.key, look])
      const kept = previous.get(key)
      previous.delete(key)
      if (kept) this.markers.set(key, { ...kept, group })
      else added.push({ key, group, look })
    }
    for (const { marker } of previous.values()) marker.remove()
    const { lat, lng } = this.map.getCenter()
    this.add(sortBy(added, [({ group }) => Math.hypot(group.latitude - lat, group.longitude - lng)]))
  }

  /** From the middle outwards, some in each frame: a hundred at once would hold up the map. */
  private add(waiting: NewMarker[]): void {
    for (const { key, group, look } of waiting.slice(0, MARKERS_PER_FRAME)) {
      this.markers.set(key, { marker: this.createMarker(key, group, look), group })
    }
    const others = waiting.slice(MARKERS_PER_FRAME)
    if (others.length) this.nextFrame = window.requestAnimationFrame(() => this.add(others))
  }

  private groupsWithRoomForName(groups: Group[], { level, zoom }: MarkerStyle): Set<Group> {
    if (level === 'building') return new Set()
    const captions = groups.map((group) => {
      const { x, y } = this.map.project([group.latitude, group.longitude], zoom)
      return { x, y, name: nameOf(group), group }
    })
    return new Set([...captionsWithRoom(captions)].map(({ group }) => group))
  }

  private createMarker(key: string, group: Group, look: Look): L.Marker {
    const icon = L.divIcon({ html: elementOf(look), className: 'place', iconSize: [0, 0] })
    const marker = L.marker([group.latitude, group.longitude], { icon, riseOnHover: true })
    marker.on('add', () => marker.getElement()?.setAttribute('aria-label', look.label))
    marker.on('click', () => {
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

interface Look {
  kind: 'area' | 'building'
  size: 'small' | 'medium' | 'large'
  count: string
  caption: string
  price: string
  label: string
}

function lookOf(group: Group, { level, zoom, locale, prices }: MarkerStyle, hasCaption: boolean): Look {
  const alone = group.places.length === 1 ? group.places[0] : undefined
  const name = nameOf(group)
  const count = number(group.count, locale)
  return {
    kind: level === 'building' ? 'building' : 'area',
    size: group.count >= 1000 ? 'large' : group.count >= 100 ? 'medium' : 'small',
    count,
    caption: hasCaption ? name : '',
    price: level === 'building' && alone && zoom >= PRICES_FROM_ZOOM ? priceOf(alone, locale, prices) : '',
    label: [name, `${count} ${WORDS[locale].listings}`].filter(Boolean).join(', '),
  }
}

/** A merged group has no name of its own. */
const nameOf = ({ places: [place, ...others] }: Group) => (place && others.length === 0 ? place.name : '')

function priceOf({ members: [listings] }: Place, locale: Locale, { currency, rate }: MarkerStyle['prices']): string {
  if (!listings || listings.lowestPrice === null) return ''
  const { lowestPrice, highestPrice } = listings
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
  element.textContent = text
  return element
}
