/*
 * Accepts a place only if both coordinates are finite numbers, not texts.
 */
import type { Coordinates } from '../../../map_web_view/src/messages'

export const isPlace = (place: Partial<Coordinates> | undefined): place is Coordinates =>
  Number.isFinite(place?.latitude) && Number.isFinite(place?.longitude)
