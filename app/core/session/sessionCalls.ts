import { ajax_with_promise, type AjaxOptions, AUTH_HTTP_HEADER_NAME } from '../web/ajax_with_promise'
import { CustomError } from '../web/CustomError'
import { ErrorCodes } from '../web/ErrorCodes'
import { authenticationError } from './authenticationError'
import { inSession } from './inSession'
import { sessionHeader } from './sessionHeader'
import { sessionHooks } from './sessionHooks'
import { tellSessionExpired } from './tellSessionExpired'

/** Rejects without a request while nobody is signed in, and once the session that it was made in is over. */
export async function ajax_with_auth_promise<Body>(options: AjaxOptions): Promise<Body | null> {
  const session = sessionHeader()
  if (!session) throw authenticationError('ajax_with_auth_promise', ErrorCodes.CANNOT_BE_AUTHENTICATED)
  return sendWithSession(session, options, true)
}

/** Carries the session when there is one. */
export async function ajax_with_optional_auth_promise<Body>(options: AjaxOptions): Promise<Body | null> {
  const session = sessionHeader()
  return session ? sendWithSession(session, options, false) : ajax_with_promise(options)
}

const sendWithSession = <Body>(session: string, options: AjaxOptions, needsSession: boolean) =>
  inSession(async () => {
    try {
      return await ajax_with_promise<Body>({ ...options, requestHeaders: { [AUTH_HTTP_HEADER_NAME]: session } })
    } catch (error) {
      if (error instanceof CustomError && error.message === ErrorCodes.CANNOT_BE_AUTHENTICATED) {
        onSessionRejected(session, needsSession)
      }
      throw error
    }
  })

/** A call may come back when its session is over: only the present session is ended by it. */
function onSessionRejected(session: string, needsSession: boolean) {
  const present = sessionHeader()
  if (present === session) sessionHooks.sign_out?.()
  else if (present || !needsSession) return
  tellSessionExpired()
}
