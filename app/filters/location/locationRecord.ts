import { pick } from 'es-toolkit'

import { AppConfig } from '../../core/config/AppConfig'
import type { Id } from '../../core/records'

const { pristineFilters } = AppConfig

const LISTS = pick(pristineFilters, [
  'neighbourhood_ids',
  'public_transport_stop_ids',
  'city_school_catchment_area_ids',
])
const PLACE_OR_BUILDING = pick(pristineFilters, ['location_range', 'building_id', 'building_ids'])

export type LocationLists = typeof LISTS

/** The members of a filter record that say where to look; some records only know neighbourhoods. */
export type LocationRecord = Partial<LocationLists & typeof PLACE_OR_BUILDING>

const placeOrBuildingOf = (record: LocationRecord) => ('location_range' in record ? PLACE_OR_BUILDING : {})

/**
 * The record searching here alone, or anywhere without a location. Every choice of a location is made through this, so
 * that nothing of the former one is left to narrow the search unseen.
 */
export const searchingAt = <Filter extends LocationRecord>(record: Filter, location: LocationRecord = {}): Filter => ({
  ...record,
  ...LISTS,
  ...placeOrBuildingOf(record),
  ...location,
})

/** The record without a place or building, which no menu ticks. */
export const withoutPlace = <Filter extends LocationRecord>(record: Filter): Filter => ({
  ...record,
  ...placeOrBuildingOf(record),
})

/** The record with what is ticked in the menu of one kind; nothing ticked leaves the other kinds alone. */
export const withTicked = <Filter extends LocationRecord>(record: Filter, key: keyof LocationLists, ids: Id[]) =>
  ids.length > 0 ? searchingAt(record, { [key]: [...ids] }) : { ...record, [key]: [] }

/** The place that the record searches around. */
export const chosenPlace = ({ location_range: range }: Pick<LocationRecord, 'location_range'>) =>
  range?.latitude != null ? range : null
