import type { Id } from '../../core/records'
import { ajax_with_auth_promise } from '../../core/session/sessionCalls'
import { serviceAddress } from '../../core/web/serviceAddress'

const send = (method: 'POST' | 'DELETE', listing_id: Id) =>
  ajax_with_auth_promise({
    url: serviceAddress(['listings', listing_id, 'shortlistings']),
    method,
  })

export const ListingShortlistApi = {
  shortlist: (listing_id: Id) => send('POST', listing_id),
  unshortlist: (listing_id: Id) => send('DELETE', listing_id),
}
