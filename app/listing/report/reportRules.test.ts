/*
 * Checks which messages the report's rules give and what is finally sent. The cases all start from
 * one valid report and change a few of its values.
 */
import { expect, it } from 'vitest'

import { reportRules, reportToSend, type ReportValues } from './reportRules'

/**
 * Valid as it stands: the phone and the message may stay empty.
 */
const values: ReportValues = {
  problem_type: 'spam',
  name: 'Dana',
  email: 'dana@example.com',
  phone_body: '',
  message: '',
}

// Each row holds the changed values and the messages expected. Both lists are sorted before
// comparing, so the order of the errors does not matter.
it.each([
  [{}, []],
  [{ phone_body: '6123 4567' }, []],
  [{ name: '', email: '' }, ['Kindly input your name', '* Contact Email must be filled']],
  [{ email: 'abc', phone_body: '12' }, ['* Invalid Contact Email', '* Invalid Contact Phone']],
])('checks %o', async (typed, messages) => {
  // Without abortEarly off, yup would stop at the first failure, and the rows that expect two
  // messages would fail.
  const check = reportRules('hk').validate({ ...values, ...typed }, { abortEarly: false })
  expect(
    await check.then(
      () => [],
      (error: { errors: string[] }) => error.errors.sort(),
    ),
  ).toEqual([...messages].sort())
})

// For tw, "0912-345 678" loses its leading zero and separators and becomes +886912345678. The JSON
// round trip drops undefined keys, as a request body would.
it('sends the phone in full, or not at all, and the facts below the message', () => {
  const report = reportToSend(5, { ...values, phone_body: '0912-345 678', message: 'Sold' }, 'tw')
  expect(report).toMatchObject({ listing_id: 5, problem_type: 'spam', reporter_phone: '+886912345678' })
  expect(report.message).toMatch(/^Sold\n\nPlease do not write below\.\n\nandroid Version: /)
  expect(JSON.parse(JSON.stringify(reportToSend(5, values, 'tw')))).not.toHaveProperty('reporter_phone')
})
