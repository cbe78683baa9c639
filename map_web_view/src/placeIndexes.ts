import type { BuildingListings } from './listingSearch'
import { type Geography, type Level, levelAt, MAX_ZOOM, MIN_ZOOM, type Place, PlaceIndex, placesOf } from './places'

/** A worker has nothing else to do anyway. */
const whenIdle: (action: () => void) => unknown = globalThis.requestIdleCallback ?? setTimeout

/** The listings' places merged for each zoom: when it is first shown, or before that while there is nothing else to do. */
export class PlaceIndexes {
  private readonly places = new Map<Level, Place[]>()
  private readonly indexes = new Map<number, PlaceIndex>()
  private preparations = 0

  constructor(
    private readonly buildings: BuildingListings[],
    private readonly geography: Geography,
  ) {}

  at(zoom: number): PlaceIndex {
    let index = this.indexes.get(zoom)
    if (!index) {
      const level = this.levelAt(zoom)
      index = new PlaceIndex(level, this.placesAt(level), zoom)
      this.indexes.set(zoom, index)
    }
    return index
  }

  /** Makes the neighbouring zooms ready, in steps short enough not to hold up a finger. */
  prepareAround(zoom: number): void {
    this.stop()
    const next = [zoom + 1, zoom - 1, zoom + 2, zoom - 2].find(
      (near) => near >= MIN_ZOOM && near <= MAX_ZOOM && !this.indexes.has(near),
    )
    if (next === undefined) return
    const preparation = this.preparations
    whenIdle(() => {
      if (preparation !== this.preparations) return
      const level = this.levelAt(next)
      if (this.places.has(level)) this.at(next)
      else this.placesAt(level)
      this.prepareAround(zoom)
    })
  }

  stop(): void {
    this.preparations++
  }

  private levelAt(zoom: number): Level {
    return levelAt(zoom, this.geography.showRegions)
  }

  private placesAt(level: Level): Place[] {
    let places = this.places.get(level)
    if (!places) this.places.set(level, (places = placesOf(level, this.buildings, this.geography)))
    return places
  }
}
