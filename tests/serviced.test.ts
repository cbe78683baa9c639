/*
 * Follows serviced offices and the concierge form for serviced apartments, through failures, ways
 * back and a change of currency. Names and ids to look for come from the sample data, so that data
 * has to agree with what the service serves. Each test gets a fresh app settled in Hong Kong, and
 * `visible` reads it from the shared variable. Rules make the service refuse requests, while holds
 * keep a request waiting until the test lets it go, which fixes the order of leaving a form and
 * getting its answer.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'

import { sampleWorld } from '../service/data/world'
import { type OpenedApp, openApp, settledInHongKong } from './openApp'

const offices = sampleWorld(1).projects.filter(
  ({ type, building }) => type === 'serviced_office' && building.cityId === 1,
)
const [office] = offices
/**
 * Keeps the order of `offices` and includes `office` itself, so the list is never empty and its
 * first entry is that same office.
 */
const ofProvider = offices.filter(({ provider }) => provider!.id === office!.provider!.id)

let app: OpenedApp

beforeEach(async () => {
  app = await openApp({ stored: { ...settledInHongKong, HIDE_NOTIFICATION_PROMPT: true } })
})
afterEach(async () => {
  expect(app.errors).toEqual([])
  await app.close()
})

/**
 * Finds the first match that can be seen, as the document may also hold matches that can't.
 * `exact` matters for names given as text and is ignored for patterns. Without a name, any element
 * of the role will do.
 */
const visible = (role: 'button' | 'link' | 'heading' | 'radio' | 'textbox', name?: string | RegExp) =>
  app.page.getByRole(role, { name, exact: true }).filter({ visible: true }).first()

it('leads from a shortlisted office to all of its provider’s, and back', async () => {
  const { page, press } = app
  // Set before the sign-in, so that the shortlist already has this office in it when the account's
  // entries are loaded.
  await app.control('POST', 'rules', {
    path: '/my/shortlisted_serviced_office_entries/ids',
    body: { data: { serviced_office_ids: [office!.id] } },
  })
  await page.getByRole('tab', { name: 'Shortlist' }).click()
  await press('Sign in')
  await app.signIn()
  await visible('button', new RegExp(`^${office!.name.en}, `)).click()
  await visible('heading', office!.name.en).waitFor()

  await app.control('POST', 'rules', { path: '/serviced_offices', status: 500 })
  await visible('link').click()
  await visible('button', 'Retry').waitFor()
  // Looked at only after Retry has appeared, because count doesn't wait. A failed load must not
  // read as an empty result.
  expect(await page.getByText('No Serviced Offices Found').count()).toBe(0)
  await app.control('DELETE', 'rules')
  await visible('button', 'Retry').click()
  await visible('button', /HK\$[\d,]+ up/).waitFor()
  await visible('button', 'District').click()
  // The neighbourhood belongs to one of the provider's own offices, so the filter leaves at least
  // one. The next pattern insists on that with a count that doesn't start with zero.
  await page.getByRole('checkbox', { name: ofProvider[0]!.building.neighbourhood.name.en, exact: true }).click()
  await visible('button', /^Show [1-9]/).click()
  await visible('button', /HK\$[\d,]+ up/).waitFor()
  await visible('button', 'Sort').click()

  // The first way back closes the menu, the second one the page.
  await visible('button', 'Back').click()
  await visible('button', /HK\$[\d,]+ up/).click()
  await visible('button', 'Contact').waitFor()
  await visible('button', 'Back').click()
  await visible('heading', 'Serviced Offices').waitFor()
  await visible('button', 'Back').click()
  await visible('heading', office!.name.en).waitFor()
})

it('sends the concierge what the user looks for, once', async () => {
  const { page, press } = app
  await press('Serviced Apartments')
  await press('Request')
  // Sent with nothing filled in, to get all three complaints at once.
  await press('Send')
  for (const text of ['Missing contact name', 'Missing email', 'Missing phone number'])
    await page.getByText(text).waitFor()
  await visible('textbox', 'Contact Name').fill('Gwen Guest')
  await visible('textbox', 'Contact Email').fill('gwen@example.com')
  await visible('textbox', 'Contact Phone').fill('9123 4567')

  await visible('button', /^Your Budget/).click()
  await visible('radio', 'HK$20,000 - HK$25,000').click()
  await visible('button', 'Your Budget, HK$20,000 - HK$25,000').waitFor()
  // The calendar opens under the second tap.
  await visible('button', /^Your Check-in Date/).dblclick()
  // Worked out in the page, so the browser's clock and time zone decide which month it is, as they
  // do for the app.
  const month = await page.evaluate(() => new Date().toLocaleDateString('en', { month: 'short', year: 'numeric' }))
  await page.getByRole('slider', { name: month }).waitFor()
  await visible('button', /^Today/).click()

  // Nothing of it is lost when the failure comes after the form has gone.
  await app.control('POST', 'rules', { path: '/serviced_apartment_concierge/requests', status: 500, times: 1 })
  // The request waits until `refuse` is called, so Back is certain to come before the failure. The
  // rule above applies once, which lets the next request through without being removed.
  const refuse = await app.hold(/serviced_apartment_concierge\/requests/)
  await press('Send')
  await press('Back')
  await refuse()
  await page.getByText('Sorry, an error occurred. Kindly try again.').waitFor()
  await visible('button', 'Request').click()
  await visible('button', 'Your Budget, HK$20,000 - HK$25,000').waitFor()
  // Nor can the same be sent again from the form that was opened meanwhile.
  const accept = await app.hold(/serviced_apartment_concierge\/requests/)
  // Two quick taps must lead to one request.
  await visible('button', 'Send').dblclick()
  await press('Back')
  await visible('button', 'Request').click()
  await visible('textbox', 'Contact Name').waitFor()
  await accept()
  await page.getByText('Sent!').waitFor()
  await visible('button', 'Request').waitFor()

  const sent = await app.requestsTo('/serviced_apartment_concierge/requests')
  // One request was refused and one accepted. A third would mean that the double tap, or the form
  // opened meanwhile, had sent the same again.
  expect(sent).toHaveLength(2)
  // The phone number typed as "9123 4567" goes out with its calling code and without the space,
  // and the chosen budget is split into 20000 and 25000. The length of stay and the bedrooms were
  // never touched, so their values are the form's defaults. The Swedish locale writes a date as
  // year, month and day with dashes.
  expect(sent[1]!.body).toMatchObject({
    city_id: 1,
    city_serviced_apartments_request_record: {
      contact_name: 'Gwen Guest',
      contact_email: 'gwen@example.com',
      contact_phone: '+85291234567',
      stay_duration_range: 'one_month',
      budget_range_min: 20000,
      budget_range_max: 25000,
      check_in_date: await page.evaluate(() => new Date().toLocaleDateString('sv')),
      bedroom_count_range: 'any',
    },
  })
})

it('takes back a budget for the concierge when the currency that it was picked in changes', async () => {
  const { page, press } = app
  await press('Serviced Apartments')
  await press('Request')
  await visible('textbox', 'Contact Name').fill('Gwen Guest')
  await visible('button', /^Your Budget/).click()
  await visible('radio', 'HK$20,000 - HK$25,000').click()
  await visible('button', /^Your Bedroom/).click()
  await visible('radio', '2+ Beds').click()
  await visible('button', 'Your Bedroom, 2+ Beds').waitFor()

  await page.getByRole('tab', { name: /Settings/ }).click()
  await press(/^Currency/)
  await page.getByRole('radio', { name: /USD/ }).click()
  await press('Confirm')
  // The first Confirm accepts the currency and brings up a second one, which is the last in the
  // document.
  await page.getByRole('button', { name: 'Confirm' }).last().click()
  await page.getByRole('button', { name: /Currency.*USD/ }).waitFor()
  await page.getByRole('tab', { name: 'Home' }).click()
  // The bedrooms are checked along with the budget to show that only the choice tied to a currency
  // is dropped.
  const expectChoices = async () => {
    await visible('button', 'Your Bedroom, 2+ Beds').waitFor()
    await visible('button', 'Your Budget, Any Budget Range').waitFor()
  }
  await expectChoices()

  // Nor does it mean another amount when the form is found again.
  await page.reload()
  await press('Serviced Apartments')
  await press('Request')
  await expectChoices()
  expect(await visible('textbox', 'Contact Name').inputValue()).toBe('Gwen Guest')
})
