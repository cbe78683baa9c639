import type { ContactValues } from './contactRules'

/** What was last typed into a contact form: a guest has no profile that would fill in the next one. */
export const typedContact = new Map<keyof ContactValues, string>()
