/*
 * Runs the whole app as a phone would, against the local service, and opens its screens one after
 * another. It first goes through the newcomer's questions and signs in, since the sample
 * parameters come from the signed-in user's records. Then it visits every known route with whole
 * records, and the screens of places again with records that have gaps. The replaced `fetch`
 * counts requests for `settle` and makes the gaps; console errors gather in `errors`, which must
 * stay empty after each screen.
 */
import 'expo'

import { expect, it, jest } from '@jest/globals'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'

import { InboxContext } from '../../app/core/stores/InboxContext'
import { UserContext } from '../../app/core/stores/UserContext'
import { NavigationHelpers } from '../../app/core/navigation/NavigationHelpers'
import { navigationRef } from '../../app/core/navigation/navigationRef'
import type { RouteName, RouteParams } from '../../app/core/navigation/RouteParams'
import { sign_in } from '../../app/core/session/sign_in'
import { App } from '../../app/shell/App'
import { laterScreens } from '../../app/shell/laterScreens'
import { rootRoutes } from '../../app/shell/routes'
import { sampleParams } from './sampleParams'
import { type Gaps, withGaps } from './withGaps'

const { nodeFetch } = globalThis as unknown as { nodeFetch: typeof fetch }
let asked = 0
let answered = 0
let gaps: Gaps | undefined
globalThis.fetch = async (address, options) => {
  const { url = String(address) } = address as Request
  // The chat waits for messages for as long as it's open.
  if (url.includes('/subscribe/')) return nodeFetch(url, options)
  // Counted only from here on: `settle` would never end if it also had to wait for the chat's open
  // request.
  asked += 1
  // `finally` counts failed requests too; otherwise one failure would leave `answered` behind
  // `asked` for good.
  const reply = await nodeFetch(url, options).finally(() => (answered += 1))
  // An enquiry always has its listing, so the user's own lists stay whole.
  if (!gaps || url.includes('/my/') || !reply.headers.get('content-type')?.includes('json')) return reply
  const body = await reply.json()
  // Only what lies under `data` is thinned out. A body such as `{"data":{"units":[{"id":1}]}}`
  // then leaves as `{"data":{"units":[null,{"id":1}]}}`.
  const text = JSON.stringify(body.data ? { ...body, data: withGaps(body.data, gaps) } : body)
  // Every list of records with an empty place.
  return new Response(text.replaceAll('[{', '[null,{'), reply)
}

/** Until all answers are there and shown, and nothing more is asked for. */
async function settle() {
  // Starting at -1 makes sure of one round at least. It ends when 20 ms brought no new request and
  // none is open, so a request that follows from an answer is waited for too.
  for (let before = -1; before !== asked || answered !== asked;) {
    before = asked
    await act(() => new Promise<void>((go) => setTimeout(go, 20)))
  }
}

const errors: string[] = []
jest.spyOn(console, 'warn').mockImplementation(() => {})
// Warnings about `act` concern the test and not the app, so they are dropped. Other errors are
// kept with their stack where they have one.
jest.spyOn(console, 'error').mockImplementation((...args: unknown[]) => {
  const text = args.map((one) => (one instanceof Error ? one.stack : String(one))).join(' ')
  if (!text.includes('wrapped into act(')) errors.push(text)
})

const screensOfPlaces = [
  'ListingDetails',
  'NeighbourhoodOrBuildingPage',
  'PublicTransport',
  'TransactionsArea',
  'NewDevelopmentDetails',
  'ExpandedSalesStatus',
  'LayoutDetails',
  'UnitDetails',
  'ServicedApartmentDetails',
  'OverseasPropertiesDetails',
  'SavedSearchListings',
] as const

it('starts on a phone, and opens every screen', async () => {
  render(<App />, { unstable_validateStringsRenderedWithinText: true })
  for (const choice of ['English', 'Hong Kong']) {
    await waitFor(() => screen.getByText(choice), { timeout: 60_000 })
    fireEvent.press(screen.getByRole('button', { name: 'Confirm' }))
    await settle()
    expect(errors).toEqual([])
  }
  await act(() => sign_in('demo@example.com', 'demo-pass', UserContext.getState().setUserProfile))
  // `sampleParams` takes the first of these requests, so it can't run before they are loaded.
  await waitFor(() => expect(InboxContext.getState().listingContactRequests).not.toEqual([]), { timeout: 60_000 })

  const params: { [Name in RouteName]?: RouteParams[Name] } = await sampleParams()
  // A set, so that a route in both lists is opened once.
  const names = new Set([...rootRoutes.map(({ name }) => name), ...(Object.keys(laterScreens) as RouteName[])])
  for (const name of names) {
    await act(async () => NavigationHelpers.navigate(name as never, params[name] as never))
    await settle()
    // The name stands on both sides so that a failure tells which screen caused it.
    expect([name, ...errors]).toEqual([name])
    expect(navigationRef.getCurrentRoute()?.name).toBe(name)
    await act(async () => NavigationHelpers.popToHome())
  }

  // Where the service knows little, a screen has less to show.
  for (gaps of ['plain members', 'inner records'] as const) {
    for (const name of screensOfPlaces) {
      // The parameters get the same gaps as the replies, since a screen may draw what it was
      // handed before it asks the service.
      const given = withGaps(params[name]!, gaps)
      await act(async () => NavigationHelpers.navigate(name as never, given as never))
      await settle()
      expect([gaps, name, ...errors]).toEqual([gaps, name])
      await act(async () => NavigationHelpers.popToHome())
    }
  }
})
