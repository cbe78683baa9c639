/*
 * Checks the enquiry rules and the conversion to what is sent, both with 'hk' as the calling
 * country. Each case overrides a few fields of one valid guest whose phone and message are empty.
 */
import { expect, it } from 'vitest'

import { enquiryRules, enquiryToSend, type EnquiryValues } from './enquiryValues'

const values: EnquiryValues = { name: 'Gwen', email: 'gwen@example.com', phone_body: '', message: '' }

it.each([
  [{}, false, []],
  [{}, true, ['* Contact Phone must be filled']],
  [{ phone_body: '9123 4567' }, true, []],
  [{ phone_body: '+852 9123 4567' }, true, []],
  [
    { name: '', email: 'gwen@', phone_body: '123' },
    false,
    ['* Contact Name must be filled', '* Invalid Contact Email', '* Invalid Contact Phone'],
  ],
])('checks %o, phone required: %s', async (typed, isPhoneRequired, messages) => {
  // Without abortEarly: false, yup would stop at the first broken rule, and the case with three
  // messages would find one.
  const check = enquiryRules('hk', isPhoneRequired).validate({ ...values, ...typed }, { abortEarly: false })
  // Sorted because the order in which rules fail isn't part of the check; expected messages must
  // therefore be listed alphabetically.
  const found = await check.then(
    () => [],
    (error: { errors: string[] }) => error.errors.sort(),
  )
  expect(found).toEqual(messages)
})

it.each([
  ['', '+852'],
  ['9123 4567', '+85291234567'],
  ['+852 9123 4567', '+85291234567'],
  ['+44 7400 123456', '+447400123456'],
])('sends the phone %j as %s', (phone_body, phone) => {
  expect(enquiryToSend(7, { ...values, phone_body }, 'hk')).toMatchObject({ listing_id: 7, phone })
})
