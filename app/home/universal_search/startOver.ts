import type { PropertyType } from '../../common/search/findMatches'
import { CityContext, pristineSearches } from '../../core/stores/CityContext'

export const presentPropertyType = (): PropertyType =>
  CityContext.getState().globalFilter.is_commercial_listing ? 'commercial' : 'residential'

/** Drops the criteria, but renting stays renting: the search screen below may be one of homes for sale. */
export function startOver(type: PropertyType): void {
  CityContext.getState().setGlobalFilter(({ is_rental }) => ({
    ...pristineSearches().globalFilter,
    is_rental,
    is_commercial_listing: type === 'commercial',
  }))
}
