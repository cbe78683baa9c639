import type { NavigationProp } from '@react-navigation/core'

import type {
  Building,
  City,
  DevelopmentUnit,
  Id,
  LayoutPlan,
  Listing,
  ListingContactRequest,
  ListingSearch,
  MortgageSchedule,
  Neighbourhood,
  OverseasProject,
  NewPropertyDevelopment,
  ServicedKind,
  ServicedProject,
  TradedUnit,
  UnitFloorPlan,
} from '../records'
import type { tabRoutes } from './tabRoutes'

interface TopLevel {
  /** Given by the root stack: no tab bar lies below the screen, so it keeps clear of the bottom edge itself. */
  isTopLevel?: boolean
}

/** A listing with its places. */
export interface ListingInPlace {
  listing: Listing
  building: Building
  neighbourhood: Neighbourhood
  city: City
}

/**
 * A building or a neighbourhood with the city that it stands in, whichever the user is in.
 * Its figures are in that city's currency.
 */
export type PlaceInCity = { city: City } & (
  { building: Building; neighbourhood?: undefined } | { neighbourhood: Neighbourhood; building?: undefined }
)

/** Opens a tab, or a screen inside it. */
type Tab<Inner extends RouteName> = { [Name in Inner]: { screen: Name } & Params<Name> }[Inner] | undefined

type Params<Name extends RouteName> = undefined extends RouteParams[Name]
  ? { params?: RouteParams[Name] }
  : { params: RouteParams[Name] }

type TabScreen<Name extends keyof typeof tabRoutes> = (typeof tabRoutes)[Name][number]

interface ProjectWithListings {
  name?: string | null
  building?: { name?: string | null } | null
  country?: { currency_code?: string } | null
  listings: readonly Listing[]
}

/** The plan of a flat or of a whole floor. */
export interface PlanEntry extends UnitFloorPlan {
  identifier: 'unit' | 'building'
}

/** By its id a screen finds the discounts that are ticked. */
type DevelopmentWithDiscounts = Pick<NewPropertyDevelopment, 'id' | 'discounts'>

/** Every route with what it is opened with. One that may be opened without anything includes `undefined`. */
export interface RouteParams {
  MainTabs: undefined

  // Home
  Home: Tab<TabScreen<'Home'>>
  LaunchPad: undefined
  SearchView: { showPropertyTypeSwitcher?: boolean } | undefined
  News: { category_id: Id }
  NewsCategories: undefined

  // Search
  /** Only from the home screen is the last search offered again. */
  Search: { isFromLaunchpadScreen?: boolean } | undefined

  // Listings
  ListingDetails: ListingInPlace & TopLevel
  ListingReport: { listing: Listing } & TopLevel

  // Enquiries
  InboxStack: Tab<TabScreen<'InboxStack'>>
  /** Takes the thread to open as soon as the inbox has it. */
  Inbox: { redirect_lcr_id?: Id | string | null } | undefined
  Chat: {
    lcr: ListingContactRequest
    listing: Listing
    building?: Building | null
    neighbourhood?: Neighbourhood | null
    city?: City | null
  }
  ChatProfile: { listing: Listing }
  ChatPhoto: {
    mediaUrl: string
    /** The tapped thumbnail in the window, and how far down it will stand when the photo closes. */
    mediaSpecs: {
      width: number
      height: number
      pageX: number
      pageY: number
      borderRadius?: number
      finalYValue?: number
    }
  }
  BrochureRequest: { project: { id: Id; name: string } } & TopLevel
  ListingContactRequest: {
    listing: Listing
    /** The project that the listing belongs to. */
    serviced_resource_name?: string
    phone_num_mandatory?: boolean
    /** Success then closes that screen too. */
    fromSelectionScreen?: boolean
    displayWhatsAppIfAvailable?: boolean
  } & TopLevel
  ListingContactRequestListingSelection: {
    project: ProjectWithListings
    displayWhatsAppIfAvailable?: boolean
    /** Of a serviced project, whose prices are in its city's currency. */
    propertyType?: ServicedKind
    city?: City | null
  }

  // Account
  Settings: undefined
  SignIn:
    | {
        /** Fills the e-mail field. */
        sign_in_email?: string
        show_sign_in?: boolean
        /** Goes on where the user was when the session was asked for. */
        callback?: () => unknown
      }
    | undefined
  ConsentOverlay: {
    setUserAcceptTermsAndConditions: (accepts: boolean) => void
    /** What the user had started. */
    consentSigninCallback: () => void
  }
  Onboarding: undefined
  /** Where nothing is set up yet, the choice of a city follows. */
  ChangeLanguage: { isInitialLoad?: boolean } | undefined
  ChangeAreaSizeUnit: undefined
  ChangeCity: undefined
  ChangeCurrency: undefined
  EditContactDetails: undefined
  EditPassword: undefined
  PrivacyAndTerms: undefined
  AccountSettings: undefined
  BuildYourBusiness: undefined

  // Saved searches and shortlists
  ShortlistStack: Tab<TabScreen<'ShortlistStack'>>
  Shortlist: undefined
  ShortlistExpired: undefined
  /** A link names a search whose listings open at once, and one of these listings. */
  SavedSearch: ({ deepLinkSearchId?: string; deepLinkListingId?: Id | string } & TopLevel) | undefined
  SavedSearchListings: { listing_search: ListingSearch; city?: City | null } & TopLevel
  SavedSearchFilter: { initialFilter: ListingSearch; updateListingSearch: (saved: ListingSearch) => void }

  // Followings
  FollowStack: Tab<TabScreen<'FollowStack'>>
  Follows: undefined
  ManageFollowings: TopLevel | undefined
  ManageNotifications: undefined
  ManageNotificationsMarketNews: undefined

  // Buildings and neighbourhoods
  NeighbourhoodOrBuildingPage: PlaceInCity & {
    /** The tab to open on. */
    initial_route_key?: 'about' | 'transaction' | 'rental' | 'sale'
  } & TopLevel
  MapWindow: { latitude: number | string; longitude: number | string } & TopLevel
  PublicTransport: { building: { id: Id }; city: Pick<City, 'name_en'> } & TopLevel

  // Market
  TransactionsMain:
    | ({
        initial_route_key?: 'summary' | 'list' | 'estate_ranking' | 'data'
        building?: Building
        neighbourhood?: Neighbourhood
      } & TopLevel)
    | undefined
  TransactionsArea: PlaceInCity & TopLevel
  /** Under either name the price to start with, in the user's currency. */
  MortgageCalculatorMain: ({ custom_listing_price?: number; listing_price?: number } & TopLevel) | undefined
  MortgageCalculatorChart: undefined
  MortgageCalculatorInstallment: { mortgageData: MortgageSchedule }

  // New developments
  NewDevelopmentProperties: undefined
  NewDevelopmentDetails: { building: NewPropertyDevelopment; city: City } & TopLevel
  PriceList: { building: NewPropertyDevelopment } & TopLevel
  LayoutDetails: {
    floor_plan: LayoutPlan
    /** With the agents that its page picked. */
    building: NewPropertyDevelopment
    city: City
    /** The development's; the screen loads them where its page has none. */
    units?: readonly DevelopmentUnit[]
  }
  UnitDetails: {
    layout_identifier?: string
    item: TradedUnit
    unitLevelFloorPlans: readonly PlanEntry[]
    isTender?: boolean
    /** Missing for a flat that has changed hands. */
    building?: DevelopmentWithDiscounts
    /** The development's; its prices are in this city's currency. */
    city?: City
  }
  ExpandedSalesStatus: {
    building: NewPropertyDevelopment
    city: City
    unit_data: readonly DevelopmentUnit[]
    buildingName: string
    selectedBlock: Id
  }

  // Serviced projects
  RegusServicedOfficeLandingPage: ({ providerId?: Id | string; providerLogoUrl?: string | null } & TopLevel) | undefined
  ServicedApartmentDetails: {
    project: ServicedProject
    neighbourhood?: Neighbourhood | null
    city?: City | null
    propertyType: ServicedKind
  } & TopLevel
  ServicedApartmentConcierge: { regions?: readonly ConciergeRegion[] }
  ColivingSpaceConcierge: { regions?: readonly ConciergeRegion[] }

  // Overseas
  OverseasProperties: { isFromLaunchpadScreen?: boolean } | undefined
  OverseasPropertiesDetails: { project: OverseasProject } & TopLevel

  // For all
  /** Without an address, the product's web site. */
  WebPageViewer: ({ external_url?: string } & TopLevel) | undefined
  Photos: {
    /** Entries without an address are left out. */
    images?: readonly (string | { image_url?: string | null; category_key?: string | null } | null | undefined)[]
    /** The picture to start at, counted from 0, or from the first of the selected category. */
    index?: number
    selected_category_key?: string
    /** Titles by position. */
    captions?: readonly (string | null | undefined)[]
    /** Moves every picture down. */
    custom_margin?: number
    hide_indicator?: boolean
  }
  PDFViewer: { file: string; label?: string }
  SessionOverlayBanner: { image_url?: string | null; link_url?: string; campaign_id?: Id | string | null }
  MandatoryUpgrade: undefined
  Rate: undefined
}

export interface ConciergeRegion {
  id: Id
  name: string
  /** "neighbourhoods", or else a region of the city. */
  region_type?: string
}

export type RouteName = keyof RouteParams

/** The routes that may be opened without parameters. */
export type PlainRoute = { [Name in RouteName]: undefined extends RouteParams[Name] ? Name : never }[RouteName]

/** What a screen receives from its route. It opens others with `NavigationHelpers`. */
export interface ScreenProps<Name extends RouteName> {
  route: { key: string; params: RouteParams[Name] }
  navigation: Pick<NavigationProp<RouteParams>, 'isFocused' | 'addListener' | 'setOptions' | 'getState' | 'dispatch'>
}
