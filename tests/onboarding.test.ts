/*
 * Takes a newcomer through the questions asked before a first search, and checks both what the
 * screen shows and what is posted to the service. The hook opens an app whose tutorials and
 * prompts are switched off and settles it in, but leaves the questions unanswered. The tests then
 * go through them to the end, leave midway, sign in instead or meet failures. What was sent is
 * read from the request log by sentTo.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'

import type { ListingSearchFilter } from '../app/core/records'
import { type OpenedApp, openApp } from './openApp'

let app: OpenedApp

beforeEach(async () => {
  app = await openApp({
    stored: {
      is_map_view_preferred: false,
      HIDE_SEARCH_FILTER_TUTORIAL: true,
      HIDE_SAVE_SEARCH_TUTORIAL: true,
      HIDE_NOTIFICATION_PROMPT: true,
    },
  })
  await app.settleIn()
})

afterEach(async () => {
  expect(app.errors).toEqual([])
  await app.close()
})

const see = (text: string | RegExp) => app.page.getByText(text).first().waitFor()

/**
 * Gives the bodies of the POST requests to a path, so a test can count attempts as well as inspect
 * them.
 */
const sentTo = async (path: string) =>
  (await app.requestsTo<{ listing_search: { neighbourhood_ids: number[] } }>(path, 'POST')).map(({ body }) => body)

it('makes a newcomer’s answers the first saved search', async () => {
  const { page } = app
  await app.press('Residential Rent')
  await page.getByRole('radio', { name: '2+ Beds' }).click()
  await app.press('Next')
  await page.getByRole('textbox', { name: 'Maximum' }).fill('30000')
  await app.press('Next')
  await see('2+ Beds and < HK$30000')
  // Two quick taps answer one question.
  await page.getByRole('button', { name: 'Next' }).dblclick()

  const search = page.getByPlaceholder('Enter Neighbourhood or Place')
  await search.fill('wan chai')
  await app.page.getByRole('button', { name: 'Wan Chai', exact: true }).last().click()
  await app.press('Delete Admiralty')
  await app.press('Next')
  await see('Home searchers love us!')
  // Closing this message leaves the chosen places open to change, which is why one can still be
  // deleted afterwards.
  await page.keyboard.press('Escape')
  await app.press('Delete Tai Hang')
  await app.press('Next')

  // An incomplete address is turned down before anything is sent, as the count of registrations at
  // the end shows.
  await page.getByPlaceholder('Email').fill('newcomer@')
  await app.press('See my matches')
  await see('The entered email is invalid')
  await page.getByPlaceholder('Email').fill('demo@example.com')
  await app.press('See my matches')
  await see('This email address already exists')
  await app.press('OK')
  await page.getByPlaceholder('Email').fill('newcomer@example.com')
  // This click is what makes the app ask for acceptance; the next test leaves the box alone and
  // signs up without being asked.
  await page.getByRole('checkbox', { name: 'Terms and Conditions' }).click()
  await app.press('See my matches')
  await page.getByRole('button', { name: 'Accept and Sign Up' }).dblclick()

  await see('Search Saved')
  await see(/^[\d,]+ Rental Listings$/)
  // Saved already.
  expect(await page.getByRole('button', { name: 'Save Search' }).count()).toBe(0)
  // One request for the address already in use and one for the new address. The double tap on the
  // last button adds no third.
  expect(await sentTo('/users/registrations')).toHaveLength(2)
  const saved = (await sentTo('/my/listing_searches'))[0]!.listing_search
  expect(saved).toMatchObject({ city_id: 1, is_rental: true, bedrooms_count_min: 2, price_max: 30000 })
  // Three places are left once Admiralty and Tai Hang have been taken out.
  expect(saved.neighbourhood_ids).toHaveLength(3)
})

it('saves the answers also when the user has gone on to another search meanwhile', async () => {
  const { page } = app
  await app.press('Residential Rent')
  await page.getByRole('radio', { name: '2+ Beds' }).click()
  // Four presses, for steps 1 to 4, lead from the bedrooms to the email question.
  for (let step = 1; step < 5; step++) await app.press('Next')
  // The delay keeps the registration pending while the test moves on to a search for sale.
  await app.control('POST', 'rules', { path: '/users/registrations', delay_ms: 6000 })
  await page.getByPlaceholder('Email').fill('newcomer@example.com')
  await app.press('See my matches')
  await page.getByRole('tab', { name: /^Home/ }).click()
  await app.press('Residential Sale')
  await see(/^[\d,]+ Sale Listings$/)
  await see('Search Saved')
  const [saved] = await sentTo('/my/listing_searches')
  expect(saved!.listing_search).toMatchObject({ is_rental: true, bedrooms_count_min: 2 })
  // Saving in the background must not pull the user away from the search he is looking at.
  expect(await page.getByText(/^[\d,]+ Sale Listings$/).isVisible()).toBe(true)
})

it('takes a place with a radius, and whoever signs in there on to the search', async () => {
  const { page } = app
  await app.press('Residential Sale')
  // Three presses, for steps 1 to 3, stop at the question about the place.
  for (let step = 1; step < 4; step++) await app.press('Next')
  await page.getByPlaceholder('Enter Neighbourhood or Place').fill('central')
  await app.press('Central Station')
  await page.getByRole('radio', { name: '1500m' }).click()
  await app.press('Next')
  await app.press(/Already have an account/)
  await page.getByRole('textbox', { name: 'Email' }).fill('demo@example.com')
  await page.getByPlaceholder('Password').fill('demo-pass')
  // The wait begins before the press, so the request cannot slip by between the two.
  const search = page.waitForRequest(/searches\/listings/)
  await app.press('Sign in')
  expect((await search).postDataJSON().listing_search.location_range).toMatchObject({
    location_name: 'Central Station',
    radius_in_meter: 1500,
  })
  await see(/^[\d,]+ Sale Listings$/)
  // Signing in to an existing account runs the search with the answers but does not save it.
  expect(await sentTo('/my/listing_searches')).toEqual([])

  // Finds the place name in the latest listing request that carries a range. It is undefined while
  // no request has one, and null when a range is sent without a name, which is what Reset leads
  // to.
  const lastPlace = async () =>
    (await app.requestsTo<{ listing_search?: ListingSearchFilter }>('/searches/listings', 'POST'))
      .flatMap(({ body }) => body.listing_search?.location_range ?? [])
      .at(-1)?.location_name
  await app.press('Location')
  await see('Around Central Station (within 1500m)')
  await app.press('Neighbourhoods')
  await app.press('Reset')
  await app.press(/^Show /)
  await expect.poll(lastPlace).toBe(null)
  await app.press('Location')
  await page.getByRole('button', { name: 'Neighbourhoods' }).waitFor()
  expect(await page.getByText(/^Around Central Station/).count()).toBe(0)
})

it('names the areas of a district also when the city’s list has not come', async () => {
  const { page } = app
  // The anchors limit this lasting failure to the city's list itself. The paged request in the
  // next rule fails once only, so Retry can fill in the district.
  await app.control('POST', 'rules', { path: '^/api/neighbourhoods$', status: 500 })
  await app.control('POST', 'rules', { path: '/neighbourhoods/page', status: 500, times: 1 })
  // The page is loaded again so that it asks for the list under these rules.
  await page.reload()
  await app.press('Residential Rent')
  for (let step = 1; step < 4; step++) await app.press('Next')
  await page.getByPlaceholder('Enter Neighbourhood or Place').fill('eastern')
  await page.getByRole('button', { name: /^Eastern/ }).click()
  await app.press('Retry')
  await page.getByRole('button', { name: 'Delete Quarry Bay' }).waitFor()
})

it('comes once, and lets go at any question', async () => {
  await app.press('Residential Rent')
  await app.press('Next')
  // Cancelling at the second question still leads to listings, so no answer is required to get
  // there.
  await app.press('Cancel')
  await see(/^[\d,]+ Rental Listings$/)
  await app.page.keyboard.press('Escape')
  await app.press('Residential Sale')
  // The second search goes straight to its listings, although the first round of questions was
  // broken off.
  await see(/^[\d,]+ Sale Listings$/)
})
