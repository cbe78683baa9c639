/*
 * Fetches the user's profile into the user store; the exported call swallows failures, so callers
 * needn't catch anything.
 */
import { UserContext } from '../../core/stores/UserContext'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { loadAgainWhenConnected } from '../../core/start/loadAgainWhenConnected'

/** Lays the service's profile over the stored one. */
const load = loadAgainWhenConnected(async () => {
  const fetched = await AuthenticationUtils.fetch_user_profile()
  // Fields that the answer leaves out keep their stored values, and without an answer nothing
  // changes.
  if (fetched) UserContext.getState().setUserProfile((profile) => ({ ...profile, ...fetched }))
})

export const fetchProfile = (): Promise<void> => load().catch(() => undefined)
