import type { ComponentProps } from 'react'
import type { FieldValues } from 'react-hook-form'

import { FormField } from '../../common/blocks/fields/FormField'
import { useLocalizationContext } from '../../core/contexts/LocalizationContext'

export function EmailField<Values extends FieldValues>(props: ComponentProps<typeof FormField<Values>>) {
  const { t } = useLocalizationContext()
  return (
    <FormField
      placeholder={t('commons.email')}
      inputMode="email"
      autoComplete="email"
      autoCapitalize="none"
      autoCorrect={false}
      maxLength={255}
      {...props}
    />
  )
}
