/*
 * Lets the user change name and phone number in one form. The calling country lives outside the
 * form's values, so it is joined with the stored number into one phone object, which both the
 * rules and the conversion for sending use. Submitting checks the values, sends them, and closes
 * the screen only after success.
 */
import { yupResolver } from '@hookform/resolvers/yup'
import { useState } from 'react'
import { useForm } from 'react-hook-form'

import { FormField } from '../../common/blocks/fields/FormField'
import { tellInAlert } from '../../common/blocks/sheets/tellInAlert'
import { showToast } from '../../common/blocks/sheets/toast'
import { useSend } from '../../common/feedback/useSend'
import { CountryCallingCodePicker } from '../../common/phone/CountryCallingCodePicker'
import { PhoneFormField } from '../../common/phone/PhoneFormField'
import { useCallingCountry } from '../../common/phone/useCallingCountry'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { closeScreen } from '../../core/navigation/closeScreen'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { contactRules, contactToSend } from './contactDetails'
import { FormScreen } from './FormScreen'
import { contactToEdit, updateContactDetails } from './updateContactDetails'

export function EditContactDetails({ route, navigation }: ScreenProps<'EditContactDetails'>) {
  const { t } = useLocalizationContext()
  // Read once, when the screen opens. A later change of the profile in the store, such as the one
  // that saving makes, then can't shift the number that the typed one is compared with.
  const [profile] = useState(contactToEdit)
  const [isPickingCountry, setIsPickingCountry] = useState(false)
  const calling = useCallingCountry(profile?.contact_phone)
  // Holds the country in force, the one picked here, the field's first text and the whole stored
  // number. Together they tell whether the number was left untouched, in which case it is sent as
  // stored.
  const phone = { ...calling, stored: profile?.contact_phone }
  // The default values count only on the first render, but the rules are built anew on each one,
  // so they check the number against the country picked last.
  const form = useForm({
    mode: 'onTouched',
    defaultValues: { contact_name: profile?.full_name ?? '', contact_phone_body: calling.phoneBody },
    resolver: yupResolver(contactRules(phone)),
  })
  const { control, handleSubmit, setFocus } = form
  const { isSending, send } = useSend('contact details')
  useBackHandler()

  const submit = handleSubmit((values) =>
    send(
      async () => {
        // A failure here skips the closing and the success message, so the form stays open with
        // what was typed.
        await updateContactDetails(contactToSend(values, phone))
        closeScreen({ route, navigation })
        showToast(t('edit_contact_details.info_updated_successfully'), { kind: 'success' })
      },
      () => tellInAlert(t('commons.errors.try_again')),
    ),
  )

  return (
    <FormScreen
      title={t('edit_contact_details.title')}
      submit={{ title: t('edit_contact_details.submit'), onPress: () => void submit() }}
      isBusy={isSending}
      over={
        isPickingCountry ? (
          <CountryCallingCodePicker
            selected={calling.iso2}
            closeCallback={(iso2) => {
              // Closing the picker without a choice leaves the country, and so the untouched
              // number, as it was.
              if (iso2) calling.pick(iso2)
              setIsPickingCountry(false)
            }}
          />
        ) : null
      }
    >
      <FormField
        control={control}
        name="contact_name"
        label={t('edit_contact_details.name')}
        placeholder={t('commons.required')}
        autoComplete="name"
        autoCapitalize="words"
        autoCorrect={false}
        maxLength={255}
        submitBehavior="submit"
        onSubmitEditing={() => setFocus('contact_phone_body')}
      />
      <PhoneFormField
        form={form}
        name="contact_phone_body"
        label={t('edit_contact_details.phone_number')}
        placeholder={t('commons.required')}
        maxLength={30}
        dialCode={calling.dialCode}
        onPressDialCode={() => setIsPickingCountry(true)}
        onSubmitEditing={() => void submit()}
      />
    </FormScreen>
  )
}
