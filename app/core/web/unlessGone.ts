import { CustomError } from './CustomError'
import { ErrorCodes } from './ErrorCodes'

/** Gone is gone: taking away what was taken away elsewhere already is no failure. */
export async function unlessGone(removal: Promise<unknown>): Promise<void> {
  try {
    await removal
  } catch (error) {
    if (!(error instanceof CustomError && error.message === ErrorCodes.NOT_FOUND)) throw error
  }
}
