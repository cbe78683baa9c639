/*
 * Decides which markers the map shows for the listings at a zoom. The zoom gives a level, placesOf
 * gathers the buildings into places of that level, and a PlaceIndex built from these places for
 * one zoom merges those too close together. Asked for a part of the map, the index returns groups
 * that carry the count, the bounds and, where zooming in would not help, the listing ids. The
 * level given to the index should be the one its places were made for, since it selects the merge
 * radius.
 */
import Supercluster from 'supercluster'
import type { BuildingListings } from './listingSearch'
import type { Coordinates, Neighbourhood, Territory } from './messages'

export const MIN_ZOOM = 8
export const MAX_ZOOM = 18
const REGIONS_UP_TO_ZOOM = 11
const NEIGHBOURHOODS_UP_TO_ZOOM = 13
/**
 * About a tenth of a millimetre on the ground: it absorbs rounding in coordinates without joining
 * separate buildings.
 */
const ONE_SPOT_DEGREES = 1e-9
/**
 * In screen pixels, as the index below works with tiles of 256.
 */
const MERGE_RADIUS = { region: 62, neighbourhood: 58, building: 46 }

export type Level = keyof typeof MERGE_RADIUS

/** Listings shown as one marker: those of a region, a neighbourhood or a building. */
export interface Place extends Coordinates {
  key: string
  name: string
  members: BuildingListings[]
}

/** All that one marker shows and opens. */
export interface Group extends Coordinates {
  key: string
  count: number
  /** What is merged has none. */
  name: string
  /** Those of a building that stands alone. */
  lowestPrice: number | null
  highestPrice: number | null
  /** The spots of its buildings. */
  bounds: Bounds
  /** Of one spot, or of what no zoom can part. */
  listingIds: number[] | null
}

export interface Geography {
  neighbourhoods: Neighbourhood[]
  territories: Territory[]
  showRegions: boolean
}

/**
 * Both limits belong to the wider level: with regions, zoom 11 still gives regions, 12 and 13
 * neighbourhoods, and 14 buildings. Without regions, all zooms up to 13 give neighbourhoods.
 */
export function levelAt(zoom: number, showRegions: boolean): Level {
  if (showRegions && zoom <= REGIONS_UP_TO_ZOOM) return 'region'
  return zoom <= NEIGHBOURHOODS_UP_TO_ZOOM ? 'neighbourhood' : 'building'
}

export function placesOf(level: Level, buildings: BuildingListings[], geography: Geography): Place[] {
  // With no areas to look up, each building falls through to a key of its own below.
  const areas = level === 'building' ? new Map<number, Area>() : areasByNeighbourhood(level, geography)
  const places = new Map<string, Place>()
  for (const member of buildings) {
    const { building } = member
    const area = building.neighbourhood_id === null ? undefined : areas.get(building.neighbourhood_id)
    // A building outside all known areas stands for itself.
    const key = area?.key ?? `building:${building.id}`
    const place = places.get(key)
    // A place is created together with its first member, so none is ever empty, and places keep
    // the order in which their first buildings came.
    if (place) place.members.push(member)
    else {
      const { name, latitude, longitude } = area ?? building
      places.set(key, { key, name, latitude, longitude, members: [member] })
    }
  }
  return [...places.values()]
}

interface Area extends Coordinates {
  key: string
  name: string
}

function areasByNeighbourhood(level: Level, { neighbourhoods, territories }: Geography): Map<number, Area> {
  const areas = new Map<number, Area>()
  for (const { id, name, latitude, longitude } of neighbourhoods) {
    // A neighbourhood without a usable position is left out; its buildings then stand for
    // themselves instead of landing at a broken spot.
    if (Number.isFinite(latitude) && Number.isFinite(longitude)) {
      areas.set(id, { key: `neighbourhood:${id}`, name, latitude, longitude })
    }
  }
  if (level !== 'region') return areas
  for (const region of territories) {
    // Territories without a parent are the outermost ones; taking them as regions would pull
    // everything inside them into a single marker.
    if (!region.parent_city_region_id) continue
    const ids = (region.neighbourhoods ?? []).map(({ id }) => id).filter((id) => areas.has(id))
    const centre = middleOf(ids.map((id) => areas.get(id)!))
    // None of the region's neighbourhoods has a known position, so there is nowhere to put its
    // marker.
    if (!centre) continue
    const area = { key: `region:${region.id}`, name: region.name, ...centre }
    // The neighbourhoods of a region now share one area and thus one key, which is what makes
    // placesOf join their buildings. Neighbourhoods in no region keep their own entry.
    for (const id of ids) areas.set(id, area)
  }
  return areas
}

/** The point nearest to the average, which, unlike the average, never lies in the sea. */
function middleOf(points: Coordinates[]): Coordinates | null {
  if (points.length === 0) return null
  const average = (pick: (point: Coordinates) => number) =>
    points.reduce((sum, point) => sum + pick(point), 0) / points.length
  const latitude = average((point) => point.latitude)
  const longitude = average((point) => point.longitude)
  const distance = (point: Coordinates) => Math.hypot(point.latitude - latitude, point.longitude - longitude)
  // Of points equally near, the earlier one wins, so the same input gives the same centre.
  const nearest = points.reduce((best, point) => (distance(point) < distance(best) ? point : best))
  return { latitude: nearest.latitude, longitude: nearest.longitude }
}

function groupOf(key: string, at: Coordinates, places: Place[], count: number, zoom: number): Group {
  const members = places.flatMap((place) => place.members)
  // Starts inside out, so that the first building sets all four sides.
  const bounds: Bounds = [Infinity, Infinity, -Infinity, -Infinity]
  for (const { building } of members) {
    bounds[0] = Math.min(bounds[0], building.longitude)
    bounds[1] = Math.min(bounds[1], building.latitude)
    bounds[2] = Math.max(bounds[2], building.longitude)
    bounds[3] = Math.max(bounds[3], building.latitude)
  }
  // Buildings 0.0001 degrees apart are not one spot, while two with the same coordinates are and
  // can be opened at any zoom.
  const isOneSpot = Math.max(bounds[2] - bounds[0], bounds[3] - bounds[1]) < ONE_SPOT_DEGREES
  const alone = members.length === 1 ? members[0] : undefined
  return {
    ...at,
    key,
    count,
    name: places.length === 1 ? places[0]!.name : '',
    lowestPrice: alone?.lowestPrice ?? null,
    highestPrice: alone?.highestPrice ?? null,
    bounds,
    listingIds: isOneSpot || zoom >= MAX_ZOOM ? members.flatMap(({ listingIds }) => listingIds) : null,
  }
}

/**
 * Counts listings rather than buildings: two buildings with two listings each give 4.
 */
const countOf = (place: Place) => place.members.reduce((sum, member) => sum + member.listingIds.length, 0)

export type Bounds = [west: number, south: number, east: number, north: number]

/** Merges places that would cover each other on the screen at one zoom. */
export class PlaceIndex {
  private readonly index: Supercluster<{ place: Place; count: number }, { count: number }>

  constructor(
    level: Level,
    places: Place[],
    private readonly zoom: number,
  ) {
    // Equal lowest and highest zoom make the library cluster for this one zoom only; other zooms
    // need an index of their own.
    this.index = new Supercluster({
      radius: MERGE_RADIUS[level],
      extent: 256,
      minZoom: zoom,
      maxZoom: zoom,
      map: ({ count }) => ({ count }),
      // Supercluster expects the running total to be changed in place. Without this a cluster
      // would not know its number of listings, only that of its places.
      reduce: (total, { count }) => {
        total.count += count
      },
    })
    this.index.load(
      places.map((place) => ({
        type: 'Feature',
        geometry: { type: 'Point', coordinates: [place.longitude, place.latitude] },
        properties: { place, count: countOf(place) },
      })),
    )
  }

  groupsIn(bounds: Bounds): Group[] {
    return this.index.getClusters(bounds, this.zoom).map(({ geometry, properties }) => {
      const [longitude = 0, latitude = 0] = geometry.coordinates
      const { count } = properties
      // Only clusters carry this id; anything else is a place that stayed alone and keeps its own
      // key and name.
      if (!('cluster_id' in properties)) {
        const { place } = properties as { place: Place }
        return groupOf(place.key, { latitude, longitude }, [place], count, this.zoom)
      }
      // Without a limit given, getLeaves returns just ten, and bounds and listing ids would be
      // incomplete.
      const places = this.index.getLeaves(properties.cluster_id, Infinity).map((leaf) => leaf.properties.place)
      return groupOf(`group:${latitude},${longitude}`, { latitude, longitude }, places, count, this.zoom)
    })
  }
}
