import { UserContext } from '../../core/contexts/UserContext'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { serviceAddress } from '../../core/web/serviceAddress'

/** Changes the user's name and phone number, first at the service and then in the app. */
export async function updateContactDetails(user: { contact_name: string; contact_phone: string }): Promise<void> {
  await AuthenticationUtils.ajax_with_auth_promise({
    url: serviceAddress(['my', 'user_profile', 'update']),
    method: 'PATCH',
    data: { user },
  })
  const { contact_name: full_name, contact_phone } = user
  UserContext.getState().setUserProfile((profile) => profile && { ...profile, full_name, contact_phone })
}
