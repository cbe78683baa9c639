/*
 * Asks the service for a password reset with a plain request, to which no session header is added
 * here.
 */
import { ajax_with_promise } from '../web/ajax_with_promise'
import { CustomError } from '../web/CustomError'
import { ErrorCodes } from '../web/ErrorCodes'
import { serviceAddress } from '../web/serviceAddress'

export const UserPasswordsController = {
  /** Has the service e-mail the way to a new password. */
  async create_with_promise(email: string | null | undefined): Promise<unknown> {
    // Null, undefined and an empty text end here before any request; as the method is async,
    // callers see a rejection.
    if (!email) throw new CustomError('UserPasswordsController.create_with_promise error', ErrorCodes.INPUT_INVALID)
    return ajax_with_promise({
      url: serviceAddress(['users', 'passwords']),
      method: 'POST',
      data: { user: { email } },
    })
  },
}
