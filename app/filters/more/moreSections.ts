/*
 * Lays out the menu's questions as data: a section has categories, a category has groups, and a
 * group has a kind that tells how its options or items are asked. The sections to show depend on
 * whether the menu is opened for a building. For each one, moreCategories looks up a function that
 * picks the categories by rent or sale and by homes or commercial space. The answers themselves
 * come from moreOptions, so this code settles only what is asked and in which order.
 */
import type { t as translate } from '../../core/i18n'
import type { ListingSearchFilter, RealEstateDeveloperEntity } from '../../core/records'
import * as options from './moreOptions'
import type { MoreItem, MoreOption } from './MoreSelection'

export type MoreSectionKey = 'listing_features' | 'building_features' | 'other_features'

/**
 * The kind tells which other members a group has. Options exclude each other, while items can be
 * combined. The building age has no data here, as its element comes from the menu.
 */
export type MoreGroup =
  | { kind: 'stepper'; title: string; options: MoreOption[] }
  | { kind: 'radios'; title?: string; options: MoreOption[] }
  | { kind: 'checks'; title?: string; items: MoreItem[] }
  /** Shown while the selection's `state` asks for something to be included. */
  | { kind: 'included'; title: string; state: 'furnished_state' | 'electrical_appliance_state'; items: MoreItem[] }
  | { kind: 'building_age' }

export interface MoreCategory {
  /** Left out where the only question says it all. */
  title?: string
  groups: MoreGroup[]
}

interface Context {
  t: typeof translate
  /** The confirmed record: the section does not change under the user's fingers. */
  filter: Pick<ListingSearchFilter, 'is_rental' | 'is_commercial_listing'>
  /**
   * While this is empty, the developer category is left out.
   */
  developers: readonly RealEstateDeveloperEntity[]
}

/** On a building's own page nothing is left to say about the building. */
export const moreSectionKeys = (hasBuilding: boolean): MoreSectionKey[] =>
  hasBuilding ? ['listing_features', 'other_features'] : ['listing_features', 'building_features', 'other_features']

/**
 * The table is declared further down, which works because it is read only when this is called,
 * after the module has loaded.
 */
export const moreCategories = (section: MoreSectionKey, context: Context): MoreCategory[] =>
  CATEGORIES[section](context)

/**
 * The Record type makes the compiler ask for an entry here whenever a section key is added.
 */
const CATEGORIES: Record<MoreSectionKey, (context: Context) => MoreCategory[]> = {
  // Four categories for homes. Commercial searches get two, with the listing types in place of the
  // parking and floor questions.
  listing_features: ({ t, filter }) => [
    ...(filter.is_commercial_listing ? [] : [layout(t), indoorFeatures(t)]),
    orientationAndView(t, filter.is_commercial_listing),
    filter.is_commercial_listing
      ? {
          title: t('filters.commercial_types.listing_type'),
          groups: [{ kind: 'checks', items: options.commercialTypeItems(t) }],
        }
      : otherListingFeatures(t),
  ],

  // Type and age are asked in every search; homes add two or three more categories.
  building_features: ({ t, filter, developers }) => [
    {
      title: t('filters.property_types.building_type'),
      groups: [{ kind: 'radios', options: options.buildingTypeOptions(t, filter.is_rental) }],
    },
    { title: t('commons.building_age'), groups: [{ kind: 'building_age' }] },
    ...(filter.is_commercial_listing ? [] : residentialBuildingFeatures(t, developers)),
  ],

  // Lister type and listing age are asked in every search, and homes get the flags for rent or
  // sale before them.
  other_features: ({ t, filter }) => [
    ...(filter.is_commercial_listing
      ? []
      : [checks(t('filters.others.others'), options.othersItems(t, filter.is_rental))]),
    {
      title: t('filters.lister_types.lister_type'),
      groups: [{ kind: 'radios', options: options.listerTypeOptions(t) }],
    },
    { title: t('filters.ages.age'), groups: [{ kind: 'radios', options: options.listingAgeOptions(t) }] },
  ],
}

/**
 * The only group has no title of its own, since the category's title already names it.
 */
const checks = (title: string, items: MoreItem[]): MoreCategory => ({ title, groups: [{ kind: 'checks', items }] })

const layout = (t: typeof translate): MoreCategory => ({
  title: t('filters.layout'),
  groups: [
    { kind: 'stepper', title: t('filters.bedrooms.bedroom'), options: options.bedroomOptions(t) },
    { kind: 'stepper', title: t('filters.bathrooms.bathroom'), options: options.bathroomOptions(t) },
    { kind: 'stepper', title: t('commons.suite'), options: options.suiteOptions(t) },
    { kind: 'stepper', title: t('commons.utility_room'), options: options.utilityRoomOptions(t) },
    { kind: 'radios', title: t('filters.kitchen_types.kitchen'), options: options.kitchenOptions(t) },
    { kind: 'checks', title: t('filters.others.other'), items: options.layoutFeatureItems(t) },
  ],
})

/**
 * Each included group follows the radios that set its state: furnished_state governs the furniture
 * list, electrical_appliance_state the appliances. A state that doesn't match its radios would
 * show the list for the wrong answer.
 */
const indoorFeatures = (t: typeof translate): MoreCategory => ({
  title: t('filters.indoor_features'),
  groups: [
    { kind: 'radios', title: t('commons.renovation'), options: options.renovationOptions(t) },
    { kind: 'radios', title: t('commons.furniture.title'), options: options.furnitureStateOptions(t) },
    {
      kind: 'included',
      title: t('commons.furniture.including_list'),
      state: 'furnished_state',
      items: options.furnitureItems(t),
    },
    { kind: 'radios', title: t('commons.electrical_appliances.title'), options: options.applianceStateOptions(t) },
    {
      kind: 'included',
      title: t('commons.electrical_appliances.including_list'),
      state: 'electrical_appliance_state',
      items: options.applianceItems(t),
    },
  ],
})

/**
 * Commercial searches keep the orientation and lose the views. Inside the conditional spread, the
 * const assertion keeps the kind from widening to a plain string, which MoreGroup wouldn't accept.
 */
const orientationAndView = (t: typeof translate, isCommercial: boolean): MoreCategory => ({
  title: t('filters.orientation_view'),
  groups: [
    { kind: 'checks', title: t('filters.orientation.title'), items: options.orientationItems(t) },
    ...(isCommercial
      ? []
      : [
          {
            kind: 'checks' as const,
            title: t('filters.outlook_features.outlook_feature'),
            items: options.viewItems(t),
          },
        ]),
  ],
})

const otherListingFeatures = (t: typeof translate): MoreCategory => ({
  title: t('filters.listing_features.other_listing_feature'),
  groups: [
    { kind: 'checks', title: t('filters.car_park_types.car_park'), items: options.parkingItems(t) },
    { kind: 'checks', title: t('commons.floor_description.title'), items: options.floorItems(t) },
  ],
})

/**
 * Without developers the category goes altogether, so no empty frame is left between the
 * facilities and the other features.
 */
const residentialBuildingFeatures = (t: typeof translate, developers: readonly RealEstateDeveloperEntity[]) => [
  checks(t('filters.building_facilties'), options.facilityItems(t)),
  ...(developers.length ? [checks(t('commons.developer'), options.developerItems(developers))] : []),
  checks(t('filters.building_features.other_building_feature'), options.otherBuildingFeatureItems(t)),
]
