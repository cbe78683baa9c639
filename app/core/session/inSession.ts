import { SessionOver } from './SessionOver'
import { UserSessionAuthenticationData } from './UserSessionAuthenticationData'

/** Gives a check that throws as soon as the session of now is over. */
export function sessionCheck(): () => void {
  const session = UserSessionAuthenticationData.get_access_key()
  return () => {
    if (UserSessionAuthenticationData.get_access_key() !== session) throw new SessionOver()
  }
}

/** Makes a call whose answer belongs to the present session. Calls of the web service that carry it are made so already. */
export async function inSession<Result>(call: () => Promise<Result>): Promise<Result> {
  const check = sessionCheck()
  const result = await call().catch((error: unknown) => {
    check()
    throw error
  })
  check()
  return result
}
