import { useEffect, useState } from 'react'

import { refreshSavedSearches } from '../../common/criteria/refreshSavedSearches'
import { tellFailure } from '../../common/feedback/tellFailure'
import { UserContext, useUserContext } from '../../core/stores/UserContext'
import { t } from '../../core/i18n'
import { loadedAtStart } from '../../core/start/loadedAtStart'

async function readMissingSearches() {
  await loadedAtStart('savedSearches')
  if (!UserContext.getState().savedListingSearches) await refreshSavedSearches()
}

/** Reads the saved searches anew when asked, and by itself if the start of the app couldn't load them. */
export function useRefresh() {
  const isMissing = useUserContext((user) => user.loggedIn && !user.savedListingSearches)
  const [isRefreshing, setIsRefreshing] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)

  const refresh = async () => {
    setIsRefreshing(true)
    setHasFailed(false)
    try {
      await refreshSavedSearches()
    } catch (error) {
      setHasFailed(true)
      // Without a list the screen itself says so.
      if (!isMissing) tellFailure(error, t('my_saved_search.error_retrieving'))
    }
    setIsRefreshing(false)
  }
  useEffect(() => {
    if (isMissing) readMissingSearches().catch(() => setHasFailed(true))
  }, [isMissing])

  return { isRefreshing, hasFailed, refresh }
}
