/*
 * Puts a listing on the shortlist or takes it off: both go to the same address and differ just in
 * the HTTP method.
 */
import { AppConfig } from '../../core/config/AppConfig'
import type { Id } from '../../core/records'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { pathSegment } from '../../core/web/pathSegment'

/**
 * Returns the request's own promise, so a failure is left to the caller.
 */
const send = (method: 'POST' | 'DELETE', listing_id: Id) =>
  AuthenticationUtils.ajax_with_auth_promise({
    url: `${AppConfig.DOMIVERA_API_URL}/listings/${pathSegment(listing_id)}/shortlistings`,
    method,
  })

export const ListingShortlistApi = {
  shortlist: (listing_id: Id) => send('POST', listing_id),
  unshortlist: (listing_id: Id) => send('DELETE', listing_id),
}
