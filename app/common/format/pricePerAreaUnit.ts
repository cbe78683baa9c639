import { AppConfig } from '../../core/config/AppConfig'
import type { AreaSizeUnit } from '../../core/records'

/** The web service counts in square feet. */
export const pricePerAreaUnit = (pricePerSqft: number, unit: AreaSizeUnit): number =>
  pricePerSqft / AppConfig.area_unit_conversion_from_sqft[unit]
