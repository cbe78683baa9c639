/*
 * Puts an email address into the shared form field with a fitting keyboard and autofill. The value
 * lives in the caller's form; it is watched here so that it can also be reported to a parent that
 * outlives that form.
 */
import { type ComponentProps, useEffect } from 'react'
import { type FieldValues, useWatch } from 'react-hook-form'

import { FormField } from '../../common/blocks/fields/FormField'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'

type Props<Values extends FieldValues> = ComponentProps<typeof FormField<Values>> & {
  /** Told what is typed, for the form that may take this one's place. */
  keepEmail?: (email: string) => void
}

export function EmailField<Values extends FieldValues>({ keepEmail, ...props }: Props<Values>) {
  const { t } = useLocalizationContext()
  const email = useWatch({ control: props.control, name: props.name })
  // Runs after the first render too, so the parent hears the default value before anything is
  // typed. Pass a stable function such as a state setter, or it runs again on each render.
  useEffect(() => keepEmail?.(email), [keepEmail, email])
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
