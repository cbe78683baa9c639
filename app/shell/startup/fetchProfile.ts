import { UserContext } from '../../core/stores/UserContext'
import { fetch_user_profile } from '../../core/session/fetch_user_profile'
import { loadAgainWhenConnected } from '../../core/start/loadAgainWhenConnected'

/** Lays the service's profile over the stored one. */
const load = loadAgainWhenConnected(async () => {
  const fetched = await fetch_user_profile()
  if (fetched) UserContext.getState().setUserProfile((profile) => ({ ...profile, ...fetched }))
})

export const fetchProfile = (): Promise<void> => load().catch(() => undefined)
