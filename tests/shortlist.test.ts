/*
 * Checks the shortlist with every kind of entry, with none, and with parts or all of it failing to
 * load. The world is built once for the file and supplies the names and ids. Before each test the
 * sample user's own entries are removed by calls made as from another phone, so the counts depend
 * only on what the test adds. Tests then add entries, sign in through the page and compare
 * headings and cards.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'

import { sampleShortlists } from '../service/data/sampleShortlists'
import { sampleWorld } from '../service/data/world'
import { onAnotherPhone, type OpenedApp, openApp, settledInHongKong } from './openApp'

const world = sampleWorld(1)
const inHongKong = world.listings.filter(({ building, record }) => building.cityId === 1 && record.id < 200000)
const current = inHongKong.filter(({ record }) => !record.is_expired && !record.is_paused).slice(0, 25)
const expired = inHongKong.find(({ record }) => record.is_expired)!
const [apartment] = world.projects.filter(({ type }) => type === 'serviced_apartment')
const [office] = world.projects.filter(({ type }) => type === 'coworking_space')
const [abroad, expiredAbroad] = world.overseasProjects

let app: OpenedApp

beforeEach(async () => {
  app = await openApp({ stored: settledInHongKong })
  await clearShortlist()
})

afterEach(async () => {
  expect(app.errors).toEqual([])
  await app.close()
})

/** Of what the sample user comes with. */
async function clearShortlist() {
  // Needs the app to be open already, so it can run only after openApp has filled the shared
  // variable. The calls are awaited one by one, so all entries are gone when the test begins.
  const call = await onAnotherPhone(app)
  const { listings, buildings, projects } = sampleShortlists(world)
  for (const id of listings) await call('DELETE', `/listings/${id}/shortlistings`)
  for (const id of buildings) await call('DELETE', `/my/shortlisted_buildings/destroy?building_id=${id}`)
  const apartments = '/my/shortlisted_serviced_apartment_entries/destroy?serviced_apartment_entry_id='
  for (const id of projects) await call('DELETE', apartments + id)
}

/** What the user has shortlisted on another phone. */
async function shortlistAll() {
  const call = await onAnotherPhone(app)
  const add = (path: string, body = {}) => call('POST', path, body)
  for (const { record } of [...current, expired]) await add(`/listings/${record.id}/shortlistings`)
  const business = '/my/shortlisted_domivera_business_center_entries/create'
  await add('/my/shortlisted_serviced_apartment_entries/create', { serviced_apartment_entry_id: apartment!.id })
  await add(business, { domivera_business_center_entry_id: office!.id })
  // The projects abroad aren't added by calls: a rule answers the request for building ids, with
  // one project as current and the other as expired.
  await app.control('POST', 'rules', {
    path: '/my/shortlisted_buildings/ids',
    body: { data: { building_ids: [abroad!.building.id], expired_building_ids: [expiredAbroad!.building.id] } },
  })
}

async function signIn() {
  await app.page.getByRole('tab', { name: 'Shortlist' }).click()
  await app.press('Sign in')
  await app.signIn()
}

const heading = (name: string) => app.page.getByRole('heading', { name, exact: true }).waitFor()
/**
 * The comma after the name keeps a longer name that begins the same from matching: "Harbour" finds
 * "Harbour, " but not "Harbour Court, ".
 */
const card = (name: string) => app.page.getByRole('button', { name: new RegExp(`^${name}, `) }).first()
/** Cards stand in the document as they came, not as they are seen. */
const heartOf = (name: string) => card(name).locator('xpath=following::*[@aria-label="Remove from Shortlist"][1]')

it('lists every kind in order, and drops a card with its heart', async () => {
  await shortlistAll()
  await signIn()
  // 25 current listings and an expired one, an apartment, an office and two projects abroad make
  // 30, so expired entries count too.
  await heading('Shortlist (30)')
  const tops = []
  for (const name of [apartment!.name.en, office!.name.en, abroad!.building.name.en]) {
    await card(name).waitFor()
    // The height on screen tells the order, since the order in the document doesn't. The copy
    // sorted below leaves `tops` as it was measured.
    tops.push((await card(name).boundingBox())!.y)
  }
  expect(tops).toEqual([...tops].sort((a, b) => a - b))

  // Takes the first heart that follows the card in the document. The axis leaves out whatever is
  // inside the card itself.
  await heartOf(apartment!.name.en).click()
  await heading('Shortlist (29)')
  await card(apartment!.name.en).waitFor({ state: 'detached' })
  await card(office!.name.en).waitFor()

  await app.press('Expired Listings')
  await heading('Expired Listings')
  await card(expiredAbroad!.building.name.en).waitFor()
  // The current and the expired list have their own cards, so the heart is tried in both. The
  // expired listing has to stay.
  await heartOf(expiredAbroad!.building.name.en).click()
  await card(expiredAbroad!.building.name.en).waitFor({ state: 'detached' })
  await card(expired.building.name.en).waitFor()
})

it('says that nothing is shortlisted, and what could not be loaded', async () => {
  await signIn()
  await heading('Shortlist')
  await app.page.getByRole('button', { name: 'Search Listings' }).waitFor()

  // Added while the app is open on an empty shortlist, which learns of it through Refresh.
  await shortlistAll()
  await app.control('POST', 'rules', { path: '/searches/listings', status: 500 })
  await app.page.getByRole('button', { name: 'Refresh' }).press('Enter')
  // The count is complete although the listings can't be loaded, and the apartment's card still
  // appears. Only the part that failed offers Retry.
  await heading('Shortlist (30)')
  await card(apartment!.name.en).waitFor()
  const retry = app.page.getByRole('button', { name: 'Retry' })
  await retry.scrollIntoViewIfNeeded()
  await app.control('DELETE', 'rules')
  await retry.click()
  await card(current[0]!.building.name.en).waitFor()
})

it('doesn’t call a shortlist empty that it couldn’t load', async () => {
  const call = await onAnotherPhone(app)
  await call('POST', `/listings/${current[0]!.record.id}/shortlistings`)
  await app.press('Shortlist 0')
  await app.press('Sign in')
  // Set when the sign-in form is already open, but before the account is known, so that the first
  // load of the shortlist fails.
  await app.control('POST', 'rules', { path: '/my/shortlisted', status: 503 })
  await app.signIn()
  const retry = app.page.getByRole('button', { name: 'Retry' }).filter({ visible: true })
  await retry.waitFor()
  // Read only after Retry is visible, as count doesn't wait for the screen to settle.
  expect(await app.page.getByText('Your shortlist is empty').count()).toBe(0)
  await app.control('DELETE', 'rules')
  // Nobody presses Retry here: once the rule is gone, the one listing has to turn up by itself.
  await app.see('Shortlist (1)')
})
