import { useEffect, useState } from 'react'

import { showToast } from '../../common/blocks/sheets/toast'
import { refreshSavedSearches } from '../../common/criteria/refreshSavedSearches'
import { useUserContext } from '../../core/contexts/UserContext'
import { t } from '../../core/i18n'

/** Reads the saved searches anew when asked, and by itself while there are none from the start of the app. */
export function useRefresh() {
  const isMissing = useUserContext((user) => user.loggedIn && !user.savedListingSearches)
  const [isRefreshing, setIsRefreshing] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)

  const refresh = async () => {
    setIsRefreshing(true)
    setHasFailed(false)
    try {
      await refreshSavedSearches()
    } catch {
      setHasFailed(true)
      // Without a list the screen itself says so.
      if (!isMissing) showToast(t('my_saved_search.error_retrieving'), { kind: 'error' })
    }
    setIsRefreshing(false)
  }
  useEffect(() => {
    if (isMissing) refreshSavedSearches().catch(() => setHasFailed(true))
  }, [isMissing])

  return { isRefreshing, hasFailed, refresh }
}
