import { cloneDeep, mapValues } from 'es-toolkit'

import { keyValueStore } from '../../platform/keyValueStore'
import { AppConfig } from '../config/AppConfig'
import { getLocale } from '../i18n'
import type {
  AreaSizeUnit,
  City,
  CityRegion,
  CountryEntry,
  Neighbourhood,
  PublicTransportRoute,
  RealEstateDeveloperEntity,
  SchoolCatchmentArea,
  SearchSectionCode,
  TutorialItem,
} from '../records'
import { createSharedState } from './createSharedState'

/** Replaced whole, never changed in place. */
export const pristineSearches = () => ({
  globalFilter: cloneDeep(AppConfig.pristineFilters),
  overseasFilter: cloneDeep(AppConfig.pristineOverseasFilters),
  newDevelopmentFilter: cloneDeep(AppConfig.pristineNewDevelopmentFilters),
  servicedApartmentFilter: cloneDeep(AppConfig.pristineServicedApartmentFilters),
})

const noCityLists = {
  currentCityNeighbourhoods: [] as Neighbourhood[],
  currentCityTerritories: [] as CityRegion[],
  currentCityPublicTransportRoutes: [] as PublicTransportRoute[],
  currentCitySchoolCatchmentAreas: [] as SchoolCatchmentArea[],
}
export type CityLists = typeof noCityLists

const cityLists = {
  ...noCityLists,
  /** Tells a list that isn't there yet from an empty one. */
  currentCityListStates: mapValues(noCityLists, () => 'loading' as 'loading' | 'loaded' | 'failed'),
}

const fields = {
  currentCity: null as City | null,
  ...cityLists,
  countryEntries: [] as CountryEntry[],
  realEstateDeveloperEntities: [] as RealEstateDeveloperEntity[],
  newDevelopmentMaterialYears: [] as number[],

  userPreferredAreaSizeUnit: null as AreaSizeUnit | null,
  userPreferredCurrencyCode: null as string | null,
  /** Set by hand, it holds until the city's or the user's currency changes. */
  currentCurrencyCode: 'HKD',

  currentSearchSection: 'rr' as SearchSectionCode,
  ...pristineSearches(),

  /** The choice of the residential sections; the other sections share the alternative one. */
  showMapView: keyValueStore.getBoolean('is_map_view_preferred') ?? !getLocale().startsWith('zh'),
  showMapViewAlternative: false,
  /** Centre the map on the device's position. */
  geoLocate: false,

  tutorialItems: null as TutorialItem[] | null,
  activeTutorialItemIndex: null as number | null,

  /** Follows a URL inside the app; the app's root puts it here with `setState`. */
  handleLinks: (_url: string): void => undefined,
}

type Fields = typeof fields

interface Derived {
  currentAreaSizeUnit: AreaSizeUnit
  showMapViewConsolidated: boolean
  currentCityPrimarySchoolCatchmentAreas: SchoolCatchmentArea[]
  currentCitySecondarySchoolCatchmentAreas: SchoolCatchmentArea[]
}

const areaUnitsByCountry: Record<string, AreaSizeUnit> = { CN: 'sqm', TW: 'ping' }

const schoolsOfLevel = (level: string, { currentCitySchoolCatchmentAreas: areas }: Fields) =>
  areas.filter((area) => area.education_level === level)

const keepsCurrency = (next: Fields, previous: Fields) =>
  next.userPreferredCurrencyCode === previous.userPreferredCurrencyCode &&
  next.currentCity?.currency_code === previous.currentCity?.currency_code

const derive = (changed: Fields, previous?: Fields & Derived): Derived & Partial<Fields> => {
  // In one with the city, so that no search is ever stored or sent under another city than its own, nor a list shown.
  const followsCity = previous &&
    previous.currentCity?.id !== changed.currentCity?.id && {
      ...pristineSearches(),
      ...cityLists,
      newDevelopmentMaterialYears: [],
    }
  const next = { ...changed, ...followsCity }
  // The lists keep their identity, so that nothing that shows them redraws for another field.
  const sameSchools = previous?.currentCitySchoolCatchmentAreas === next.currentCitySchoolCatchmentAreas && previous
  return {
    ...followsCity,
    currentAreaSizeUnit:
      next.userPreferredAreaSizeUnit || areaUnitsByCountry[next.currentCity?.country_code ?? ''] || 'sqft',
    currentCurrencyCode:
      previous && keepsCurrency(next, previous)
        ? next.currentCurrencyCode
        : next.userPreferredCurrencyCode || next.currentCity?.currency_code || 'HKD',
    showMapViewConsolidated: ['rr', 'rs'].includes(next.currentSearchSection)
      ? next.showMapView
      : next.showMapViewAlternative,
    currentCityPrimarySchoolCatchmentAreas: sameSchools
      ? sameSchools.currentCityPrimarySchoolCatchmentAreas
      : schoolsOfLevel('primary', next),
    currentCitySecondarySchoolCatchmentAreas: sameSchools
      ? sameSchools.currentCitySecondarySchoolCatchmentAreas
      : schoolsOfLevel('secondary', next),
  }
}

export const useCityContext = createSharedState<Fields, Derived>(fields, {
  bound: {
    currentCity: { key: 'CURRENT_CITY', kind: 'object' },
    userPreferredAreaSizeUnit: { key: 'USER_PREFERRED_AREA_SIZE_UNIT', kind: 'string' },
    userPreferredCurrencyCode: { key: 'USER_PREFERRED_CURRENCY', kind: 'string' },
  },
  derive,
})

export const CityContext = useCityContext
