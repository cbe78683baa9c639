import { GoogleSignin, isCancelledResponse, isSuccessResponse } from '@react-native-google-signin/google-signin'

export type GoogleUser = { id: string; email: string; name: string | null; photo: string | null }
export type GoogleAnswer = { type: 'success'; user: GoogleUser } | { type: 'cancelled' } | { type: 'other' }

export const googleSignIn = {
  start: (): void => GoogleSignin.configure(),
  /** Rejects or gives false where Google Play services are missing. */
  hasPlayServices: (): Promise<boolean> => GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: false }),
  signIn: async (): Promise<GoogleAnswer> => {
    const answer = await GoogleSignin.signIn()
    if (isSuccessResponse(answer)) return { type: 'success', user: answer.data.user }
    return { type: isCancelledResponse(answer) ? 'cancelled' : 'other' }
  },
  /** The access token, or the identity token when there is none. */
  fetchToken: async (): Promise<string> => {
    const { accessToken, idToken } = await GoogleSignin.getTokens()
    return accessToken || idToken
  },
  signOut: async (): Promise<void> => {
    await GoogleSignin.signOut()
  },
}
