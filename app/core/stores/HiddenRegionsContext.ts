import type { Id } from '../records'
import { createSharedState } from './createSharedState'

/** The regions that the user folded away in the location filters. */
export const useHiddenRegionsContext = createSharedState({
  hiddenRegionIds: [] as Id[],
  hiddenCitySchoolRegionIds: [] as Id[],
})

export const HiddenRegionsContext = useHiddenRegionsContext
