/*
 * Checks which navigator an action is sent to and which screens it opens on the way. Hand-made
 * navigation states stand in for the real tree, and a fake ref records what is dispatched or reset
 * and counts the screens that can be gone back from. The helpers queue calls until they are told
 * that the navigator is there, so most tests do that first and then set the state to look at.
 */
import { beforeEach, expect, it, vi } from 'vitest'

import type { NavigatorState } from './findNavigator'
import { tabRoutes } from './tabRoutes'

/**
 * ListingDetails is a route of the root stack as well as of the Home tab, whereas the inbox tab
 * lacks it. The cases below rely on this to show which stack is chosen.
 */
const rootRoutes = ['MainTabs', 'SignIn', 'ChangeLanguage', 'ListingDetails']

const stack = (key: string, routeNames: readonly string[], ...names: string[]): NavigatorState => ({
  key,
  type: 'stack',
  routeNames,
  routes: names.map((name) => ({ name })),
})

/**
 * Only the tab in front gets a route; the others are known by name alone, like tabs not drawn so
 * far.
 */
const tabsAt = (tab: keyof typeof tabRoutes, state?: NavigatorState): NavigatorState => ({
  key: 'tabs',
  type: 'tab',
  index: 0,
  routeNames: Object.keys(tabRoutes),
  routes: [{ name: tab, state }],
})

/**
 * The tabs lie at the bottom of the root stack, and any further names are screens that cover them.
 */
const rootWith = (tabs: NavigatorState | undefined, ...above: string[]): NavigatorState => ({
  key: 'root',
  type: 'stack',
  routeNames: rootRoutes,
  routes: [{ name: 'MainTabs', state: tabs }, ...above.map((name) => ({ name }))],
})

const home = stack('home', tabRoutes.Home, 'LaunchPad', 'Search')
const inbox = stack('inbox', tabRoutes.InboxStack, 'Inbox')

let NavigationHelpers: typeof import('./NavigationHelpers').NavigationHelpers
let state: NavigatorState
let screensBelow: number
const dispatch = vi.fn()
const resetRoot = vi.fn()

beforeEach(async () => {
  // The helpers keep their ready flag and the waiting calls at module level. Only a fresh module
  // starts each test without a navigator, and the ref must be imported after the reset too, to be
  // the one that the fresh helpers use.
  vi.resetModules()
  dispatch.mockReset()
  resetRoot.mockReset()
  state = rootWith(tabsAt('Home', home))
  screensBelow = 0
  NavigationHelpers = (await import('./NavigationHelpers')).NavigationHelpers
  const { navigationRef } = await import('./navigationRef')
  navigationRef.current = {
    // Reads the variable at the time of the call, so a test can swap the state after this set-up.
    getRootState: () => state,
    dispatch,
    resetRoot,
    canGoBack: () => screensBelow > 0,
    goBack: () => void (screensBelow -= 1),
  } as never
})

/** The road an action takes: the navigator it is sent to, then the screens it opens one inside the other. */
const sent = () => {
  const [{ type, target, payload }] = dispatch.mock.lastCall!
  const road = [target, payload.name]
  let params = payload.params
  // Nested params name one screen per level. For Search opened from the inbox, the payload names
  // MainTabs, its params Home and theirs Search, which gives "root > MainTabs > Home > Search".
  for (; params?.screen; params = params.params) road.push(params.screen)
  return `${type} ${road.join(' > ')}`
}

it.each([
  ['in the tab in front', rootWith(tabsAt('Home', home)), 'ListingDetails', 'home > ListingDetails'],
  ['over a tab that lacks it', rootWith(tabsAt('InboxStack', inbox)), 'ListingDetails', 'root > ListingDetails'],
  [
    'over a screen that covers the tabs',
    rootWith(tabsAt('Home', home), 'SignIn'),
    'ListingDetails',
    'root > ListingDetails',
  ],
  ['in the tab that owns it', rootWith(tabsAt('InboxStack', inbox)), 'Search', 'root > MainTabs > Home > Search'],
  [
    'in a tab not drawn so far',
    rootWith(tabsAt('Home', home), 'SignIn'),
    'Shortlist',
    'root > MainTabs > ShortlistStack > Shortlist',
  ],
  ['in tabs not drawn so far', rootWith(undefined), 'ListingDetails', 'root > MainTabs > Home > ListingDetails'],
  ['as a tab', rootWith(tabsAt('Home', home)), 'Settings', 'tabs > Settings'],
  [
    'as a tab below the screen in front',
    rootWith(tabsAt('Home', home), 'SignIn'),
    'Settings',
    'root > MainTabs > Settings',
  ],
])('opens a route %s', (_, root, name, road) => {
  NavigationHelpers.setNavigationObjectInitialized()
  state = root
  NavigationHelpers.navigate(name as never, { id: 1 } as never)
  expect(sent()).toBe(`NAVIGATE ${road}`)
  // With pop, navigating returns to a screen of that route in the stack instead of adding a second
  // one.
  expect(dispatch.mock.lastCall![0].payload.pop).toBe(true)
  // However deep the road, the caller's params must arrive unchanged.
  expect(JSON.stringify(dispatch.mock.lastCall)).toContain('"params":{"id":1}')
})

it('adds a screen to the innermost stack that has its route', () => {
  NavigationHelpers.setNavigationObjectInitialized()
  NavigationHelpers.push('ListingDetails', {} as never)
  expect(sent()).toBe('PUSH home > ListingDetails')
  state = rootWith(tabsAt('InboxStack', inbox))
  NavigationHelpers.push('ListingDetails', {} as never)
  expect(sent()).toBe('PUSH root > ListingDetails')
})

it('keeps calls in order until the navigator is there, but for popToTop', () => {
  screensBelow = 1
  NavigationHelpers.popToTop()
  NavigationHelpers.popToHome()
  NavigationHelpers.navigate('ChangeLanguage')
  NavigationHelpers.navigate('back')
  // Nothing has moved yet: all of these calls came before the navigator.
  expect([dispatch.mock.calls.length, resetRoot.mock.calls.length, screensBelow]).toEqual([0, 0, 1])
  NavigationHelpers.setNavigationObjectInitialized()
  // Vitest numbers calls across all mocks, so the reset for popToHome can be shown to precede the
  // navigation to ChangeLanguage.
  expect(resetRoot.mock.invocationCallOrder[0]).toBeLessThan(dispatch.mock.invocationCallOrder[0]!)
  // The one dispatch is ChangeLanguage; a popToTop that had been kept would be a second. The
  // "back" used up the one screen below.
  expect([dispatch.mock.calls.length, screensBelow]).toEqual([1, 0])
})

// Anything but a real number counts as 1. Going back ends when no screen is left, so 9 stops at 0
// without an error, and 0 moves nothing.
it.each([
  [undefined, 4],
  [3, 2],
  [9, 0],
  [0, 5],
  ['x', 4],
  [NaN, 4],
])('pop(%s) leaves %s of 5 screens', (count, left) => {
  NavigationHelpers.setNavigationObjectInitialized()
  screensBelow = 5
  NavigationHelpers.pop(count)
  expect(screensBelow).toBe(left)
})

it.each([
  ['the tab’s stack', rootWith(tabsAt('Home', home)), 'home'],
  ['the root stack', rootWith(tabsAt('Home', home), 'SignIn'), 'root'],
  ['nothing in a stack of one screen', rootWith(tabsAt('InboxStack', inbox)), undefined],
  ['nothing in a tab without a stack', rootWith(tabsAt('Settings')), undefined],
])('popToTop empties %s', (_, root, key) => {
  NavigationHelpers.setNavigationObjectInitialized()
  state = root
  NavigationHelpers.popToTop()
  // Where there is nothing to empty, no action is dispatched and the key stays undefined.
  expect(dispatch.mock.lastCall?.[0].target).toBe(key)
})

it('starts the tabs again at the home screen, not at what was last opened in them', () => {
  NavigationHelpers.setNavigationObjectInitialized()
  // Params of this shape stay on the tabs' route after a screen inside them was opened, and would
  // open it again.
  const lastOpened = { screen: 'Home', params: { screen: 'Search' }, initial: false, pop: true }
  state = { ...state, routes: [{ name: 'MainTabs', params: lastOpened }, { name: 'SignIn' }] }
  NavigationHelpers.popToHome()
  const [{ routes }] = resetRoot.mock.lastCall!
  expect(routes).toHaveLength(1)
  expect(routes[0].name).toBe('MainTabs')
  expect(routes[0].params).not.toHaveProperty('screen')
})

/** Never runs: the type check fails where one of the marked calls compiles. */
export const calls = ({ navigate, push }: typeof NavigationHelpers) => [
  () => navigate('Search', { isFromLaunchpadScreen: true }),
  () => navigate('InboxStack', { screen: 'Inbox' }),
  // @ts-expect-error
  () => navigate('Serach'),
  // @ts-expect-error
  () => navigate('Search', { isFromLaunchpad: true }),
  // @ts-expect-error
  () => push('PDFViewer'),
  // @ts-expect-error
  () => navigate('InboxStack', { screen: 'Search' }),
  // @ts-expect-error
  () => navigate('InboxStack', { screen: 'Chat' }),
  // @ts-expect-error
  () => navigate('Search' as 'Search' | 'PDFViewer'),
]
