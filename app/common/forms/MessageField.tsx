import { useEffect } from 'react'
import { useFormContext } from 'react-hook-form'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { FormField } from '../blocks/fields/FormField'
import { unsentForms } from './unsentForms'

interface Props {
  /** What the whole form holds is kept under this name among the `unsentForms`. */
  about: string
  label?: string
}

/** What a `ContactForm` asks for besides: a few lines, if the user likes. */
export function MessageField({ about, label }: Props) {
  const { t } = useLocalizationContext()
  const { control, subscribe } = useFormContext<{ message: string }>()
  useEffect(
    () =>
      subscribe({
        formState: { values: true },
        callback: ({ values, defaultValues }) => unsentForms.keep(about, values, defaultValues),
      }),
    [subscribe, about],
  )
  return (
    <FormField
      control={control}
      name="message"
      label={label ?? t('listing_contact_request.form.additional_message')}
      placeholder={t('commons.optional')}
      multiline
      numberOfLines={3}
      maxLength={255}
    />
  )
}
