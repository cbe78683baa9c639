import type { Coordinates, Region } from '../../../map_web_view/src/messages'

/** In degrees, of a place that has no extent of its own: about a kilometre. */
const LEAST_SPAN = 0.01

export const regionAround = ({ latitude, longitude }: Coordinates): Region => ({
  latitude,
  longitude,
  latitudeDelta: LEAST_SPAN,
  longitudeDelta: LEAST_SPAN,
})

type Degrees = number | string | null | undefined

/** A record's position; none where it lacks one. */
export function positionOf(record: { latitude?: Degrees; longitude?: Degrees }): Coordinates | null {
  const read = (degrees: Degrees) => (degrees === '' ? NaN : Number(degrees ?? NaN))
  const [latitude, longitude] = [read(record.latitude), read(record.longitude)]
  return Number.isFinite(latitude) && Number.isFinite(longitude) ? { latitude, longitude } : null
}

/** The points of a record's boundary, whose numbers may come as texts, or not both. */
export const boundaryPoints = (pairs: readonly (readonly [number | string, number | string])[] | null | undefined) =>
  (pairs ?? []).flatMap(([latitude, longitude]) => positionOf({ latitude, longitude }) ?? [])

/** The smallest region that holds all points; none without a point. */
export function regionOf(points: readonly Coordinates[]): Region | null {
  if (points.length === 0) return null
  const middle = (values: number[]): [middle: number, span: number] => {
    const [least, greatest] = [Math.min(...values), Math.max(...values)]
    return [(least + greatest) / 2, greatest - least || LEAST_SPAN]
  }
  const [latitude, latitudeDelta] = middle(points.map((point) => point.latitude))
  const [longitude, longitudeDelta] = middle(points.map((point) => point.longitude))
  return { latitude, longitude, latitudeDelta, longitudeDelta }
}
