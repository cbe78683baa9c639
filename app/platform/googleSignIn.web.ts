import type { GoogleAnswer, googleSignIn as Phone, GoogleUser } from './googleSignIn'
import { recordSent } from './sent'

export type { GoogleAnswer, GoogleUser }

const unavailable = async () => {
  throw new Error('Google sign-in is not available here')
}

export const googleSignIn: typeof Phone = {
  start: () => recordSent('googleSignIn', 'start'),
  hasPlayServices: async () => false,
  signIn: unavailable,
  fetchToken: unavailable,
  signOut: async () => recordSent('googleSignIn', 'signOut'),
}
