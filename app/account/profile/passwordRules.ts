/*
 * Sets the rules for the three password fields, each with its translated message.
 */
import { object, string } from 'yup'

import { t } from '../../core/i18n'

/**
 * Applies to the new password only; an old one just has to be there.
 */
const SHORTEST = 4

/**
 * A function, so that the messages are translated when the form asks for them, not at import. The
 * comparison passes while either side is empty, which leaves the "required" message to speak.
 */
export const passwordRules = () =>
  object({
    old_password: string().required(t('edit_password.errors.fill_in_old_password')),
    new_password: string()
      .required(t('edit_password.errors.fill_in_password'))
      // The form validation fills in the number.
      .min(SHORTEST, t('edit_password.errors.password_too_short')),
    confirm_new_password: string()
      .required(t('edit_password.errors.fill_in_password_again'))
      .test(
        'same',
        t('edit_password.errors.password_confirmation_not_match'),
        (typed, { parent }) => !typed || !parent.new_password || typed === parent.new_password,
      ),
  })
