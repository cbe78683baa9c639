/*
 * Manages followed places, notifications and their frequency after a sign-in, with the service
 * refusing or holding back answers in between. Tests read the page through a few short helpers
 * that look at visible text only, and they move through the screens with Back, so the order of the
 * steps decides which screen is in front. The hook before each test opens the app, the one after
 * it checks the errors and closes it.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'

import { type OpenedApp, openApp, settledInHongKong } from './openApp'

let app: OpenedApp

/** The screens of other tabs stay in the page, hidden. */
const shown = (text: string | RegExp) => app.page.getByText(text, { exact: true }).filter({ visible: true })
/**
 * The same text may be shown several times, and waiting on a locator with more than one match
 * throws, hence the first.
 */
const see = (text: string | RegExp) => shown(text).first().waitFor()
const entry = (text: string) => shown(text).last()
const back = () => app.page.getByRole('button', { name: 'Back' }).last().click()
const FAILED = 'Sorry, an error occurred. Kindly try again.'

beforeEach(async () => {
  app = await openApp({
    stored: {
      ...settledInHongKong,
      HIDE_NOTIFICATION_PROMPT: true,
      HIDE_LAUNCH_PAD_TUTORIAL: true,
      HIDE_LAUNCH_PAD_SAVE_SEARCH_TUTORIAL: true,
    },
  })
})
afterEach(async () => {
  expect(app.errors).toEqual([])
  await app.close()
})

async function signIn() {
  await app.press(/^Follow 0$/)
  await see('Sign in to see your followed items')
  await app.press('Sign in')
  await app.signIn()
}

it('keeps what was unfollowed at hand until the user leaves, and shows nothing as done that was refused', async () => {
  await signIn()
  await app.control('POST', 'rules', { path: 'unfollow$', status: 422, times: 1 })
  await app.press('Following Tai Koo')
  await see(FAILED)
  // The button still says Following after the refusal, and the rule was good for one request, so
  // the same tap now succeeds.
  await app.press('Following Tai Koo')
  await see('You are no longer following Tai Koo')
  await app.press('+ Follow Tai Koo')
  await see('You have followed Tai Koo.')
  await app.page.keyboard.press('Escape')
  await app.press('Following Tai Koo')
  await app.press('Following Japan')
  // Japan stays in the list with a button to follow it again. It goes only once the user leaves
  // and returns.
  await app.page.getByRole('button', { name: '+ Follow Japan' }).waitFor()
  await back()
  await app.press(/^Follow 4$/)
  await see('Sai Ying Pun')
  // Tai Koo and Japan are gone after the return, and the number of rows agrees with the 4 on the
  // button.
  expect(await app.page.getByRole('button', { name: /^(\+ Follow|Following) /, exact: true }).count()).toBe(4)
})

it('ends all e-mails at once, which every list then shows, and turns one kind of news on again', async () => {
  await signIn()
  await see('Email Notification Frequency: Daily')
  await app.page.getByRole('tab', { name: /Settings$/ }).click()
  await app.press('Manage Your Notifications')
  await app.press('Unsubscribe')
  await app.press('Unsubscribe all email notifications')
  await app.control('POST', 'rules', { path: '/my/notifications/disable', status: 422, times: 1 })
  await app.press('Confirm')
  await see(FAILED)
  // The question stays open after the refusal, so Confirm can be pressed again without starting
  // over.
  await app.press('Confirm')
  await see(/^You will not receive any further email/)
  await app.page.keyboard.press('Escape')

  for (const list of ['Saved Searches', 'Followings']) {
    await entry(list).click()
    await see('Email Notification Frequency: Off')
    expect(await shown(/^Email Notification Frequency: (Daily|Weekly)$/).count()).toBe(0)
    await back()
  }
  await entry('Market News').click()
  await app.press('Notification Settings Undervalue Sale Alert')
  await entry('Email Notification Frequency').click()
  await app.page.getByRole('radio', { name: 'On' }).click()
  await app.press('Confirm')
  await see('Email Notification Frequency: On')
  await back()
  await entry('Market News').click()
  await see('Email Notification Frequency: On')
  // Exactly one line is on: the alert that was changed. The other kinds of market news stay off.
  expect(await shown('Email Notification Frequency: On').count()).toBe(1)
})

it('shows a new frequency also to whoever went back before the service had taken it', async () => {
  await signIn()
  await app.press('Notification Settings Tai Koo')
  const open = () => entry('Email Notification Frequency').click()
  const choice = (name: string) => app.page.getByRole('radio', { name })
  await open()
  // The answer is held from before Confirm until the choice has been left and opened again. The
  // reopened choice must then take over Off by itself.
  const answer = await app.hold(/update_email_notifications/)
  await choice('Off').click()
  await app.press('Confirm')
  await back()
  await open()
  await answer()
  await expect.poll(() => choice('Off').isChecked()).toBe(true)
  await back()
  await app.page.getByRole('button', { name: 'Email Notification Frequency Off' }).waitFor()
})

it('says when followings can’t be loaded, in whole or in part, and tries again', async () => {
  // The pattern covers the plain followings as well as those of buildings and neighbourhoods.
  // Without a number of times it refuses until the rules are deleted below.
  await app.control('POST', 'rules', {
    path: 'api/my/(building_|neighbourhood_)?following',
    method: 'GET',
    status: 422,
  })
  await signIn()
  await see(FAILED)
  await app.control('DELETE', 'rules')
  // Now only the schools fail, and once. The first Retry brings the other followings together with
  // another Retry, which then fetches the schools.
  await app.control('POST', 'rules', { path: '/my/following/schools', method: 'GET', status: 422, times: 1 })
  await app.press('Retry')
  await see('Tai Koo')
  await app.press('Retry')
  await see(/Primary School$/)
})
