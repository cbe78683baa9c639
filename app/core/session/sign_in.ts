/*
 * Hands email and password to `openSession`. `sign_up` passes its own `request`, so the sign-in
 * keeps that earlier place.
 */
import { openSession, type SetUserProfile } from './openSession'
import type { SessionRequest } from './sessionRequest'

export const sign_in = (
  email: string,
  password: string,
  setUserProfile: SetUserProfile,
  request?: SessionRequest,
): Promise<void> =>
  openSession({ operation: 'sign_in', path: 'sessions', data: { user: { email, password } }, setUserProfile, request })
