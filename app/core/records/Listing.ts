import type { Id } from './Id'

interface LinkedProject {
  id: Id
  name: string
}

/** One offer for rent or for sale; areas in square feet, the price in the city's currency. */
export interface Listing {
  id: Id
  building_id: Id
  domivera_reference_id?: string | null
  remote_reference_id?: string | null
  is_rental: boolean
  is_commercial_listing?: boolean
  commercial_listing?: {
    is_type_commercial_shop?: boolean
    is_type_commercial_office?: boolean
    is_type_commercial_industrial?: boolean
  } | null
  serviced_apartment?: LinkedProject | null
  coliving_space?: LinkedProject | null
  business_center?: { id: Id; type?: string | null } | null
  /** Decides the kind of a `business_center` before its own `type` does. */
  commercial_type_identifier?: string | null
  /** "overseas_marketing" marks a listing of an overseas project. */
  building_type_identifier?: string | null
  custom_room_type_description_text?: string | null

  /** `NEGOTIABLE_PRICE_VALUE` stands for a price to be agreed. */
  price?: number | null
  special_payment_status?: string | null
  has_prepaid_discount?: boolean
  annual_government_rent?: number | null
  quarterly_rates?: number | null
  monthly_management_fee?: number | null
  gross_area?: number | null
  net_area?: number | null
  /** Of a project's room or unit, as are the gross areas by this name. */
  net_area_size?: number | string | null
  gross_area_size?: number | string | null
  bedrooms_count?: number | null
  bathrooms_count?: number | null
  suite_count?: number | null
  utility_room_count?: number | null
  indoor_parking_space_count?: number | null
  outdoor_parking_space_count?: number | null
  garage_count?: number | null
  /** -1000003, -1000002 and -1000001 stand for a high, middle and low floor, 0 for "G", -1 for "UG". */
  floor?: number | null
  floor_description?: string | null
  orientation?: string | null

  has_feature_car_park?: boolean
  has_feature_balcony?: boolean
  has_feature_terrace?: boolean
  has_feature_roof?: boolean
  has_feature_garden?: boolean
  has_feature_personal_garden?: boolean
  has_feature_club_house?: boolean
  has_feature_pool?: boolean
  has_feature_gym?: boolean
  has_feature_tennis?: boolean
  has_feature_lift?: boolean
  has_feature_pet_friendly?: boolean
  has_feature_duplex?: boolean
  has_feature_adjacent_unit?: boolean
  has_feature_foreclosure?: boolean
  has_view_sea?: boolean
  has_view_river?: boolean
  has_view_mountain?: boolean
  has_view_city?: boolean
  has_view_building?: boolean
  has_view_garden?: boolean
  has_view_court?: boolean
  has_view_pool?: boolean
  has_view_open?: boolean
  has_view_racecourse?: boolean
  agent_has_key?: boolean
  has_sole_agent?: boolean
  verified_only?: boolean
  short_rental?: boolean
  flat_share_allowed?: boolean
  own_in_company_structure?: boolean
  occupy_by_tenant?: boolean
  is_village_house?: boolean
  is_detached_house?: boolean
  near_mtr?: boolean
  nearby_electric_vehicle_charging_station_present?: boolean

  /** "none", "included" or another furnished state. */
  furnished?: string | null
  furniture?: string[] | null
  has_electrical_appliance?: boolean
  electrical_appliances?: string[] | null
  /** "open kitchen" or "closed kitchen", with a blank. */
  kitchen_type_identifier?: string | null
  renovation_status?: string | null
  last_renovated_year?: number | null

  property_summary_translations?: { [locale: string]: string | null | undefined } | null

  posted_at: string
  /** Orders new listings and saved-search feeds. */
  logical_posted_at?: string | null
  is_expired?: boolean
  is_paused?: boolean
  is_featured?: boolean
  listed_by_agent?: boolean
  linked_with_real_estate_developers?: boolean

  property_images?: { url?: string | null }[] | null
  video_id?: string | null
  standalone_panorama_urls?: string[] | null

  contact_name?: string | null
  contact_phone?: string | null
  contact_phone_2?: string | null
  whatsapp_contact_phone?: string | null
  contact_email?: string | null
  is_contact_info_preferred_hidden?: boolean
  agent_license_number?: string | null
  property_agency_name?: string | null
  property_agency_license_number?: string | null
  real_estate_agency_logo_url?: string | null
}
