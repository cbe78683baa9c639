/*
 * Converts areas between square feet and another unit, with factors from `AppConfig` that are
 * multiplied one way and inverted the other. Both ways round to whole numbers, so converting there
 * and back may not give the same value.
 */
import { AppConfig } from '../../core/config/AppConfig'
import type { AreaSizeUnit } from '../../core/records'

type Area = number | string | null | undefined

const scaled = (area: Area, factor: number) => {
  // `Number('')` is 0, so an empty field would otherwise become an area of zero.
  if (area == null || area === '') return null
  const result = Math.round(Number(area) * factor)
  // '850' with a factor of 0.5 gives 425, while 'abc' gives null.
  return Number.isNaN(result) ? null : result
}

function changeUnitAccordingToPreference(area_in_sqft: number, unit?: AreaSizeUnit): number
function changeUnitAccordingToPreference(area_in_sqft: Area, unit?: AreaSizeUnit): number | null
function changeUnitAccordingToPreference(area_in_sqft: Area, unit: AreaSizeUnit = 'sqft') {
  return scaled(area_in_sqft, AppConfig.area_unit_conversion_from_sqft[unit])
}

function changeUnitToSqft(area: number, unit?: AreaSizeUnit): number
function changeUnitToSqft(area: Area, unit?: AreaSizeUnit): number | null
function changeUnitToSqft(area: Area, unit: AreaSizeUnit = 'sqft') {
  return scaled(area, 1 / AppConfig.area_unit_conversion_from_sqft[unit])
}

export const AreaUnits = { changeUnitAccordingToPreference, changeUnitToSqft }
