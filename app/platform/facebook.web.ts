import type { FacebookUser, facebook as Phone } from './facebook'
import { recordSent } from './sent'

export type { FacebookUser }

const unavailable = async () => {
  throw new Error('Facebook sign-in is not available here')
}

export const facebook: typeof Phone = {
  logIn: unavailable,
  fetchUser: unavailable,
  revokePermissions: unavailable,
  currentToken: async () => null,
  shareLink: async (contentUrl) => recordSent('facebook', 'shareLink', contentUrl),
  logOut: () => recordSent('facebook', 'logOut'),
}
