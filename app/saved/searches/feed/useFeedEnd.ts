import { useEffect, useEffectEvent, useState } from 'react'

import { refreshSavedSearches } from '../../../common/criteria/refreshSavedSearches'
import { tellDeleted } from '../../../common/criteria/tellDeleted'
import { tellFailure } from '../../../common/feedback/tellFailure'
import { closeScreen } from '../../../core/navigation/closeScreen'
import type { ScreenProps } from '../../../core/navigation/RouteParams'
import { useUserContext } from '../../../core/stores/UserContext'

/** Closes the feed, and says why, when its search has been deleted elsewhere or its listings can't be loaded. */
export function useFeedEnd(screen: ScreenProps<'SavedSearchListings'>, hasFailed: boolean): void {
  const { id } = screen.route.params.listing_search
  const isDeleted = useUserContext(
    ({ loggedIn, savedListingSearches: searches }) => loggedIn && searches?.every((search) => search.id !== id),
  )
  // Another phone may have read or deleted it since the list was loaded.
  const [isListFresh, setIsListFresh] = useState(false)
  useEffect(() => {
    void refreshSavedSearches()
      .catch(() => {})
      .then(() => setIsListFresh(true))
  }, [])

  const end = isDeleted ? tellDeleted : hasFailed && isListFresh ? tellFailure : null
  const close = useEffectEvent((tellWhy: () => void) => {
    tellWhy()
    closeScreen(screen)
  })
  useEffect(() => {
    if (end) close(end)
  }, [end])
}
