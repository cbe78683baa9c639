/*
 * Decides whether to offer the stored search, and returns the two ways to answer the offer, or
 * null when there is none. The offer ends for good on this screen once it is answered or any
 * filter is applied.
 */
import { useState } from 'react'

import { AppConfig } from '../../core/config/AppConfig'
import { CityContext, useCityContext } from '../../core/stores/CityContext'
import { keyValueStore, useStored } from '../../platform/keyValueStore'
import { storedOverseasSearch } from './storedOverseasSearch'

const KEY = AppConfig.OVERSEAS_LAST_SAVED_SEARCH_STORAGE_KEY

/** The last search abroad, offered once to whoever comes from the home screen and hasn't begun another. */
export function useLastOverseasSearch(isFromHome: boolean) {
  const isUntouched = useCityContext(
    ({ overseasFilter }) => AppConfig.getAppliedOverseasFiltersCount(overseasFilter) === 0,
  )
  const [isDone, setIsDone] = useState(!isFromHome)
  // Set while rendering, so the offer is gone before it can be shown beside an applied filter. The
  // check of isDone keeps this from repeating, and clearing the filters later doesn't bring the
  // offer back.
  if (!isDone && !isUntouched) setIsDone(true)

  const lastSearch = storedOverseasSearch(useStored(KEY, 'object'))
  if (isDone || !lastSearch) return null
  return {
    dismiss: () => {
      setIsDone(true)
      keyValueStore.remove(KEY)
    },
    // Lays the usable criteria over the current filter, so fields that were dropped keep their
    // present value. Unlike dismiss, it leaves the stored search in place.
    restore: () => {
      setIsDone(true)
      CityContext.getState().setOverseasFilter((filter) => ({ ...filter, ...lastSearch }))
    },
  }
}
