import type { Id } from './Id'

export type UnitSaleStatus = 'for_sale' | 'sold' | 'not_for_sale_yet'

type AreaOf =
  | 'net'
  | 'gross'
  | 'balcony'
  | 'utility_platform'
  | 'verandah'
  | 'air_conditioning_plant_room'
  | 'bay_window'
  | 'cockloft'
  | 'flat_roof'
  | 'garden'
  | 'parking_space'
  | 'roof'
  | 'stairhood'
  | 'terrace'
  | 'yard'

/** A flat of a new development. */
export interface DevelopmentUnit extends Partial<Record<`${AreaOf}_area_size`, number | null>> {
  id: Id
  /** Its block. */
  building_id: Id
  building_name?: string | null
  /** Not always a number, as in "3A" or "G". */
  floor?: string | null
  flat?: string | null
  sale_status: UnitSaleStatus
  /** 0 or missing where there is none, as the price it was sold for. */
  listed_price?: number | null
  sold_price?: number | null
  sold_date?: string | null
  release_date?: string | null
  /** Ids of the plans that show it. */
  floor_plans?: Id[] | null
}

/** A flat, or what is known of one, with the latest sale that was registered. */
export interface TradedUnit extends Partial<DevelopmentUnit> {
  /** `sold_price` and the price per square foot are then in the user's currency. */
  is_transaction?: boolean
  price_per_net_area_unit?: number | null
}
