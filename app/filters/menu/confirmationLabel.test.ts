/*
 * Checks the label for an unknown, a zero, a single and a large count.
 */
import { expect, test } from 'vitest'

import { t } from '../../core/i18n'
import { confirmationLabel } from './confirmationLabel'

test.each([
  [undefined, false, 'Confirm'],
  [0, false, 'No exact matches'],
  [1, false, 'Show 1 listing'],
  [1234, false, 'Show 1,234 listings'],
  [1234, true, 'Show 1,234 results'],
])('%s reads as expected (results: %s)', (count, showResultLabel, label) => {
  // Fixes the language, so that the expected texts don't depend on the current locale.
  const english: typeof t = (key, options) => t(key, { ...options, locale: 'en' })
  expect(confirmationLabel(english, count, showResultLabel)).toBe(label)
})
