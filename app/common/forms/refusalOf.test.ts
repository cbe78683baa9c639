/*
 * Checks that `refusalOf` gets the message and the first error's type out of a `CustomError`, and
 * falls back to empty ones.
 */
import { expect, it } from 'vitest'

import { CustomError } from '../../core/web/CustomError'
import { refusalOf } from './refusalOf'

const refused = (data: unknown) => new CustomError('ajax_with_promise error', 'UNPROCESSABLE_ENTITY', { data })
const nothing = { message: '', errors: [] }

it.each([
  [refused({ data: { errors: [{ path: 'email', type: 'already_exists' }] } }), 'already_exists', ''],
  [refused({ data: { message: 'Email is invalid' } }), undefined, 'Email is invalid'],
])('reads what the service refused', (error, type, message) => {
  expect(refusalOf(error).errors[0]?.type).toBe(type)
  expect(refusalOf(error).message).toBe(message)
})

// Null or wrongly typed bodies, text that isn't JSON and other errors end alike, so callers can
// read `errors[0]?.type` without a check.
it.each([
  [refused(null)],
  [refused({ data: null })],
  [refused({ data: { errors: 'no', message: 3 } })],
  [new CustomError('', '', { data: '<html>' })],
  [new TypeError('Network request failed')],
  [undefined],
])('finds nothing in %s', (error) => expect(refusalOf(error)).toEqual(nothing))
