import { UserContext } from '../../core/stores/UserContext'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import type { UserProfile } from '../../core/records'
import { serviceAddress } from '../../core/web/serviceAddress'

/** What was sent last and isn't saved: the form may be gone when its sending fails. */
let unsaved: Partial<UserProfile> | undefined

export function contactToEdit(): UserProfile | null {
  const { userProfile } = UserContext.getState()
  return userProfile && userProfile.id === unsaved?.id ? { ...userProfile, ...unsaved } : userProfile
}

/** Changes the user's name and phone number, first at the service and then in the app. */
export async function updateContactDetails(user: { contact_name: string; contact_phone: string }): Promise<void> {
  const { contact_name: full_name, contact_phone } = user
  unsaved = { id: UserContext.getState().userProfile?.id, full_name, contact_phone }
  await AuthenticationUtils.ajax_with_auth_promise({
    url: serviceAddress(['my', 'user_profile', 'update']),
    method: 'PATCH',
    data: { user },
  })
  unsaved = undefined
  UserContext.getState().setUserProfile((profile) => profile && { ...profile, full_name, contact_phone })
}
