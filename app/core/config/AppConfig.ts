import type { AreaSizeUnit, UserProfile } from '../records'
import { currencyConversion } from './currencyConversion'
import {
  getAppliedFiltersCount,
  getAppliedOverseasFiltersCount,
  getAppliedServicedApartmentFiltersCount,
} from './filterCounts'
import {
  pristineFilters,
  pristineNewDevelopmentFilters,
  pristineOverseasFilters,
  pristineServicedApartmentFilters,
  pristineTransactionFilters,
} from './pristineFilters'
import { settings } from './settings'
import { transactions } from './transactions'

/** Found out while the app runs; readers take the current value each time. */
interface RunTimeValues {
  fcmToken: string | null
  deviceLocationCountryCode: string | null
  deviceLocationCity: string | null
  userISP: string | null
  networkType: string | null
  isWeChatInstalled: boolean
}

const vars: RunTimeValues = {
  fcmToken: null,
  deviceLocationCountryCode: null,
  deviceLocationCity: null,
  userISP: null,
  networkType: null,
  isWeChatInstalled: false,
}

/** The size of a square foot in each unit. */
const area_unit_conversion_from_sqft: Record<AreaSizeUnit, number> = { sqft: 1, sqm: 0.092903, ping: 0.0281032 }

export const AppConfig = {
  ...settings,

  vars,
  /** Undefined until the phone has answered. */
  hasGooglePlayServices: undefined as boolean | undefined,
  /** The signed-in user, for code outside the screens. */
  userProfile: null as UserProfile | null,

  /** Areas are held in square feet. */
  user_unit: 'sqft',
  area_unit_conversion_from_sqft,
  currencyConversion,
  listings: {
    /** Stands for a price to be agreed. */
    NEGOTIABLE_PRICE_VALUE: -1000000001,
  },
  transactions,

  /** Followed by "_", the search section code, "_" and the city's id. */
  LAST_SAVED_SEARCH_STORAGE_KEY_PREFIX: 'last_saved_search_storage',
  OVERSEAS_LAST_SAVED_SEARCH_STORAGE_KEY: 'last_saved_search_storage_op',

  pristineFilters,
  pristineOverseasFilters,
  pristineNewDevelopmentFilters,
  pristineServicedApartmentFilters,
  pristineTransactionFilters,
  getAppliedFiltersCount,
  getAppliedOverseasFiltersCount,
  getAppliedServicedApartmentFiltersCount,
}
