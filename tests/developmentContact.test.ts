/*
 * Follows a reader from a development's page to its agents, pictures and sales office. What leaves
 * the app is checked at two ends: links it wants opened are read from a list kept in the page, and
 * reports about agents from the requests that the service has logged.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'

import { openApp, type OpenedApp, settledInHongKong } from './openApp'

const SOLD_BY_TWO_AGENCIES = '/n/1013/b/20139'
const SOLD_BY_CENTALINE = '/n/1017/b/20198'

let app: OpenedApp
beforeEach(async () => {
  app = await openApp({ stored: settledInHongKong })
})
afterEach(() => app.close())

const open = (path: string) => app.openLink(`https://www.domivera.example/en/hong-kong${path}`)
const heading = (name: string) => app.page.getByRole('heading', { name, exact: true })
/**
 * The page has no such list until something was sent, which counts as no links.
 */
const openedLinks = () =>
  app.page.evaluate(() =>
    (globalThis.__sent ?? []).filter(({ call }) => call === 'openURL').map(({ args }) => String(args[0])),
  )

const reports = async () => (await app.requestsTo('/building_relationship_event')).map(({ body }) => body)

it('leads through the choice of an agency to its agents, and reports who was shown and written to', async () => {
  const { page, press } = app
  await open(SOLD_BY_TWO_AGENCIES)
  await press('Contact')
  await press('Hong Kong Property')
  await page.getByText('C-018893').last().waitFor()
  await expect.poll(async () => (await reports()).length).toBe(2)
  // The second report belongs to the agency just chosen and names its three agents.
  const shown = (await reports())[1]!
  expect(shown).toMatchObject({ event_type: 'impression' })
  expect(shown.agent_building_relationship_ids).toHaveLength(3)

  await page
    .getByRole('button', { name: /^WhatsApp: / })
    .last()
    .click()
  // The report may come in after the click returns, so the newest one is polled until it is the
  // click.
  await expect
    .poll(async () => (await reports()).at(-1))
    .toMatchObject({
      event_type: 'click',
      contact_type: 'whatsapp',
      agent_building_relationship_ids: [expect.any(Number)],
    })
  const [link] = await openedLinks()
  // The message tells the agent which development it is about.
  expect(new URL(link!).searchParams.get('text')).toContain('/en/hong-kong/n/1013/b/20139')
  expect(app.errors).toEqual([])
})

it('shows the only agency at once, whose agents have texts of their own', async () => {
  const { page, press } = app
  await open(SOLD_BY_CENTALINE)
  await press('Contact')
  const buttons = page.getByRole('button', { name: /^WhatsApp: / })
  // On the page below, too, where only two of three agents can be written to.
  await expect.poll(() => buttons.count()).toBe(4)
  // The first two of the four buttons belong to the page below, so the agency's own agents are at
  // 2 and 3.
  await buttons.nth(2).click()
  await buttons.nth(3).click()
  const [own, broken] = (await openedLinks()).map((link) => new URL(link).searchParams.get('text'))
  // The "#" and "&" must be encoded in the link. Bare, they would cut the text short.
  expect(own).toBe('Is a 2-bedroom flat left? #1 & up')
  // An agent whose own text can't be used gets the usual greeting with the development's name.
  expect(broken).toMatch(/^Hi .*Majestic Vista/)
})

it('opens the tapped picture among those of its category', async () => {
  const { page, press } = app
  await open(SOLD_BY_TWO_AGENCIES)
  await page.getByRole('button', { name: 'Photos', exact: true }).click()
  await page.getByRole('tab', { name: 'Show Room' }).click()
  await press('Show Room 2/3')
  await page.getByText('Show Room', { exact: true }).last().waitFor()
  // The tile counts within its category, the viewer across all pictures: the second of three is
  // the fifth of eight.
  await page.getByText('5/8').waitFor()
})

it('tells where the flats are sold and whom to call', async () => {
  await open(SOLD_BY_TWO_AGENCIES)
  await app.press('Hotline and Sale Location')
  await heading('Hotline and Sale Location').waitFor()
  await app.page.getByText(/Harbour Gallery/).waitFor()
  expect(app.errors).toEqual([])
})
