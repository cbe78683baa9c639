/*
 * Runs the app in a browser for somebody with nothing stored yet: through the language and city
 * questions to a first search, then through signing up and signing in. Each test puts its own app
 * into the shared variable, and the hook after it demands an empty error list before closing that
 * app. Both account tests enter through a deep link to the saved searches and end by arriving
 * there, which shows that the interrupted wish is carried out once the form is done.
 */
import { afterEach, expect, it } from 'vitest'

import { type OpenedApp, openApp, type Page } from './openApp'

let app: OpenedApp

afterEach(async () => {
  expect(app.errors).toEqual([])
  await app.close()
})

it('takes a newcomer through language and city to a search', async () => {
  app = await openApp()
  const { page } = app
  await page.getByRole('radio', { name: '简体中文' }).click()
  await page.getByText('选择语言').waitFor()
  await app.press('确定')
  await page.getByRole('radio', { name: '台北' }).click()
  await app.press('确定')

  await page.getByRole('button', { name: '服务式住宅' }).waitFor()
  // Known for Hong Kong alone.
  expect(await page.getByText('实用工具').count()).toBe(0)
  const rent = page.getByRole('button', { name: '住宅租楼' })
  await rent.click()
  await page.getByRole('radio', { name: '两房或以上' }).click()
  // The wait is set up before the press, because a request sent at once would be missed by a later
  // one. It is awaited only after the press.
  const search = page.waitForRequest(/searches\/listings/)
  // The first question's back button leads on to the search, too.
  await app.press('返回')
  expect((await search).postDataJSON().listing_search).toMatchObject({
    is_rental: true,
    is_commercial_listing: false,
    bedrooms_count_min: 2,
  })
  await rent.waitFor({ state: 'hidden' })

  // Both choices last.
  await page.reload()
  await rent.waitFor()
})

/** By asking for something that only a signed-in user has. */
async function openSignUp(page: Page) {
  // The event stands in for a link handed over by the phone, so the test needs no path of taps to
  // a page that asks for an account.
  await page.evaluate(() => dispatchEvent(new CustomEvent('phone:url', { detail: 'domivera://my_saved_searches' })))
  const toSignUp = page.getByRole('button', { name: /Don't have an account/ })
  // The form may open on its sign-in or its sign-up side, so either link ends the wait. Without
  // it, isVisible, which answers at once, could say no before the form is there, and the switch
  // would be skipped.
  await toSignUp.or(page.getByRole('button', { name: /Already have an account/ })).waitFor()
  if (await toSignUp.isVisible()) await toSignUp.click()
}

const arriveAtSavedSearches = async (page: Page) => {
  await page.getByPlaceholder('Email').waitFor({ state: 'detached' })
  await page.getByRole('heading', { name: 'Saved Search' }).waitFor()
}

it('signs a newcomer up, with consent, and goes on where he was', async () => {
  app = await openApp()
  const { page } = app
  const registrations: unknown[] = []
  page.on('request', (request) => {
    if (request.url().endsWith('/users/registrations')) registrations.push(request.postDataJSON().user)
  })
  await app.settleIn()
  await openSignUp(page)

  await app.press('Register')
  await page.getByText('* Contact Email must be filled').waitFor()
  await page.getByPlaceholder('Email').fill('newcomer@example.com')
  const terms = page.getByRole('checkbox', { name: 'Terms and Conditions' })
  await terms.click()
  await app.press('Register')
  await app.press('Cancel')
  await page.getByText('Accept and Sign Up').waitFor({ state: 'detached' })
  expect(await terms.getAttribute('aria-checked')).toBe('false')
  await app.press('Register')
  await page.getByText('Accept and Sign Up').waitFor()
  await page.keyboard.press('Escape')
  await page.getByText('Accept and Sign Up').waitFor({ state: 'detached' })
  // Neither the cancelled consent nor the one closed with Escape may have sent an account to the
  // service.
  expect(registrations).toEqual([])

  await app.press('Register')
  await app.press('Accept and Sign Up')
  await page.getByText('Sign up success!').waitFor()
  // Register was pressed four times by now, yet exactly one registration went out, the one after
  // the consent was accepted.
  expect(registrations).toEqual([{ email: 'newcomer@example.com', receive_promotions: true }])
  await arriveAtSavedSearches(page)
})

it('leads from a known address to the sign-in, through a wrong password, and on', async () => {
  app = await openApp()
  const { page } = app
  await app.settleIn()
  await openSignUp(page)

  await page.getByPlaceholder('Email').fill('demo@example.com')
  await app.press('Register')
  await page.getByText('This email address already exists').waitFor()
  await app.press('OK')

  await page.getByPlaceholder('Password').fill('not this one')
  await app.press('Sign in')
  await page.getByText('Incorrect Password').waitFor()
  await app.press('OK')

  // The address outlives the refused password, so only the password is typed again.
  expect(await page.getByPlaceholder('Email').inputValue()).toBe('demo@example.com')
  await page.getByPlaceholder('Password').fill('demo-pass')
  await app.press('Sign in')
  await page.getByText('Sign in success!').waitFor()
  await arriveAtSavedSearches(page)
})
