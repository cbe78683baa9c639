/*
 * Carries an enquiry from the form to the service and tells the user how it went. A signed-in
 * user's enquiry is posted at once; a guest is signed up first, and his enquiry follows only if
 * that succeeds or once he has signed in instead. Both ways end in the same posting step, which
 * shows the outcome, refreshes the inbox and calls the form back on success.
 */
import { showToast } from '../../common/blocks/sheets/toast'
import { tellFailure } from '../../common/feedback/tellFailure'
import { useSend } from '../../common/feedback/useSend'
import { tellSignUpFailure } from '../../common/forms/tellSignUpFailure'
import { isClosedForEnquiries } from '../../common/listings/isClosedForEnquiries'
import { InboxContext } from '../../core/stores/InboxContext'
import { UserContext } from '../../core/stores/UserContext'
import { t } from '../../core/i18n'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { Id, Listing } from '../../core/records'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { reportError } from '../../platform/crashReporter'
import { type Enquiry, sendEnquiry } from './sendEnquiry'
import { FAILURE_SHOWN_MS, isAlreadySent, sendingFailureText } from './sendingFailureText'

const { setUserProfile } = UserContext.getState()

interface Form {
  /** Whether the user is still there. */
  isOpen: () => boolean
  /**
   * The id is undefined where the service's answer doesn't tell it, though the enquiry has gone
   * out.
   */
  onSent: (id: Id | undefined) => void
}

/** Sends an enquiry about a listing, after signing a guest up with the address he gave. */
export function useEnquiry(listing: Listing, { isOpen, onSent }: Form) {
  // The key carries the listing's id, which keeps the sending of one listing's enquiry apart from
  // another's.
  const sending = useSend(`enquiry ${listing.id}`)

  const post = async (enquiry: Enquiry) => {
    let id: Id | undefined
    try {
      id = await sendEnquiry(enquiry)
    } catch (error) {
      // The service already holds an enquiry for this listing, so the inbox is loaded again to
      // show it. This still counts as a failure: onSent isn't called.
      if (isAlreadySent(error)) InboxContext.getState().refreshInbox()
      return tellFailure(error, sendingFailureText(error), { duration: FAILURE_SHOWN_MS })
    }
    showToast(t('listing_contact_request.alerts.enquiry_sent'))
    InboxContext.getState().refreshInbox()
    onSent(id)
  }

  const signUpAndPost = async (enquiry: Enquiry, email: string, receive_promotions: boolean) => {
    // The handle is set before signing up and stays on the enquiry in both branches, including the
    // one sent after signing in.
    const fromGuest = { ...enquiry, authentication_handle: email }
    try {
      await AuthenticationUtils.sign_up(email, receive_promotions, setUserProfile)
    } catch (error) {
      tellSignUpFailure(error, email, () => {
        // The callback may run long after the failure; a user who has left the form isn't taken to
        // the sign-in screen.
        if (!isOpen()) return
        // Goes through sending.send again, because the first sending has ended by the time the
        // user has signed in.
        const sendContactRequestWithValues = () => sending.send(() => post(fromGuest))
        NavigationHelpers.navigate('SignIn', { sign_in_email: email, callback: sendContactRequestWithValues })
      })
      return reportError(error)
    }
    await post(fromGuest)
  }

  const send = (listing_contact_request: Enquiry['listing_contact_request'], receive_promotions: boolean) =>
    sending.send(async () => {
      // Checked before any request, so a guest isn't signed up for a listing that takes no
      // enquiries.
      if (isClosedForEnquiries(listing)) return showToast(t('chat.property_unavailable'))
      const enquiry = { listing_contact_request }
      if (UserContext.getState().loggedIn) await post(enquiry)
      else await signUpAndPost(enquiry, listing_contact_request.email, receive_promotions)
    })

  return { isSending: sending.isSending, send }
}
