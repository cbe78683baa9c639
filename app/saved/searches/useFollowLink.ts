import { useEffect, useRef } from 'react'

import { refreshSavedSearches } from '../../common/criteria/refreshSavedSearches'
import { tellDeleted } from '../../common/criteria/tellDeleted'
import { tellFailure } from '../../common/feedback/tellFailure'
import { findListingPage } from '../../common/opening/openListing'
import { openPage } from '../../common/opening/openPage'
import { t } from '../../core/i18n'
import { ListingModel } from '../../core/models/ListingModel'
import type { RouteParams } from '../../core/navigation/RouteParams'
import { UserContext, useUserContext } from '../../core/stores/UserContext'
import type { ListingSearchItem } from '../../core/records'
import { openFeed } from './openFeed'

type Params = RouteParams['SavedSearch']
type User = ReturnType<typeof UserContext.getState>

/** Whether the list is there, without the search that the link names. */
const isMissing = ({ loggedIn, savedListingSearches: searches }: User, searchId: unknown): boolean =>
  loggedIn && searchId != null && searches !== null && searches.every(({ id }) => String(id) !== String(searchId))

/** Opens the saved search that a link names, with its listing on top, once it is there. Each link works once. */
export function useFollowLink(params: Params, items: readonly ListingSearchItem[]): void {
  const followed = useRef<Params>(undefined)
  const { deepLinkSearchId, deepLinkListingId } = params ?? {}
  const item = deepLinkSearchId == null ? undefined : items.find(({ id }) => String(id) === String(deepLinkSearchId))
  const isUnknown = useUserContext((user) => isMissing(user, deepLinkSearchId))

  useEffect(() => {
    if (!item || !params || followed.current === params) return
    followed.current = params
    openFeed(item)
    if (deepLinkListingId) void openPage(async () => findListingPage(await ListingModel.find(deepLinkListingId)))
  }, [item, params, deepLinkListingId])

  // It may have been saved on another phone since the list was loaded.
  useEffect(() => {
    if (!isUnknown || followed.current === params) return
    let isOvertaken = false
    const giveUp = (tellWhy: () => void) => {
      if (isOvertaken) return
      followed.current = params
      tellWhy()
    }
    refreshSavedSearches().then(
      () => {
        if (isMissing(UserContext.getState(), deepLinkSearchId)) giveUp(tellDeleted)
      },
      (error: unknown) => giveUp(() => tellFailure(error, t('my_saved_search.error_retrieving'))),
    )
    return () => {
      isOvertaken = true
    }
  }, [isUnknown, params, deepLinkSearchId])
}
