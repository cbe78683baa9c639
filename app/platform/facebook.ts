/*
 * Wraps Facebook sign-in, Graph requests and link sharing in one object. Its calls reach the
 * library through `load`, which imports it on demand and rejects unless the app's configuration
 * sets `hasFacebook` to true. The Graph calls act for whoever holds the current token, so `logIn`
 * has to succeed before them.
 */
import Constants from 'expo-constants'

export type FacebookUser = { id: string; name?: string; email?: string; picture?: { data?: { url?: string } } }

// The library ends the app when it is loaded without a Facebook id, so it is loaded only with one.
const isAvailable = Constants.expoConfig?.extra?.hasFacebook === true

function load(): Promise<typeof import('react-native-fbsdk-next')> {
  if (!isAvailable) return Promise.reject(new Error('Facebook sign-in is not available'))
  return import('react-native-fbsdk-next')
}

/**
 * Turns the library's callback into a promise: an error rejects, anything else resolves. The
 * result is cast to `Result`, not checked, so the caller's type has to fit the fields it asked
 * for.
 */
async function request<Result>(path: string, httpMethod: string, fields?: string): Promise<Result> {
  const { GraphRequest, GraphRequestManager } = await load()
  return new Promise((resolve, reject) => {
    const parameters = fields ? { fields: { string: fields } } : undefined
    const one = new GraphRequest(path, { httpMethod, parameters }, (error, result) => {
      if (error) reject(error)
      else resolve(result as Result)
    })
    new GraphRequestManager().addRequest(one).start()
  })
}

export const facebook = {
  /** Rejects with the provider's error. */
  logIn: async (): Promise<'success' | 'cancelled'> => {
    const { LoginManager } = await load()
    const { isCancelled } = await LoginManager.logInWithPermissions(['public_profile', 'email'])
    return isCancelled ? 'cancelled' : 'success'
  },
  fetchUser: (): Promise<FacebookUser> => request('/me', 'GET', 'id,name,email,picture.width(200).height(200)'),
  revokePermissions: (): Promise<unknown> => request('/me/permissions', 'DELETE'),
  // Null while nobody is logged in.
  currentToken: async (): Promise<string | null> => {
    const { AccessToken } = await load()
    const token = await AccessToken.getCurrentAccessToken()
    return token ? String(token.accessToken) : null
  },
  /** Shows nothing where Facebook can't share a link. */
  shareLink: async (contentUrl: string): Promise<void> => {
    const { ShareDialog } = await load()
    const content = { contentType: 'link', contentUrl } as const
    if (await ShareDialog.canShow(content)) await ShareDialog.show(content)
  },
  logOut: (): void => {
    // The flag is checked first because `load` would reject without it, and nothing here catches
    // that. The log-out itself happens after this function has returned.
    if (isAvailable) load().then(({ LoginManager }) => LoginManager.logOut())
  },
}
