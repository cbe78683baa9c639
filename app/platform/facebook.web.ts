/*
 * Answers in Facebook's place in the browser. Calls whose result matters pass a name and a usual
 * answer to `answerOf`; the others go to `recordSent`. `typeof Phone` has the compiler hold this
 * object to the phone's shape.
 */
import { answerOf } from './answerOf'
import type { FacebookUser, facebook as Phone } from './facebook'
import { recordSent } from './sent'

export type { FacebookUser }

const user: FacebookUser = { id: 'facebook-1', name: 'Fay Facebook', email: 'fay@example.com' }

export const facebook: typeof Phone = {
  logIn: () => answerOf<'success' | 'cancelled'>('facebook.logIn', 'success'),
  fetchUser: () => answerOf('facebook.fetchUser', user),
  revokePermissions: async () => recordSent('facebook', 'revokePermissions'),
  currentToken: () => answerOf<string | null>('facebook.currentToken', 'facebook-token'),
  shareLink: async (contentUrl) => recordSent('facebook', 'shareLink', contentUrl),
  logOut: () => recordSent('facebook', 'logOut'),
}
