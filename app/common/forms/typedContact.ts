import { isString, pickBy } from 'es-toolkit'

import { keyValueStore } from '../../platform/keyValueStore'
import { contactOwner, isOwnContact } from './contactOwner'
import type { ContactValues } from './contactRules'

const KEY = 'typedContact'

/** What was last typed into a contact form: a guest has no profile that would fill in the next one. */
export const typedContact = {
  get(): Partial<ContactValues> {
    const { owner, ...typed } = keyValueStore.getObject<Record<string, unknown>>(KEY) ?? {}
    return isOwnContact(owner) ? pickBy(typed, isString) : {}
  },
  set: ({ name, email, phone_body }: ContactValues): void =>
    keyValueStore.set(KEY, { name, email, phone_body, owner: contactOwner(email) }),
}
