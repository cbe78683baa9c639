/*
 * Counts how often listings are shown and opened by posting their ids to the service. Both calls
 * return at once and swallow failures, so tracking never disturbs the screen.
 */
import type { Id } from '../../core/records'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import { serviceAddress } from '../../core/web/serviceAddress'

const trackingUrl = (event: string) => serviceAddress(['listings', 'tracking', 'events', event, 'increment'])

export function track_listing_impressions(listing_ids: Id[]) {
  // Nothing shown means no request.
  if (listing_ids.length === 0) return
  ajax_with_promise({ url: trackingUrl('impression'), method: 'POST', data: { listing_ids } }).catch(() => undefined)
}

export function track_listing_page_view(listing_id: Id) {
  // Goes out with the user's session where there is one, unlike the impressions.
  AuthenticationUtils.ajax_with_optional_auth_promise({
    url: trackingUrl('page_view'),
    method: 'POST',
    data: { listing_ids: [listing_id] },
  }).catch(() => undefined)
}
