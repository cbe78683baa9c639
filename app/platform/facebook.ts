import { AccessToken, GraphRequest, GraphRequestManager, LoginManager } from 'react-native-fbsdk-next'

export type FacebookUser = { id: string; name?: string; email?: string; picture?: { data?: { url?: string } } }

const request = <Result>(path: string, httpMethod: string, fields?: string): Promise<Result> =>
  new Promise((resolve, reject) => {
    const parameters = fields ? { fields: { string: fields } } : undefined
    const one = new GraphRequest(path, { httpMethod, parameters }, (error, result) => {
      if (error) reject(error)
      else resolve(result as Result)
    })
    new GraphRequestManager().addRequest(one).start()
  })

export const facebook = {
  /** Rejects with the provider's error. */
  logIn: async (): Promise<'success' | 'cancelled'> => {
    const { isCancelled } = await LoginManager.logInWithPermissions(['public_profile', 'email'])
    return isCancelled ? 'cancelled' : 'success'
  },
  fetchUser: (): Promise<FacebookUser> => request('/me', 'GET', 'id,name,email,picture.width(200).height(200)'),
  revokePermissions: (): Promise<unknown> => request('/me/permissions', 'DELETE'),
  currentToken: async (): Promise<string | null> => {
    const token = await AccessToken.getCurrentAccessToken()
    return token ? String(token.accessToken) : null
  },
  /** Quiet where the app has no Facebook id. */
  logOut: (): void => {
    try {
      LoginManager.logOut()
    } catch {}
  },
}
