import { throttle } from 'es-toolkit'

import type { Coordinates, MapState } from '../../../map_web_view/src/messages'
import { isPlace } from '../../common/map/isPlace'
import type { City, SearchSectionCode } from '../../core/records'
import { keyValueStore } from '../../platform/keyValueStore'

const USUAL_ZOOM = 11
const STORE_PAUSE_MS = 1000

/** Where the map of a city and section stands, from one visit to the next. */
class MapPosition {
  state: MapState
  readonly store: ReturnType<typeof throttle<() => void>>

  constructor(key: string, { latitude, longitude }: City) {
    const coordinate = keyValueStore.getObject<Coordinates>(`${key}_lastCoordinate`)
    this.state = {
      lastZoom: keyValueStore.getNumber(`${key}_lastZoom`) || USUAL_ZOOM,
      coordinates: isPlace(coordinate) ? coordinate : { latitude, longitude },
    }
    // Unless the user moves the map, the next visit starts in the middle of the city.
    keyValueStore.set(`${key}_lastCoordinate`, { latitude, longitude })
    this.store = throttle(() => {
      keyValueStore.set(`${key}_lastZoom`, this.state.lastZoom)
      keyValueStore.set(`${key}_lastCoordinate`, this.state.coordinates)
    }, STORE_PAUSE_MS)
  }
}

/** The positions of one visit to the map. */
export class MapPositions {
  private readonly positions = new Map<string, MapPosition>()
  private asked: MapPosition | undefined
  private shown: MapPosition | undefined

  /** Where the map is to start; a repeated start finds it where the user left it. */
  startingAt(city: City, section: SearchSectionCode): MapState {
    const key = `${city.id}_${section}`
    this.asked = this.positions.get(key) ?? new MapPosition(key, city)
    this.positions.set(key, this.asked)
    return this.asked.state
  }

  /** From here on, what the page reports belongs to the last start. */
  started(): void {
    this.shown = this.asked
  }

  keep(state: MapState): void {
    if (!this.shown) return
    this.shown.state = state
    this.shown.store()
  }

  end(): void {
    for (const { store } of this.positions.values()) store.flush()
  }
}
