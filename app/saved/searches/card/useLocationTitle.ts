/*
 * Gives the place title of a saved search, reading the current city's territories and school
 * catchment areas through separate selectors and passing them to locationTitle together with the
 * language.
 */
import { useCityContext } from '../../../core/stores/CityContext'
import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import { locationTitle, type SearchedPlaces, shortLocationTitle } from './locationTitle'

export function useLocationTitle(search: SearchedPlaces, isShort = false): string {
  const { t, locale } = useLocalizationContext()
  const regions = useCityContext((state) => state.currentCityTerritories)
  const primarySchoolAreas = useCityContext((state) => state.currentCityPrimarySchoolCatchmentAreas)
  const secondarySchoolAreas = useCityContext((state) => state.currentCitySecondarySchoolCatchmentAreas)
  const language = { t, locale }
  const title = locationTitle(search, { regions, primarySchoolAreas, secondarySchoolAreas }, language)
  // The name of a single place says little once cut at a comma.
  const mayBeCut = isShort && !search.listing_search.location_ranges?.length
  // With isShort set, a search whose location_ranges are absent or empty gets the cut title.
  return mayBeCut ? shortLocationTitle(title, language) : title
}
