/*
 * Gives the session tests a fake service, fake hooks and a fake clock, set up around each test as
 * soon as a test file imports it. `service` replaces `fetch`: it notes the request in `requests`
 * and replies from `answers` after a delay. That delay runs on the fake clock, so a test has to
 * move time on, mostly through `ended`, before a call can settle.
 */
import { afterEach, beforeEach, vi } from 'vitest'

import { keyValueStore } from '../../platform/keyValueStore'
import { AppConfig } from '../config/AppConfig'
import { setI18nConfig } from '../i18n'
import { AppInitializers } from '../start/AppInitializers'
import { AUTH_HTTP_HEADER_NAME } from '../web/ajax_with_promise'
import type { CustomError } from '../web/CustomError'
import { sessionHooks } from './sessionHooks'
import { sign_out } from './sign_out'
import { UserIdentityAuthenticationData } from './UserIdentityAuthenticationData'
import { UserSessionAuthenticationData } from './UserSessionAuthenticationData'

type Answer = { status?: number; body?: unknown; after?: number }

/** What the service answers, by "METHOD /path"; everything else gets an empty 200. */
export const answers: Record<string, Answer | (() => Answer)> = {}
export const requests: { call: string; session?: string; body: Record<string, Record<string, unknown>> }[] = []
export const requestsTo = (call: string) => requests.filter((request) => request.call === call)

export const service = async (url: string, init: RequestInit) => {
  const call = `${init.method} ${new URL(url).pathname.replace('/api', '')}`
  const headers = init.headers as Record<string, string>
  requests.push({ call, session: headers[AUTH_HTTP_HEADER_NAME], body: init.body && JSON.parse(init.body as string) })
  const found = answers[call] ?? {}
  // A function is asked anew for each request, so its answers can vary.
  const { status = 200, body = {}, after = 0 } = typeof found === 'function' ? found() : found
  return new Promise((resolve, reject) => {
    // An abort rejects at once; the timer still fires later, but a settled promise ignores it.
    init.signal?.addEventListener('abort', () => reject(init.signal!.reason))
    setTimeout(resolve, after, new Response(JSON.stringify(body), { status }))
  })
}

/**
 * Passing undefined as `user` brings in the default user, so a reply without one has to be written
 * out by hand.
 */
export const sessionReply = (
  key: string,
  user: object | undefined = { id: 7, email: 'a@b.hk', image_url: 'old.jpg' },
) => ({
  body: { data: { user_session: { access_key: key, secret_access_key: 'secret' }, user } },
})

export const setLoggedIn = vi.fn()
export const setUserProfile = vi.fn()
export const pushRegistration = {
  invokeNotificationRegistration: vi.fn(),
  registerWithOneSignalAndUpdateTags: vi.fn(),
}

/** Lets time pass until the call has ended; gives its error or nothing. */
export const ended = async (call: Promise<unknown>, time = 3000) => {
  // Both handlers are attached before the clock moves, so a rejection during the wait does not
  // count as unhandled.
  const outcome = call.then(
    () => undefined,
    (error: CustomError) => error,
  )
  await vi.advanceTimersByTimeAsync(time)
  return outcome
}

beforeEach(() => {
  vi.useFakeTimers()
  vi.stubGlobal('fetch', service)
  // Emptied in place, because the tests hold these same objects through their imports.
  for (const call in answers) delete answers[call]
  requests.length = 0
  AppInitializers.reset_state()
  setI18nConfig('en', true)
  AppConfig.vars.fcmToken = 'push-token'
  // `sign_out` is the real one among fakes, so a rejected session really ends.
  Object.assign(sessionHooks, { setLoggedIn, pushRegistration, sign_out })
})

afterEach(async () => {
  // Outstanding answers and delayed calls finish before the stores are cleared, so nothing they
  // write outlives the test.
  await vi.runAllTimersAsync()
  UserSessionAuthenticationData.clear()
  UserIdentityAuthenticationData.clear_all()
  keyValueStore.clearAll()
  vi.clearAllMocks()
  vi.useRealTimers()
})
