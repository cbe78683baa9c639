/*
 * Follows a place from a listing's page and reports the listing, both with a sign-in on the way.
 * Each test opens the first visible rental through the shared helper, then steers the service with
 * rules that refuse, delay or hold answers. What the app shows is checked on the page, what it
 * sent is read back from the requests that the service recorded.
 */
import { afterEach, expect, it } from 'vitest'

import { type OpenedApp, openApp, settledInHongKong } from './openApp'

let app: OpenedApp

afterEach(async () => {
  expect(app.errors).toEqual([])
  await app.close()
})

/**
 * The spread order matters: a test's own values replace the settled ones, but the list view and
 * the hidden tutorials come last and can't be overridden.
 */
async function openListing(stored: Record<string, string> = {}) {
  app = await openApp({
    stored: {
      ...settledInHongKong,
      ...stored,
      is_map_view_preferred: false,
      HIDE_SEARCH_FILTER_TUTORIAL: true,
      HIDE_SAVE_SEARCH_TUTORIAL: true,
      HIDE_SWITCH_MAP_TUTORIAL: true,
      HIDE_NOTIFICATION_PROMPT: true,
      HIDE_LISTINGS_DETAILS_ENQUIRY_TUTORIAL: true,
    },
  })
  await app.press('Residential Rent')
  await app.page.getByText(/^HK\$/).filter({ visible: true }).first().click()
  await app.page.getByText('Report this listing').waitFor()
}

async function signIn() {
  await app.press(/Already have an account/)
  await app.signIn()
}

const sent = async (path: string) => (await app.requestsTo(path)).map(({ body }) => body)

it('follows a place after signing in, asks what to hear of, and stops again', async () => {
  await openListing()
  const follow = app.page.getByRole('button', { name: /^\+ Follow / }).first()
  const name = (await follow.getAttribute('aria-label'))!.replace('+ Follow ', '')
  const turn = (line: string) => app.page.getByRole('switch', { name: line }).click()

  // The one refusal is used up by the follow that the app sends by itself after the sign-in. The
  // second tap then gets the normal answer.
  await app.control('POST', 'rules', { path: '/my/following/', method: 'POST', status: 422, times: 1 })
  await follow.click()
  await signIn()
  await app.see('Sorry, an error occurred. Kindly try again.')
  await follow.click()
  await app.see(`You have followed ${name}.`)

  await turn('Sale Listings')
  await turn('Rental Listings')
  // Only the latest request counts, since each switch sends the whole set of options. Transactions
  // stands for two of them and is the last one on, so turning it off brings up the question
  // whether to unfollow.
  await expect
    .poll(async () => (await sent('/update_follow_options')).at(-1)?.follow_options)
    .toEqual({ rental: false, sale: false, rental_transactions: true, sale_transactions: true })
  await turn('Transactions')
  await app.see(`Unfollow ${name}?`)
  await app.press('Confirm')
  await app.see(`You are no longer following ${name}`)
  await follow.waitFor()
})

it('reports a listing with the profile’s own number, and leaves alone whoever went back', async () => {
  await openListing({ USER_COUNTRY_CODE_ISO2: 'gb' })
  const follow = app.page.getByRole('button', { name: /^\+ Follow / }).first()
  const name = (await follow.getAttribute('aria-label'))!.replace('+ Follow ', '')
  // What the user follows comes late; the button tells all the same, and never turns back.
  await app.control('POST', 'rules', { path: '_followings$', method: 'GET', delay_ms: 1000 })
  await follow.click()
  await signIn()
  await app.see(`You have followed ${name}.`)
  // 25 looks with 100 ms between them last at least 2.5 seconds, longer than the 1000 ms by which
  // the rule delays the followings.
  for (let look = 0; look < 25; look++) {
    expect(await app.page.getByRole('button', { name: `+ Follow ${name}`, exact: true }).count()).toBe(0)
    await app.page.waitForTimeout(100)
  }
  await app.page.keyboard.press('Escape')
  await app.page.getByText('Report this listing').click()

  const email = app.page.getByLabel('Contact Email')
  await email.fill('abc')
  await app.press('Submit')
  await app.see('* Invalid Contact Email')
  await email.fill('dana@example.com')
  await app.page.getByRole('radio', { name: 'Others' }).click()
  // Holding the answer keeps the report under way until answer() is called, so that Escape surely
  // comes before the thanks.
  const answer = await app.hold(/\/listings\/problems\/reports/)
  await app.press('Submit')
  await app.page.getByRole('progressbar').first().waitFor()
  await app.page.keyboard.press('Escape')
  await answer()
  await app.see('Thank you for your feedback.')
  // A trial click only checks that the button can be reached, so it shows that the late answer put
  // nothing over the listing and opens no second report.
  await app.page.getByText('Report this listing').click({ trial: true })
  expect(await sent('/listings/problems/reports')).toMatchObject([
    { listing_problem_report: { problem_type: 'others', reporter_phone: '+85261234567' } },
  ])
})
