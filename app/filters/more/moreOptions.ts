/*
 * Makes the answers that the menu offers, as plain data with translated texts. There are two
 * shapes: an option carries the changes to the filter that choosing it brings, and an item names
 * one member of the filter, with an id where that member is a list. Functions take the translator
 * as an argument, so the texts follow the current language, and some also take whether the search
 * is for rent. The sections put the results into groups, which decide how they are shown.
 */
import { FilterConstants } from '../../common/criteria/FilterConstants'
import { listingAges } from '../../common/criteria/listingAges'
import { APPLIANCES, FURNITURE } from '../../common/facts/includedThings'
import type { TranslationKey, t as translate } from '../../core/i18n'
import type { RealEstateDeveloperEntity } from '../../core/records'
import type { MoreItem, MoreOption, MoreSelection } from './MoreSelection'

type Translate = typeof translate
/**
 * Each of these needs a member ending in _min and one ending in _max in the filter record, as
 * roomRange builds the keys from it.
 */
type RoomCount = 'bedrooms_count' | 'bathrooms_count' | 'suite_count' | 'utility_room_count'
type FlagRow = readonly [apiKey: keyof MoreSelection, text: TranslationKey]

/**
 * Null leaves an end open: bedrooms_count with 2 and null gives bedrooms_count_min 2 and
 * bedrooms_count_max null. Both ends are written every time, so going from exactly 2 to 2 or more
 * also clears the old upper end.
 */
export const roomRange = (
  count: RoomCount,
  displayText: string,
  min: number | null,
  max: number | null,
): MoreOption => ({
  displayText,
  api: { [`${count}_min`]: min, [`${count}_max`]: max },
})

/** Each number by itself, then that number or more. */
const oneToFour = (t: Translate, count: RoomCount) =>
  [1, 2, 3, 4].flatMap((n) => [
    roomRange(count, t('commons.rooms.count', { count: n }), n, n),
    roomRange(count, t('commons.rooms.count_plus', { count: n }), n, null),
  ])

/**
 * Ten options: any, studio, and two for each number from 1 to 4. A studio is 0 to 0, which must
 * stay apart from the nulls of any.
 */
export const bedroomOptions = (t: Translate) => [
  roomRange('bedrooms_count', t('commons.any'), null, null),
  roomRange('bedrooms_count', t('filters.bedrooms.studio'), 0, 0),
  ...oneToFour(t, 'bedrooms_count'),
]

/**
 * Goes only up to two or more, with texts of its own, and so doesn't use oneToFour.
 */
export const bathroomOptions = (t: Translate) => [
  roomRange('bathrooms_count', t('filters.bathrooms.any_bathroom'), null, null),
  roomRange('bathrooms_count', t('filters.bathrooms.one'), 1, 1),
  roomRange('bathrooms_count', t('filters.bathrooms.one_plus'), 1, null),
  roomRange('bathrooms_count', t('filters.bathrooms.two'), 2, 2),
  roomRange('bathrooms_count', t('filters.bathrooms.two_plus'), 2, null),
]

/**
 * Nine options. Zero can't be asked for, only any number or at least one.
 */
export const suiteOptions = (t: Translate) => [
  roomRange('suite_count', t('commons.any'), null, null),
  ...oneToFour(t, 'suite_count'),
]

export const utilityRoomOptions = (t: Translate) => [
  roomRange('utility_room_count', t('commons.any'), null, null),
  ...oneToFour(t, 'utility_room_count'),
]

/**
 * Here any is a value of the record itself, not null, and each value is also the last part of its
 * translation key.
 */
export const kitchenOptions = (t: Translate): MoreOption[] =>
  (['any', 'open_kitchen', 'closed_kitchen'] as const).map((kitchen_type) => ({
    displayText: t(`filters.kitchen_types.${kitchen_type}`),
    api: { kitchen_type },
  }))

/**
 * No preference is null, because none is an answer of its own: a home that isn't renovated.
 */
export const renovationOptions = (t: Translate): MoreOption[] => [
  { displayText: t('commons.any'), api: { renovation_status: null } },
  ...(['simple', 'refined', 'none'] as const).map((renovation_status) => ({
    displayText: t(`commons.renovation_status.${renovation_status}`),
    api: { renovation_status },
  })),
]

/**
 * Only the included answer lets pieces be named; with either of the others, withoutUnaskedItems
 * empties furniture_list.
 */
export const furnitureStateOptions = (t: Translate): MoreOption[] => [
  { displayText: t('commons.any'), api: { furnished_state: null } },
  { displayText: t('commons.furniture.none'), api: { furnished_state: 'none' } },
  { displayText: t('commons.furniture.included'), api: { furnished_state: 'included' } },
]

/**
 * Works as for furniture, but with electrical_appliances as the list that is emptied.
 */
export const applianceStateOptions = (t: Translate): MoreOption[] => [
  { displayText: t('commons.any'), api: { electrical_appliance_state: null } },
  { displayText: t('commons.electrical_appliances.none'), api: { electrical_appliance_state: 'none' } },
  { displayText: t('commons.electrical_appliances.included'), api: { electrical_appliance_state: 'included' } },
]

export const listerTypeOptions = (t: Translate): MoreOption[] =>
  (['any', 'agent', 'owner'] as const).map((lister_type) => ({
    displayText: t(`filters.lister_types.${lister_type}`),
    api: { lister_type },
  }))

/**
 * The first option writes anyAge, null unless the caller passes another value that stands for no
 * limit in its own record. The others take their ages from the shared list.
 */
export const listingAgeOptions = (t: Translate, anyAge: number | null = null): MoreOption[] => [
  { displayText: t('filters.ages.any'), api: { age: anyAge } },
  ...listingAges.map(([time, age]) => ({
    displayText: t('filters.ages.filter_criteria', { time: t(`filters.ages.${time}`) }),
    api: { age },
  })),
]

/**
 * Every member that a building type may set, at its neutral value. A new type with a member of its
 * own needs it here too, or that member would stay set when another type is chosen.
 */
const ANY_BUILDING_TYPE = {
  is_village_house: false,
  is_serviced_apartment: false,
  include_coliving_space_only: false,
  is_detached_house: false,
  include_hk_hos_estates_only: false,
  include_public_housing_only: false,
  special_payment_status: null,
} satisfies Partial<MoreSelection>

/**
 * Only what sets a type apart from the neutral values, so any is empty. The premium types set two
 * members, a flag and the payment status.
 */
const BUILDING_TYPES = {
  any: {},
  is_village_house: { is_village_house: true },
  is_serviced_apartment: { is_serviced_apartment: true },
  include_coliving_space_only: { include_coliving_space_only: true },
  is_detached_house: { is_detached_house: true },
  include_hk_hos_estates_only: { include_hk_hos_estates_only: true },
  include_public_housing_only: { include_public_housing_only: true },
  hos_premium_type_paid: { include_hk_hos_estates_only: true, special_payment_status: 'premium_paid' },
  hos_premium_type_unpaid: { include_hk_hos_estates_only: true, special_payment_status: 'premium_unpaid' },
  public_housing_premium_type_paid: { include_public_housing_only: true, special_payment_status: 'premium_paid' },
  public_housing_premium_type_unpaid: { include_public_housing_only: true, special_payment_status: 'premium_unpaid' },
} as const satisfies Record<string, Partial<MoreSelection>>

/**
 * The order is that of the options on screen. Rent doesn't ask about the premium, so the two kinds
 * of subsidised housing are one option each.
 */
const RENTAL_BUILDING_TYPES = [
  'any',
  'is_village_house',
  'is_serviced_apartment',
  'include_coliving_space_only',
  'is_detached_house',
  'include_hk_hos_estates_only',
  'include_public_housing_only',
] as const

/**
 * For sale each of the two is split into premium paid and unpaid, while serviced apartments and
 * coliving are left out.
 */
const SALE_BUILDING_TYPES = [
  'any',
  'is_village_house',
  'is_detached_house',
  'hos_premium_type_paid',
  'hos_premium_type_unpaid',
  'public_housing_premium_type_paid',
  'public_housing_premium_type_unpaid',
] as const

/**
 * The neutral values come first and the type's own after them, so choosing a village house sets
 * is_village_house to true, the five other flags to false and the payment status to null. An
 * option thus replaces the former type without having to know it.
 */
export const buildingTypeOptions = (t: Translate, isRental: boolean): MoreOption[] =>
  (isRental ? RENTAL_BUILDING_TYPES : SALE_BUILDING_TYPES).map((type) => ({
    displayText: t(`filters.property_types.${type}`),
    api: { ...ANY_BUILDING_TYPE, ...BUILDING_TYPES[type] },
  }))

/**
 * Without an id, an item stands for a yes-or-no member of the filter.
 */
export const flagItems = (t: Translate, rows: readonly FlagRow[]): MoreItem[] =>
  rows.map(([apiKey, text]) => ({ displayText: t(text), apiKey }))

export const layoutFeatureItems = (t: Translate) =>
  flagItems(t, [
    ['has_feature_balcony', 'filters.listing_features.balcony'],
    ['has_feature_roof', 'filters.listing_features.roof_top'],
    ['has_feature_terrace', 'filters.listing_features.terrace'],
    ['has_feature_duplex', 'filters.listing_features.duplex'],
    ['has_feature_personal_garden_only', 'filters.listing_features.personal_garden'],
    ['has_feature_adjacent_unit', 'filters.listing_features.adjacent_unit'],
  ])

/**
 * One word makes both keys: sea gives the text sea_view and the member has_view_sea. A new word
 * needs both to exist.
 */
export const viewItems = (t: Translate): MoreItem[] =>
  (['open', 'mountain', 'city', 'racecourse', 'sea', 'garden', 'building', 'river', 'pool', 'court'] as const).map(
    (view) => ({ displayText: t(`filters.outlook_features.${view}_view`), apiKey: `has_view_${view}` }),
  )

export const parkingItems = (t: Translate): MoreItem[] =>
  (['has_indoor_parking_space', 'has_outdoor_parking_space', 'has_garage'] as const).map((apiKey) => ({
    displayText: t(`filters.car_park_types.${apiKey}`),
    apiKey,
  }))

export const commercialTypeItems = (t: Translate): MoreItem[] =>
  (['shop', 'office', 'industrial'] as const).map((type) => ({
    displayText: t(`filters.commercial_types.${type}`),
    apiKey: `is_type_commercial_${type}`,
  }))

/**
 * The pool and garden here are has_feature_ members, apart from the views of a pool or garden in
 * viewItems.
 */
export const facilityItems = (t: Translate): MoreItem[] =>
  (['club_house', 'gym', 'pool', 'tennis', 'lift', 'garden'] as const).map((facility) => ({
    displayText: t(`filters.building_features.${facility}`),
    apiKey: `has_feature_${facility}`,
  }))

/**
 * The members and their texts share no pattern, so they are written out in pairs.
 */
export const otherBuildingFeatureItems = (t: Translate) =>
  flagItems(t, [
    ['has_feature_pet_friendly', 'filters.building_features.pet_friendly'],
    ['near_mtr', 'filters.others.subway'],
    ['nearby_electric_vehicle_charging_station_present_only', 'filters.building_features.ev_charging_station'],
  ])

/**
 * Rows for sale go in after foreclosure and those for rent after the photos, which makes eight
 * items for sale and nine for rent.
 */
export const othersItems = (t: Translate, isRental: boolean) =>
  flagItems(t, [
    ['has_sole_agent', 'filters.listing_features.sole_agent'],
    ['agent_has_key', 'filters.listing_features.agent_has_key'],
    ['has_feature_foreclosure', 'filters.listing_features.foreclosure'],
    ...(isRental ? [] : SALE_OTHERS),
    ['has_building_floor_plans', 'filters.building_features.has_building_floor_plans'],
    ['has_images', 'filters.others.photo'],
    ...(isRental ? RENTAL_OTHERS : []),
    ['accept_english_speaking_listers_only', 'filters.others.accept_english_speaking_listers_only'],
  ])

export const SALE_OTHERS: readonly FlagRow[] = [
  ['owned_by_company_only', 'filters.others.owned_by_company_only'],
  ['occupied_by_tenant_only', 'filters.others.occupied_by_tenant_only'],
]

export const RENTAL_OTHERS: readonly FlagRow[] = [
  ['flat_share_allowed_only', 'filters.others.flat_share_allowed_only'],
  ['short_rental', 'filters.others.short_rental'],
  ['has_prepaid_discount', 'commons.prepaid_discount'],
]

/**
 * Each id is both the value stored in floor_descriptions and the end of its translation key.
 */
const FLOORS = ['whole_block', 'high_level', 'mid_level', 'low_level', 'ground_floor'] as const

/**
 * All pieces share one apiKey, and the id tells which entry of the list an item stands for.
 */
export const furnitureItems = (t: Translate): MoreItem[] =>
  FURNITURE.map((id) => ({ displayText: t(`commons.furniture.${id}`), apiKey: 'furniture_list', id }))

export const applianceItems = (t: Translate): MoreItem[] =>
  APPLIANCES.map((id) => ({
    displayText: t(`commons.electrical_appliances.${id}`),
    apiKey: 'electrical_appliances',
    id,
  }))

export const floorItems = (t: Translate): MoreItem[] =>
  FLOORS.map((id) => ({ displayText: t(`commons.floor_description.${id}`), apiKey: 'floor_descriptions', id }))

export const orientationItems = (t: Translate): MoreItem[] =>
  FilterConstants.ORIENTATION_ORDER.map((id) => ({
    displayText: t(`filters.orientation.${id}`),
    apiKey: 'orientations',
    id,
  }))

/**
 * Names come from the records untranslated, while the filter holds the ids. No developers give no
 * items.
 */
export const developerItems = (developers: readonly RealEstateDeveloperEntity[]): MoreItem[] =>
  developers.map(({ id, name }) => ({ displayText: name, apiKey: 'real_estate_developer_entity_ids', id }))
