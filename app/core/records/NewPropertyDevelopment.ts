import type { AgentContact } from './AgentContact'
import type { Building } from './Building'
import type { DeveloperDocument, DevelopmentPriceList } from './DeveloperDocument'
import type { DevelopmentDiscount } from './DevelopmentDiscount'
import type { BuildingFloorPlan, LayoutDetail, LayoutPlan, UnitFloorPlan } from './DevelopmentFloorPlans'
import type { Id } from './Id'

/** A percentage, or an amount, as often sent as text as as a number. */
export type Decimal = number | string | null

export interface SalesState {
  /** "price_list" or "tender"; nothing is told about any other. */
  sale_timeline?: string | null
  /** Ends in "_off_plan" where flats are sold before they are built. */
  current_development_status?: string | null
  first_price_list_date?: string | null
  first_sales_date?: string | null
  estimated_material_date?: string | null
  estimated_material_date_precision?: string | null
  sale_location?: string | null
}

export interface UnitSummary {
  for_sale?: number | null
  sold?: number | null
  not_for_sale_yet?: number | null
}

export interface DevelopmentImage {
  url?: string | null
  full_url?: string | null
  /** The picture's category. */
  banner_type?: string | null
}

/**
 * A first-hand development; its id is a building's. Prices are in its city's currency, areas in square feet.
 * Lists of developments carry less of it than its own page reads.
 */
export interface NewPropertyDevelopment extends Omit<Building, 'name' | 'neighbourhood' | 'neighbourhood_id'> {
  name?: string | null
  neighbourhood?: { id: Id; name?: string | null } | null
  images?: DevelopmentImage[] | null
  video_id?: string | null
  standalone_panorama_urls?: string[] | null
  created_at?: string | null
  total_parking_space_count?: number | null
  has_feature_beam_plus?: boolean

  minimum_unit_price?: number | null
  maximum_unit_price?: number | null
  minimum_unit_price_per_area?: number | null
  minimum_property_price?: number | null
  total_max_discount?: Decimal | null
  min_discount?: Decimal | null
  minimum_property_area_size?: number | null
  maximum_property_area_size?: number | null
  minimum_bedroom_count?: number | null
  maximum_bedroom_count?: number | null

  details?: {
    /** A number of units, or words about them. */
    unit_description?: string | null
    developer_entities?: { name: string }[] | null
    management_company_name?: string | null
    block_description?: string | null
    unit_per_floor_description?: string | null
    school_catchment_area?: { district_name?: string | null; school_net_identifier?: string | null } | null
    real_estate_project_website_url?: string | null
  } | null
  sales_state?: SalesState | null
  unit_summary?: UnitSummary | null
  /** "none" hides everything about the sale. */
  visible_new_development_sections?: string[] | null

  price_lists?: DevelopmentPriceList[] | null
  sales_arrangements?: DeveloperDocument[] | null
  sales_brochure?: DeveloperDocument[] | null
  register_of_transactions?: DeveloperDocument[] | null
  discounts?: DevelopmentDiscount[] | null

  layout_details?: LayoutDetail[] | null
  real_estate_floor_plans?: LayoutPlan[] | null
  building_floor_plans?: BuildingFloorPlan[] | null
  real_estate_unit_floor_plans?: UnitFloorPlan[] | null
  is_housing_estate_parent?: boolean
  block_buildings?: { id: Id; name: string }[] | null

  midland_agent_users?: AgentContact[] | null
  centaline_agent_users?: AgentContact[] | null
  hk_property_agent_users?: AgentContact[] | null
  /** Only in lists of developments. */
  all_agent_contact_users?: AgentContact[] | null
}
