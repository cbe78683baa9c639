/*
 * Checks what signInWith does when something else happens while the provider is still busy. The
 * fake service answers the web requests, globalThis.__answers holds the provider's replies, and
 * the toast and onSignedIn are mocks that show what the user would notice.
 */
import { beforeEach, expect, it, vi } from 'vitest'

import { showToast } from '../../common/blocks/sheets/toast'
import { sendOnce } from '../../common/feedback/useSend'
import { sign_in } from '../../core/session/sign_in'
import { sign_out } from '../../core/session/sign_out'
import { UserSessionAuthenticationData } from '../../core/session/UserSessionAuthenticationData'
import { UserContext } from '../../core/stores/UserContext'
import { fakeService } from '../../core/web/fakeService.fixture'
import { signInWith } from './signInWith'

vi.mock('../../common/blocks/sheets/toast', () => ({ showToast: vi.fn() }))
vi.mock('../../platform/randomId', () => ({ randomId: () => '' }))

const service = fakeService()
/**
 * The access key names the way in: "google" comes from the provider's request and "email" from the
 * password's, so a test can tell whose session was kept.
 */
const sessionReply = (access_key: string) => ({
  data: { user_session: { access_key, secret_access_key: 'secret' }, user: { id: 7 } },
})
/**
 * Uses sendOnce directly, since the hook would need a component.
 */
const host = {
  send: (action: () => Promise<unknown>, tell?: (error: unknown) => void) => sendOnce('sign-in', action, tell),
  toastDuration: 1,
  onSignedIn: vi.fn(),
}
/**
 * Passed to then() below, where the throw turns into a rejected token request.
 */
const fail = () => {
  throw new Error('No token')
}

beforeEach(() => {
  vi.clearAllMocks()
  service.reset()
  service.answer('POST /users/omniauths', sessionReply('google'))
  service.answer('POST /users/sessions', sessionReply('email'))
})

it('hears no more of a provider left without an answer once it is asked again', async () => {
  let fail: (error: Error) => void
  const left = new Promise((_, reject) => (fail = reject))
  globalThis.__answers = { 'googleSignIn.signIn': left }
  // Not awaited, as this attempt hangs until fail is called.
  void signInWith('google', null, host)

  globalThis.__answers = {}
  const signingIn = signInWith('google', null, host)
  // Rejects the first attempt while the second is under way. If it were still heard, its error
  // toast would join the list below, which allows just the success.
  fail!(new Error('Overwritten'))
  await signingIn
  expect(vi.mocked(showToast).mock.calls.map(([text]) => text)).toEqual(['Sign in success!'])
  expect(host.onSignedIn).toHaveBeenCalledOnce()
})

// Each row gives the session expected at the end, what the user does after the email sign-in, and
// what the provider finally delivers. After sign_out the session must stay null, even though a
// token arrives.
it.each<[string, string | null, () => void, () => string]>([
  ['signed in otherwise', 'email', () => {}, () => 'late'],
  ['signed in otherwise and out again', null, sign_out, () => 'late'],
  ['signed in otherwise', 'email', () => {}, fail],
])('leaves a user alone who has %s before the provider was done', async (_, session, next, token) => {
  let answer: () => void
  // Holds the token back until answer is called, which leaves room for a complete email sign-in in
  // between.
  globalThis.__answers = { 'googleSignIn.fetchToken': new Promise<void>((resolve) => (answer = resolve)).then(token) }
  const signingIn = signInWith('google', null, host)
  await sign_in('a@b.hk', 'pw', UserContext.getState().setUserProfile)
  next()
  answer!()
  await signingIn
  // "google" here would mean that the late provider had replaced the user's own choice.
  expect(UserSessionAuthenticationData.get_access_key()).toBe(session)
  expect(showToast).not.toHaveBeenCalled()
  expect(host.onSignedIn).not.toHaveBeenCalled()
})
