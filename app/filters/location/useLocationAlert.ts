/*
 * Compares the kind of location a filter already holds with the menu now open, and raises the
 * alert when they differ. It only passes true, so hiding the alert is left to the caller.
 */
import { useEffect } from 'react'

import { useCityContext } from '../../core/stores/CityContext'
import type { ListingSearchFilter } from '../../core/records'
import { appliedLocationKind } from './appliedLocationKind'
import { isLocationSubcategory } from './LocationSubcategories'

/** Warns before a second kind of location replaces the first. */
export function useLocationAlert(
  filter: ListingSearchFilter,
  currentFilter: string | null,
  setShowLocationAlert?: (isShown: boolean) => void,
) {
  const primaryAreas = useCityContext((city) => city.currentCityPrimarySchoolCatchmentAreas)
  const secondaryAreas = useCityContext((city) => city.currentCitySecondarySchoolCatchmentAreas)
  const appliedKind = appliedLocationKind(filter, primaryAreas, secondaryAreas)
  useEffect(() => {
    // A filter without a location gives no applied kind, and a menu that isn't about location
    // fails the second test; neither raises the alert.
    if (appliedKind && isLocationSubcategory(currentFilter) && currentFilter !== appliedKind) {
      setShowLocationAlert?.(true)
    }
  }, [appliedKind, currentFilter, setShowLocationAlert])
}
