import { CustomError } from '../web/CustomError'
import type { ErrorCode } from '../web/ErrorCodes'

/** Crash reports know all failures to sign in, and calls without a session, by this name. */
export const authenticationError = (operation: string, code: ErrorCode, details?: { data: unknown }) =>
  new CustomError(`AuthenticationUtils.${operation} error`, code, details)
