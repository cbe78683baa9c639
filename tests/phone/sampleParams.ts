/*
 * Gathers what the routes need to open, out of linked records: the user's first contact request
 * leads to a listing, that to its building, and that to its surroundings and city. The city then
 * leads to a new development and a serviced apartment, while projects abroad are asked for without
 * it. It needs a signed-in user whose inbox and saved searches are loaded. It takes the first of
 * each list, so an empty one makes it fail.
 */
import { InboxContext } from '../../app/core/stores/InboxContext'
import { UserContext } from '../../app/core/stores/UserContext'
import { BuildingModel } from '../../app/core/models/BuildingModel'
import { findSurroundings } from '../../app/core/models/findSurroundings'
import { ListingModel } from '../../app/core/models/ListingModel'
import type { PlainRoute, RouteName, RouteParams } from '../../app/core/navigation/RouteParams'
import type { DevelopmentUnit, MortgageSchedule, OverseasProject, ServicedProject } from '../../app/core/records'
import { ajax_with_promise } from '../../app/core/web/ajax_with_promise'
import { serviceAddress } from '../../app/core/web/serviceAddress'

/**
 * Leaves out the routes that need no parameters. Any other route that is missing from the result
 * is a type error, so a new one can't be forgotten here.
 */
type SampleParams = { [Name in Exclude<RouteName, PlainRoute>]: RouteParams[Name] }

/**
 * Unwraps the reply's `data`. The type given is taken on trust and not checked against the reply.
 */
const get = async <Data>(path: string[], query?: object) =>
  (await ajax_with_promise<{ data: Data }>({ url: serviceAddress(path, query) }))!.data

const nothing = () => {}

/** What each route is opened with that needs anything, from the local service's records for its signed-in user. */
export async function sampleParams(): Promise<SampleParams> {
  const lcr = InboxContext.getState().listingContactRequests[0]!
  const listing_search = UserContext.getState().savedListingSearches![0]!
  const listing = await ListingModel.find(lcr.listing.id)
  const building = await BuildingModel.find(listing.building_id)
  // Listing, building and surroundings in one, so that the chat and the listing's own screen open
  // on records that belong together.
  const inPlace = { listing, building, ...(await findSurroundings(building)) }
  const { city } = inPlace
  const ofCity = { city_id: city.id }

  const { new_property_developments } = await get<{ new_property_developments: { id: number }[] }>(
    ['new_property_developments'],
    ofCity,
  )
  // The list serves only for an id; the development itself is loaded by it, and its units are
  // asked for under the same id.
  const development = await BuildingModel.find_new_development(new_property_developments[0]!.id)
  const { units } = await get<{ units: DevelopmentUnit[] }>([
    'new_property_developments',
    String(development.id),
    'units',
  ])
  const { available_property_projects } = await get<{ available_property_projects: OverseasProject[] }>([
    'overseas_properties',
    'available_property_projects',
  ])
  const abroad = available_property_projects[0]!
  const { serviced_apartments } = await get<{ serviced_apartments: ServicedProject[] }>(['serviced_apartments'], ofCity)
  // A 60 percent loan on 5,000,000 is 3,000,000, paid back over 20 years at 3 percent a year. The
  // service works out the schedule that the instalment screen shows.
  const mortgageData = await get<MortgageSchedule>(['real_estate', 'mortgages', 'calculator', 'schedule'], {
    listing_price: 5e6,
    loan_term_years: 20,
    loan_amount_percentage: 60,
    annual_interest_rate_percentage: 3,
  })

  // Screens about the same thing share one record, such as `development` and its `units`, so their
  // parts agree. Where a route needs no record, short made-up values do. The empty objects are for
  // routes that are listed as taking parameters but open without any.
  return {
    BrochureRequest: { project: abroad },
    Chat: { lcr, ...inPlace },
    ChatPhoto: { mediaUrl: 'https://a/b.jpg', mediaSpecs: { width: 9, height: 9, pageX: 0, pageY: 0 } },
    ChatProfile: { listing },
    ColivingSpaceConcierge: {},
    ConsentOverlay: { setUserAcceptTermsAndConditions: nothing, consentSigninCallback: nothing },
    ExpandedSalesStatus: { building: development, city, unit_data: units, buildingName: 'A', selectedBlock: 1 },
    LayoutDetails: { floor_plan: development.real_estate_floor_plans![0]!, building: development, city, units },
    ListingContactRequest: { listing },
    ListingContactRequestListingSelection: { project: { listings: [listing] } },
    ListingDetails: inPlace,
    ListingReport: { listing },
    MapWindow: { latitude: 22, longitude: 114 },
    MortgageCalculatorInstallment: { mortgageData },
    NeighbourhoodOrBuildingPage: { building, city },
    NewDevelopmentDetails: { building: development, city },
    News: { category_id: 1 },
    OverseasPropertiesDetails: { project: abroad },
    PDFViewer: { file: 'https://a/b.pdf' },
    Photos: { images: ['https://a/b.jpg'] },
    PriceList: { building: development },
    PublicTransport: { building, city },
    SavedSearchFilter: { initialFilter: listing_search, updateListingSearch: nothing },
    SavedSearchListings: { listing_search, city },
    ServicedApartmentConcierge: {},
    ServicedApartmentDetails: { project: serviced_apartments[0]!, city, propertyType: 'sa' },
    SessionOverlayBanner: {},
    TransactionsArea: { building, city },
    UnitDetails: { item: units[0]!, unitLevelFloorPlans: [], building: development, city },
  }
}
