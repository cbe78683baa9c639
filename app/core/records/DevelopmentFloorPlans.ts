import type { UnitSaleStatus } from './DevelopmentUnit'
import type { Id } from './Id'

/** Ids are unique across the plans of layouts, blocks and units. */
export interface UnitFloorPlan {
  id: Id
  name?: string | null
  url?: string | null
}

/** A plan whose building is the development itself belongs to no block. */
export interface BuildingFloorPlan extends UnitFloorPlan {
  thumb_image_url?: string | null
  building_id?: Id | null
  building_name?: string | null
}

/** One layout with the units built to it; prices are before discounts. */
export interface LayoutPlan extends BuildingFloorPlan {
  layout_identifier: string
  bedroom_count?: number | null
  floor_plan_card_sale_status?: UnitSaleStatus | null
  net_area_size_min?: number | null
  net_area_size_max?: number | null
  sale_price_min?: number | null
  sale_price_max?: number | null
  sold_price_min?: number | null
  sold_price_max?: number | null
  total_count?: number | null
  for_sale_count?: number | null
  sold_count?: number | null
  /** Ids of its units. */
  unit_records?: Id[] | null
}

export interface LayoutDetail {
  layout_identifier: string
  net_area_min?: number | null
  net_area_max?: number | null
  real_estate_units_count?: number | null
}
