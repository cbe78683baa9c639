/*
 * Turns replies of the web service, which arrive as unknown data, into the areas, values and spots
 * of an overlay. Each reader is independent and keeps no state. Missing lists give empty results,
 * and records that could not be drawn or coloured are dropped on the way.
 */
import type { Feature, FeatureCollection, Geometry } from 'geojson'

export interface Area {
  id: number
  name: string
  geometry: Geometry
}

export interface Spot {
  id: number
  latitude: number
  longitude: number
  title: string
  details: string
}

interface NeighbourhoodRecord {
  id: number
  name: string
  /** The boundary, latitude first. */
  coordinates?: [number, number][] | null
}

interface PointRecord {
  id: number
  latitude: number
  longitude: number
  name?: string
  address?: string
  date?: string
  description?: string
}

/**
 * Replies are cast to this shape without a check, so its fields are optional.
 */
interface Reply {
  data?: {
    neighbourhoods?: NeighbourhoodRecord[]
    boundaries?: FeatureCollection
    values?: { id: number; value: number | null }[]
    schools?: PointRecord[]
    building_tragic_events?: PointRecord[]
  }
}

/** Neighbourhood records carry a ring of their own; all other boundaries come as GeoJSON. */
export function areasIn(reply: unknown): Area[] {
  const { neighbourhoods, boundaries } = (reply as Reply).data ?? {}
  // An empty list counts as present too: the boundaries are then not looked at.
  if (neighbourhoods) return neighbourhoods.flatMap(areaOfNeighbourhood)
  return (boundaries?.features ?? []).map((feature: Feature) => ({
    id: Number(feature.id),
    name: String(feature.properties?.name ?? ''),
    geometry: feature.geometry,
  }))
}

function areaOfNeighbourhood({ id, name, coordinates }: NeighbourhoodRecord): Area[] {
  // Fewer than three points enclose nothing; the empty list makes flatMap drop the record.
  if (!coordinates || coordinates.length < 3) return []
  // GeoJSON wants the longitude first.
  const ring = coordinates.map(([latitude, longitude]) => [longitude, latitude])
  return [{ id, name, geometry: { type: 'Polygon', coordinates: [ring] } }]
}

export function valuesIn(reply: unknown): Map<number, number> {
  const values = new Map<number, number>()
  for (const { id, value } of (reply as Reply).data?.values ?? []) {
    // An area without a number gets no entry, which keeps it apart from one whose value is 0.
    if (typeof value === 'number' && Number.isFinite(value)) values.set(id, value)
  }
  return values
}

export function spotsIn(reply: unknown): Spot[] {
  const { schools, building_tragic_events } = (reply as Reply).data ?? {}
  return (schools ?? building_tragic_events ?? [])
    .filter(({ latitude, longitude }) => Number.isFinite(latitude) && Number.isFinite(longitude))
    .map(({ id, latitude, longitude, name, address, date, description }) => {
      // The first text that is not empty becomes the title: without a name the address moves up,
      // and only the rest is joined as details.
      const [title = '', ...details] = [name, address, date, description].filter(Boolean)
      return { id, latitude, longitude, title, details: details.join(' · ') }
    })
}
