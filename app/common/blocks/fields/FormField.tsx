/*
 * Binds a `TextField` to one value of a react-hook-form form: typing, blur and the ref go to the
 * form, its value and error message come back.
 */
import type { ComponentProps } from 'react'
import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form'

import { TextField } from './TextField'

type Props<Values extends FieldValues> = ComponentProps<typeof TextField> & {
  control: Control<Values>
  name: FieldPath<Values>
}

/** A text field of a form, with the form's message about it. */
export function FormField<Values extends FieldValues>({ control, name, ...field }: Props<Values>) {
  const {
    field: { value, onChange, onBlur, ref },
    fieldState: { error },
  } = useController({ control, name })
  // Spread last, the caller's props win: an `onBlur` passed in replaces the one that tells the
  // form.
  return <TextField ref={ref} value={value} onChangeText={onChange} onBlur={onBlur} error={error?.message} {...field} />
}
