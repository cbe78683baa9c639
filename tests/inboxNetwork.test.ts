import { afterEach, expect, it } from 'vitest'

import { type OpenedApp, openApp, settledInHongKong } from './openApp'

let app: OpenedApp

afterEach(async () => {
  expect(app.errors).toEqual([])
  await app.close()
})

const ENQUIRIES = '/my/listings/contacts/requests'
const NEWEST = 40001
/** On the second page of the inbox. */
const OLDEST = 40026

const listerWrites = (lcr_id: number, text: string) =>
  fetch(`${app.service.url}/__test/lister`, { method: 'POST', body: JSON.stringify({ lcr_id, text }) })

it('misses no message through a lost network, in the inbox and in an open chat', async () => {
  app = await openApp({ stored: settledInHongKong })
  const { page, press } = app
  const setOffline = (isOffline: boolean) => page.context().setOffline(isOffline)
  const tab = (name: string) => page.getByRole('tab', { name: new RegExp(`${name}$`) }).click()
  const inboxTab = page.getByRole('tab', { name: /Inbox$/ })
  const row = (text: string) => page.getByRole('button', { name: new RegExp(text) }).last()
  const banner = (text: string) => page.getByRole('alert').getByText(text)
  const said = (text: string) => page.getByRole('log').getByText(text, { exact: true })

  // The network is lost before anything is known, and nobody asks for it again.
  await tab('Inbox')
  await press('Sign in')
  await page.route(`**${ENQUIRIES}?**`, (route) => route.abort())
  await app.signIn()
  await page.getByRole('button', { name: 'Retry' }).waitFor()
  await tab('Home')
  await setOffline(true)
  await page.unroute(`**${ENQUIRIES}?**`)
  await listerWrites(NEWEST, 'Are you on your way?')
  await setOffline(false)
  await inboxTab.filter({ hasText: /\d/ }).waitFor()

  // A chat far down the inbox is heard before the user has scrolled to it.
  await listerWrites(OLDEST, 'It is free again')
  await banner('It is free again').waitFor()
  await tab('Inbox')
  await row('It is free again').waitFor()

  // Without a network the rows stay, and open their chats.
  await setOffline(true)
  await page.getByRole('button', { name: 'Refresh' }).press('Enter')
  await page.getByRole('button', { name: 'Retry' }).waitFor()
  await row('Are you on your way').click()
  await said('See you on Saturday 👋').waitFor()
  await listerWrites(NEWEST, 'I am in the lobby')
  await listerWrites(NEWEST, 'Call me')
  await setOffline(false)
  await said('Call me').waitFor()
  expect(await said('I am in the lobby').count()).toBe(1)

  // The chat waits in its tab: what comes is announced, and read on return.
  await tab('Home')
  await listerWrites(NEWEST, 'Shall we say four?')
  await banner('Shall we say four?').waitFor()
  const badge = await inboxTab.innerText()
  await tab('Inbox')
  await said('Shall we say four?').waitFor()
  await banner('Shall we say four?').waitFor({ state: 'detached' })
  await expect.poll(() => inboxTab.innerText()).not.toBe(badge)
})
