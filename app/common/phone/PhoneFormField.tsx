import { type ComponentProps, useEffect, useRef } from 'react'
import { type FieldPath, type FieldValues, useController, type UseFormReturn } from 'react-hook-form'

import { PhoneField } from './PhoneField'

type Props<Values extends FieldValues> = ComponentProps<typeof PhoneField> & {
  form: Pick<UseFormReturn<Values>, 'control' | 'trigger'>
  name: FieldPath<Values>
}

/** A form's phone field, with the form's message about it. */
export function PhoneFormField<Values extends FieldValues>({ form, name, ...field }: Props<Values>) {
  const { control, trigger } = form
  const {
    field: { value, onChange, onBlur, ref },
    fieldState: { error },
  } = useController({ control, name })
  const { dialCode } = field
  const checkedUnder = useRef(dialCode)

  // Another calling code can make the number right or wrong. A field that is left isn't checked again once the form was sent.
  useEffect(() => {
    if (checkedUnder.current === dialCode) return
    checkedUnder.current = dialCode
    if (value) void trigger(name)
  }, [dialCode, value, trigger, name])

  return (
    <PhoneField ref={ref} value={value} onChangeText={onChange} onBlur={onBlur} error={error?.message} {...field} />
  )
}
