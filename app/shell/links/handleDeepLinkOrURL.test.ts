/*
 * Follows whole links through handleDeepLinkOrURL, with a fake web service below and a recording
 * navigation above. Each test sets the service's answers, calls follow, and then compares the
 * recorded screens, the stores or what was handed to the phone. The stores, the session and the
 * key-value store are shared by all tests, so beforeEach puts them back to a known start: English,
 * Hong Kong and a listing filter with a price.
 */
import { beforeEach, expect, it, vi } from 'vitest'

import { AppConfig } from '../../core/config/AppConfig'
import { CityContext } from '../../core/stores/CityContext'
import { UserContext } from '../../core/stores/UserContext'
import { getLocale, isLanguageSelected } from '../../core/i18n'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { City } from '../../core/records'
import { UserSessionAuthenticationData } from '../../core/session/UserSessionAuthenticationData'
import { fakeService } from '../../core/web/fakeService.fixture'
import { keyValueStore } from '../../platform/keyValueStore'
import { handleLocalizationChange } from '../startup/handleLocalizationChange'
import { keepCityModelInStep } from '../startup/keepCityModelInStep'
import { handleDeepLinkOrURL } from './handleDeepLinkOrURL'

// findLinkTarget takes navigate out of NavigationHelpers as it loads, so the mock must be in place
// before the imports, which vi.mock sees to. A test that swapped in another function later would
// record nothing from there.
vi.mock('../../core/navigation/NavigationHelpers', () => ({
  NavigationHelpers: { navigate: vi.fn(), push: vi.fn(), whenReady: async () => {} },
}))

/**
 * The mock's factory runs while the imports load, before an ordinary constant of this file would
 * have its value; vi.hoisted creates the function early enough.
 */
const showToast = vi.hoisted(() => vi.fn())
vi.mock('../../common/blocks/sheets/toast', () => ({ showToast }))

const SITE = `https://${AppConfig.DOMIVERA_HOST}`
/**
 * Has the id 1, which findOverseasProperties treats as no city at all.
 */
const hongKong = { id: 1, name: 'Hong Kong', name_en: 'Hong Kong' } as City
const taipei = { id: 2, name: 'Taipei', name_en: 'Taipei' } as City
const tokyo = { id: 77, name: 'Tokyo', name_en: 'Tokyo' } as City

const service = fakeService()
/**
 * The recorded calls in order, each as [screen, params].
 */
const opened = () => vi.mocked(NavigationHelpers.navigate).mock.calls
const sent = () => globalThis.__sent ?? []

// The tests set the city in CityContext, but the handler falls back on CityModel.current, so the
// two must agree.
keepCityModelInStep()

beforeEach(() => {
  service.reset()
  service.answer('/cities/taipei', { data: { city: taipei } })
  service.answer('/cities/77-tokyo', { data: { city: tokyo } })
  // Clears the calls and keeps the function, which the modules under test already hold.
  vi.mocked(NavigationHelpers.navigate).mockClear()
  vi.mocked(NavigationHelpers.push).mockClear()
  showToast.mockClear()
  // Must come before the language is set, or the choice of English would be wiped and each link
  // would count as the first.
  keyValueStore.clearAll()
  handleLocalizationChange('en')
  UserSessionAuthenticationData.clear()
  CityContext.getState().setCurrentCity(hongKong)
  // The price is a marker: 5 afterwards means that a link left the filter alone, null that it was
  // replaced.
  CityContext.getState().setGlobalFilter({ ...AppConfig.pristineFilters, price_min: 5 })
  // Empties the list in place, since other code holds the same array.
  sent().splice(0)
})

/**
 * Raises the loading flag first, so each test that calls this also checks that the handler takes
 * it down, whether or not a page opens.
 */
async function follow(url: string) {
  const { setIsLoadingRedirect } = UserContext.getState()
  setIsLoadingRedirect(true)
  await handleDeepLinkOrURL({ url, handleLocalizationChange, setIsLoadingRedirect, ...CityContext.getState() })
  expect(UserContext.getState().isLoadingRedirect).toBe(false)
}

// The last case gets there by failure: the listing can't be loaded, and the handler falls back on
// the web page of the same address.
it.each([
  ['another web site', 'https://news.example/a'],
  ['a host that only contains the product’s', `https://${AppConfig.DOMIVERA_HOST}.news.example/en/listings/1`],
  ['a page of the web site that the app has no screen for', `${SITE}/en/hong-kong`],
  ['a path that ends where a place should follow', `${SITE}/en/hong-kong/n`],
  ['a path that can’t be decoded', `${SITE}/en/%E4%B8`],
  ['a listing that is gone', `${SITE}/en/listings/404`],
])('shows %s in the web viewer', async (_, url) => {
  await follow(url)
  expect(opened()).toEqual([['WebPageViewer', { external_url: url }]])
})

// These stop at different points: "not an address" can't be parsed, the wx and fb schemes are left
// alone as returns from a sign-in, and x is an action that no finder knows.
it.each([
  '',
  'not an address',
  'wx123://oauth?code=1',
  'fb123://authorize',
  'domivera://',
  'domivera:',
  'domivera://x',
])('opens nothing for "%s", and hands nothing to the phone', async (url) => {
  await follow(url)
  expect(opened()).toEqual([])
  expect(sent().filter(({ call }) => call === 'openURL')).toEqual([])
})

// The id is tried as a development, then as a building, and the second failure reaches the
// handler. An app link has no web page to fall back on, so a message is shown.
it('says so when the place of a link can’t be found', async () => {
  await follow('domivera://building_summary?id=404')
  expect(opened()).toEqual([])
  expect(showToast.mock.calls.map(([text]) => text)).toEqual(['Sorry, an error occurred. Kindly try again.'])
})

it('hands a telephone link to the phone', async () => {
  await follow('tel:+85221234567')
  expect(sent().map(({ call, args }) => [call, ...args])).toContainEqual(['openURL', 'tel:+85221234567'])
})

it('replaces the criteria of the search that a link opens', async () => {
  await follow('domivera://residential_rental?neighbourhood_id=12')
  const { currentSearchSection, globalFilter, showMapView } = CityContext.getState()
  expect([currentSearchSection, showMapView]).toEqual(['rr', false])
  // Compares the whole filter, so a price left over from beforeEach would fail the test.
  expect(globalFilter).toEqual({ ...AppConfig.pristineFilters, is_rental: true, neighbourhood_ids: [12] })
  expect(opened()).toEqual([['Search']])
})

// The link names Taipei and Chinese, but English was chosen in beforeEach and a city is set, so
// neither is taken.
it('keeps the user’s city, and its language once one is chosen', async () => {
  await follow(`${SITE}/zh-cn/taipei/租屋`)
  expect(CityContext.getState().currentCity).toEqual(hongKong)
  expect(getLocale()).toBe('en')
})

it('takes language and city from the first link', async () => {
  // Forgets the chosen language, which is how the handler knows a first link. Hong Kong must also
  // be gone before the handler sets the city, as it keeps a current one; its call to reset_state
  // comes before that.
  keyValueStore.clearAll()
  await follow(`${SITE}/zh-cn/taipei/租屋`)
  expect(isLanguageSelected()).toBe(true)
  expect(getLocale()).toBe('zh-CN')
  expect(CityContext.getState().currentCity).toEqual(taipei)
  expect(opened()).toEqual([['Search']])
})

// One link names no city and the other one that can't be found; both leave hasCity false, so the
// search's finder isn't consulted.
it.each(['domivera://residential_rental', 'domivera://residential_rental?city_id=nowhere'])(
  'opens no search before there is a city: %s',
  async (url) => {
    CityContext.getState().setCurrentCity(null)
    await follow(url)
    expect(CityContext.getState().currentCity).toBeNull()
    expect(opened()).toEqual([])
  },
)

// A city that can't be found leaves the country in the filter and the list of cities empty.
it.each([
  ['/en/international/countries/japan', ['Japan'], []],
  ['/en/international/countries/japan/cities/77-tokyo', ['Japan'], [77]],
  ['/en/international/countries/japan/cities/nowhere', ['Japan'], []],
])('searches overseas by what the link names: %s', async (path, country_names_en, city_ids) => {
  await follow(SITE + path)
  expect(CityContext.getState().overseasFilter).toMatchObject({ country_names_en, city_ids })
  expect(opened()).toEqual([['OverseasProperties']])
})

// The development must be followed first: it leaves the price at 5, while the building page,
// reached because 346 is no development, resets it to null.
it('shows a new development in place of its building', async () => {
  const neighbourhood = { id: 12 }
  service.answer('/neighbourhoods/12', { data: { neighbourhood: { id: 12, city_id: 1 } } })
  service.answer('/new_property_developments/345/details', {
    data: { new_property_development: { id: 345, neighbourhood } },
  })
  service.answer('/buildings/346', { data: { building: { id: 346, neighbourhood } } })
  await follow(`${SITE}/en/hong-kong/n/12/b/345`)
  expect(CityContext.getState().globalFilter.price_min).toBe(5)
  await follow(`${SITE}/en/hong-kong/n/12/b/346`)
  expect(CityContext.getState().globalFilter.price_min).toBeNull()
  expect(opened()).toEqual([
    ['NewDevelopmentDetails', { building: { id: 345, neighbourhood }, city: hongKong }],
    [
      'NeighbourhoodOrBuildingPage',
      { building: { id: 346, neighbourhood }, city: hongKong, initial_route_key: 'about' },
    ],
  ])
})

it.each([
  ['building_summary?id=7', 'NeighbourhoodOrBuildingPage'],
  ['building_summary?id=8', 'NewDevelopmentDetails'],
  ['building_listings?id=7&city_id=taipei', 'NeighbourhoodOrBuildingPage'],
  ['building_transactions?id=7', 'TransactionsArea'],
  ['neighbourhood_summary?id=12', 'NeighbourhoodOrBuildingPage'],
  ['neighbourhood_transactions?id=12', 'TransactionsArea'],
])('shows a place in its own city, whichever the user is in or the link names: %s', async (link, screen) => {
  // Puts the user in the wrong city on purpose. Building 7 leads to neighbourhood 12, and its
  // city_id 1 to Hong Kong, which must win over both Taipei and the link's city_id.
  CityContext.getState().setCurrentCity(taipei)
  service.answer('/cities/1', { data: { city: hongKong } })
  service.answer('/neighbourhoods/12', { data: { neighbourhood: { id: 12, city_id: 1 } } })
  service.answer('/buildings/7', { data: { building: { id: 7, neighbourhood_id: 12 } } })
  service.answer('/new_property_developments/8/details', {
    data: { new_property_development: { id: 8, neighbourhood: { id: 12 } } },
  })
  await follow(`domivera://${link}`)
  expect(opened()).toEqual([[screen, expect.objectContaining({ city: hongKong })]])
})

// In the first id the slashes and the question mark must arrive encoded, so that it stays one
// segment of the path. Two dots survive encoding, so the second link may send no request at all.
it('never lets an id from a link choose the endpoint', async () => {
  const fetched = vi.spyOn(globalThis, 'fetch')
  await follow('domivera://building_listings?id=../my/user_profile%3Fx')
  await follow('domivera://listings?id=..')
  expect(fetched.mock.calls.map(([url]) => url)).toEqual([
    expect.stringContaining('/buildings/..%2Fmy%2Fuser_profile%3Fx?'),
  ])
  fetched.mockRestore()
})

it('opens a serviced project over the search of its neighbourhood', async () => {
  // The link says Central, but the request goes out in lower case.
  service.answer('/neighbourhoods/central', { data: { neighbourhood: { id: 12, city_id: 1 } } })
  service.answer('/neighbourhoods/12', { data: { neighbourhood: { id: 12, city_id: 1 } } })
  service.answer('/serviced_apartments/55/details?neighbourhood=central', { data: { id: 55 } })
  await follow(`${SITE}/en/hong-kong/serviced-apartments/Central/55-some-suites`)
  expect(CityContext.getState().servicedApartmentFilter).toMatchObject({ is_rental: true, neighbourhood_ids: [12] })
  expect(opened()).toEqual([
    ['Search'],
    ['ServicedApartmentDetails', { project: { id: 55 }, city: hongKong, propertyType: 'sa' }],
  ])
})

it.each([
  ['regus-hk', 'RegusServicedOfficeLandingPage'],
  ['myregus', 'Search'],
])('opens the page of an office provider named in place of a neighbourhood: %s', async (neighbourhood_id, screen) => {
  // The first provider isn't marked, so the search for one has to pass it over.
  const providers = [{ id: 1 }, { id: 3, show_provider_link: true, provider_logo_url: '//logo' }]
  service.answer('/serviced_offices', { data: { serviced_offices: providers.map((provider) => ({ provider })) } })
  // An answer without a neighbourhood leaves the second case with the plain search.
  service.answer('/neighbourhoods/myregus', {})
  await follow(`domivera://serviced_offices?neighbourhood_id=${neighbourhood_id}`)
  expect(opened().map(([name]) => name)).toEqual([screen])
})

it('asks for a session first where the link leads to the user’s own data', async () => {
  await follow('domivera://my_saved_searches?id=5&listing_id=7')
  const [name, params] = opened()[0]!
  expect(name).toBe('SignIn')
  ;(params as { callback: () => void }).callback()
  const target = ['SavedSearch', { deepLinkSearchId: '5', deepLinkListingId: '7' }]
  expect(opened()[1]).toEqual(target)

  UserSessionAuthenticationData.set('a', 'b')
  await follow('domivera://my_saved_searches?id=5&listing_id=7')
  expect(opened()[2]).toEqual(target)
})

it('frees the home screen when the service takes long, and still opens what comes late', async () => {
  vi.useFakeTimers()
  try {
    const answerBuilding = service.hold('/buildings/9')
    const answerNeighbourhood = service.hold('/neighbourhoods/9')
    // Not awaited yet, because the handler can't finish until the fake clock is moved.
    const followed = follow('domivera://building_summary?id=9')
    await vi.advanceTimersByTimeAsync(10_000)
    // After 10 seconds the screen still waits; by 20 it must be free, though the neighbourhood
    // hasn't been answered.
    expect(UserContext.getState().isLoadingRedirect).toBe(true)
    answerBuilding({ data: { building: { id: 9, neighbourhood_id: 9 } } })
    await vi.advanceTimersByTimeAsync(10_000)
    await followed
    // The answer arrives after the handler is done, and the page must open all the same.
    answerNeighbourhood({ data: { neighbourhood: { id: 9, city_id: 1 } } })
    await vi.advanceTimersByTimeAsync(10)
    expect(opened().map(([name]) => name)).toEqual(['NeighbourhoodOrBuildingPage'])
  } finally {
    vi.useRealTimers()
  }
})
