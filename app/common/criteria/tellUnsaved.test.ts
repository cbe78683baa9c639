/*
 * Checks which text tellUnsaved shows for each kind of failure. Only the toast is mocked, so the
 * error passes through the real tellFailure on its way there.
 */
import { beforeEach, expect, it, vi } from 'vitest'

import { SessionOver } from '../../core/session/SessionOver'
import { CustomError } from '../../core/web/CustomError'
import { showToast } from '../blocks/sheets/toast'
import { tellUnsaved } from './tellUnsaved'

vi.mock('../blocks/sheets/toast', () => ({ showToast: vi.fn() }))

const answered = (response_status: number) => new CustomError('', '', { response_status })

// The mock is shared by all cases, and a call left over from one would spoil the exact count in
// the next.
beforeEach(() => vi.mocked(showToast).mockClear())

// Of the statuses here only 400, 409 and 422 speak of a duplicate; an error without a status gets
// the general text.
it.each([
  ['a refusal', answered(422), 'You have already saved this search before.'],
  ['a conflict', answered(409), 'You have already saved this search before.'],
  ['any other refusal', answered(400), 'You have already saved this search before.'],
  ['an ended session', answered(401), 'An error occurred, kindly try again.'],
  ['a forbidden change', answered(403), 'An error occurred, kindly try again.'],
  ['a search that is gone', answered(404), 'An error occurred, kindly try again.'],
  ['a fault of the service', answered(500), 'An error occurred, kindly try again.'],
  ['a dead line', new TypeError('Network request failed'), 'An error occurred, kindly try again.'],
  ['nothing', undefined, 'An error occurred, kindly try again.'],
])('says why after %s', (_, error, text) => {
  tellUnsaved(error)
  expect(showToast).toHaveBeenCalledExactlyOnceWith(text, {})
})

it('says nothing to the next user', () => {
  // tellUnsaved has no branch for this error and still picks a text; it is tellFailure that keeps
  // it from being shown.
  tellUnsaved(new SessionOver())
  expect(showToast).not.toHaveBeenCalled()
})
