/*
 * Turns search criteria into a flat list of short labelled chips. Small helpers each word one
 * aspect and return nothing usable where the filter does not restrict it; chip then turns such a
 * result into an empty array, and flattening removes it. Numeric ranges carry an icon and come
 * first, while the remaining texts go through one common list. The position in these lists is the
 * order on screen, and the filter itself is never changed.
 */
import type { TranslationKey, t as translate } from '../../core/i18n'
import type { AreaSizeUnit, City, InterfaceLocale, Orientation } from '../../core/records'
import { AreaUnits } from '../format/AreaUnits'
import { convertBound } from '../format/convertBound'
import { NumberFormat } from '../format/NumberFormat'
import type { Rates } from '../format/useRates'
import { FilterConstants } from './FilterConstants'
import { listingAges } from './listingAges'
import type { SearchCriteria } from './SearchCriteria'

/**
 * The label is a number only where a count is exact, such as 2 bedrooms; open ranges are texts
 * such as "2+". Without an icon the label has to explain itself.
 */
export interface CriteriaChip {
  icon?: 'area' | 'bed' | 'bath' | 'price'
  label: string | number
}

type Translate = typeof translate
type Bound = number | null | undefined
/**
 * Pairs rather than an object: their order is the order of the chips, and both the filter member
 * and the translation key are checked by type.
 */
type Flags = readonly (readonly [keyof SearchCriteria, TranslationKey])[]

/**
 * These come before the kitchen type and the features, so Village House precedes Sea View.
 */
const PROPERTY_TYPES: Flags = [
  ['is_village_house', 'filters.property_types.is_village_house'],
  ['is_serviced_apartment', 'filters.property_types.is_serviced_apartment'],
  ['include_coliving_space_only', 'filters.property_types.include_coliving_space_only'],
  ['include_serviced_office_only', 'filters.property_types.include_serviced_office_only'],
  ['include_coworking_space_only', 'filters.property_types.include_coworking_space_only'],
]

/**
 * The detached house stands here among the features and not with the property types, so its chip
 * follows those of the views.
 */
const FEATURES: Flags = [
  ['has_indoor_parking_space', 'filters.car_park_types.has_indoor_parking_space'],
  ['has_outdoor_parking_space', 'filters.car_park_types.has_outdoor_parking_space'],
  ['has_garage', 'filters.car_park_types.has_garage'],
  ['has_feature_balcony', 'filters.listing_features.balcony'],
  ['has_feature_roof', 'filters.listing_features.roof_top'],
  ['has_feature_terrace', 'filters.listing_features.terrace'],
  ['has_feature_duplex', 'filters.listing_features.duplex'],
  ['has_feature_personal_garden_only', 'filters.listing_features.personal_garden'],
  ['has_view_open', 'filters.outlook_features.open_view'],
  ['has_view_mountain', 'filters.outlook_features.mountain_view'],
  ['has_view_city', 'filters.outlook_features.city_view'],
  ['has_view_sea', 'filters.outlook_features.sea_view'],
  ['has_view_garden', 'filters.outlook_features.garden_view'],
  ['has_view_building', 'filters.outlook_features.building_view'],
  ['has_view_racecourse', 'filters.outlook_features.racecourse_view'],
  ['has_view_river', 'filters.outlook_features.river_view'],
  ['has_view_pool', 'filters.outlook_features.pool_view'],
  ['has_view_court', 'filters.outlook_features.court_view'],
  ['has_feature_club_house', 'filters.listing_features.club_house'],
  ['has_feature_gym', 'filters.building_features.gym'],
  ['has_feature_tennis', 'filters.building_features.tennis'],
  ['has_feature_pool', 'filters.building_features.pool'],
  ['has_feature_lift', 'filters.building_features.lift'],
  ['has_feature_garden', 'filters.building_features.garden'],
  ['has_feature_pet_friendly', 'filters.building_features.pet_friendly'],
  ['has_building_floor_plans', 'filters.building_features.has_building_floor_plans'],
  ['nearby_electric_vehicle_charging_station_present_only', 'filters.building_features.ev_charging_station'],
  ['is_detached_house', 'filters.property_types.is_detached_house'],
  ['has_feature_adjacent_unit', 'filters.listing_features.adjacent_unit'],
  ['has_sole_agent', 'filters.listing_features.sole_agent'],
  ['agent_has_key', 'filters.listing_features.agent_has_key'],
  ['has_feature_foreclosure', 'filters.listing_features.foreclosure'],
]

/**
 * Shown after the features and the subsidised housing, and before developers, floors and
 * orientations.
 */
const OTHERS: Flags = [
  ['has_images', 'filters.others.photo'],
  ['near_mtr', 'filters.others.subway'],
  ['flat_share_allowed_only', 'filters.others.flat_share_allowed_only'],
  ['short_rental', 'filters.others.short_rental'],
  ['has_prepaid_discount', 'commons.prepaid_discount'],
  ['occupied_by_tenant_only', 'filters.others.occupied_by_tenant_only'],
  ['owned_by_company_only', 'filters.others.owned_by_company_only'],
  ['accept_english_speaking_listers_only', 'filters.others.accept_english_speaking_listers_only'],
]

/**
 * A flag that is false, null or left out gives no text, so a filter with all its members spelled
 * out reads the same as a sparse one.
 */
const flagTexts = (filter: SearchCriteria, flags: Flags, t: Translate) =>
  flags.filter(([key]) => filter[key]).map(([, text]) => t(text))

/**
 * Returns an array of one or none, so that callers can pass any helper's result unchecked. The
 * number 0 is kept as a label, while false, null, undefined and an empty text disappear.
 */
const chip = (label: string | number | false | null | undefined, icon?: CriteriaChip['icon']): CriteriaChip[] =>
  label || label === 0 ? [icon ? { icon, label } : { label }] : []

/** "2", or "2+" where the range goes on. */
const countText = (min: Bound, max: Bound) => {
  // Zeros alone restrict nothing here, so 0 to 0 gives no text; the bedrooms handle that range as
  // a studio before calling this.
  if (!min && !max) return undefined
  // Reached only with a real maximum: no minimum and a maximum of 3 gives "≤3".
  if (min == null) return `≤${max}`
  // Equal bounds give the bare number. Otherwise the upper bound is left out: 2 to 4 reads "2+",
  // as does 2 without an end, and 0 to 3 reads "0+".
  return min === max ? min : `${min}+`
}

function areaText({ gross_min, gross_max }: SearchCriteria, areaUnit: AreaSizeUnit, t: Translate) {
  // The unit is changed before the digits are grouped: 500 square feet is shown as 46 in square
  // metres, and 1500 unchanged as 1,500.
  const shown = (area: number) =>
    NumberFormat.number_to_delimited(AreaUnits.changeUnitAccordingToPreference(area, areaUnit))
  const unit = t(`commons.${areaUnit}`)
  // A bound of 0 counts as absent, so 0 to 1500 falls through to the wording for a maximum alone.
  if (gross_min && gross_max) {
    return t('commons.net_area_ranges', { area1: shown(gross_min), area2: shown(gross_max), unit })
  }
  if (gross_min) return t('commons.min_net_area_range', { area: shown(gross_min), unit })
  return gross_max ? t('commons.max_net_area_range', { area: shown(gross_max), unit }) : undefined
}

function priceText(
  { price_min, price_max, is_rental }: SearchCriteria,
  city: City | null | undefined,
  currencyCode: string,
  locale: InterfaceLocale,
  rates?: Rates,
) {
  const shown = (price: number) => {
    // Null means that no rate is known. Amount and currency are then replaced together, since the
    // unconverted price with the chosen symbol would name a different sum.
    const converted = convertBound(price, currencyCode, city?.currency_code, rates)
    // Without a rate the city's own currency still says something true.
    const [amount, currency] = converted === null ? [price, city?.currency_code] : [converted, currencyCode]
    // Whether it is a rental affects how the amount is written: a rent of 25000 reads HK$25,000, a
    // sale price of 5000000 reads HK$5M.
    return NumberFormat.number_with_locale_and_symbol(amount, currency, locale, is_rental, { precision: 0 })
  }
  // As with areas, 0 is no bound: a rental from 0 to 25000 reads "< HK$25,000".
  if (price_min && price_max) return `${shown(price_min)} - ${shown(price_max)}`
  if (price_min) return `> ${shown(price_min)}`
  return price_max ? `< ${shown(price_max)}` : undefined
}

function buildingAgeText({ building_age_min: min, building_age_max: max }: SearchCriteria, t: Translate) {
  // With this passed, at least one bound is a number above 0, which the next line relies on.
  if (!min && !max) return undefined
  // 5 and 5 gives "5", 5 and 10 gives "5-10", a maximum of 10 alone gives "0-10", and a minimum of
  // 5 alone gives "5+". Equality has to be tested first, or the first case would read "5-5".
  const years = min === max ? min : max ? `${min || 0}-${max}` : `${min}+`
  return `${t('commons.building_age')}: ${t('commons.n_years_short', { n: years })}`
}

const subsidisedHousingTexts = (filter: SearchCriteria, t: Translate) =>
  (
    [
      ['include_hk_hos_estates_only', 'hos'],
      ['include_public_housing_only', 'public_housing'],
    ] as const
  )
    .filter(([key]) => filter[key])
    .map(([, kind]) => {
      // The payment status only refines a housing kind that is switched on; alone it gives no
      // chip. With premium_paid the kind hos uses the key hos_premium_types.premium_paid, without
      // a status just hos. If both kinds are on, the same status applies to each.
      const status = filter.special_payment_status
      return t(`filters.building_features.${status ? (`${kind}_premium_types.${status}` as const) : kind}`)
    })

const inOrder = (orientations: readonly Orientation[]) => {
  // An orientation missing from the list would get -1 and be placed first.
  const place = (orientation: Orientation) => FilterConstants.ORIENTATION_ORDER.indexOf(orientation)
  // Sorts a copy, because sort changes its array and this one belongs to the caller's filter.
  return [...orientations].sort((one, other) => place(one) - place(other))
}

function furnishingTexts(filter: SearchCriteria, t: Translate) {
  // The items are plain strings, hence the cast: the compiler does not notice an item that lacks a
  // translation. A missing list gives an empty text, just as an empty one does.
  const named = (section: 'furniture' | 'electrical_appliances', items: readonly string[] | null | undefined) =>
    (items ?? []).map((item) => t(`commons.${section}.${item}` as TranslationKey)).join(', ')
  const furniture_list = named('furniture', filter.furniture_list)
  const appliance_list = named('electrical_appliances', filter.electrical_appliances)
  // Lists are worded only where the state is included; a furniture list without that state has no
  // effect. With sofa and bed the text ends in "(Sofa, Bed)", and with no items the shorter
  // sentence is used. A state that does not match leaves false, which chip drops.
  return [
    filter.furnished_state === 'included' &&
      (furniture_list ? t('commons.furniture.included_list', { furniture_list }) : t('commons.furniture.included')),
    filter.electrical_appliance_state === 'included' &&
      (appliance_list
        ? t('commons.electrical_appliances.included_list', { appliance_list })
        : t('commons.electrical_appliances.included')),
  ]
}

function postedText({ age }: SearchCriteria, t: Translate) {
  // Takes the first choice that is at least as long as the wanted age, so the choices have to run
  // from short to long. 100000 seconds gives 48 hours; an age beyond the longest choice gives no
  // text.
  const within = age ? listingAges.find(([, seconds]) => age <= seconds) : undefined
  return within && t('filters.ages.criteria', { time: t(`filters.ages.${within[0]}`) })
}

function listerText({ lister_type }: SearchCriteria, t: Translate) {
  // Both a missing type and any leave the listers unrestricted, so neither is worth a chip.
  if (!lister_type || lister_type === 'any') return undefined
  const known = lister_type === 'agent' || lister_type === 'owner'
  return t('filters.lister_types.criteria', { lister: known ? t(`filters.lister_types.${lister_type}_criteria`) : '' })
}

/** The criteria in words, one chip each, in the order in which they matter to a reader. */
export function criteria_to_item(
  filter: SearchCriteria,
  city: City | null | undefined,
  t: Translate,
  areaUnit: AreaSizeUnit,
  currencyCode: string,
  locale: InterfaceLocale,
  rates?: Rates,
): CriteriaChip[] {
  // Compared strictly with 0, so that missing bounds, which mean any number of bedrooms, are not
  // taken for a studio.
  const isStudio = filter.bedrooms_count_min === 0 && filter.bedrooms_count_max === 0
  const { renovation_status: renovation, kitchen_type: kitchen } = filter
  // Reordering these entries reorders the chips. The first group is built chip by chip because
  // each has its own icon; the texts of the second share one call without an icon.
  return [
    chip(areaText(filter, areaUnit, t), 'area'),
    chip(
      isStudio ? t('filters.bedrooms.studio') : countText(filter.bedrooms_count_min, filter.bedrooms_count_max),
      'bed',
    ),
    chip(countText(filter.bathrooms_count_min, filter.bathrooms_count_max), 'bath'),
    chip(countText(filter.suite_count_min, filter.suite_count_max), 'bed'),
    chip(countText(filter.utility_room_count_min, filter.utility_room_count_max), 'bed'),
    chip(priceText(filter, city, currencyCode, locale, rates), 'price'),
    ...[
      buildingAgeText(filter, t),
      renovation && t(`commons.renovation_status.${renovation}`),
      ...flagTexts(filter, PROPERTY_TYPES, t),
      kitchen && kitchen !== 'any' && t(`filters.building_features.${kitchen}`),
      ...flagTexts(filter, FEATURES, t),
      ...subsidisedHousingTexts(filter, t),
      ...flagTexts(filter, OTHERS, t),
      ...(filter.real_estate_developer_entities ?? []).map(({ name }) => name),
      ...(filter.floor_descriptions ?? []).map((floor) => t(`commons.floor_description.${floor}`)),
      ...inOrder(filter.orientations ?? []).map((orientation) => t(`filters.orientation.${orientation}`)),
      ...furnishingTexts(filter, t),
      postedText(filter, t),
      listerText(filter, t),
    ].map((label) => chip(label)),
  ].flat()
}
