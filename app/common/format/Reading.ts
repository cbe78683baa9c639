import type { AreaSizeUnit, InterfaceLocale } from '../../core/records'
import type { Rates } from './useRates'

/** How the user reads prices and areas. */
export interface Reading {
  locale: InterfaceLocale
  currency: string
  unit: AreaSizeUnit
  /** Those in force at the moment when left out. */
  rates?: Rates
}
