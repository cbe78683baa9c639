/*
 * Checks which phone number leaves the contact form, and which entries are refused with which
 * message. Accepted cases go through the rules and the conversion with the same phone object, as
 * in the form.
 */
import { expect, it } from 'vitest'

import { contactRules, contactToSend } from './contactDetails'

const taiwanese = { iso2: 'tw', phoneBody: '912345678', stored: '+886912345678' }
/**
 * Not valid under any reading, yet it must pass and be sent unchanged as long as nobody edits it.
 */
const unclear = { iso2: 'hk', phoneBody: '02-123', stored: '02-123' }
const none = { iso2: 'hk', phoneBody: '', stored: null }

it.each([
  ['untouched', taiwanese, '912345678', '+886912345678'],
  ['untouched, though it is no valid number', unclear, '02-123', '02-123'],
  ['typed anew', taiwanese, '(0922) 333-444', '+886922333444'],
  [
    'under a country picked anew',
    { ...taiwanese, iso2: 'hk', picked: 'hk', phoneBody: '91234567' },
    '91234567',
    '+85291234567',
  ],
  ['the first one', none, '9123 4567', '+85291234567'],
])('sends a number %s', (_, phone, contact_phone_body, contact_phone) => {
  const values = { contact_name: 'Mei', contact_phone_body }
  expect(contactRules(phone).isValidSync(values)).toBe(true)
  expect(contactToSend(values, phone)).toEqual({ contact_name: 'Mei', contact_phone })
})

it.each([
  [' ', '91234567', ['Please fill in name']],
  ['Mei', '', ['Please fill in phone number']],
  ['Mei', '123', ['* Invalid Contact Phone']],
])('refuses %j with %j', (contact_name, contact_phone_body, errors) => {
  // All errors are gathered, so the single message for an empty number also proves that the
  // validity check keeps quiet there.
  const check = () => contactRules(none).validateSync({ contact_name, contact_phone_body }, { abortEarly: false })
  expect(check).toThrow(expect.objectContaining({ errors }))
})
