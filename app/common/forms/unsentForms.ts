import { isPlainObject, isString, omit, pickBy } from 'es-toolkit'

import { createRecentRecords } from '../../core/stores/createRecentRecords'
import { contactOwner, isOwnContact } from './contactOwner'
import type { ContactValues } from './contactRules'

type Values = Record<string, unknown>

const isFilledIn = (value: unknown) => isString(value) || isPlainObject(value)
const isForm = (stored: unknown): stored is Values => isPlainObject(stored) && Object.values(stored).every(isFilledIn)

/** What was changed in a form and hasn't been sent: the form, and the app, may be gone when its sending fails. */
const unsent = createRecentRecords('unsentForms', isForm)

const CONTACT = ['name', 'email', 'phone_body', 'calling_country'] satisfies (keyof ContactValues)[]

function changed(about: string): Values {
  const { contact_owner, ...values } = unsent.get(about) ?? {}
  return isOwnContact(contact_owner) ? values : omit(values, CONTACT)
}

export const unsentForms = {
  /** To start the form with, over what it starts with otherwise. */
  get: <Form extends ContactValues>(about: string) => changed(about) as Partial<Form>,
  /** What is as the form found it isn't the user's, and may be another the next time. */
  keep(about: string, values: ContactValues, found: Values | undefined): void {
    const held = changed(about)
    const kept = pickBy({ ...values } as Values, (value, name) => {
      return value !== undefined && (name in held || value !== found?.[name])
    })
    unsent.set(about, { ...kept, contact_owner: contactOwner(values.email) })
  },
  delete: unsent.delete,
}
