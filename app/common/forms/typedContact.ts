import { isString, pickBy } from 'es-toolkit'

import { keyValueStore } from '../../platform/keyValueStore'
import type { ContactValues } from './contactRules'

const KEY = 'typedContact'

/** What was last typed into a contact form: a guest has no profile that would fill in the next one. */
export const typedContact = {
  get: (): Partial<ContactValues> => pickBy(keyValueStore.getObject<object>(KEY) ?? {}, isString),
  set: ({ name, email, phone_body }: ContactValues): void => keyValueStore.set(KEY, { name, email, phone_body }),
}
