/*
 * Adds a listing to the user's shortlist or takes it out, through authenticated calls that share
 * one address and differ only in the method.
 */
import type { Id } from '../../core/records'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { serviceAddress } from '../../core/web/serviceAddress'

const send = (method: 'POST' | 'DELETE', listing_id: Id) =>
  AuthenticationUtils.ajax_with_auth_promise({
    url: serviceAddress(['listings', listing_id, 'shortlistings']),
    method,
  })

export const ListingShortlistApi = {
  shortlist: (listing_id: Id) => send('POST', listing_id),
  unshortlist: (listing_id: Id) => send('DELETE', listing_id),
}
