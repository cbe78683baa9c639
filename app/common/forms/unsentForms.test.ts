/*
 * Checks who gets back what was typed into a form, using the real store and `UserContext`. The
 * owner is recorded when something is kept and compared when it is read, so each test types first
 * and changes the user afterwards.
 */
import { beforeEach, expect, it } from 'vitest'

import { UserContext } from '../../core/stores/UserContext'
import { keyValueStore } from '../../platform/keyValueStore'
import { contactOf, type ContactValues } from './contactRules'
import { typedContact } from './typedContact'
import { unsentForms } from './unsentForms'

const beAccount = (id: number, email: string | null) =>
  UserContext.setState({ loggedIn: true, userProfile: { id, email } })

/**
 * Passed as what the form started with: fields equal to these aren't kept unless they were held
 * before.
 */
const empty = { name: '', email: '', phone_body: '' }
const contact = { name: 'Gwen', email: 'Gwen@example.com', phone_body: '7400 123456', calling_country: 'gb' }

const keep = (values: ContactValues & { message: string }) => unsentForms.keep('a form', values, empty)

function typeAll() {
  keep({ ...contact, message: 'Is it quiet?' })
  typedContact.set(contact)
}

beforeEach(() => {
  keyValueStore.clearAll()
  UserContext.setState({ loggedIn: false, userProfile: null })
})

it.each([
  ['the guest himself', () => {}, true],
  ['the account with his address', () => beAccount(1, 'gwen@example.com'), true],
  ['another account', () => beAccount(2, 'dana@example.com'), false],
  ['an account without an address', () => beAccount(3, null), false],
])('keeps a guest’s message for whoever returns; his contact details for %s: %s', (_who, signIn, isKept) => {
  typeAll()
  signIn()
  expect(unsentForms.get('a form')).toEqual({ message: 'Is it quiet?', ...(isKept && contact) })
  expect(contactOf(null, '').phone_body).toBe(isKept ? '7400 123456' : '')

  // Writing on doesn't make them the account's.
  keep({ ...empty, message: 'Is it?' })
  expect(unsentForms.get('a form')).toMatchObject({ message: 'Is it?' })
  // An emptied name stays for its owner, since it was held before; for another account it was
  // never held, and being equal to the starting value it is dropped.
  expect('name' in unsentForms.get('a form')).toBe(isKept)
})

// The owner here is "account 3", which doesn't depend on the address.
it('keeps what a user changed of his contact details, whatever his address is and becomes', () => {
  beAccount(3, null)
  typeAll()
  beAccount(3, 'new@example.com')
  expect(unsentForms.get('a form')).toMatchObject(contact)
  expect(contactOf(UserContext.getState().userProfile, '')).toMatchObject({ name: 'Gwen' })
})
