import { isPlainObject, isString, pickBy } from 'es-toolkit'

import { createRecentRecords } from '../../core/stores/createRecentRecords'

type Values = Record<string, unknown>

const isFilledIn = (value: unknown) =>
  isString(value) || (isPlainObject(value) && Object.values(value).every(Number.isInteger))
const isForm = (stored: unknown): stored is Values => isPlainObject(stored) && Object.values(stored).every(isFilledIn)

/** What was changed in a form and hasn't been sent: the form, and the app, may be gone when its sending fails. */
const unsent = createRecentRecords('unsentForms', isForm)

export const unsentForms = {
  /** To start the form with, over what it starts with otherwise. */
  get: <Form extends object>(about: string) => (unsent.get(about) ?? {}) as Partial<Form>,
  /** What is as the form found it isn't the user's, and may be another the next time. */
  keep(about: string, values: Values, found: Values | undefined): void {
    const held = unsent.get(about) ?? {}
    unsent.set(
      about,
      pickBy(values, (value, name) => value !== undefined && (name in held || value !== found?.[name])),
    )
  },
  delete: unsent.delete,
}
