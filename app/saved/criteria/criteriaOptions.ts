/*
 * Holds the choices that a saved search offers in its own way, as functions of the translator so
 * that the texts are in the language in use. Each choice ties a text to the fields of the search
 * that it sets. Rooms are ranges with a lowest and a highest count, and features are flags named
 * after the field.
 */
import type { t as translate } from '../../core/i18n'
import { flagItems, RENTAL_OTHERS, roomRange, SALE_OTHERS } from '../../filters/more/moreOptions'

// Only where a saved search is offered something else than the search itself.

type Translate = typeof translate

/** Each number by itself, then that number or more; written alike in every language. */
const upTo = (highest: number, count: 'bedrooms_count' | 'bathrooms_count') =>
  Array.from({ length: highest }, (_, index) => index + 1).flatMap((n) => [
    roomRange(count, `${n}`, n, n),
    roomRange(count, `${n}+`, n, null),
  ])

/**
 * The api part is what choosing an option writes into the search. A change of is_rental makes
 * edited clear the prices and other fields tied to the former type.
 */
export const listingTypeOptions = (t: Translate) => [
  { displayText: t('commons.for_rent'), api: { is_rental: true } },
  { displayText: t('commons.for_sale'), api: { is_rental: false } },
]

/**
 * Ten options: any, studio as exactly 0 rooms, then 1, 1+, 2, 2+ and so on to 4+. A null bound is
 * open, so 4+ runs from 4 to null and any has null at both ends.
 */
export const bedroomOptions = (t: Translate) => [
  roomRange('bedrooms_count', t('commons.any'), null, null),
  roomRange('bedrooms_count', t('filters.bedrooms.studio'), 0, 0),
  ...upTo(4, 'bedrooms_count'),
]

/**
 * Five options, as there is no studio here: any, 1, 1+, 2 and 2+.
 */
export const bathroomOptions = (t: Translate) => [
  roomRange('bathrooms_count', t('filters.bathrooms.any_bathroom'), null, null),
  ...upTo(2, 'bathrooms_count'),
]

export const listingFeatureItems = (t: Translate) =>
  flagItems(t, [
    ['has_feature_car_park', 'filters.listing_features.car_park'],
    ['has_feature_balcony', 'filters.listing_features.balcony'],
    ['has_feature_roof', 'filters.listing_features.roof_top'],
    ['has_feature_terrace', 'filters.listing_features.terrace'],
    ['has_feature_duplex', 'filters.listing_features.duplex'],
    ['has_feature_personal_garden_only', 'filters.listing_features.personal_garden'],
  ])

/**
 * Each word makes both the field and the text key: sea gives has_view_sea and
 * filters.outlook_features.sea_view. A new word needs both to exist. The const assertions keep the
 * exact names in the types, where plain strings would hide a misspelt field.
 */
const VIEWS = ['open', 'mountain', 'city', 'sea', 'garden', 'building', 'racecourse', 'pool', 'court'] as const

export const viewItems = (t: Translate) =>
  flagItems(
    t,
    VIEWS.map((view) => [`has_view_${view}`, `filters.outlook_features.${view}_view`] as const),
  )

/**
 * Made in the same way, but without a suffix on the text key: gym gives has_feature_gym and
 * filters.building_features.gym.
 */
const BUILDING_FEATURES = ['club_house', 'gym', 'tennis', 'pool', 'lift', 'garden', 'pet_friendly'] as const

export const buildingFeatureItems = (t: Translate) =>
  flagItems(
    t,
    BUILDING_FEATURES.map((feature) => [`has_feature_${feature}`, `filters.building_features.${feature}`] as const),
  )

/** Ten years, in seconds: the service keeps no listing for longer. */
export const ANY_AGE = 315569520

/**
 * The first five are offered for both listing types; the rest depends on whether the search is for
 * rent.
 */
export const othersItems = (t: Translate, isRental: boolean) =>
  flagItems(t, [
    ['has_images', 'filters.others.photo'],
    ['near_mtr', 'filters.others.subway'],
    ['has_building_floor_plans', 'filters.building_features.has_building_floor_plans'],
    ['nearby_electric_vehicle_charging_station_present_only', 'filters.building_features.ev_charging_station'],
    ['accept_english_speaking_listers_only', 'filters.others.accept_english_speaking_listers_only'],
    ...(isRental ? RENTAL_OTHERS : SALE_OTHERS),
  ])
