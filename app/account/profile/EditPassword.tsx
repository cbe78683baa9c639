/*
 * Changes the password of a user who has one here; others are led back as soon as the screen
 * opens. The form's rules check the three fields, then only the old and the new password are sent.
 * A refusal of the old password is shown at its field, any other failure in an alert, and success
 * closes the screen.
 */
import { yupResolver } from '@hookform/resolvers/yup'
import { type ComponentProps, useEffect } from 'react'
import { useForm, useWatch } from 'react-hook-form'

import { FormField } from '../../common/blocks/fields/FormField'
import { tellInAlert } from '../../common/blocks/sheets/tellInAlert'
import { showToast } from '../../common/blocks/sheets/toast'
import { useSend } from '../../common/feedback/useSend'
import { refusalOf } from '../../common/forms/refusalOf'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { closeScreen } from '../../core/navigation/closeScreen'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { serviceAddress } from '../../core/web/serviceAddress'
import { FormScreen } from './FormScreen'
import { hasSocialIdentity } from './hasSocialIdentity'
import { passwordRules } from './passwordRules'

/**
 * Its keys are also the field names and, under edit_password, the translation keys of the labels.
 * A new field needs all three.
 */
const NOTHING = { old_password: '', new_password: '', confirm_new_password: '' }

export function EditPassword({ route, navigation }: ScreenProps<'EditPassword'>) {
  const { t } = useLocalizationContext()
  const { control, handleSubmit, setError, setFocus, getFieldState, trigger } = useForm({
    mode: 'onTouched',
    defaultValues: NOTHING,
    resolver: yupResolver(passwordRules()),
  })
  // Watched so that a change of the new password renders again and sets off the check of its
  // confirmation below.
  const newPassword = useWatch({ control, name: 'new_password' })
  const { isSending, send } = useSend('password')
  useBackHandler()

  useEffect(() => {
    // Hooks can't be skipped, so the screen is left in an effect after the first render.
    if (hasSocialIdentity()) NavigationHelpers.pop()
  }, [])

  // Its message may be about the new password as it was.
  useEffect(() => {
    // With "abcd" and "abce" the confirmation shows a mismatch. Changing the first to "abce"
    // checks that field alone, so the old message would stay without this. A confirmation that
    // shows no error is left alone, lest it complain before it is filled in.
    if (getFieldState('confirm_new_password').error) void trigger('confirm_new_password')
  }, [newPassword, getFieldState, trigger])

  const tellWhy = (error: unknown) => {
    // Only the first reported error is looked at. Without any, as when the failure is of another
    // kind, the path is undefined and the alert is shown.
    if (refusalOf(error).errors[0]?.path === 'old_password') {
      setError('old_password', { message: t('edit_password.errors.reenter_password') })
    } else tellInAlert(t('commons.errors.try_again'))
  }
  const submit = handleSubmit(({ old_password, new_password }) =>
    send(async () => {
      // Awaited first, so that the screen closes and success is told only once the service has
      // accepted the change.
      await changePassword({ old_password, new_password })
      closeScreen({ route, navigation })
      showToast(t('edit_password.password_reset_successfully'), { kind: 'success' })
    }, tellWhy),
  )

  // What the three fields have in common. Only the old password is marked as the current one, so
  // that a password manager can fill it in and offer a new one for the other two.
  const field = (name: keyof typeof NOTHING): ComponentProps<typeof FormField<typeof NOTHING>> => ({
    control,
    name,
    label: t(`edit_password.${name}`),
    placeholder: t('commons.required'),
    secureTextEntry: true,
    autoComplete: name === 'old_password' ? 'current-password' : 'new-password',
    autoCapitalize: 'none',
    autoCorrect: false,
  })
  return (
    <FormScreen
      title={t('edit_password.edit_password')}
      submit={{ title: t('edit_password.submit'), onPress: () => void submit() }}
      isBusy={isSending}
    >
      <FormField {...field('old_password')} submitBehavior="submit" onSubmitEditing={() => setFocus('new_password')} />
      <FormField
        {...field('new_password')}
        submitBehavior="submit"
        onSubmitEditing={() => setFocus('confirm_new_password')}
      />
      <FormField {...field('confirm_new_password')} onSubmitEditing={() => void submit()} />
    </FormScreen>
  )
}

/**
 * The confirmation isn't a parameter: it serves the form alone.
 */
const changePassword = (data: { old_password: string; new_password: string }) =>
  AuthenticationUtils.ajax_with_auth_promise({
    url: serviceAddress(['my', 'password', 'update']),
    method: 'PATCH',
    data,
  })
