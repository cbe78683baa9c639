/*
 * Starts a local service and points the app's requests and chat client at it, so that tests can go
 * through the app's own code. openLocalInbox comes first, then signIn, and close goes last.
 * Configuration, session and stores are shared by the whole app, so a second inbox opened
 * meanwhile would take over the addresses of the first.
 */
import { vi } from 'vitest'

import { startService, type RunningService } from '../../service/startService'
import { AppConfig } from '../core/config/AppConfig'
import { emptyInbox } from '../core/stores/InboxContext'
import { UserContext } from '../core/stores/UserContext'
import type { Id } from '../core/records'
import { UserSessionAuthenticationData } from '../core/session/UserSessionAuthenticationData'
import { ajax_with_promise } from '../core/web/ajax_with_promise'
import { RequestOverFetch } from '../core/web/xmlHttpRequest.fixture'
import { chatClient } from '../platform/chatClient'

interface SignInReply {
  data: { user_session: { access_key: string; secret_access_key: string }; user: { id: Id; full_name: string } }
}

/** The demo user on a service of his own, whose listers write only when told to. */
export async function openLocalInbox() {
  const service: RunningService = await startService()
  const control = (path: string, body: object = {}) =>
    fetch(`${service.url}/__test/${path}`, { method: 'POST', body: JSON.stringify(body) })
  vi.stubGlobal('XMLHttpRequest', RequestOverFetch)
  AppConfig.DOMIVERA_API_URL = `${service.url}/api`
  chatClient.start({ url: `${service.url}/messaging`, publishKey: 'local', subscribeKey: 'local' })

  return {
    control,
    async signIn() {
      // The service is reset and its lister silenced before the login, and the held inbox is
      // emptied, so that a test doesn't start with threads of the one before.
      await control('reset')
      await control('lister', { replies: false })
      emptyInbox()
      const reply = await ajax_with_promise<SignInReply>({
        url: `${AppConfig.DOMIVERA_API_URL}/users/sessions`,
        method: 'POST',
        data: { user: { email: 'demo@example.com', password: 'demo-pass' } },
      })
      const { user_session, user } = reply!.data
      UserSessionAuthenticationData.set(user_session.access_key, user_session.secret_access_key)
      UserContext.getState().setUserProfile(user)
    },
    listerWrites: async (lcr_id: Id, text: string): Promise<string> => {
      const reply = await control('lister', { lcr_id, text })
      // The timetoken is part of a message's id, so a test can find this very message among those
      // held.
      return ((await reply.json()) as { data: { timetoken: string } }).data.timetoken
    },
    async close() {
      // Channels are left while the service still runs.
      chatClient.leaveAllChannels()
      UserSessionAuthenticationData.clear()
      await service.close()
    },
  }
}
