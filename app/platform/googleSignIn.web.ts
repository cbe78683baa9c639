/*
 * Answers in Google's place in the browser: questions pass a name and a usual answer to
 * `answerOf`, while `start` and `signOut` go to `recordSent`. The phone's module is imported for
 * its types alone, so its native library isn't loaded.
 */
import { answerOf } from './answerOf'
import type { GoogleAnswer, googleSignIn as Phone, GoogleUser } from './googleSignIn'
import { recordSent } from './sent'

export type { GoogleAnswer, GoogleUser }

const user: GoogleUser = { id: 'google-1', email: 'gina@example.com', name: 'Gina Google', photo: null }

export const googleSignIn: typeof Phone = {
  start: () => recordSent('googleSignIn', 'start'),
  hasPlayServices: () => answerOf('googleSignIn.hasPlayServices', true),
  signIn: () => answerOf<GoogleAnswer>('googleSignIn.signIn', { type: 'success', user }),
  fetchToken: () => answerOf('googleSignIn.fetchToken', 'google-token'),
  signOut: async () => recordSent('googleSignIn', 'signOut'),
}
