import type { SchoolCatchmentArea } from '../../core/records'
import { locationCounts } from './locationCounts'
import type { LocationRecord } from './locationRecord'
import type { LocationSubcategory } from './LocationSubcategories'

// A record from elsewhere may hold several kinds.
const PRECEDENCE = [
  'public_transport_route',
  'neighbourhoods',
  'city_primary_school_catchment_area',
  'city_secondary_school_catchment_area',
] as const

/** The kind of location that a search is narrowed by at present. */
export function appliedLocationKind(
  record: LocationRecord,
  primary: readonly SchoolCatchmentArea[],
  secondary: readonly SchoolCatchmentArea[],
): LocationSubcategory | null {
  const counts = locationCounts(record, { primary, secondary })
  return PRECEDENCE.find((kind) => counts[kind] > 0) ?? null
}
