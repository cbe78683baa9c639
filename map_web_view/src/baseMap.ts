import * as L from 'leaflet'
import type { BaseLayer, Coordinates } from './messages'
import { MAX_ZOOM, MIN_ZOOM } from './places'

const LONG_PRESS_MS = 600
const LONG_PRESS_SLACK = 10

interface BaseMapOptions {
  tileUrl: string | undefined
  /** Takes no input. */
  isFixed?: boolean
  /** The user, not the program, moved the map. */
  onUserMove(): void
  onLongPress(spot: Coordinates): void
}

export interface BaseMap {
  map: L.Map
  showLayer(layer: BaseLayer): void
}

export function createBaseMap(
  container: HTMLElement,
  { tileUrl, isFixed = false, onUserMove, onLongPress }: BaseMapOptions,
): BaseMap {
  const map = L.map(container, {
    zoomControl: false,
    attributionControl: false,
    // Pictures that fade in have all of the page styled anew in every frame.
    fadeAnimation: false,
    minZoom: MIN_ZOOM,
    maxZoom: MAX_ZOOM,
    tapHold: false,
    dragging: !isFixed,
    touchZoom: !isFixed,
    scrollWheelZoom: !isFixed,
    doubleClickZoom: !isFixed,
    boxZoom: !isFixed,
    keyboard: !isFixed,
    renderer: L.canvas({ tolerance: 8, padding: 0.3 }),
  })
  watchUserMoves(map, onUserMove)
  if (!isFixed) watchLongPress(map, onLongPress)

  let tiles: L.TileLayer | null = null
  let shown: BaseLayer | null = null
  return {
    map,
    showLayer(layer) {
      if (!tileUrl || layer === shown) return
      shown = layer
      tiles?.remove()
      // Leaflet fills {layer} in the address from the option of that name: "road" or "satellite".
      const options = {
        layer: layer.replace('_view', ''),
        maxZoom: MAX_ZOOM,
        keepBuffer: 3,
        updateWhenZooming: false,
      } as L.TileLayerOptions
      tiles = L.tileLayer(tileUrl, options).addTo(map)
      container.dataset.layer = layer
    },
  }
}

/** A move counts as the user's when a finger, wheel or key began it, not a new size of the page. */
function watchUserMoves(map: L.Map, onUserMove: () => void): void {
  let isUserMove = false
  const container = map.getContainer()
  for (const type of ['pointerdown', 'touchstart', 'wheel', 'keydown']) {
    container.addEventListener(type, () => (isUserMove = true), { capture: true, passive: true })
  }
  new ResizeObserver(() => {
    isUserMove = false
    map.invalidateSize({ pan: false })
  }).observe(container)
  map.on('moveend', () => {
    if (isUserMove) onUserMove()
  })
}

function watchLongPress(map: L.Map, onLongPress: (spot: Coordinates) => void): void {
  const container = map.getContainer()
  const pressAt = (event: MouseEvent) => {
    const { lat, lng } = map.mouseEventToLatLng(event).wrap()
    onLongPress({ latitude: lat, longitude: lng })
  }
  const fingers = new Map<number, PointerEvent>()
  let timer: number | undefined
  const giveUp = () => window.clearTimeout(timer)

  container.addEventListener('pointerdown', (event) => {
    if (event.pointerType === 'mouse') return
    fingers.set(event.pointerId, event)
    giveUp()
    if (fingers.size === 1) timer = window.setTimeout(() => pressAt(event), LONG_PRESS_MS)
  })
  container.addEventListener('pointermove', (event) => {
    const start = fingers.get(event.pointerId)
    if (start && Math.hypot(event.clientX - start.clientX, event.clientY - start.clientY) > LONG_PRESS_SLACK) giveUp()
  })
  for (const type of ['pointerup', 'pointercancel'] as const) {
    window.addEventListener(type, (event) => {
      fingers.delete(event.pointerId)
      giveUp()
    })
  }
  // Mice press long with the right button; a finger's own context menu would come on top of the timer.
  let lastPointer = 'mouse'
  container.addEventListener('pointerdown', (event) => (lastPointer = event.pointerType), { capture: true })
  container.addEventListener('contextmenu', (event) => {
    event.preventDefault()
    if (lastPointer === 'mouse') pressAt(event)
  })
}
