/*
 * Feeds messages to the listeners that registerPushNotification has put into two sets, and looks
 * at which alert, page or link comes of it. Navigation, alerts, links and device registration are
 * mocked, while the code that chooses among them runs for real, and the tests press the alert
 * buttons themselves. Registration runs through promises and tagging through a five-second timer,
 * so the tests wait for settle or move a fake clock. The ids of the last messages live in the
 * module and outlast a test, so a test that relies on an id has to pick a fresh one.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'

import { UpgradeAndRating } from '../../common/upgrade/UpgradeAndRating'
import { AppConfig } from '../../core/config/AppConfig'
import { CityModel } from '../../core/models/CityModel'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { City } from '../../core/records'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { UserSessionAuthenticationData } from '../../core/session/UserSessionAuthenticationData'
import { fakeService, settle } from '../../core/web/fakeService.fixture'
import { showAlert } from '../../platform/alerts'
import { keyValueStore } from '../../platform/keyValueStore'
import { openURL } from '../../platform/links'
import { marketingPush } from '../../platform/marketingPush'
import { type PushMessage, pushMessages } from '../../platform/pushMessages'
import { registerPushNotification, registerWithOneSignalAndUpdateTags } from './PushNotifications'

vi.mock('../../platform/alerts', () => ({ showAlert: vi.fn() }))
// openMarketingPush chains a catch to the result, so the mock has to return a promise; a bare
// vi.fn() would give undefined and throw there.
vi.mock('../../platform/links', () => ({ openURL: vi.fn(async () => {}) }))

type Listener = (message: PushMessage) => void

/**
 * The empty mockReturnValue() stops the real method, so nothing navigates, upgrades or registers;
 * the two tag spies below have none and let the call through.
 */
const navigate = vi.spyOn(NavigationHelpers, 'navigate').mockReturnValue()
const invokeUpgrade = vi.spyOn(UpgradeAndRating, 'invoke_upgrade').mockReturnValue()
const openStore = vi.spyOn(UpgradeAndRating, 'onUpgradeClick').mockReturnValue()
const registerDevice = vi.spyOn(AuthenticationUtils, 'register_device').mockReturnValue()
const addTags = vi.spyOn(marketingPush, 'addTags')
const removeTags = vi.spyOn(marketingPush, 'removeTags')
const shown = new Set<Listener>()
const opened = new Set<Listener>()
/**
 * Adds the listener and hands back its removal, which registerPushNotification calls to end an
 * earlier registration. Without the removal, old listeners would pile up from test to test and
 * answer messages again.
 */
const listenWith = (listeners: Set<Listener>) => (listener: Listener) => {
  listeners.add(listener)
  return () => listeners.delete(listener)
}
vi.spyOn(pushMessages, 'onMessage').mockImplementation(listenWith(shown))
vi.spyOn(pushMessages, 'onOpened').mockImplementation(listenWith(opened))
const hasPermission = vi.spyOn(pushMessages, 'hasPermission')
const requestPermission = vi.spyOn(pushMessages, 'requestPermission')
const fetchToken = vi.spyOn(pushMessages, 'fetchToken')

const handlers = { refreshInbox: vi.fn(), handleLinks: vi.fn() }
const service = fakeService()
const arrive = (message: PushMessage) => shown.forEach((listener) => listener(message))
const open = (message: PushMessage) => opened.forEach((listener) => listener(message))
const tap = (data: PushMessage['data']) => open({ data })
const signIn = () => UserSessionAuthenticationData.set('access', 'secret')
/**
 * The buttons are the third argument of the latest alert; undefined when none was shown.
 */
const alertButtons = () => vi.mocked(showAlert).mock.lastCall?.[2]

beforeEach(() => {
  // Forgets the calls but keeps the implementations, on which the listener sets and the promise of
  // openURL depend.
  vi.clearAllMocks()
  keyValueStore.clearAll()
  UserSessionAuthenticationData.clear()
  AppConfig.vars.fcmToken = null
  // The phone starts without the permission and would refuse it. As session and store have just
  // been emptied, the registration below takes the quiet path and asks for nothing.
  hasPermission.mockResolvedValue(false)
  requestPermission.mockResolvedValue(false)
  fetchToken.mockResolvedValue('token')
  registerPushNotification(handlers)
})
// Runs after a failed test too, so a fake clock can't stall the waiting of the next one.
afterEach(() => vi.useRealTimers())

const texts = { title: 'A title', message: 'A message' }

// The columns are category, session, title of the alert and the page behind its first button. A
// signed-out user gets the saved-search message as plain text that leads nowhere, just as a
// signed-in one does for an unknown category.
it.each([
  ['listing_search.new_listings', true, 'A title', ['SavedSearch']],
  ['news_feed_updates', true, 'A title', ['FollowStack', { screen: 'Follows' }]],
  ['listing_contact_request.lister_response', true, null, undefined],
  ['listing_search.new_listings', false, 'A title', undefined],
  ['something_new', true, 'A title', undefined],
])('tells of %s while the app is open (signed in: %s)', (category, isSignedIn, title, screen) => {
  if (isSignedIn) signIn()
  arrive({ data: { category, ...texts } })
  expect(showAlert).toHaveBeenCalledOnce()
  expect(vi.mocked(showAlert).mock.lastCall![0]).toBe(title)
  alertButtons()![0]!.onPress?.()
  // Compares the whole list of calls, so a row without a page fails if pressing the button
  // navigates at all.
  expect(navigate.mock.calls).toEqual(screen ? [screen] : [])
})

it('shows nothing of a chat message or an empty one, and offers an upgrade', () => {
  // All three arrive signed out. The first two return before any alert, and update_app ends in the
  // upgrade prompt instead of a text.
  for (const data of [{}, { category: 'lcr_chat', lcr_id: '5' }, { category: 'update_app' }]) arrive({ data })
  expect(showAlert).not.toHaveBeenCalled()
  expect(invokeUpgrade).toHaveBeenCalledOnce()
})

it('drops a message that arrives twice, also after a new registration', () => {
  registerPushNotification(handlers)
  // Shown are the first a, b and both messages without an id, which makes 4. If the earlier
  // registration still listened, the two without an id would be shown twice each, which makes 6.
  for (const id of ['a', 'a', 'b', undefined, undefined]) arrive({ id, data: texts })
  expect(showAlert).toHaveBeenCalledTimes(4)
})

it.each([
  ['listing_search.new_listings', ['SavedSearch']],
  ['news_feed_updates', ['FollowStack', { screen: 'Follows' }]],
])('opens a tapped %s, after signing in if need be', (category, screen) => {
  tap({ category })
  alertButtons()![0]!.onPress!()
  // The OK button leads to the sign-in page and passes the opening on as a callback; calling it
  // has to reach the same page as a tap with a session.
  const [name, params] = navigate.mock.lastCall!
  expect(name).toBe('SignIn')
  ;(params as { callback: () => void }).callback()
  expect(navigate).toHaveBeenLastCalledWith(...screen)

  signIn()
  tap({ category })
  // Still the one alert of the signed-out tap, since with a session the page opens at once.
  expect(showAlert).toHaveBeenCalledOnce()
  expect(navigate).toHaveBeenLastCalledWith(...screen)
})

it('opens the chat of an enquiry with all it is about', async () => {
  // Each record names the next by id, from the enquiry through listing, building and neighbourhood
  // to the city. The same object is expected as the params of the chat, so a link missing from the
  // chain fails the test.
  const records = {
    lcr: { id: 5, listing: { id: 6 } },
    listing: { id: 6, building_id: 7 },
    building: { id: 7, neighbourhood_id: 8 },
    neighbourhood: { id: 8, city_id: 9 },
    city: { id: 9 },
  }
  service.answer('/my/listings/contacts/requests/5', { data: { listing_contact_request: records.lcr } })
  service.answer('/listings/6', { data: { listing: records.listing } })
  service.answer('/buildings/7', { data: { building: records.building } })
  service.answer('/neighbourhoods/8', { data: { neighbourhood: records.neighbourhood } })
  service.answer('/cities/9', { data: { city: records.city } })
  signIn()
  // x5 is not all digits, so this tap ends before the inbox is refreshed. With 5 the refresh comes
  // at once, before a single record is loaded.
  tap({ category: 'lcr_chat', lcr_id: 'x5' })
  expect(handlers.refreshInbox).not.toHaveBeenCalled()
  tap({ category: 'lcr_chat', lcr_id: '5' })
  expect(handlers.refreshInbox).toHaveBeenCalledOnce()
  await vi.waitFor(() => expect(navigate).toHaveBeenCalled())
  expect(navigate.mock.calls).toEqual([['InboxStack', { screen: 'Chat', params: records }]])

  // Not for whoever signs in meanwhile.
  tap({ category: 'lcr_chat', lcr_id: '5' })
  // The session changes while the second lookup is on its way. Its result has to be dropped, which
  // leaves navigate with the one call from before.
  UserSessionAuthenticationData.set('other', 'secret')
  await settle()
  await settle()
  expect(navigate).toHaveBeenCalledOnce()
})

const blog = { notification_type: 'auto_blog_post' }
it.each([
  [
    'the link before the address',
    { a: { ...blog, mobile_launch_url: 'domivera://blog' }, u: 'https://a' },
    'handleLinks domivera://blog',
  ],
  ['a blog post in the web viewer', { a: blog, u: 'https://a' }, 'WebPageViewer https://a'],
  ['no other address there', { a: blog, u: 'javascript:x' }, 'openURL javascript:x'],
  ['any other address outside', { a: { notification_type: 'x' }, u: 'https://a' }, 'openURL https://a'],
  ['the app’s own links itself', { u: 'domivera://blog' }, 'handleLinks domivera://blog'],
  ['nothing without an address', {}, undefined],
])('opens from a marketing message %s', (_, marketing, expected) => {
  // Gathers the three ways out in one list, so a row also fails if the right way is taken and a
  // second one besides.
  const openedPages = () => [
    ...handlers.handleLinks.mock.calls.map(([url]) => `handleLinks ${url}`),
    ...vi.mocked(openURL).mock.calls.map(([url]) => `openURL ${url}`),
    ...navigate.mock.calls.map(([name, params]) => `${name} ${(params as { external_url: string }).external_url}`),
  ]
  // The same fields in the data of a push, which a lister can write.
  for (const custom of [marketing, JSON.stringify(marketing)]) tap({ custom, category: 'lcr_chat' })
  // Neither the object nor its JSON text opens anything, because openMarketingPush is reached
  // through message.marketing and not through data.
  expect(openedPages()).toEqual([])

  open({ marketing })
  expect(openedPages()).toEqual(expected ? [expected] : [])
})

it('opens the notification that started the app once', async () => {
  // The id makes the second report recognisable; without one, both would open the store. The
  // category needs no session, so nothing else stands in the way.
  const message = { id: 'launch', data: { category: 'update_app' } }
  vi.spyOn(pushMessages, 'takeLaunchMessage').mockResolvedValueOnce(message)
  registerPushNotification(handlers)
  await settle()
  opened.forEach((listener) => listener(message))
  expect(openStore).toHaveBeenCalledOnce()
})

// The columns are session, answer to the permission request, number of requests and the token kept
// at the end. A null token also means that the device was not registered.
it.each([
  ['a newcomer, without asking', false, false, 0, 'token'],
  ['a user who allows it', true, true, 1, 'token'],
  ['a user who refuses: not at all', true, false, 1, null],
])('registers the device of %s', async (_, isSignedIn, allows, requests, token) => {
  // The registration begun in beforeEach is still under way. It has to finish before token and
  // calls are reset, or its results would be counted with those of this test.
  await settle()
  AppConfig.vars.fcmToken = null
  vi.clearAllMocks()
  if (isSignedIn) signIn()
  requestPermission.mockResolvedValue(allows)
  registerPushNotification(handlers)
  await settle()
  expect(requestPermission).toHaveBeenCalledTimes(requests)
  expect(AppConfig.vars.fcmToken).toBe(token)
  expect(registerDevice).toHaveBeenCalledTimes(token ? 1 : 0)
})

it('tags the user once for a burst of calls', async () => {
  // Lets the registration from beforeEach store its token, without which no tags are sent.
  await settle()
  // This is 12 hours and 29 minutes after the sign-up below, about 12.48 hours, which rounds to
  // 12. That sign-up falls exactly on the limit for the welcome messages and not after it, so
  // welcome_method is nothing.
  vi.useFakeTimers({ now: Date.parse('2018-12-05T12:29:00.000+08:00') })
  const update = () => {
    vi.clearAllMocks()
    // The clock stands still during the three calls, so their shared run is due at 5000 ms and
    // must not have come at 4999.
    for (let call = 0; call < 3; call += 1) registerWithOneSignalAndUpdateTags()
    vi.advanceTimersByTime(4999)
    expect(addTags).not.toHaveBeenCalled()
    vi.advanceTimersByTime(1)
  }
  // JP is expected to fall back to the host of HK.
  CityModel.current = { id: 3, name_en: 'Tokyo', country_code: 'JP' } as City
  AppConfig.userProfile = { id: 1, created_at: '2018-12-05T00:00:00.000+08:00' }
  keyValueStore.set('blog_notifications_opt_out', true)
  update()
  expect(addTags.mock.calls).toEqual([
    [
      {
        last_visited_domain_name: AppConfig.DOMIVERA_MARKET_HOSTS.HK,
        last_used_city_name: 'Tokyo',
        blog_notifications_opt_out: 'true',
        user_sign_up_time_diff_from_now_in_hours: '12',
        welcome_method: 'nothing',
      },
    ],
  ])
  expect(removeTags).not.toHaveBeenCalled()

  AppConfig.userProfile = null
  keyValueStore.clearAll()
  update()
  // Without a profile and an opt-out three values are undefined, and their names are removed in
  // the order in which tagsOf lists them.
  expect(removeTags.mock.lastCall![0]).toEqual([
    'blog_notifications_opt_out',
    'user_sign_up_time_diff_from_now_in_hours',
    'welcome_method',
  ])

  AppConfig.vars.fcmToken = null
  update()
  expect(addTags).not.toHaveBeenCalled()
})
