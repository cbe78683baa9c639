import { getDataLocale } from '../i18n'
import { AppInitializers } from '../start/AppInitializers'
import { loadAgainWhenConnected } from '../start/loadAgainWhenConnected'
import { CustomError } from '../web/CustomError'
import { ErrorCodes } from '../web/ErrorCodes'
import type { Reply } from '../web/Reply'
import { AuthenticationUtils } from './AuthenticationUtils'
import { loadGuard, presentSession } from './loadGuard'
import { UserSessionAuthenticationData } from './UserSessionAuthenticationData'

/** Reads data of the signed-in user; rejects when that session is over by the time it arrives. */
export async function fetchUserData<Data>(url: string, errorName: string): Promise<Reply<Data>> {
  const sameSession = loadGuard(presentSession)
  const reply = await AuthenticationUtils.ajax_with_auth_promise({ url })
  if (!sameSession()) throw new CustomError(errorName, ErrorCodes.CANNOT_BE_AUTHENTICATED)
  return reply as Reply<Data>
}

/**
 * Loads data of the signed-in user in every run of the start-up registry. A failure ends the registry's wait for all
 * stores, unless `onFailed` deals with it.
 */
export function loadUserDataAtStart<Result>(
  load: () => Promise<Result>,
  handOver: (result: Result) => void,
  onFailed?: () => void,
): void {
  const loadForPresentUser = loadAgainWhenConnected(async () => {
    if (!UserSessionAuthenticationData.has_auth_info()) return
    const stillWanted = loadGuard(presentSession, getDataLocale)
    const result = await load().catch((error: unknown) => {
      if (stillWanted()) onFailed?.()
      throw error
    })
    if (stillWanted()) handOver(result)
  })
  AppInitializers.add_post_initializer(onFailed ? () => loadForPresentUser().catch(() => {}) : loadForPresentUser)
}
