import { Contact } from 'expo-contacts'

export interface NewContact {
  givenName: string
  middleName?: string
  familyName: string
  company: string
  emails: { label: string; address: string }[]
  phones: { label: string; number: string }[]
}

/** Opens the phone's own form, filled in; the user saves it or not. */
export async function openContactForm(contact: NewContact): Promise<void> {
  await Contact.presentCreateForm(contact)
}
