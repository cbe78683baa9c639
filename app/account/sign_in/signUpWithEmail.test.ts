/*
 * Checks which screen is led on when sign-ups by email overlap or one has already come through.
 * Each host plays one visit to the screen, and its onSignedIn tells whether that visit went on.
 */
import { expect, it, vi } from 'vitest'

import { showToast } from '../../common/blocks/sheets/toast'
import { UserContext } from '../../core/stores/UserContext'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { signUpWithEmail } from './signUpWithEmail'

vi.mock('../../common/blocks/sheets/toast', () => ({ showToast: vi.fn() }))
vi.mock('../../platform/randomId', () => ({ randomId: () => '' }))

/**
 * Runs the action at once and ignores the failure handler, so an unexpected error would fail the
 * test.
 */
const newHost = () => ({
  send: async (action: () => Promise<unknown>) => void (await action()),
  toastDuration: 1,
  onSignedIn: vi.fn(),
})

it('leads on from the screen that the user is on, whichever the sign-up began on', async () => {
  const signUp = vi.spyOn(AuthenticationUtils, 'sign_up').mockResolvedValue()
  const [left, present, later] = [newHost(), newHost(), newHost()]
  // Left running on purpose, so that the next call overtakes it.
  void signUpWithEmail('a@b.hk', true, left)
  await signUpWithEmail('a@b.hk', true, present)
  expect(showToast).toHaveBeenCalledOnce()
  expect(left.onSignedIn).not.toHaveBeenCalled()
  expect(present.onSignedIn).toHaveBeenCalledOnce()

  // Now the call goes straight to onSignedIn, which is why sign_up is still counted twice and not
  // three times.
  UserContext.getState().setLoggedIn(true)
  await signUpWithEmail('a@b.hk', true, later)
  expect(later.onSignedIn).toHaveBeenCalledOnce()
  expect(signUp).toHaveBeenCalledTimes(2)
})
