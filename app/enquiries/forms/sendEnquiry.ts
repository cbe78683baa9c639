import { withTimeout } from 'es-toolkit'

import { InboxContext } from '../../core/stores/InboxContext'
import type { Id } from '../../core/records'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { inSession } from '../../core/session/inSession'
import { isReplyLost } from '../../core/web/isReplyLost'
import type { Reply } from '../../core/web/Reply'
import { serviceAddress } from '../../core/web/serviceAddress'
import { fetchInboxChatsData } from '../threads/fetchInboxChatsData'
import type { enquiryToSend } from './enquiryValues'
import { isAlreadySent } from './sendingFailureText'

export interface Enquiry {
  listing_contact_request: ReturnType<typeof enquiryToSend>
  /** The address of somebody who wasn't signed in when he pressed the button. */
  authentication_handle?: string
}

/** Listings whose enquiry the service may have received, though no answer of its own came back. */
const unconfirmed = new Set<Id>()

/** Gives the new enquiry's id where the service tells it. */
export async function sendEnquiry(data: Enquiry): Promise<Id | undefined> {
  const { listing_id } = data.listing_contact_request
  try {
    const reply: Reply<{ listing_contact_requests?: { id: Id }[] }> =
      await AuthenticationUtils.ajax_with_optional_auth_promise({
        url: serviceAddress(['listing_contact_requests']),
        method: 'POST',
        data,
        // After a lost reply, a further attempt would be told that the enquiry has been sent already.
        retry: 0,
      })
    unconfirmed.delete(listing_id)
    return reply?.data?.listing_contact_requests?.[0]?.id
  } catch (error) {
    if (isReplyLost(error) || (isAlreadySent(error) && unconfirmed.has(listing_id))) {
      const find = () => findEnquiry(data.listing_contact_request)
      const held = await inSession(() => withTimeout(find, LONGEST_LOOK_MS).catch(() => undefined))
      if (held) {
        unconfirmed.delete(listing_id)
        return held.id
      }
    }
    if (isReplyLost(error)) {
      unconfirmed.add(listing_id)
      followIfTaken(listing_id)
    }
    throw error
  }
}

const LONGEST_LOOK_MS = 5000
const STILL_ON_ITS_WAY_MS = 30_000

/** The lister may answer an enquiry that the user takes for lost: the inbox listens to what it has read. */
function followIfTaken(listing_id: Id): void {
  const { refreshInbox } = InboxContext.getState()
  refreshInbox()
  setTimeout(() => unconfirmed.has(listing_id) && refreshInbox(), STILL_ON_ITS_WAY_MS)
}

const LONGEST_AGO_MS = 24 * 60 * 60 * 1000

/** What the service holds of this very enquiry: the user may have changed it since, or asked about the listing long ago. */
async function findEnquiry({ listing_id, message }: Enquiry['listing_contact_request']) {
  const { threads } = await fetchInboxChatsData({ chatType: 'not_archived', includeServicedApartments: true }, 1)
  return threads.find(
    (held) =>
      held.listing.id === listing_id &&
      (held.message ?? '').trim() === message.trim() &&
      Date.now() - Date.parse(held.created_at ?? '') < LONGEST_AGO_MS,
  )
}
