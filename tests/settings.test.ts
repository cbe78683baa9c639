/*
 * Works through the settings: currency and unit, contact details, password, deletion of the
 * account and the links for those who list. Each test starts signed out in a new app, and those
 * that need an account call signIn first. The hook sets `app` and `page` together, because the
 * small helpers read them when called. Saving is tested with failing, slow and held requests, and
 * then against the bodies that the service received, so a form that sends too much or too little
 * is noticed.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'

import { type OpenedApp, openApp, type Page, settledInHongKong } from './openApp'

let app: OpenedApp
let page: Page

beforeEach(async () => {
  app = await openApp({ stored: { ...settledInHongKong, is_map_view_preferred: false } })
  page = app.page
})

afterEach(async () => {
  expect(app.errors).toEqual([])
  await app.close()
})

const openTab = (name: string | RegExp) => page.getByRole('tab', { name }).click()
const row = (name: string | RegExp) => page.getByRole('button', { name })
const heading = (name: string) => page.getByRole('heading', { name })

/**
 * Ends only when the user's name is shown, so callers can go straight on in the settings. The last
 * "Sign in" is taken because the screen beneath may have a button of the same name. The password
 * is a parameter for the test that changes it.
 */
async function signIn(password = 'demo-pass') {
  await openTab(/Settings/)
  await app.press('Sign in')
  // What was typed goes along to the other form.
  await page.getByPlaceholder('Email').fill('demo@example.com')
  await app.press(/Already have an account/)
  await page.getByPlaceholder('Password').fill(password)
  await page.getByRole('button', { name: 'Sign in', exact: true }).last().click()
  await page.getByText('Dana Demo').waitFor()
}

it('shows prices and sizes at once in another currency and unit', async () => {
  await app.press('Residential Rent')
  await app.press('Skip tutorial')
  await app.press('Not now')
  await page.getByText(/HK\$/).filter({ visible: true }).first().waitFor()
  await openTab(/Settings/)

  await row('Currency').click()
  await page.getByRole('radio', { name: 'British Pound (GBP)' }).click()
  await app.press('Confirm')
  const disclaimer = page.getByText(/not responsible for the accuracy/)
  // Going back from the disclaimer must leave the currency still to be confirmed. The wait for it
  // to vanish matters, or the old disclaimer would satisfy the wait that follows the second
  // Confirm.
  await page.getByRole('button', { name: 'Back' }).last().click()
  await disclaimer.waitFor({ state: 'detached' })
  await app.press('Confirm')
  await disclaimer.waitFor()
  await page.getByRole('button', { name: 'Confirm' }).last().click()
  await row(/Currency.*GBP/).waitFor()

  await row('Unit').click()
  await page.getByRole('radio', { name: 'm²' }).click()
  await app.press('Confirm')
  await row(/Unit.*m²/).waitFor()

  await openTab('Home')
  await page.getByText(/£/).filter({ visible: true }).first().waitFor()
  await page.getByText(/m²/).filter({ visible: true }).first().waitFor()
  // count doesn't wait, so the new currency and unit have to be on screen first. Only visible text
  // counts, as hidden screens may stay in the document.
  expect(
    await page
      .getByText(/HK\$|ft²/)
      .filter({ visible: true })
      .count(),
  ).toBe(0)
})

it('changes the name alone, then the phone number under another calling code', async () => {
  await signIn()
  // What another form last used doesn't matter to a number that has its own.
  await page.evaluate(() => localStorage.setItem('settings/USER_COUNTRY_CODE_ISO2', 'tw'))
  await row('Edit Contact Details').click()
  const name = page.getByRole('textbox', { name: 'Name' })
  // An empty name must be stopped in the form. The requests compared at the end show that it never
  // reached the service.
  await name.fill('')
  await app.press('Done')
  await page.getByText('Please fill in name').waitFor()
  await name.fill('Dana Chan')
  // Fails once only, so pressing Done again after the message succeeds with the same name.
  await app.control('POST', 'rules', { path: '/my/user_profile/update', status: 500, times: 1 })
  await app.press('Done')
  await page.getByText('Sorry, an error occurred. Kindly try again.').waitFor()
  await app.press('OK')
  await app.press('Done')
  await page.getByText('Info updated successfully').waitFor()
  await page.getByText('Dana Chan').waitFor()

  await row('Edit Contact Details').click()
  await app.press(/\+852/)
  await page.getByRole('radio', { name: 'Japan +81' }).first().click()
  // The user's number, 6123 4567, is valid in Hong Kong but not in Japan. The complaint therefore
  // has to come with the change of calling code alone, before Done is pressed, and leave when the
  // code is changed back.
  const complaint = page.getByText('* Invalid Contact Phone')
  await complaint.waitFor()
  // Also once the form was sent in vain.
  await app.press('Done')
  await app.press(/\+81/)
  await page.getByRole('radio', { name: 'Hong Kong +852' }).first().click()
  await complaint.waitFor({ state: 'detached' })
  await app.press(/\+852/)
  await page.getByRole('radio', { name: 'Japan +81' }).first().click()
  await complaint.waitFor()
  await page.getByRole('textbox', { name: 'Phone Number' }).fill('90-1234-5678')

  // On a slow line the way back stays free.
  const release = await app.hold(/user_profile\/update/)
  await app.press('Done')
  await page.getByRole('progressbar').first().waitFor()
  await app.press('Back')
  await heading('Profile Settings').waitFor()
  await release()
  await page.getByText('Info updated successfully').waitFor()

  const sent = await app.requestsTo('/my/user_profile/update')
  // The first two are the refused change of name and its repetition, both with the old number
  // under +852 in spite of the other country put into storage. The third has the Japanese number
  // without its dashes. The two presses of Done on an invalid form add nothing.
  expect(sent.map(({ body }) => body.user)).toEqual([
    { contact_name: 'Dana Chan', contact_phone: '+85261234567' },
    { contact_name: 'Dana Chan', contact_phone: '+85261234567' },
    { contact_name: 'Dana Chan', contact_phone: '+819012345678' },
  ])
})

it('finds again what was being saved when the user left the form', async () => {
  await signIn()
  await row('Edit Contact Details').click()
  const name = page.getByRole('textbox', { name: 'Name' })
  await name.fill('Dana Chan')
  // The two seconds give the user time to leave, so the failure arrives when the form is no longer
  // open.
  await app.control('POST', 'rules', { path: '/my/user_profile/update', status: 500, delay_ms: 2000, times: 1 })
  await app.press('Done')
  await app.press('Back')
  await heading('Profile Settings').waitFor()
  await page.getByText('Sorry, an error occurred. Kindly try again.').waitFor()
  await app.press('OK')
  await row('Edit Contact Details').click()
  // The service refused the name, so it can only come from what the app kept of the attempt.
  expect(await name.inputValue()).toBe('Dana Chan')
  await app.press('Done')
  await page.getByText('Info updated successfully').waitFor()
})

it('changes the password, which the next sign-in needs', async () => {
  await signIn()
  await row('Edit Password').click()
  // Matched exactly, because "New Password" is also a part of "Confirm New Password".
  const fill = (name: string, text: string) => page.getByRole('textbox', { name, exact: true }).fill(text)
  await fill('Current Password', 'wrong')
  // Wrong in two ways at once: "abc" has three characters where four are needed, and it differs
  // from "abcd". The wrong current password shows only later, when the form has passed its own
  // checks.
  await fill('New Password', 'abc')
  await fill('Confirm New Password', 'abcd')
  await app.press('Submit')
  await page.getByText('Password is too short (minimum 4 characters)').waitFor()
  await page.getByText('Password Confirmation does not match Password').waitFor()
  // This is long enough and equals the confirmation typed before, so both complaints have to go.
  await fill('New Password', 'abcd')
  await page.getByRole('alert').waitFor({ state: 'detached' })
  await app.press('Submit')
  await page.getByText('Wrong password. Please try again.').waitFor()
  await fill('Current Password', 'demo-pass')
  await app.press('Submit')
  await page.getByText('Password reset successfully').waitFor()

  await row('Sign Out').dblclick()
  // Playwright refuses to click when a locator matches more than one element, so a second dialog
  // opened by the double tap would fail here.
  await page.getByRole('alertdialog').getByRole('button', { name: 'Sign Out' }).click()
  await app.settleIn()
  await app.press('Skip tutorial')
  await openTab(/Settings/)
  // Rows that belong to an account must be gone before somebody signs in again.
  expect(await row(/Notifications$|Contact Details|Password|Sign Out/).count()).toBe(0)
  await signIn('abcd')
})

it('asks for the deletion of the account, and signs out only once that was received', async () => {
  await signIn()
  await row('Privacy and Terms').click()
  await row('Account Settings').click()
  // The dialog has two links with the same text: the first opens the page for notifications, the
  // second asks for the deletion.
  const link = (index: number) => page.getByRole('link', { name: 'click here' }).nth(index)

  await row('Deactivate Account').click()
  await link(0).click()
  const address = await page.locator('iframe[title=Domivera]').getAttribute('src')
  expect(address).toMatch(/^http:[^?]+\/web\/en\/my\/notification-subscriptions\?.*&session_access_key=[0-9a-f]{16}$/)
  await page.keyboard.press('Escape')

  await row('Deactivate Account').click()
  // The request fails once. That the second link can be pressed again shows that the failure
  // hasn't signed the user out.
  await app.control('POST', 'rules', { path: '/hooks/account_deletion', status: 500, times: 1 })
  await link(1).click()
  await app.press('Yes')
  await page.getByText('Sorry, an error occurred. Kindly try again.').waitFor()
  await app.press('OK')
  await link(1).click()
  await app.press('Yes')
  await page.getByText('Your account will be deleted within 5 business days').waitFor()
  await app.press('OK')
  await heading('Select Language').waitFor()
  // Skips the refused request and takes the one that was accepted.
  const [, received] = await app.requestsTo('/hooks/account_deletion')
  expect(received!.body).toMatchObject({ user_id: 1, app_name: '栩寓Domivera Searcher App', locale: 'en' })
})

it('leads those who list to their app, its store page or the web site', async () => {
  await openTab(/Settings/)
  await row('Build Your Business').click()
  await row('Landlord').click()
  // Reads from the page's own record which addresses the app tried to open, in order. It is polled
  // because the store's address is tried only after the app's own.
  const tried = () =>
    page.evaluate(() => __sent!.filter(({ service }) => service === 'links').map(({ args }) => args[0]))
  await expect.poll(tried).toEqual(['domiveralister://', 'market://details?id=com.domivera.lister'])
  // This kind of business has its page on the web site, which opens in a frame inside the app.
  await row('Agent (Residential)').click()
  const address = await page.locator('iframe[title=Domivera]').getAttribute('src')
  expect(address).toContain('/go/build-your-business-page?business_type_identifier=agency_residential&locale=en&')
})
