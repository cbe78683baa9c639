/*
 * Describes what a search for rent or sale listings may ask for, as one flat object plus the small
 * vocabularies its fields draw on. No field is optional, so a complete filter states each
 * criterion even where it restricts nothing. ListingSearch takes over the same fields through
 * Partial, so a saved search may leave them out. Places stand here as ids, while a saved search
 * can also carry them as records.
 */
import type { Id } from './Id'

/**
 * A circle around a point. Its parts are nullable one by one, so the type admits a name without
 * coordinates or a radius, and code that measures distance has to check for them.
 */
export interface LocationRange {
  /** Decimal text. */
  latitude: string | null
  longitude: string | null
  radius_in_meter: number | null
  location_name: string | null
}

export type Orientation = 'east' | 'south' | 'west' | 'north' | 'southeast' | 'southwest' | 'northwest' | 'northeast'

export type FloorDescription = 'whole_block' | 'high_level' | 'mid_level' | 'low_level' | 'ground_floor'

/**
 * Shared by furniture and electrical appliances. "none" is itself a choice; an open criterion is
 * null, which the two fields add.
 */
export type FitOutState = 'none' | 'included'

/**
 * The criteria of rent and sale listings. Null, false, "any" and an empty list leave the search unrestricted;
 * prices are in the city's currency, areas in square feet.
 */
export interface ListingSearchFilter {
  is_rental: boolean
  is_commercial_listing: boolean
  /** Posted within so many seconds. */
  age: number | null
  price_min: number | null
  price_max: number | null
  gross_min: number | null
  gross_max: number | null
  bedrooms_count_min: number | null
  bedrooms_count_max: number | null
  bathrooms_count_min: number | null
  bathrooms_count_max: number | null
  suite_count_min: number | null
  suite_count_max: number | null
  utility_room_count_min: number | null
  utility_room_count_max: number | null
  building_age_min: number | null
  building_age_max: number | null
  /**
   * "none" is a status to search for, unlike null, which leaves the matter open.
   */
  renovation_status: 'simple' | 'refined' | 'none' | null
  lister_type: 'any' | 'agent' | 'owner'
  kitchen_type: 'any' | 'open_kitchen' | 'closed_kitchen'
  is_village_house: boolean
  is_serviced_apartment: boolean
  include_coliving_space_only: boolean
  is_detached_house: boolean
  include_hk_hos_estates_only: boolean
  include_public_housing_only: boolean
  special_payment_status: 'premium_paid' | 'premium_unpaid' | null
  has_feature_car_park: boolean
  has_feature_balcony: boolean
  has_feature_roof: boolean
  has_feature_terrace: boolean
  has_feature_duplex: boolean
  has_feature_personal_garden_only: boolean
  has_feature_adjacent_unit: boolean
  has_sole_agent: boolean
  agent_has_key: boolean
  has_feature_foreclosure: boolean
  has_view_sea: boolean
  has_view_open: boolean
  has_view_mountain: boolean
  has_view_city: boolean
  has_view_racecourse: boolean
  has_view_building: boolean
  has_view_garden: boolean
  has_view_river: boolean
  has_view_pool: boolean
  has_view_court: boolean
  has_feature_club_house: boolean
  has_feature_gym: boolean
  has_feature_pool: boolean
  has_feature_tennis: boolean
  has_feature_lift: boolean
  has_feature_garden: boolean
  has_feature_pet_friendly: boolean
  has_building_floor_plans: boolean
  nearby_electric_vehicle_charging_station_present_only: boolean
  has_indoor_parking_space: boolean
  has_outdoor_parking_space: boolean
  has_garage: boolean
  has_prepaid_discount: boolean
  floor_descriptions: FloorDescription[]
  furnished_state: FitOutState | null
  furniture_list: string[]
  electrical_appliance_state: FitOutState | null
  electrical_appliances: string[]
  has_images: boolean
  near_mtr: boolean
  flat_share_allowed_only: boolean
  short_rental: boolean
  owned_by_company_only: boolean
  occupied_by_tenant_only: boolean
  is_haunted_house: boolean
  accept_english_speaking_listers_only: boolean
  is_type_commercial_shop: boolean
  is_type_commercial_office: boolean
  is_type_commercial_industrial: boolean
  /**
   * Not nullable itself: without a place it is still an object, with null in its parts.
   */
  location_range: LocationRange
  public_transport_stop_ids: Id[]
  city_school_catchment_area_ids: Id[]
  orientations: Orientation[]
  neighbourhood_ids: Id[]
  building_ids: Id[]
  /**
   * A single building beside the list in `building_ids`; the type does not tie the two together.
   */
  building_id: Id | null
  real_estate_developer_entity_ids: Id[]
}
