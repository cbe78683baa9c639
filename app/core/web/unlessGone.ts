import { CustomError } from './CustomError'
import { ErrorCodes } from './ErrorCodes'

/**
 * Gone is gone: taking away what was taken away elsewhere already is no failure, and nothing is left of it to change.
 * Resolves with whether it was still there.
 */
export async function unlessGone(call: Promise<unknown>): Promise<boolean> {
  try {
    await call
    return true
  } catch (error) {
    if (!(error instanceof CustomError && error.message === ErrorCodes.NOT_FOUND)) throw error
    return false
  }
}
