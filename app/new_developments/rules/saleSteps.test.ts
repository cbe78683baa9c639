/*
 * Checks the steps shown for a sale and the label of its hotline. Each list of steps is flattened
 * to a string of types and statuses, so one comparison covers order, choice and progress together.
 */
import { expect, test } from 'vitest'

import { hotlineLabel, saleSteps } from './saleSteps'

/**
 * A fixed moment, so that the default date stays ahead and 2030-05-01 stays behind whenever the
 * tests run.
 */
const NOW = Date.parse('2030-06-01')
const steps = (
  current_development_status: string,
  sale_timeline = 'price_list',
  estimated_material_date = '2031-01-01',
) =>
  saleSteps({ current_development_status, sale_timeline, estimated_material_date }, NOW)
    .map(({ type, status }) => `${type} ${status}`)
    .join(', ')

/**
 * The steps that a sale with price lists has behind it from its first sale on.
 */
const started = 'coming_soon completed, first_price_list completed, registration_of_intent completed, '

// The row dated 2030-05-01 has completion ahead of the running sale, since the building is
// finished before the flats are sold. The tender row lacks the two price list steps, so the first
// sale comes right after the announcement.
test.each([
  [
    steps('first_sales_off_plan'),
    `${started}first_sale in_progress, sales_in_progress one_before, estimated_material unstarted`,
  ],
  [
    steps('sales_in_progress'),
    `${started}first_sale completed, sales_in_progress in_progress, estimated_material one_before`,
  ],
  [
    steps('sales_suspended'),
    `${started}first_sale completed, sales_suspended in_progress, estimated_material one_before`,
  ],
  [steps('sold_out'), `${started}first_sale completed, sold_out completed, estimated_material completed`],
  [
    steps('sales_in_progress', 'price_list', '2030-05-01'),
    `${started}first_sale completed, estimated_material completed, sales_in_progress in_progress`,
  ],
  [
    steps('coming_soon', 'tender'),
    'coming_soon in_progress, first_sale one_before, sales_in_progress unstarted, estimated_material unstarted',
  ],
])('shows how far a sale has come (%#)', (shown, expected) => {
  expect(shown).toBe(expected)
})

test.each([
  ['sales_in_progress', true, 'new_development.sales_state.hotline.sale_title'],
  ['sales_in_progress', false, 'new_development.sales_state.hotline.sale_location'],
  ['sales_suspended', true, 'new_development.sales_state.hotline.title'],
  ['sales_suspended', false, null],
])('while %s, with agents: %s, leads to %s', (current_development_status, hasAgents, label) => {
  // A location is given in every row, so the null shows that it doesn't count while sales are
  // suspended.
  expect(hotlineLabel({ current_development_status, sale_location: '1 Canton Road' }, hasAgents)).toBe(label)
})
