import { UserContext } from '../../core/contexts/UserContext'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { loadGuard, presentSession } from '../../core/session/loadGuard'

/** Lays the service's profile over the stored one. */
export async function fetchProfile(): Promise<void> {
  const stillWanted = loadGuard(presentSession)
  const fetched = await AuthenticationUtils.fetch_user_profile().catch(() => undefined)
  if (fetched && stillWanted()) UserContext.getState().setUserProfile((profile) => ({ ...profile, ...fetched }))
}
