import type { AreaSizeUnit, InterfaceLocale } from '../../core/records'

/** How the user reads prices and areas. */
export interface Reading {
  locale: InterfaceLocale
  currency: string
  unit: AreaSizeUnit
}
