/*
 * Edits the criteria of saved searches and compares what the form shows with what it sends.
 * `openEditor` starts the app, signs in and leaves the form open; a test then changes fields,
 * confirms, waits with `closed` until the form is gone, and reads the update requests through
 * `sent`. There is no shared setup before the tests, because each may need other stored settings.
 * Each test therefore has to call `openEditor` first, as it assigns the `app` that the helpers and
 * the final check for errors use.
 */
import { afterEach, expect, it } from 'vitest'

import { onAnotherPhone, type OpenedApp, openApp, settledInHongKong } from './openApp'

let app: OpenedApp

afterEach(async () => {
  expect(app.errors).toEqual([])
  await app.close()
})

/** Signs in and opens a sample search's criteria from its listings. */
async function openEditor(name: RegExp, stored: Record<string, string> = {}) {
  // What a test stores comes after the settled defaults and so overrides them, for instance the
  // currency. The prompts and tutorials are switched off last, whatever the test passes.
  app = await openApp({
    stored: {
      ...settledInHongKong,
      ...stored,
      HIDE_NOTIFICATION_PROMPT: true,
      HIDE_LAUNCH_PAD_TUTORIAL: true,
      HIDE_LAUNCH_PAD_SAVE_SEARCH_TUTORIAL: true,
    },
  })
  await app.press('Saved Search 0')
  await app.press('Sign in')
  await app.signIn()
  await app.page.getByRole('button', { name }).first().click()
  await app.press('Edit')
  // Callers fill in fields right away, so the form must be there when this returns.
  await app.page.getByRole('heading', { name: 'Listing Type' }).waitFor()
}

const HONG_KONG = /^All Central and Western District/
/**
 * A function, since `app` has no value until `openEditor` has run.
 */
const minimum = () => app.page.getByRole('textbox', { name: 'Minimum' }).first()
const closed = () => app.page.getByRole('heading', { name: 'Listing Type' }).waitFor({ state: 'detached' })

/**
 * Gives the criteria of the updates in the order they were sent, so a second save is the second
 * entry and the latest is `.at(-1)`.
 */
const sent = async () =>
  (await app.requestsTo<{ listing_search: Record<string, unknown> }>('/update')).map(({ body }) => body.listing_search)

it('writes only what was changed, also in another currency', async () => {
  await openEditor(HONG_KONG, { USER_PREFERRED_CURRENCY: 'USD' })
  // The field is entered but not altered. Sending back its dollar amount would replace the 15000
  // by a converted and rounded number.
  await minimum().click()
  await app.press('Confirm')
  await closed()
  expect(await sent()).toMatchObject([{ price_min: 15000, price_max: 60000 }])

  // Confirmed from within the field.
  await app.press('Edit')
  await minimum().fill('3000')
  await app.press('Confirm')
  await closed()
  const [, search] = await sent()
  expect(search).toMatchObject({ price_max: 60000 })
  // The 3000 is in US dollars and the search in Hong Kong dollars: at about 7.8 to one, 23400 is
  // sent. The bound leaves room for the rate.
  expect(search!.price_min).toBeGreaterThan(20000)
})

it('shows what came of a slow change to whoever went back and edits again', async () => {
  await openEditor(HONG_KONG)
  // Has to be in place before Confirm, whose answer it keeps back until `save` is called.
  const save = await app.hold(/listing_searches\/\d+\/update$/)
  await minimum().fill('20000')
  await app.press('Confirm')
  await app.press('Back')
  await closed()
  await app.press('Edit')
  await minimum().waitFor()
  await save()
  // The form was opened before the answer came, so the new value has to reach a field already on
  // screen.
  await expect.poll(() => minimum().inputValue()).toBe('20,000')
})

it('forgets the rent with the listing type, replaces the places, and says why it could not save', async () => {
  await openEditor(HONG_KONG)
  await minimum().fill('20000')
  await app.page.getByRole('radio', { name: 'For Sale' }).click()
  expect(await minimum().inputValue()).toBe('')

  await app.press('Location')
  await app.press('MTR')
  await app.see('Alert')
  // The alert lies over the form and the picker, which is why its button is the last of that name.
  await app.page.getByRole('button', { name: 'Confirm' }).last().click()
  await app.page.getByText('Alert', { exact: true }).waitFor({ state: 'detached' })
  await app.press('Island Line')
  await app.page.getByRole('checkbox', { name: 'Central' }).first().click()
  await app.page.getByRole('button', { name: 'Confirm' }).last().click()
  await app.press('Delete: Central')
  // The pattern fits the button of any place, so the district chosen before must be gone as well
  // as Central.
  await app.page.getByRole('button', { name: /^Delete: / }).waitFor({ state: 'detached' })

  // Each refusal serves one request: the first Confirm meets the 500, the second the 422, and the
  // third goes through.
  const refuse = (status: number) =>
    app.control('POST', 'rules', { path: '^/api/my/listing_searches/.*/update$', status, times: 1 })
  await refuse(500)
  await app.press('Confirm')
  await app.see('An error occurred, kindly try again.')
  await refuse(422)
  await app.press('Confirm')
  await app.see('You have already saved this search before.')
  await app.press('Confirm')
  await closed()
  expect((await sent()).at(-1)).toMatchObject({
    is_rental: false,
    price_min: null,
    price_max: null,
    neighbourhood_ids: [],
    public_transport_stop_ids: [],
  })
})

it('replaces a place to search around by what is chosen in its stead', async () => {
  await openEditor(/^Around Central/)
  // Makes sure that the place is there to begin with, as its absence is what is checked later.
  await app.page.getByRole('button', { name: 'Delete: Around Central (within 1000m)' }).waitFor()
  await app.press('Location')
  await app.press('MTR')
  await app.press('Island Line')
  await app.page.getByRole('checkbox', { name: 'Admiralty' }).first().click()
  await app.page.getByRole('button', { name: 'Confirm' }).last().click()
  await app.page.getByRole('button', { name: /^Delete: Around/ }).waitFor({ state: 'detached' })
  // The picker has a Confirm too. With one left, the picker is gone and the next press reaches the
  // form.
  await expect.poll(() => app.page.getByRole('button', { name: 'Confirm' }).count()).toBe(1)
  await app.press('Confirm')
  await closed()
  expect(await sent()).toMatchObject([
    { location_range: { latitude: null }, location_ranges: [], public_transport_stops: [{ name: 'Admiralty' }] },
  ])
})

it('changes nothing but the criteria of a search that another phone has changed', async () => {
  await openEditor(HONG_KONG)
  const call = await onAnotherPhone(app)
  // The app isn't told of this, so it still holds the old frequency when it saves.
  await call('PATCH', '/my/listing_searches/30001/update_email_notifications_subscription', { frequency: 'off' })
  await minimum().fill('20000')
  await app.press('Confirm')
  await closed()
  // The frequency goes out as null instead of the outdated value, which would undo the other
  // phone's change. Comparing arrays also compares their length, so exactly one update was sent.
  expect(await sent()).toMatchObject([{ price_min: 20000, email_notification_frequency_identifier: null }])

  // Opened from a card of before, it starts from what was changed since.
  await app.press('Back')
  await call('PATCH', '/my/listing_searches/30001/update', { listing_search: { price_max: 50000 } })
  await app.page.getByRole('button', { name: HONG_KONG }).first().click()
  // The 20,000 is from the save above and the 50,000 from the other phone.
  await app.page.getByText('HK$20,000 - HK$50,000').last().waitFor()
  await app.press('Edit')
  expect(await app.page.getByRole('textbox', { name: 'Maximum' }).first().inputValue()).toBe('50,000')
  await minimum().fill('21000')
  // Deleted while its form is open, so that Confirm is the first to find out.
  await call('DELETE', '/my/listing_searches/30001')
  await app.press('Confirm')
  await app.see('This saved search has been deleted.')
  await app.page.getByRole('heading', { name: '3 Saved Search' }).waitFor()
})

it('offers a search abroad its own currency, and no places from here', async () => {
  await openEditor(/^Taipei/, { USER_PREFERRED_CURRENCY: 'TWD' })
  await app.page.getByRole('textbox', { name: 'Maximum' }).first().waitFor()
  expect(await app.page.getByRole('textbox', { name: 'Maximum' }).first().inputValue()).toBe('40,000')
  // count doesn't wait, so the form must already be showing its fields, as it does after the check
  // above.
  expect(await app.page.getByRole('button', { name: 'Location' }).count()).toBe(0)
})
