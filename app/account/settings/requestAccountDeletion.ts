/*
 * Sends a request to delete the signed-in user's account, along with debugging information for
 * those who handle it.
 */
import { FeedbackEmail } from '../../common/feedback/FeedbackEmail'
import { AppConfig } from '../../core/config/AppConfig'
import { UserContext } from '../../core/stores/UserContext'
import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import { CustomError } from '../../core/web/CustomError'
import { ErrorCodes } from '../../core/web/ErrorCodes'

/** Resolves once the request has been received; people then delete the account. */
export async function requestAccountDeletion(): Promise<void> {
  // Read straight from the store at the time of the call, as hooks don't work outside components.
  const user_id = UserContext.getState().userProfile?.id
  // Without an id nothing is sent; as the function is async, the caller gets a rejected promise
  // and not a synchronous throw.
  if (!user_id) throw new CustomError('requestAccountDeletion error', ErrorCodes.INPUT_INVALID)
  // A failed request rejects through to the caller, who has to handle it.
  await ajax_with_promise({
    url: AppConfig.ACCOUNT_DELETION_WEBHOOK_URL,
    method: 'POST',
    data: { user_id, app_name: '栩寓Domivera Searcher App', debug_info: FeedbackEmail.generateDebuggingInfo() },
  })
}
