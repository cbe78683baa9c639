/*
 * Turns static tables of translation keys and service ids into the categories, sections and items
 * that a city offers, each item holding the complete message that makes the map page show it.
 * overlayCategories picks the table by the city's country; sectionOf and itemOf then translate the
 * texts, and addresses builds the urls from the section's overlay code. No request is made here,
 * the messages only carry the addresses. The result depends on the language and the data locale,
 * so it has to be built again when they change.
 */
import type { OverlayCode, ShowOverlayMessage } from '../../../map_web_view/src/messages'
import type { IconName } from '../../common/blocks/pictures/Icon'
import { NumberFormat } from '../../common/format/NumberFormat'
import { AppConfig } from '../../core/config/AppConfig'
import type { t as translate } from '../../core/i18n'
import type { City, DataLocale } from '../../core/records'
import { serviceAddress } from '../../core/web/serviceAddress'
import type { TranslationKey } from '../../translations'

export type OverlayCategoryCode = 'TRENDS' | 'POPULATION' | 'HOUSEHOLDS' | 'SCHOOLS' | 'HAUNTED' | 'AFFORDABILITY'

/**
 * Limits the tables to keys under map_overlay., so a mistyped key fails to compile and the prefix
 * that itemOf cuts off is there on each.
 */
type OverlayKey = Extract<TranslationKey, `map_overlay.${string}`>

export interface OverlayItem {
  /**
   * The translation key without its prefix, for instance trends.sales.sales_change. useMapOverlay
   * stores it as the selection and finds the item by it again, so it must be unique within a
   * category.
   */
  item_code: string
  title: string
  overlay: ShowOverlayMessage
}

export interface OverlaySection {
  /**
   * Null where items stand without a heading, as the schools do.
   */
  title: string | null
  items: OverlayItem[]
}

/**
 * Either items or overlay is filled, not both: a category with a list leaves overlay undefined,
 * one without has null items and carries its message itself. useMapOverlay counts on this when it
 * prefers overlay to the chosen item.
 */
export interface OverlayCategory {
  category_code: OverlayCategoryCode
  category_name: string
  category_icons: { unselected: IconName; selected: IconName }
  /** Null for a category that is one overlay by itself. */
  items: OverlaySection[] | null
  overlay?: ShowOverlayMessage
}

/** An item's text, and the name of its figures at the web service. */
type ItemEntry = [key: OverlayKey, domivera_custom_id: string]
/**
 * The overlay code holds for the whole section and decides in addresses which endpoints its items
 * use.
 */
type SectionEntry = [header: OverlayKey | null, overlay_code: OverlayCode, items: ItemEntry[]]

/**
 * Used for both countries. The code affordability of the first two sections has no case of its own
 * in addresses and takes the default branch.
 */
const trends: SectionEntry[] = [
  [
    'map_overlay.trends.rental.header',
    'affordability',
    [
      ['map_overlay.trends.rental.rental_change', 'affordability_rental_change'],
      ['map_overlay.trends.rental.rental_sqft_change', 'affordability_rental_sqft_change'],
    ],
  ],
  [
    'map_overlay.trends.sales.header',
    'affordability',
    [
      ['map_overlay.trends.sales.sales_change', 'affordability_sales_change'],
      ['map_overlay.trends.sales.sales_sqft_change', 'affordability_sales_sqft_change'],
    ],
  ],
  [
    'map_overlay.trends.page_views.header',
    'tracking',
    [
      ['map_overlay.trends.page_views.week', 'tracking_week'],
      ['map_overlay.trends.page_views.month', 'tracking_month'],
      ['map_overlay.trends.page_views.overall', 'tracking_overall'],
      ['map_overlay.trends.page_views.change_month', 'tracking_change_month'],
      ['map_overlay.trends.page_views.change_relative_month', 'tracking_change_relative_month'],
      ['map_overlay.trends.page_views.change_relative_fortnight', 'tracking_change_relative_fortnight'],
    ],
  ],
]

/**
 * The id goes into the url, the key into the title and the item code. The two need not resemble
 * each other: residence.outside goes with census-residence-5years.
 */
const population: SectionEntry[] = [
  [
    'map_overlay.population.first_language.header',
    'census',
    [
      ['map_overlay.population.first_language.english', 'census-language-english'],
      ['map_overlay.population.first_language.putonghua', 'census-language-putonghua'],
    ],
  ],
  [
    'map_overlay.population.marital_status.header',
    'census',
    [
      ['map_overlay.population.marital_status.divorced', 'census-marital-divorced'],
      ['map_overlay.population.marital_status.single', 'census-marital-single'],
    ],
  ],
  [
    'map_overlay.population.age.header',
    'census',
    [
      ['map_overlay.population.age.over_65', 'census-age-over-65'],
      ['map_overlay.population.age.under_15', 'census-age-under-15'],
      ['map_overlay.population.age.ratio', 'census-sex-ratio'],
    ],
  ],
  [
    'map_overlay.population.ethnicity.header',
    'census',
    [
      ['map_overlay.population.ethnicity.non_chinese', 'census-ethnicity-non-chinese'],
      ['map_overlay.population.ethnicity.chinese', 'census-ethnicity-chinese'],
    ],
  ],
  [
    'map_overlay.population.education.header',
    'census',
    [['map_overlay.population.education.secondary', 'census-education-secondary']],
  ],
  [
    'map_overlay.population.residence.header',
    'census',
    [['map_overlay.population.residence.outside', 'census-residence-5years']],
  ],
]

const households: SectionEntry[] = [
  [
    'map_overlay.households.income.header',
    'census',
    [
      ['map_overlay.households.income.less_15000', 'census-income-less-15000'],
      ['map_overlay.households.income.less_25000', 'census-income-less-25000'],
      ['map_overlay.households.income.over_40000', 'census-income-over-40000'],
    ],
  ],
  [
    'map_overlay.households.housing_type.header',
    'census',
    [
      ['map_overlay.households.housing_type.public', 'census-housing-public'],
      ['map_overlay.households.housing_type.private', 'census-housing-private'],
    ],
  ],
  [
    'map_overlay.households.composition.header',
    'census',
    [['map_overlay.households.composition.children', 'census-composition-children']],
  ],
]

/**
 * Gives each school item a section of its own with a null header, so six items become six untitled
 * sections and their overlay titles get no prefix.
 */
const withoutHeaders = (items: ItemEntry[]): SectionEntry[] => items.map((item) => [null, 'schools', [item]])

const hongKongSchools = withoutHeaders([
  ['map_overlay.schools.primary', 'schools_primary'],
  ['map_overlay.schools.secondary', 'schools_secondary'],
  ['map_overlay.schools.tertiary', 'schools_tertiary'],
  ['map_overlay.schools.esf_primary', 'schools_esf_primary'],
  ['map_overlay.schools.esf_secondary', 'schools_esf_secondary'],
  ['map_overlay.schools.esf_all', 'schools_esf_all'],
])

const taiwanSchools = withoutHeaders([
  ['map_overlay.schools.elementary', 'schools_elementary'],
  ['map_overlay.schools.middle', 'schools_middle'],
  ['map_overlay.schools.high', 'schools_high'],
  ['map_overlay.schools.international_elementary', 'schools_international_elementary'],
  ['map_overlay.schools.international_middle', 'schools_international_middle'],
  ['map_overlay.schools.international_high', 'schools_international_high'],
])

const affordability: SectionEntry[] = [
  [
    'map_overlay.affordability.rental.header',
    'affordability_income',
    [
      ['map_overlay.affordability.rental.bedrooms', 'affordability_income_bedrooms'],
      ['map_overlay.affordability.rental.flat', 'affordability_income_flat'],
    ],
  ],
]

/**
 * The icon's type demands the -outline ending because the selected icon's name is made by cutting
 * it off. Null in place of the sections marks a category that is a single overlay.
 */
type CategoryEntry = [
  OverlayCategoryCode,
  name: OverlayKey,
  icon: IconName & `${string}-outline`,
  SectionEntry[] | null,
]

/**
 * The order of the entries is the order in which the categories are returned.
 */
const byCountry: Record<string, CategoryEntry[]> = {
  HK: [
    ['TRENDS', 'map_overlay.trends.category_name', 'trending-up-outline', trends],
    ['POPULATION', 'map_overlay.population.category_name', 'people-outline', population],
    ['HOUSEHOLDS', 'map_overlay.households.category_name', 'home-outline', households],
    ['SCHOOLS', 'map_overlay.schools.category_name', 'school-outline', hongKongSchools],
    ['HAUNTED', 'map_overlay.haunted.category_name', 'skull-outline', null],
    ['AFFORDABILITY', 'map_overlay.affordability.category_name', 'wallet-outline', affordability],
  ],
  TW: [
    ['TRENDS', 'map_overlay.trends.category_name', 'trending-up-outline', trends],
    ['SCHOOLS', 'map_overlay.schools.category_name', 'school-outline', taiwanSchools],
  ],
}

/** The figures that can be laid over the map of a city, with what the map page needs to fetch and draw them. */
export function overlayCategories(
  { id, country_code, currency_code }: Pick<City, 'id' | 'country_code' | 'currency_code'>,
  t: typeof translate,
  dataLocale: DataLocale,
): OverlayCategory[] {
  // Goes into the messages as the user's location. The city's own country_code does not; it only
  // chooses the table.
  const country = AppConfig.vars.deviceLocationCountryCode
  const to = t('filters.defaults.to')

  const addresses = (
    code: OverlayCode,
    domivera_custom_id: string,
  ): Pick<ShowOverlayMessage, 'url' | 'url_boundary'> => {
    const user_location_country = String(country)
    const place = { user_location_country, locale: dataLocale }
    // Only the neighbourhood addresses take the lower-case form; place keeps the locale as given,
    // for census and schools.
    const locale = dataLocale.toLowerCase()
    const ofCity = (path: string[], query: object) => serviceAddress(['cities', id, ...path], query)
    // The address of the figures varies with path and id, while the boundaries have the same
    // address whichever of these overlays is chosen for the city.
    const onNeighbourhoods = (...path: string[]) => ({
      url: ofCity(path, { domivera_custom_id, locale }),
      url_boundary: serviceAddress(['neighbourhoods'], { city_id: id, user_location_country, locale }),
    })
    // For a city with id 1, the item tracking_week gets the path cities, 1, tracking, events,
    // statistics, with tracking_week as domivera_custom_id in the query.
    switch (code) {
      case 'tracking':
        return onNeighbourhoods('tracking', 'events', 'statistics')
      case 'affordability_income':
        return onNeighbourhoods('affordability', 'income')
      case 'census':
        // The census has areas of its own instead of neighbourhoods. Their address leaves out the
        // custom id, so it is the same for each census figure of a city.
        return {
          url: ofCity(['census', 'areas'], { domivera_custom_id, ...place }),
          url_boundary: ofCity(['census', 'areas', 'polygons'], place),
        }
      // School boundaries depend on the item, so the custom id goes into both addresses.
      case 'schools':
        return {
          url: ofCity(['schools', 'info'], { domivera_custom_id, ...place }),
          url_boundary: ofCity(['schools', 'boundaries'], { domivera_custom_id, ...place }),
        }
      // Taken by affordability. The haunted overlay does not pass through here, as tragicEvents
      // builds its message.
      default:
        return onNeighbourhoods('affordability')
    }
  }

  // Needed for affordability_income alone, so itemOf calls it just for that code. A city without a
  // currency falls back to HKD.
  const incomeLegend = () => ({
    set_income: t('map_overlay.affordability.legend_items.set_income'),
    currency_code: String(NumberFormat.number_to_currency_w_symbol('', currency_code || 'HKD')),
  })

  // Expects the header already translated. With header A and item B the overlay is titled "A · B",
  // while the item in the list stays "B".
  const itemOf = (code: OverlayCode, header: string | null, [key, customId]: ItemEntry): OverlayItem => {
    const title = t(key)
    return {
      item_code: key.replace('map_overlay.', ''),
      title,
      overlay: {
        eventType: 'mapOverlayAction',
        action: 'show',
        overlay_code: code,
        ...addresses(code, customId),
        legend_items: { to, ...(code === 'affordability_income' ? incomeLegend() : {}) },
        // Rents and prices have items of the same name.
        title: header ? `${header} · ${title}` : title,
      },
    }
  }

  const sectionOf = ([header, code, items]: SectionEntry): OverlaySection => {
    // A null header skips the translator and stays null, which later keeps the separator out of
    // the overlay's title.
    const title = header && t(header)
    return { title, items: items.map((item) => itemOf(code, title, item)) }
  }

  // Unlike the messages of itemOf, this one has no url_boundary and passes city, locale and
  // country as data instead of in the address.
  const tragicEvents = (title: string): ShowOverlayMessage => ({
    eventType: 'mapOverlayAction',
    action: 'show',
    overlay_code: 'haunted',
    url: serviceAddress(['building_tragic_events', 'search']),
    data: { city_id: id, dataLocale, user_location_country: country },
    legend_items: { to },
    title,
  })

  // A city without a country code is treated as HK, whereas a code that has no table, such as SG,
  // gives an empty array.
  return (byCountry[country_code || 'HK'] ?? []).map(([category_code, nameKey, icon, sections]) => {
    const category_name = t(nameKey)
    return {
      category_code,
      category_name,
      category_icons: { unselected: icon, selected: icon.replace('-outline', '') as IconName },
      items: sections && sections.map(sectionOf),
      overlay: sections ? undefined : tragicEvents(category_name),
    }
  })
}
