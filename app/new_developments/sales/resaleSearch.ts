import { cloneDeep } from 'es-toolkit'

import { AppConfig } from '../../core/config/AppConfig'
import type { Id, ListingSearchFilter } from '../../core/records'

/** What is for sale in the development. */
export const resaleSearch = (building_id: Id, is_commercial_listing: boolean): ListingSearchFilter => ({
  ...cloneDeep(AppConfig.pristineFilters),
  is_rental: false,
  is_commercial_listing,
  building_id,
})
