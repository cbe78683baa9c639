import { useFormContext } from 'react-hook-form'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { FormField } from '../blocks/fields/FormField'

/** What a `ContactForm` asks for besides: a few lines, if the user likes. */
export function MessageField({ label }: { label?: string }) {
  const { t } = useLocalizationContext()
  const { control } = useFormContext<{ message: string }>()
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
