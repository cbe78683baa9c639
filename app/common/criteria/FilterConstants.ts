/*
 * Holds the fixed choices of the search filters and the order in which orientations are listed.
 * The bedroom choices pair a name with a range, and the lookup goes back from a minimum to that
 * name.
 */
import type { Orientation } from '../../core/records'

/**
 * The four main directions come before those between them; sorting by position in this list relies
 * on it.
 */
const ORIENTATION_ORDER = [
  'east',
  'south',
  'west',
  'north',
  'southeast',
  'southwest',
  'northwest',
  'northeast',
] as const satisfies readonly Orientation[]

/** In metres. */
const PLACE_SEARCH_RADIUS_OPTIONS = [500, 1000, 1500, 2000, 2500, 3000].map((value) => ({ label: `${value}m`, value }))

/**
 * A null bound is open. Only the studio has an upper one, so each minimum occurs once and is
 * enough to identify a choice.
 */
const BEDROOM_TYPES = [
  { type: 'any_beds', bedrooms_count_min: null, bedrooms_count_max: null },
  { type: 'studio', bedrooms_count_min: 0, bedrooms_count_max: 0 },
  { type: 'one_plus', bedrooms_count_min: 1, bedrooms_count_max: null },
  { type: 'two_plus', bedrooms_count_min: 2, bedrooms_count_max: null },
  { type: 'three_plus', bedrooms_count_min: 3, bedrooms_count_max: null },
  { type: 'four_plus', bedrooms_count_min: 4, bedrooms_count_max: null },
] as const

export type BedroomType = (typeof BEDROOM_TYPES)[number]['type']

/**
 * A missing minimum is read as null and finds any_beds, while 0 is kept and finds studio. A
 * minimum without a choice of its own, such as 5, gives undefined.
 */
const bedroom_type = (min?: number | null): BedroomType | undefined =>
  BEDROOM_TYPES.find(({ bedrooms_count_min }) => bedrooms_count_min === (min ?? null))?.type

export const FilterConstants = { ORIENTATION_ORDER, PLACE_SEARCH_RADIUS_OPTIONS, BEDROOM_TYPES, bedroom_type }
