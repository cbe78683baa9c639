/*
 * Asks the service to send a project's brochure to the contact given in a form. A guest's email
 * goes along a second time as the authentication handle, a field left out altogether for a
 * signed-in user. The phone is at least a calling code, even when the form's field is empty.
 */
import type { ContactValues } from '../../common/forms/contactRules'
import { UserContext } from '../../core/stores/UserContext'
import type { Id } from '../../core/records'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { serviceAddress } from '../../core/web/serviceAddress'
import { contactPhone } from './contactPhone'

export const requestBrochure = (
  projectId: Id,
  { name, email, phone_body }: ContactValues,
  callingCountry: string,
): Promise<unknown> =>
  AuthenticationUtils.ajax_with_optional_auth_promise({
    url: serviceAddress(['buildings', projectId, 'brochure', 'request', 'create']),
    method: 'POST',
    data: {
      building_brochure_request: {
        contact_name: name,
        contact_email: email,
        contact_phone: contactPhone(phone_body, callingCountry),
      },
      ...(!UserContext.getState().loggedIn && { authentication_handle: email }),
    },
    // After a lost reply, a further attempt could send a second brochure.
    retry: 0,
  })
