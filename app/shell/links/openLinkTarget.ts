/*
 * Turns the action that a link names into search criteria and a page. openLinkTarget looks the
 * action up in two maps, one for targets that open anywhere and one for those that need a city,
 * and awaits the handler it finds. Handlers that carry criteria set them through the setters on
 * the target before they navigate, so the page finds them in place. Where a list and a detail page
 * both apply, the list opens first and stays when the detail can't be found.
 */
import { cloneDeep } from 'es-toolkit'

import { ListingHelpers } from '../../common/listings/ListingHelpers'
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
import type { LinkParams } from './Link'
import type { LinkSetters, LinkTarget } from './LinkTarget'
import { neighbourhoodIdsOf } from './neighbourhoodIdsOf'
import { openOfficeProvider, openServicedSection } from './openServicedSection'

const { navigate } = NavigationHelpers

/**
 * A Map finds just the keys set here. An action such as "constructor", which a link may carry as
 * its host name, gives undefined and not an inherited property.
 */
const openTargets = new Map<string, (target: LinkTarget) => unknown>([
  ['listings', async ({ id }) => id && ListingHelpers.open_listing_page(await ListingModel.find(id))],
  ['overseas_properties', openOverseasProperties],
  ['my_shortlisted_listings', () => openWithSession(() => navigate('Shortlist'))],
  ['my_enquiries', () => openWithSession(() => navigate('Inbox'))],
  [
    'my_saved_searches',
    ({ id, listing_id }) =>
      openWithSession(() => navigate('SavedSearch', { deepLinkSearchId: id, deepLinkListingId: listing_id })),
  ],
  ['blog', ({ url }) => navigate('WebPageViewer', { external_url: url })],
])

/** These can't open before the user has a city. */
const openTargetsInCity = new Map<string, (target: LinkTarget) => unknown>([
  ['building_summary', openDevelopmentOrBuilding],
  ['building_transactions', async ({ id }) => id && navigate('TransactionsArea', await findBuildingInCity(id))],
  ['building_listings', (target) => openBuilding(target, dealTab(target))],
  ['neighbourhood_summary', (target) => openNeighbourhood(target, 'about')],
  ['neighbourhood_transactions', openNeighbourhoodTransactions],
  ['neighbourhood_listings', (target) => openNeighbourhood(target, dealTab(target))],

  ['residential_rental', (target) => openSearch(target, 'rr', { is_rental: true, is_commercial_listing: false })],
  ['residential_sales', (target) => openSearch(target, 'rs', { is_rental: false, is_commercial_listing: false })],
  ['commercial_rental', (target) => openSearch(target, 'cr', { is_rental: true, is_commercial_listing: true })],
  ['commercial_sales', (target) => openSearch(target, 'cs', { is_rental: false, is_commercial_listing: true })],
  [
    'commercial_home',
    (target) =>
      openSearch({ ...target, neighbourhood_id: undefined }, 'cs', { is_rental: false, is_commercial_listing: true }),
  ],

  ['coliving_spaces', openServicedSection],
  ['serviced_apartments', openServicedSection],
  ['coworking_spaces', openServicedSection],
  ['serviced_offices', openServicedSection],
  ['serviced_offices_landing_page_from_regus', openOfficeProvider],
  ['new_development', openNewDevelopments],

  ['all_transactions', () => navigate('TransactionsMain')],
  ['mortgage_calculator', () => navigate('MortgageCalculatorMain', {})],
])

/** Opens what a link names. Fails where a page's own record can't be loaded. */
export async function openLinkTarget(target: LinkTarget): Promise<void> {
  const { action, hasCity } = target
  // The maps share no key, so at most one handler runs. An action in neither of them gives
  // undefined, and the optional call then does nothing. Awaiting the handler passes its failure on
  // to the caller.
  await openTargets.get(action)?.(target)
  // Without a city an action such as 'residential_sales' is dropped silently.
  if (hasCity) await openTargetsInCity.get(action)?.(target)
}

/**
 * Taken from the route itself, so a tab that the page doesn't know fails to compile here.
 */
type PageTab = RouteParams['NeighbourhoodOrBuildingPage']['initial_route_key']

/**
 * A missing is_rental counts as a sale.
 */
const dealTab = ({ is_rental }: LinkParams) => (is_rental ? 'rental' : 'sale')

/** The criteria replace what was searched before. */
const setListingFilter = ({ setGlobalFilter }: LinkSetters, criteria: Partial<ListingSearchFilter>) =>
  setGlobalFilter({ ...cloneDeep(AppConfig.pristineFilters), ...criteria })

/** Tells whether there is a new development of that id. */
async function openDevelopment(id: string): Promise<boolean> {
  // A failed request counts as "no such development", which lets the caller fall back to a plain
  // building.
  const building = await BuildingModel.find_new_development(id).catch(() => undefined)
  // The city is loaded before the page opens. A failure here isn't caught, so it rejects although
  // the development was found.
  if (building) navigate('NewDevelopmentDetails', { building, city: (await findSurroundings(building)).city })
  return building !== undefined
}

async function openDevelopmentOrBuilding(target: LinkTarget): Promise<void> {
  // The id may belong to a development or to a building, and nothing in the link tells which. For
  // id "345" the development is tried first; when that gives false, the same id is opened as a
  // building.
  if (target.id && !(await openDevelopment(target.id))) await openBuilding(target, 'about')
}

async function openBuilding(target: LinkTarget, initial_route_key: PageTab): Promise<void> {
  const { id, is_commercial_listing } = target
  if (!id) return
  setListingFilter(target, { is_commercial_listing })
  // The tab comes after the spread, so it wins over a field of the same name in the loaded record.
  navigate('NeighbourhoodOrBuildingPage', { ...(await findBuildingInCity(id)), initial_route_key })
}

async function openNeighbourhood(target: LinkTarget, initial_route_key: PageTab): Promise<void> {
  const { neighbourhood_id, id, is_commercial_listing } = target
  // A link may give the place under either name. neighbourhood_id wins, and id counts only where
  // the former is null or undefined.
  const placeId = neighbourhood_id ?? id
  if (!placeId) return
  setListingFilter(target, { is_commercial_listing })
  navigate('NeighbourhoodOrBuildingPage', { ...(await findNeighbourhoodInCity(placeId)), initial_route_key })
}

async function openNeighbourhoodTransactions(target: LinkTarget): Promise<void> {
  const id = target.neighbourhood_id ?? target.id
  if (!id) return
  // The filter goes back to its pristine state here too, keeping just whether the link is about
  // commercial property.
  setListingFilter(target, { is_commercial_listing: target.is_commercial_listing })
  navigate('TransactionsArea', await findNeighbourhoodInCity(id))
}

function openSearch(target: LinkTarget, section: SearchSectionCode, criteria: Partial<ListingSearchFilter>): void {
  // The map is switched off for the two residential sections; a commercial search leaves that
  // setting as it was.
  if (section === 'rr' || section === 'rs') target.setShowMapView(false)
  target.setCurrentSearchSection(section)
  // The neighbourhoods come from the link and are set after the fixed criteria of the section, in
  // one call, so that no half-built filter is ever set.
  setListingFilter(target, { ...criteria, neighbourhood_ids: neighbourhoodIdsOf(target) })
  navigate('Search')
}

async function openNewDevelopments(target: LinkTarget): Promise<void> {
  const { id, setNewDevelopmentFilter } = target
  setNewDevelopmentFilter({
    ...cloneDeep(AppConfig.pristineNewDevelopmentFilters),
    neighbourhood_ids: neighbourhoodIdsOf(target),
  })
  navigate('NewDevelopmentProperties')
  // The list is already open, so an id that leads to no development leaves the user there. The
  // boolean result isn't needed.
  if (id) await openDevelopment(id)
}

async function openOverseasProperties(target: LinkTarget): Promise<void> {
  const { id, country_id, namedCity, setOverseasFilter, setCurrentSearchSection } = target
  // Without a country the overseas filter stays as the user left it. With one it is rebuilt: a
  // named city with id 77 gives city_ids [77], while id 1 or no city gives an empty list, which
  // leaves the country as the criterion.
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
  if (!id) return
  // A project that can't be loaded is no failure of the link, since the list is already showing.
  const project = await OverseasProjectModel.find_by_building_id(id).catch(() => undefined)
  if (project) navigate('OverseasPropertiesDetails', { project })
}

/**
 * The action is handed over as a function, so that the sign-in page can receive it as its
 * callback. Calling it here first would open a private page without a session.
 */
function openWithSession(open: () => void): void {
  if (UserSessionAuthenticationData.has_auth_info()) open()
  else navigate('SignIn', { callback: open })
}
