import { expect, it, vi } from 'vitest'

import { showToast } from '../../common/blocks/sheets/toast'
import { signInWith } from './signInWith'

vi.mock('../../core/session/socialConnects', () => ({ connect_with_google: async () => {} }))
vi.mock('../../common/blocks/sheets/toast', () => ({ showToast: vi.fn() }))
vi.mock('../../platform/randomId', () => ({ randomId: () => '' }))

it('hears no more of a provider left without an answer once it is asked again', async () => {
  const host = {
    send: async (action: () => Promise<unknown>) => void (await action()),
    toastDuration: 1,
    onSignedIn: vi.fn(),
  }
  let fail: (error: Error) => void
  const left = new Promise((_, reject) => (fail = reject))
  globalThis.__answers = { 'googleSignIn.signIn': left }
  void signInWith('google', null, host)

  globalThis.__answers = {}
  const signingIn = signInWith('google', null, host)
  fail!(new Error('Overwritten'))
  await signingIn
  expect(vi.mocked(showToast).mock.calls.map(([text]) => text)).toEqual(['Sign in success!'])
  expect(host.onSignedIn).toHaveBeenCalledOnce()
})
