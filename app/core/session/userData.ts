import { getDataLocale } from '../i18n'
import { AppInitializers } from '../start/AppInitializers'
import { type KindOfLoad, loadAhead } from '../start/loadAhead'
import { loadAgainWhenConnected } from '../start/loadAgainWhenConnected'
import { loadGuard } from '../start/loadGuard'
import type { Reply } from '../web/Reply'
import { ajax_with_auth_promise } from './sessionCalls'
import { inSession } from './inSession'
import { SessionOver } from './SessionOver'
import { UserSessionAuthenticationData } from './UserSessionAuthenticationData'

/** Reads data of the signed-in user. */
export const fetchUserData = <Data>(url: string): Promise<Reply<Data>> => ajax_with_auth_promise({ url })

/**
 * Loads data of the signed-in user in every run of the start-up registry. A failure ends the registry's wait for all
 * stores, unless `onFailed` deals with it.
 */
export function loadUserDataAtStart<Result>(
  kind: KindOfLoad,
  load: () => Promise<Result>,
  handOver: (result: Result) => void,
  onFailed?: () => void,
): void {
  const loadForPresentUser = loadAgainWhenConnected(async () => {
    if (!UserSessionAuthenticationData.has_auth_info()) return
    const isSameLanguage = loadGuard(getDataLocale)
    const result = await inSession(load).catch((error: unknown) => {
      if (isSameLanguage() && !(error instanceof SessionOver)) onFailed?.()
      throw error
    })
    if (isSameLanguage()) handOver(result)
  })
  const loadInTurn = () => loadAhead(kind, loadForPresentUser)
  AppInitializers.add_post_initializer(onFailed ? () => loadInTurn().catch(() => {}) : loadInTurn)
}
