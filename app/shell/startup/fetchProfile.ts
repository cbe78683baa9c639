import { UserContext } from '../../core/contexts/UserContext'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { loadGuard, presentSession } from '../../core/session/loadGuard'
import { loadAgainWhenConnected } from '../../core/start/loadAgainWhenConnected'

/** Lays the service's profile over the stored one. */
const load = loadAgainWhenConnected(async () => {
  const stillWanted = loadGuard(presentSession)
  const fetched = await AuthenticationUtils.fetch_user_profile()
  if (fetched && stillWanted()) UserContext.getState().setUserProfile((profile) => ({ ...profile, ...fetched }))
})

export const fetchProfile = (): Promise<void> => load().catch(() => undefined)
