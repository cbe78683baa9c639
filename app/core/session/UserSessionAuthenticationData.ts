import { protectedStorage } from '../../platform/protectedStorage'

const accessKeyEntry = 'UserSessionAuthenticationData.access_key'
const secretAccessKeyEntry = 'UserSessionAuthenticationData.secret_access_key'

/** The session's pair of credentials; while both are stored, a user is signed in. */
export const UserSessionAuthenticationData = {
  get_access_key: () => protectedStorage.get(accessKeyEntry),
  get_secret_access_key: () => protectedStorage.get(secretAccessKeyEntry),
  set_access_key: (text: string) => protectedStorage.set(accessKeyEntry, text),
  set_secret_access_key: (text: string) => protectedStorage.set(secretAccessKeyEntry, text),

  has_auth_info: (): boolean =>
    UserSessionAuthenticationData.get_access_key() !== null &&
    UserSessionAuthenticationData.get_secret_access_key() !== null,

  /** Stores the pair and gives true, or stores nothing and gives false when either is no text. */
  set(access_key: unknown, secret_access_key: unknown): boolean {
    if (typeof access_key !== 'string' || typeof secret_access_key !== 'string') return false
    UserSessionAuthenticationData.set_access_key(access_key)
    UserSessionAuthenticationData.set_secret_access_key(secret_access_key)
    return true
  },

  clear() {
    protectedStorage.set(accessKeyEntry, null)
    protectedStorage.set(secretAccessKeyEntry, null)
  },
}
