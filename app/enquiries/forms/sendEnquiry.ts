import type { Id } from '../../core/records'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { CustomError } from '../../core/web/CustomError'
import type { Reply } from '../../core/web/Reply'
import { serviceAddress } from '../../core/web/serviceAddress'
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
    // It was this very enquiry that came through before.
    if (isAlreadySent(error) && unconfirmed.delete(listing_id)) return undefined
    if (isReplyLost(error)) unconfirmed.add(listing_id)
    throw error
  }
}

const isReplyLost = (error: unknown) =>
  !(error instanceof CustomError) || [408, 502, 504].includes(error.response_status ?? 0)
