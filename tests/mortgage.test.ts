/*
 * Types loan terms into the mortgage calculator and reads the results from the text of the
 * breakdown chart. Each test starts with openCalculator, which sets the shared app that the
 * locators below read when they are called. The second test delays and fails cost requests to see
 * which figures stay on screen.
 */
import { afterEach, expect, it } from 'vitest'

import { openApp, type OpenedApp, settledInHongKong } from './openApp'

let app: OpenedApp
afterEach(() => app.close())

async function openCalculator() {
  app = await openApp({ stored: settledInHongKong })
  await app.press('Mortgage Calculator')
  // The first costs have arrived once this monthly figure shows, so later changes start from a
  // settled screen.
  await app.page.getByText('HK$15,667').waitFor()
}
const field = (name: string) => app.page.getByRole('textbox', { name, exact: true })
const chart = () => app.page.getByRole('button', { name: 'Mortgage Breakdown' })
const figures = () => chart().textContent()

it('works out a loan from what is typed, down to the last instalment', async () => {
  await openCalculator()
  const { page } = app
  await field('Listing Price').fill('8000000.')
  // While the field has focus the text stays as typed, even the trailing dot; moving to another
  // field formats it.
  expect(await field('Listing Price').inputValue()).toBe('8000000.')
  await field('Loan Amount').click()
  expect(await field('Listing Price').inputValue()).toBe('8,000,000')
  await field('Loan Amount').fill('3600000')
  await field('Interest Rate').fill('0')
  await field('Legal Fee').click()
  // 3,600,000 of 8,000,000 is 45%, so the share follows the typed amount.
  expect(await field('Loan Amount (%)').inputValue()).toBe('45')
  await app.press('− 29 Years')
  await app.press('+ 1 Month')
  // Without interest the loan is split evenly: 29 years and 1 month are 349 instalments, and
  // 3,600,000 / 349 is about 10,315.
  await expect.poll(figures).toContain('HK$10,315per month')
  await expect.poll(figures).toContain('Down PaymentHK$4,400,000')

  // A library's names for its parts, which a screen reader would say in every language.
  expect(await page.getByLabel(/bottom sheet/i).count()).toBe(0)
  await chart().click()
  await page.getByText('29 Years 1 Month', { exact: true }).waitFor()
  await page.getByText('349', { exact: true }).waitFor()
  await app.press('Installment')
  await page.getByRole('heading', { name: 'Installment Summary' }).waitFor()
  await expect
    .poll(async () => {
      await page.mouse.move(200, 500)
      await page.mouse.wheel(0, 5000)
      // The first 348 instalments fill 29 years, so the last one stands alone in year 30.
      return page.getByText('Year 30').isVisible()
    })
    .toBe(true)
  expect(app.errors).toEqual([])
})

it('never shows the costs of other inputs as current, and asks again after a failure', async () => {
  await openCalculator()
  const { page } = app
  const answer = await app.hold(/\/real_estate\/mortgages.*9000000/)
  await field('Listing Price').fill('9000000')
  await field('Loan Amount').click()
  await field('Listing Price').fill('7000000')
  await field('Loan Amount').click()
  // The loan keeps its 60% share: 4,200,000 of 7,000,000. The held answer for 9,000,000 would
  // belong to 5,400,000.
  await expect.poll(figures).toContain('Total LoanHK$4,200,000')
  await answer()
  expect(await figures()).toContain('Total LoanHK$4,200,000')

  await app.control('POST', 'rules', { path: '/real_estate/mortgages', status: 500 })
  await app.press('− 29 Years')
  await page.getByRole('button', { name: 'Retry' }).waitFor()
  await chart().click()
  expect(await page.getByRole('button', { name: 'Installment', exact: true }).isDisabled()).toBe(true)
  await chart().click()
  // The failure has no limit on its count, so it must be lifted before Retry can work.
  await app.control('DELETE', 'rules')
  await app.press('Retry')
  await expect.poll(() => page.getByRole('button', { name: 'Installment', exact: true }).isDisabled()).toBe(false)
  expect(app.errors).toEqual([])
})
