import type { Id } from './Id'

export interface UnitTransaction {
  /** In the currency of the building's city. */
  price?: number | string | null
  registered_at?: string | null
}

/** A flat of a building or a new development, with what was paid for it. */
export interface RealEstateUnit {
  id: Id
  building_id?: Id | null
  building_name?: string | null
  floor?: string | number | null
  flat?: string | null
  /** In square feet; 0 or missing where none is known. */
  net_area_size?: number | null
  gross_area_size?: number | null
  /** The newest first. */
  real_estate_transactions?: UnitTransaction[] | null
}
