import { useEffect, useRef } from 'react'

import { findListingPage } from '../../common/opening/openListing'
import { openPage } from '../../common/opening/openPage'
import { ListingModel } from '../../core/models/ListingModel'
import type { RouteParams } from '../../core/navigation/RouteParams'
import type { ListingSearchItem } from '../../core/records'
import { openFeed } from './openFeed'

/** Opens the saved search that a link names, with its listing on top, once it is there. Each link works once. */
export function useFollowLink(params: RouteParams['SavedSearch'], items: readonly ListingSearchItem[]): void {
  const followed = useRef<object>(undefined)
  const { deepLinkSearchId, deepLinkListingId } = params ?? {}
  const item = deepLinkSearchId == null ? undefined : items.find(({ id }) => String(id) === String(deepLinkSearchId))

  useEffect(() => {
    if (!item || !params || followed.current === params) return
    followed.current = params
    openFeed(item)
    if (deepLinkListingId) void openPage(async () => findListingPage(await ListingModel.find(deepLinkListingId)))
  }, [item, params, deepLinkListingId])
}
