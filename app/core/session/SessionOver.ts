import { CustomError } from '../web/CustomError'
import { ErrorCodes } from '../web/ErrorCodes'

/** Why a call made in one session rejects once that session is over, whatever came of it. There is nothing to tell. */
export class SessionOver extends CustomError {
  constructor() {
    super('SessionOver', ErrorCodes.CANNOT_BE_AUTHENTICATED)
  }
}
