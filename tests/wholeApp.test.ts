/*
 * Takes one newcomer through the app in a single run: first questions, rentals, an enquiry and
 * chat, a saved search, a followed listing, and the loan for a new development. The app opens with
 * no stored settings, so prompts and tutorials do appear and have to be dismissed in turn. Later
 * steps build on earlier ones, such as the listing left open during the chat and the counts of
 * saved items.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'

import { type OpenedApp, openApp } from './openApp'

let app: OpenedApp

beforeEach(async () => {
  app = await openApp()
})
afterEach(() => app.close())

it('leads a newcomer from the first question to a home, its lister and the loan for it', async () => {
  const { page, press, see, service } = app
  const field = (name: string) => page.getByRole('textbox', { name, exact: true })
  const title = (name: string | RegExp) => page.getByRole('heading', { level: 1, name }).filter({ visible: true })

  await app.settleIn()
  await press('Residential Rent')
  await see('How many bedrooms do you want?')
  await press('Cancel')
  await press('Skip tutorial')
  await press('Not now')
  await press('List')

  await page.getByRole('button', { name: /HK\$/ }).first().click()
  await see(/^Click here to start a chat/)
  await press('Skip tutorial')
  // Kept to recognise the same listing after the visit to the chat.
  const home = (await title(/./).textContent())!
  await press('Contact')
  await field('Contact Name').fill('Gwen Guest')
  await field('Contact Email').fill('gwen@example.com')
  // The wait begins before the press and is awaited only afterwards, or a quick reply could be
  // missed.
  const answer = page.waitForResponse((reply) => reply.url().endsWith('/listing_contact_requests') && reply.ok())
  await press('Send Enquiry')
  const lcr_id: number = (await (await answer).json()).data.listing_contact_requests[0].id
  await see('Please click here')
  // Clicks a fixed point, so it depends on the viewport's size and on the layout.
  await page.mouse.click(273, 815)
  await see(/^Here is the enquiry you sent/)
  await press('Skip tutorial')

  const body = JSON.stringify({ lcr_id, response_type: 'property_available', text: 'It is free.' })
  // The lister's answer has to be in the service before the push message tells the app of it.
  await fetch(`${service.url}/__test/lister`, { method: 'POST', body })
  await page.evaluate((id) => {
    // The message carries the id as a string, unlike the request above, which sends a number.
    const data = { category: 'listing_contact_request.lister_response', lcr_id: String(id) }
    dispatchEvent(new CustomEvent('phone:push_message', { detail: { data } }))
  }, lcr_id)
  await press('OK')
  const chat = page.getByRole('log')
  await chat.getByText('It is free.', { exact: true }).waitFor()
  await page.getByRole('textbox').fill('May I see it?')
  await press('Send')
  await chat.getByText('May I see it?', { exact: true }).waitFor()

  // The listing is still where he left it.
  await page.getByRole('tab', { name: /Home/ }).click()
  await title(home).waitFor()
  await press('Back')
  await press('Price')
  await field('Maximum').fill('20000')
  await press(/^Show [\d,]+ listings$/)
  await see(/^Click here to save the search/)
  await press('Skip tutorial')
  await press('Save Search')
  await see('Search Saved')

  await page.getByRole('button', { name: /HK\$/ }).first().click()
  const follow = page.getByRole('button', { name: /^\+ Follow / }).first()
  await follow.click()
  await see(/^You have followed /)
  await page.keyboard.press('Escape')
  // Going back waits until the notice has gone, so that the press meets the page below.
  await page.getByText(/^You have followed /).waitFor({ state: 'detached' })
  await press('Back')
  await press('Back')
  await page.getByRole('button', { name: /^Follow 1$/ }).waitFor()
  await page.getByRole('button', { name: /^Saved Search 1$/ }).waitFor()

  await press('New Development')
  await page
    .getByRole('button', { name: /, HK\$/ })
    .first()
    .click()
  await see('Sales State')
  const calculator = page.getByRole('button', { name: 'More On Mortgage Calculator' })
  await app.scrollUntil(() => calculator.isVisible())
  const price = await calculator
    .locator('xpath=..')
    .getByText(/^HK\$[\d,]+$/)
    .first()
    .textContent()
  await calculator.click()
  await title('Mortgage Calculator').waitFor()
  await page.getByText('per month').filter({ visible: true }).first().waitFor()
  // The field holds the number with separators but no currency, so "8,000,000" is compared as
  // "HK$8,000,000".
  expect(`HK$${await field('Listing Price').inputValue()}`).toBe(price)
  expect(app.errors).toEqual([])
})
