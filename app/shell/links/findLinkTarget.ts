/*
 * Turns the action of a link into a function that opens the right screen. The work falls into two
 * steps: a finder first loads what the screen needs, and the function it gives back then sets
 * filters and navigates, so a load that fails has changed no filter. The action is looked up in
 * two maps, the second of which counts only when there is a city. An action without a match, or
 * one that lacks an id it can't do without, gives undefined.
 */
import { cloneDeep } from 'es-toolkit'

import { findListingPage } from '../../common/opening/openListing'
import type { FindPage } from '../../common/opening/openPage'
import { AppConfig } from '../../core/config/AppConfig'
import { BuildingModel } from '../../core/models/BuildingModel'
import { findBuildingInCity, findNeighbourhoodInCity } from '../../core/models/findInCity'
import { findSurroundings } from '../../core/models/findSurroundings'
import { ListingModel } from '../../core/models/ListingModel'
import { OverseasProjectModel } from '../../core/models/OverseasProjectModel'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { RouteParams } from '../../core/navigation/RouteParams'
import type { ListingSearchFilter, SearchSectionCode } from '../../core/records'
import { UserSessionAuthenticationData } from '../../core/session/UserSessionAuthenticationData'
import { findServicedSection, officeProvider } from './findServicedSection'
import type { LinkParams } from './Link'
import type { LinkSetters, LinkTarget } from './LinkTarget'
import { neighbourhoodIdsOf } from './neighbourhoodIdsOf'

const { navigate } = NavigationHelpers

type Open = () => void
type Found = ReturnType<FindPage>

/**
 * A Map rather than a plain object, since the action comes from the link: a word such as
 * "constructor" finds nothing here, where an object would give an inherited function.
 */
const finders = new Map<string, (target: LinkTarget) => Found>([
  ['listings', async ({ id }) => (id ? findListingPage(await ListingModel.find(id)) : undefined)],
  ['overseas_properties', findOverseasProperties],
  ['my_shortlisted_listings', async () => withSession(() => navigate('Shortlist'))],
  ['my_enquiries', async () => withSession(() => navigate('Inbox'))],
  [
    'my_saved_searches',
    async ({ id, listing_id }) =>
      withSession(() => navigate('SavedSearch', { deepLinkSearchId: id, deepLinkListingId: listing_id })),
  ],
  [
    'blog',
    async ({ url }) =>
      () =>
        navigate('WebPageViewer', { external_url: url }),
  ],
])

/** These can't open before the user has a city. */
const findersInCity = new Map<string, (target: LinkTarget) => Found>([
  ['building_summary', findDevelopmentOrBuilding],
  ['building_transactions', findBuildingTransactions],
  ['building_listings', (target) => findBuilding(target, dealTab(target))],
  ['neighbourhood_summary', (target) => findNeighbourhood(target, 'about')],
  ['neighbourhood_transactions', findNeighbourhoodTransactions],
  ['neighbourhood_listings', (target) => findNeighbourhood(target, dealTab(target))],

  ['residential_rental', async (target) => search(target, 'rr', { is_rental: true, is_commercial_listing: false })],
  ['residential_sales', async (target) => search(target, 'rs', { is_rental: false, is_commercial_listing: false })],
  ['commercial_rental', async (target) => search(target, 'cr', { is_rental: true, is_commercial_listing: true })],
  ['commercial_sales', async (target) => search(target, 'cs', { is_rental: false, is_commercial_listing: true })],
  [
    'commercial_home',
    async (target) =>
      search({ ...target, neighbourhood_id: undefined }, 'cs', { is_rental: false, is_commercial_listing: true }),
  ],

  ['coliving_spaces', findServicedSection],
  ['serviced_apartments', findServicedSection],
  ['coworking_spaces', findServicedSection],
  ['serviced_offices', findServicedSection],
  ['serviced_offices_landing_page_from_regus', async (target) => officeProvider(target)],
  ['new_development', findNewDevelopments],

  ['all_transactions', async () => () => navigate('TransactionsMain')],
  ['mortgage_calculator', async () => () => navigate('MortgageCalculatorMain', {})],
])

/** Gives what opens a link's target, with all that lies below it. Fails where a page's own record can't be loaded. */
export async function findLinkTarget(target: LinkTarget): Found {
  const { action, hasCity } = target
  // Without a city, an action of the second map ends like an unknown one: residential_rental gives
  // undefined.
  const find = finders.get(action) ?? (hasCity ? findersInCity.get(action) : undefined)
  return find?.(target)
}

type PageTab = RouteParams['NeighbourhoodOrBuildingPage']['initial_route_key']

const dealTab = ({ is_rental }: LinkParams) => (is_rental ? 'rental' : 'sale')

/** The criteria replace what was searched before. */
const setListingFilter = ({ setGlobalFilter }: LinkSetters, criteria: Partial<ListingSearchFilter>) =>
  setGlobalFilter({ ...cloneDeep(AppConfig.pristineFilters), ...criteria })

/**
 * A failed request for the development counts as "not a development" and gives undefined, whatever
 * the cause. A failure of findSurroundings isn't caught here and rejects.
 */
async function findDevelopment(id: string): Found {
  const building = await BuildingModel.find_new_development(id).catch(() => undefined)
  if (!building) return undefined
  const { city } = await findSurroundings(building)
  return () => navigate('NewDevelopmentDetails', { building, city })
}

/**
 * The same action serves developments and buildings, so the id is tried as a development first and
 * goes to findBuilding when that gives undefined. Opening a development leaves the listing filter
 * as it was, while a building page replaces it.
 */
async function findDevelopmentOrBuilding(target: LinkTarget): Found {
  return target.id ? ((await findDevelopment(target.id)) ?? findBuilding(target, 'about')) : undefined
}

/**
 * Loads the building before it gives back the opener, so a failed load rejects with the listing
 * filter untouched. The filter takes just is_commercial_listing from the link; is_rental shows in
 * the tab that dealTab picks.
 */
async function findBuilding(target: LinkTarget, initial_route_key: PageTab): Found {
  const { id, is_commercial_listing } = target
  if (!id) return undefined
  const place = await findBuildingInCity(id)
  return () => {
    setListingFilter(target, { is_commercial_listing })
    navigate('NeighbourhoodOrBuildingPage', { ...place, initial_route_key })
  }
}

async function findBuildingTransactions({ id }: LinkTarget): Found {
  if (!id) return undefined
  const place = await findBuildingInCity(id)
  return () => navigate('TransactionsArea', place)
}

/**
 * A link with both ids opens the neighbourhood_id; neighbourhood_summary?id=12 has none and falls
 * back on 12.
 */
async function findNeighbourhood(target: LinkTarget, initial_route_key: PageTab): Found {
  const { neighbourhood_id, id, is_commercial_listing } = target
  const placeId = neighbourhood_id ?? id
  if (!placeId) return undefined
  const place = await findNeighbourhoodInCity(placeId)
  return () => {
    setListingFilter(target, { is_commercial_listing })
    navigate('NeighbourhoodOrBuildingPage', { ...place, initial_route_key })
  }
}

async function findNeighbourhoodTransactions(target: LinkTarget): Found {
  const id = target.neighbourhood_id ?? target.id
  if (!id) return undefined
  const place = await findNeighbourhoodInCity(id)
  return () => {
    setListingFilter(target, { is_commercial_listing: target.is_commercial_listing })
    navigate('TransactionsArea', place)
  }
}

/**
 * Takes its arguments at once but changes nothing until the function it returns is called.
 * Whatever the link doesn't set goes back to the pristine filters.
 */
const search = (target: LinkTarget, section: SearchSectionCode, criteria: Partial<ListingSearchFilter>) => () => {
  // The commercial sections keep the view, map or not, that was set before.
  if (section === 'rr' || section === 'rs') target.setShowMapView(false)
  target.setCurrentSearchSection(section)
  setListingFilter(target, { ...criteria, neighbourhood_ids: neighbourhoodIdsOf(target) })
  navigate('Search')
}

async function findNewDevelopments(target: LinkTarget): Found {
  const { id, setNewDevelopmentFilter } = target
  // Here a failure to load the surroundings is caught as well, so the list still opens, without
  // the development.
  const openDevelopment = id ? await findDevelopment(id).catch(() => undefined) : undefined
  return () => {
    // The clone keeps the nested lists of the shared defaults out of the store, where a change
    // made in place would spoil them for later resets.
    setNewDevelopmentFilter({
      ...cloneDeep(AppConfig.pristineNewDevelopmentFilters),
      neighbourhood_ids: neighbourhoodIdsOf(target),
    })
    // The list has to come first, so that the development lies over it.
    navigate('NewDevelopmentProperties')
    openDevelopment?.()
  }
}

async function findOverseasProperties(target: LinkTarget): Found {
  const { id, country_id, namedCity, setOverseasFilter, setCurrentSearchSection } = target
  // A project that can't be loaded leaves the overseas list to open by itself.
  const project = id && (await OverseasProjectModel.find_by_building_id(id).catch(() => undefined))
  return () => {
    // Without a country the filter stays as it was, even if the link names a city. Japan with city
    // 77 gives ['Japan'] and [77].
    if (country_id) {
      setOverseasFilter({
        ...cloneDeep(AppConfig.pristineOverseasFilters),
        country_names_en: [country_id],
        // Links name Hong Kong, the first city, when they mean none.
        city_ids: namedCity && namedCity.id !== 1 ? [namedCity.id] : [],
      })
    }
    setCurrentSearchSection('op')
    navigate('OverseasProperties')
    if (project) navigate('OverseasPropertiesDetails', { project })
  }
}

/**
 * The session is checked when the page opens, not while the link is being read. Without one, the
 * sign-in screen gets the opener as its callback, so the link's target isn't lost.
 */
const withSession = (open: Open) => () => {
  if (UserSessionAuthenticationData.has_auth_info()) open()
  else navigate('SignIn', { callback: open })
}
