import { UserContext } from '../../core/contexts/UserContext'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { loadGuard, presentSession } from '../../core/session/loadGuard'
import { serviceAddress } from '../../core/web/serviceAddress'

/** Changes the user's name and phone number, first at the service and then in the app. */
export async function updateContactDetails(user: { contact_name: string; contact_phone: string }): Promise<void> {
  const sameSession = loadGuard(presentSession)
  await AuthenticationUtils.ajax_with_auth_promise({
    url: serviceAddress(['my', 'user_profile', 'update']),
    method: 'PATCH',
    data: { user },
  })
  const { userProfile, setUserProfile } = UserContext.getState()
  // After a sign-out it would be nobody's profile, or another user's.
  if (!userProfile || !sameSession()) return
  setUserProfile({ ...userProfile, full_name: user.contact_name, contact_phone: user.contact_phone })
}
