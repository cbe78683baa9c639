/*
 * Starts a password reset for an e-mail address with a plain request, not one sent through the
 * signed-in user's session.
 */
import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import { CustomError } from '../../core/web/CustomError'
import { ErrorCodes } from '../../core/web/ErrorCodes'
import { serviceAddress } from '../../core/web/serviceAddress'

export const UserPasswordsController = {
  /** Has the service e-mail the way to a new password. */
  async create_with_promise(email: string | null | undefined): Promise<unknown> {
    // Null, undefined and '' all end here before any request; the method is async, so callers see
    // a rejected promise.
    if (!email) throw new CustomError('UserPasswordsController.create_with_promise error', ErrorCodes.INPUT_INVALID)
    return ajax_with_promise({
      url: serviceAddress(['users', 'passwords']),
      method: 'POST',
      data: { user: { email } },
    })
  },
}
