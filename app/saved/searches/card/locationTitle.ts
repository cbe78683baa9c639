/*
 * Makes the title that tells where a saved search looks. The most exact place wins: a building,
 * then neighbourhoods, then stops, school areas or a range, and at last the city's name.
 * Neighbourhoods that fill a whole region are replaced by that region. The result is a plain text
 * joined by commas, and shortLocationTitle relies on those commas to cut it between names.
 */
import { placeRangeText } from '../../../common/criteria/placeRangeText'
import { BuildingTextHelpers } from '../../../common/format/BuildingTextHelpers'
import type { t as translate } from '../../../core/i18n'
import type {
  Building,
  City,
  CityRegion,
  InterfaceLocale,
  ListingSearch,
  Neighbourhood,
  SchoolCatchmentArea,
} from '../../../core/records'

type Named = Pick<Neighbourhood, 'id' | 'name'>

export interface SearchedPlaces {
  listing_search: Pick<ListingSearch, 'public_transport_stops' | 'city_school_catchment_areas' | 'location_ranges'>
  building?: Pick<Building, 'name' | 'address' | 'building_addresses'> | null
  neighbourhoods?: readonly Named[]
  city?: Pick<City, 'name'> | null
}

/** What is known of the city the user works in. */
export interface CityPlaces {
  regions: readonly CityRegion[]
  primarySchoolAreas: readonly SchoolCatchmentArea[]
  secondarySchoolAreas: readonly SchoolCatchmentArea[]
}

export interface Language {
  t: typeof translate
  locale: InterfaceLocale
}

/**
 * Drops empty and missing texts, so no stray comma appears. With nothing left it gives an empty
 * text, which lets a caller go on to the next choice.
 */
const joined = (texts: readonly (string | null | undefined)[]) => texts.filter(Boolean).join(', ')

/** Where a saved search looks: "All Kowloon, Sha Tin". */
export function locationTitle(search: SearchedPlaces, places: CityPlaces, { t, locale }: Language): string {
  const { listing_search, building, neighbourhoods = [], city } = search
  if (building) {
    const address = BuildingTextHelpers.building_address_for_building(building, neighbourhoods[0], city)
    return joined([building.name, address])
  }
  if (neighbourhoods.length) return neighbourhoodsTitle(neighbourhoods, places.regions, { t, locale })

  // Only the first range is used; without ranges this is undefined and is skipped below.
  const [range] = listing_search.location_ranges ?? []
  // A missing list gives an empty set. Areas are looked up among the known ones, so an id that is
  // not in them adds nothing to the title.
  const schoolAreaIds = new Set(listing_search.city_school_catchment_areas?.map(({ id }) => id))
  const chosen = (areas: readonly SchoolCatchmentArea[]) => areas.filter(({ id }) => schoolAreaIds.has(id))
  // Each choice is used only if those before it gave an empty text, so their order is their rank.
  return (
    joined((listing_search.public_transport_stops ?? []).map(({ name }) => name)) ||
    joined(
      chosen(places.primarySchoolAreas).map(({ school_net_identifier }) =>
        t('commons.school_net', { school_net_number: school_net_identifier ?? '' }),
      ),
    ) ||
    joined(
      chosen(places.secondarySchoolAreas).map(({ district_name }) =>
        t('commons.secondary_school_district', { district_name: district_name ?? '' }),
      ),
    ) ||
    (range && placeRangeText(range, t)) ||
    (city?.name ?? '')
  )
}

/** Whole territories first, then whole districts, then what is left. */
function neighbourhoodsTitle(
  neighbourhoods: readonly Named[],
  regions: readonly CityRegion[],
  { t, locale }: Language,
): string {
  // Ids are compared as text, so 11 and '11' count as the same neighbourhood.
  const remaining = new Set(neighbourhoods.map(({ id }) => String(id)))
  // Picks the regions that are searched in full and, while filtering, removes their neighbourhoods
  // from the set. Each call therefore depends on the calls before it.
  const takeWhole = (candidates: readonly CityRegion[]) =>
    candidates.filter((region) => {
      const ids = (region.neighbourhoods ?? []).map(({ id }) => String(id))
      // The length has to be checked because every() is true for an empty list, which would make a
      // region without neighbourhoods count as whole.
      const isWhole = ids.length > 0 && ids.every((id) => remaining.has(id))
      if (isWhole) ids.forEach((id) => remaining.delete(id))
      return isWhole
    })
  const isEnglish = locale === 'en'
  // Has to come before the districts. If 11, 12 and 13 fill a territory, it takes them all, and a
  // district of 11 and 12 no longer matches; the other way round both would be named.
  const territories = takeWhole(regions.filter((region) => region.parent_city_region_id == null))
  const districts = takeWhole(regions.filter((region) => region.parent_city_region_id != null))
  // A single neighbourhood keeps its name even if it fills a region, or the title would hide what
  // was chosen.
  const rest = neighbourhoods.filter(({ id }) => neighbourhoods.length === 1 || remaining.has(String(id)))
  return joined([
    ...territories.map(({ name }) =>
      isEnglish ? t('my_saved_search.location_helpers.city_region', { city_region: name }) : name,
    ),
    ...districts.map(({ name }) =>
      isEnglish ? t('my_saved_search.location_helpers.district', { district: name }) : name,
    ),
    ...rest.map(({ name }) => name),
  ])
}

/** For a card of two lines: the first names, and how many more there are. */
export function shortLocationTitle(title: string, { t, locale }: Language): string {
  // Counted in characters, not in measured width.
  const limit = locale === 'en' ? 65 : 50
  // The last comma within the limit, or -1 if the first name alone is longer.
  const cut = title.slice(0, limit).lastIndexOf(',')
  // For a cut at 64 in five names of 20 letters, the text after it splits into two names.
  const namesBeyond = title.slice(cut + 1).split(',').length
  // A single name beyond the cut is kept, so the count is at least 2.
  if (title.length <= limit || cut < 0 || namesBeyond < 2) return title
  return t('filters.neighbourhoods.location_label', { label: title.slice(0, cut), count: namesBeyond })
}
