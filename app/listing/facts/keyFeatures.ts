/*
 * Builds the list of key features from a fixed table of rows, each saying whether it applies,
 * which picture it takes and which text it shows. Plain yes-or-no members are written out as rows,
 * while counts and values with several choices go through two small helpers that work out the
 * condition. The rows that apply are then translated in table order.
 */
import type { KeyFeatureFlag } from '../../common/facts/key_feature_icons'
import type { KeyFeature } from '../../common/facts/KeyFeatureGrid'
import { hasText, type t as translate, type TranslationKey } from '../../core/i18n'
import type { Building, Listing } from '../../core/records'

/**
 * A row whose condition is null or undefined counts as not shown, so members that the listing
 * lacks can be put in as they are.
 */
type Row = [isShown: boolean | null | undefined, flag: KeyFeatureFlag, text: TranslationKey, count?: number | null]

/**
 * Tests for a number and not for truth, so a count of 0 is shown, as in "0 Suites", while null and
 * undefined are left out.
 */
const counted = (count: number | null | undefined, flag: KeyFeatureFlag, text: TranslationKey): Row => [
  typeof count === 'number',
  flag,
  text,
  count,
]

/** One of several values, of which the app may not know each. */
const chosen = (value: string | null | undefined, flag: KeyFeatureFlag, texts: string): Row => {
  // The value becomes the last part of the key: 'high_level' under 'commons.floor_description'
  // finds "High Level". A null value makes a key ending in "null".
  const text = `${texts}.${value}`
  // A value for which the app has no text is dropped instead of showing a raw key, and 'title' is
  // refused even if such a text exists. The 'commons.yes' of the hidden row only satisfies the
  // type, since that row is filtered out before translation.
  return hasText(text) && value !== 'title' ? [true, flag, text] : [false, flag, 'commons.yes']
}

/** In the order in which they are shown. */
export function keyFeatures(listing: Listing, building: Building, t: typeof translate): KeyFeature[] {
  // Moving a row moves the feature on the page. Flags repeat, for instance 'parking' for three
  // kinds of spaces and 'pool' for both the feature and the view, so a flag doesn't identify a
  // row. The two kitchen rows compare one member with exact strings, so at most one of them
  // applies.
  const rows: Row[] = [
    chosen(listing.floor_description, 'floor', 'commons.floor_description'),
    counted(listing.suite_count, 'house', 'commons.suite_count'),
    counted(listing.utility_room_count, 'maid_quarter', 'commons.utility_room_count'),
    counted(listing.indoor_parking_space_count, 'parking', 'commons.parking_spaces.indoor_parking_spaces'),
    counted(listing.outdoor_parking_space_count, 'parking', 'commons.parking_spaces.outdoor_parking_spaces'),
    counted(listing.garage_count, 'parking', 'commons.parking_spaces.garage'),
    [listing.has_feature_balcony, 'balcony', 'filters.listing_features.balcony'],
    [listing.has_feature_roof, 'roof_top', 'filters.listing_features.roof_top'],
    [listing.has_feature_terrace, 'terrace', 'filters.listing_features.terrace'],
    [listing.has_feature_duplex, 'duplex', 'filters.listing_features.duplex'],
    [listing.has_feature_personal_garden, 'personal_garden', 'filters.listing_features.personal_garden'],
    [listing.has_feature_club_house, 'club_house', 'filters.listing_features.club_house'],
    [listing.has_feature_gym, 'gym', 'filters.building_features.gym'],
    [listing.has_feature_pool, 'pool', 'filters.building_features.pool'],
    [listing.has_feature_tennis, 'tennis', 'filters.building_features.tennis'],
    [listing.has_feature_lift, 'lift', 'filters.building_features.lift'],
    [listing.has_feature_garden, 'garden', 'filters.building_features.garden'],
    [listing.has_feature_pet_friendly, 'pet_friendly', 'filters.building_features.pet_friendly'],
    [listing.kitchen_type_identifier === 'open kitchen', 'kitchen', 'filters.building_features.open_kitchen'],
    [listing.kitchen_type_identifier === 'closed kitchen', 'kitchen', 'filters.building_features.closed_kitchen'],
    [
      listing.nearby_electric_vehicle_charging_station_present,
      'ev_charging_station',
      'filters.building_features.ev_charging_station',
    ],
    [listing.is_detached_house, 'house', 'filters.property_types.is_detached_house'],
    [listing.has_feature_adjacent_unit, 'adjacent_unit', 'filters.listing_features.adjacent_unit'],
    [listing.has_sole_agent, 'sole', 'filters.listing_features.sole_agent'],
    [listing.agent_has_key, 'key', 'filters.listing_features.agent_has_key'],
    [listing.has_feature_foreclosure, 'foreclosure', 'filters.listing_features.foreclosure'],
    [listing.has_view_sea, 'sea_view', 'filters.outlook_features.sea_view'],
    [listing.has_view_open, 'open_view', 'filters.outlook_features.open_view'],
    [listing.has_view_mountain, 'mountain_view', 'filters.outlook_features.mountain_view'],
    [listing.has_view_city, 'city_view', 'filters.outlook_features.city_view'],
    [listing.has_view_garden, 'garden_view', 'filters.outlook_features.garden_view'],
    [listing.has_view_building, 'building_view', 'filters.outlook_features.building_view'],
    [listing.has_view_pool, 'pool', 'filters.outlook_features.pool_view'],
    [listing.has_view_court, 'tennis', 'filters.outlook_features.court_view'],
    [listing.short_rental, 'short_rental', 'filters.others.short_rental'],
    [listing.has_prepaid_discount, 'short_rental', 'filters.others.has_prepaid_discount'],
    [listing.verified_only, 'verified_only', 'filters.others.verified_only'],
    [listing.flat_share_allowed, 'flat_share', 'filters.others.flat_share_allowed_only'],
    [building.is_hong_kong_home_ownership_scheme_housing_estate, 'hos', 'filters.building_features.hos'],
    [building.is_public_housing, 'public_housing', 'filters.building_features.public_housing'],
    [listing.has_view_racecourse, 'racecourse', 'filters.outlook_features.racecourse_view'],
    [listing.has_view_river, 'river', 'filters.outlook_features.river_view'],
    [listing.own_in_company_structure, 'owned_in_company_structure', 'filters.others.owned_by_company_only'],
    [listing.occupy_by_tenant, 'occupied_by_tenant', 'filters.others.occupied_by_tenant_only'],
    [listing.is_village_house, 'village_house', 'filters.following.property_area.village_houses'],
    chosen(listing.orientation, 'orientation', 'filters.orientation'),
  ]
  // Filters and translates in one pass: an empty array adds nothing to the result. The count goes
  // to the translation, where 1 gives "1 Garage" and 0 gives "0 Suites"; rows without a count pass
  // undefined.
  return rows.flatMap(([isShown, flag, text, count]) =>
    isShown ? [{ flag, translation: t(text, { count: count ?? undefined }) }] : [],
  )
}
