/*
 * Describes a place whose links form a tree: the parent fields lead up to an estate or a phase,
 * the child lists lead down to phases and blocks, and each of these is again a whole `Building`.
 * Only `id` and `name` are required, so a reader has to check for any other field before using it.
 */
import type { Id } from './Id'
import type { DataLocale } from './Locale'
import type { PublicTransportStop } from './PublicTransportStop'
import type { SchoolCatchmentArea } from './SchoolCatchmentArea'

/**
 * Each step down to a `url` may be missing or null, so reading one takes optional chaining all the
 * way.
 */
interface FloorPlanImage {
  versions?: { enlarged?: { url?: string | null } | null; thumbnail?: { url?: string | null } | null } | null
}

/** A building, an estate, a phase of an estate or a block. */
export interface Building {
  id: Id
  name: string
  address?: string | null
  /**
   * A list rather than a map by locale: finding one language means a search, which can come up
   * empty.
   */
  building_addresses?: { locale: DataLocale; street_address: string }[] | null
  neighbourhood_id?: Id | null
  /** On the building of a project record (in place of `neighbourhood_id`) or a transaction record. */
  neighbourhood?: { id: Id; name?: string | null } | null
  /**
   * Zero is a valid coordinate, so presence has to be tested against null and undefined, not by
   * truthiness.
   */
  latitude?: number | null
  longitude?: number | null
  is_new_development?: boolean

  /**
   * Whole records, not ids; either may be absent, so a walk upwards ends on null or undefined.
   */
  parent_building_with_type_estate?: Building | null
  parent_building_with_type_phase?: Building | null
  /**
   * The type does not tie this count to the lists below: it can be set while they are missing.
   */
  housing_estate_children_buildings_count?: number | null
  housing_estate_phase_level_children_buildings?: Building[] | null
  housing_estate_block_level_children_buildings?: Building[] | null
  /** The blocks of a phase. */
  block_level_children_buildings?: Building[] | null
  project_phase_count?: number | null
  project_housing_block_count?: number | null
  project_housing_unit_count?: number | null
  /** Written as a listing's `floor` is. */
  highest_labeled_floor?: number | null

  built_year?: number | null
  developer_name?: string | null
  management_company_name?: string | null
  related_real_estate_developer_entities?: { name: string }[] | null
  handover_start_time?: string | null
  handover_end_time?: string | null
  general_description?: string | null
  project_analysis_description?: string | null
  is_public_housing?: boolean
  is_hong_kong_home_ownership_scheme_housing_estate?: boolean
  has_club_house?: boolean
  has_gymnasium?: boolean
  has_swimming_pool?: boolean
  has_tennis_court?: boolean
  has_elevator?: boolean
  has_private_garden?: boolean
  is_pet_friendly?: boolean
  nearby_electric_vehicle_charging_station_exists?: boolean
  nearest_public_transport_stops?: PublicTransportStop[] | null
  school_catchment_areas?: SchoolCatchmentArea[] | null
  floor_plan_images?: FloorPlanImage[] | null

  /**
   * A count of 0 differs from a missing one, which says nothing about how many there are.
   */
  rental_listings_count?: number | null
  sale_listings_count?: number | null
  estate_level_sale_listings_count?: number | null
  minimum_rental_listing_price?: number | null
  maximum_rental_listing_price?: number | null
  minimum_sale_listing_price?: number | null
  maximum_sale_listing_price?: number | null
  price_per_net_area?: number | null
  current_year_transaction_count?: number | null
  previous_year_transaction_count?: number | null
  current_year_transaction_aggregate_price?: number | null
  previous_year_transaction_aggregate_price?: number | null
  current_year_transaction_price_per_area?: number | null
  previous_year_transaction_price_per_area?: number | null
  project_handover_date?: string | null
}
