/*
 * Builds the list of categories that the saved search screen shows below price and area. Options
 * come from the ones shared with the ordinary filters, or from criteriaOptions where a saved
 * search offers its own. The search is only read here: its listing type decides which building
 * types and other items are offered, and its flags give the counts in some titles. The list is
 * made anew from its arguments and keeps no state.
 */
import { withCount } from '../../common/format/withCount'
import type { t as translate } from '../../core/i18n'
import type { RealEstateDeveloperEntity } from '../../core/records'
import * as shared from '../../filters/more/moreOptions'
import type { MoreCategory } from '../../filters/more/moreSections'
import type { MoreItem, MoreOption } from '../../filters/more/MoreSelection'
import * as own from './criteriaOptions'
import type { EditedSearch } from './editedSearch'

type Translate = typeof translate

/**
 * A stepper carries its title on the group, while radios and checks carry it on the category.
 */
const stepper = (title: string, options: MoreOption[]): MoreCategory => ({
  groups: [{ kind: 'stepper', title, options }],
})
const radios = (title: string, options: MoreOption[]): MoreCategory => ({
  title,
  groups: [{ kind: 'radios', options }],
})
const checks = (title: string, items: MoreItem[]): MoreCategory => ({ title, groups: [{ kind: 'checks', items }] })

/** All that can be asked of a home but where it is, what it costs and how large it is. */
export function criteriaCategories(
  t: Translate,
  search: EditedSearch,
  developers: readonly RealEstateDeveloperEntity[],
): MoreCategory[] {
  // Adds to the title how many of the items are ticked. Only a value of exactly true counts, so
  // null and missing fields are left out: with gym and pool true and lift false, the number is 2.
  const counted = (title: string, items: MoreItem[]) =>
    checks(withCount(title, items.filter(({ apiKey }) => search[apiKey] === true).length), items)
  // The screen builds these from the front, a few at first, so the order decides what is there at
  // once. The building age has no options of its own, as the screen hands over that filter itself.
  // Without developers their category is left out, not shown empty.
  return [
    radios(t('filters.property_types.property_type'), shared.buildingTypeOptions(t, search.is_rental)),
    stepper(t('filters.bedrooms.bedroom'), own.bedroomOptions(t)),
    stepper(t('filters.bathrooms.bathroom'), own.bathroomOptions(t)),
    stepper(t('commons.suite'), shared.suiteOptions(t)),
    stepper(t('commons.utility_room'), shared.utilityRoomOptions(t)),
    radios(t('filters.kitchen_types.kitchen'), shared.kitchenOptions(t)),
    { title: t('commons.building_age'), groups: [{ kind: 'building_age' }] },
    radios(t('commons.renovation'), shared.renovationOptions(t)),
    {
      title: t('commons.furnished'),
      groups: [
        { kind: 'radios', options: shared.furnitureStateOptions(t) },
        {
          kind: 'included',
          title: t('commons.furniture.including_list'),
          state: 'furnished_state',
          items: shared.furnitureItems(t),
        },
      ],
    },
    {
      title: t('commons.electrical_appliances.title'),
      groups: [
        { kind: 'radios', options: shared.applianceStateOptions(t) },
        {
          kind: 'included',
          title: t('commons.electrical_appliances.including_list'),
          state: 'electrical_appliance_state',
          items: shared.applianceItems(t),
        },
      ],
    },
    counted(t('filters.listing_features.listing_feature'), own.listingFeatureItems(t)),
    counted(t('filters.outlook_features.outlook_feature'), own.viewItems(t)),
    checks(t('filters.car_park_types.car_park'), shared.parkingItems(t)),
    counted(t('filters.building_features.building_feature'), own.buildingFeatureItems(t)),
    radios(t('filters.ages.age'), shared.listingAgeOptions(t, own.ANY_AGE)),
    radios(t('filters.lister_types.lister_type'), shared.listerTypeOptions(t)),
    ...(developers.length ? [checks(t('commons.developer'), shared.developerItems(developers))] : []),
    checks(t('filters.orientation.title'), shared.orientationItems(t)),
    counted(t('filters.others.other'), own.othersItems(t, search.is_rental)),
  ]
}
