/*
 * Records the contact in the browser instead of opening a form.
 */
import type { NewContact } from './contacts'
import { recordSent } from './sent'

export type { NewContact }

export async function openContactForm(contact: NewContact): Promise<void> {
  recordSent('contacts', 'openContactForm', contact)
}
