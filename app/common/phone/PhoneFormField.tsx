import { type ComponentProps, useEffect, useRef } from 'react'
import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form'

import { PhoneField } from './PhoneField'

type Props<Values extends FieldValues> = ComponentProps<typeof PhoneField> & {
  control: Control<Values>
  name: FieldPath<Values>
}

/** A form's phone field, with the form's message about it. */
export function PhoneFormField<Values extends FieldValues>({ control, name, ...field }: Props<Values>) {
  const {
    field: { value, onChange, onBlur, ref },
    fieldState: { error },
  } = useController({ control, name })
  const { dialCode } = field
  const checkedUnder = useRef(dialCode)

  // Another calling code can make the number right or wrong, as if it had been typed anew.
  useEffect(() => {
    if (checkedUnder.current === dialCode) return
    checkedUnder.current = dialCode
    onBlur()
  }, [dialCode, onBlur])

  return (
    <PhoneField ref={ref} value={value} onChangeText={onChange} onBlur={onBlur} error={error?.message} {...field} />
  )
}
