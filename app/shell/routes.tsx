import type { ComponentType } from 'react'

import { Onboarding } from '../account/onboarding/Onboarding'
import { EditContactDetails } from '../account/profile/EditContactDetails'
import { EditPassword } from '../account/profile/EditPassword'
import { AccountSettings } from '../account/settings/AccountSettings'
import { BuildYourBusiness } from '../account/settings/BuildYourBusiness'
import { ChangeAreaSizeUnit } from '../account/settings/ChangeAreaSizeUnit'
import { ChangeCity } from '../account/settings/ChangeCity'
import { ChangeCurrency } from '../account/settings/ChangeCurrency'
import { ChangeLanguageScreen } from '../account/settings/ChangeLanguageScreen'
import { PrivacyAndTerms } from '../account/settings/PrivacyAndTerms'
import { SettingsScreen } from '../account/settings/SettingsScreen'
import { ConsentOverlay } from '../account/sign_in/ConsentOverlay'
import { SignIn } from '../account/sign_in/SignIn'
import { CityContext } from '../core/contexts/CityContext'
import type { RouteName, ScreenProps } from '../core/navigation/RouteParams'
import { Chat } from '../enquiries/chat/Chat'
import { ChatPhoto } from '../enquiries/chat/ChatPhoto'
import { ChatProfile } from '../enquiries/chat/ChatProfile'
import { BrochureRequest } from '../enquiries/forms/BrochureRequest'
import { ListingContactRequest } from '../enquiries/forms/ListingContactRequest'
import { ListingContactRequestListingSelection } from '../enquiries/forms/ListingContactRequestListingSelection'
import { Inbox } from '../enquiries/inbox/Inbox'
import { Follows } from '../follows/feed/Follows'
import { ManageFollowings } from '../follows/manage/ManageFollowings'
import { ManageNotifications } from '../follows/manage/ManageNotifications'
import { ManageNotificationsMarketNews } from '../follows/manage/ManageNotificationsMarketNews'
import { News } from '../home/blog/News'
import { NewsCategories } from '../home/blog/NewsCategories'
import { LaunchPadScreen } from '../home/LaunchPadScreen'
import { SearchView } from '../home/universal_search/SearchView'
import { ListingDetailsScreen } from '../listing/ListingDetailsScreen'
import { ListingReport } from '../listing/report/ListingReport'
import { MortgageCalculatorInstallment } from '../market/mortgage/MortgageCalculatorInstallment'
import { MortgageCalculatorMain } from '../market/mortgage/MortgageCalculatorMain'
import { TransactionsArea } from '../market/transactions/TransactionsArea'
import { TransactionsMain } from '../market/transactions/TransactionsMain'
import { LayoutDetails } from '../new_developments/layouts/LayoutDetails'
import { UnitDetails } from '../new_developments/layouts/UnitDetails'
import { NewDevelopmentProperties } from '../new_developments/list/NewDevelopmentProperties'
import { NewDevelopmentDetails } from '../new_developments/page/NewDevelopmentDetails'
import { ExpandedSalesStatus } from '../new_developments/prices/ExpandedSalesStatus'
import { PriceList } from '../new_developments/prices/PriceList'
import { OverseasPropertiesDetails } from '../overseas/project/OverseasPropertiesDetails'
import { OverseasProperties } from '../overseas/search/OverseasProperties'
import { MapWindow } from '../places/MapWindow'
import { NeighbourhoodOrBuildingPage } from '../places/NeighbourhoodOrBuildingPage'
import { PublicTransport } from '../places/transport/PublicTransport'
import { SavedSearchFilter } from '../saved/criteria/SavedSearchFilter'
import { SavedSearchListings } from '../saved/searches/feed/SavedSearchListings'
import { SavedSearch } from '../saved/searches/SavedSearch'
import { ShortlistExpiredScreen } from '../saved/shortlists/ShortlistExpiredScreen'
import { ShortlistScreen } from '../saved/shortlists/ShortlistScreen'
import { SearchScreen } from '../search/SearchScreen'
import { Concierge } from '../serviced/concierge/Concierge'
import { ServicedApartmentDetails } from '../serviced/project/ServicedApartmentDetails'
import { RegusServicedOfficeLandingPage } from '../serviced/provider/RegusServicedOfficeLandingPage'
import { PDFViewer } from '../viewers/PDFViewer'
import { Photos } from '../viewers/Photos'
import { WebPageViewer } from '../viewers/WebPageViewer'
import { MandatoryUpgrade } from './overlays/MandatoryUpgrade'
import { Rate } from './overlays/Rate'
import { SessionOverlayBanner } from './overlays/SessionOverlayBanner'
import { invokeNotificationRegistration } from './push/PushNotifications'
import { handleLocalizationChange } from './startup/handleLocalizationChange'
import { withProps } from './withProps'

/** The tabs' own stacks are no screens. */
type ScreenName = Exclude<RouteName, 'MainTabs' | 'Home' | 'ShortlistStack' | 'FollowStack' | 'InboxStack'>

// eslint-disable-next-line @typescript-eslint/no-explicit-any
type LoadAnyScreen = () => ComponentType<any>

/** Each screen takes what its route gives; these two get more from the tabs. */
type Loaders = {
  [Name in ScreenName]: Name extends 'Follows' | 'Inbox' ? LoadAnyScreen : () => ComponentType<ScreenProps<Name>>
}

/** Every screen by its route, wherever it is registered. As the bundler runs a module when it is first used, a screen costs nothing before. */
const loaders = {
  // Home
  LaunchPad: () => LaunchPadScreen,
  SearchView: () => SearchView,
  News: () => News,
  NewsCategories: () => NewsCategories,

  // Search
  Search: withProps(() => SearchScreen, { invokeNotificationRegistration }),

  // Listings
  ListingDetails: () => ListingDetailsScreen,
  ListingReport: () => ListingReport,

  // Enquiries
  Inbox: () => Inbox,
  Chat: () => Chat,
  ChatProfile: () => ChatProfile,
  ChatPhoto: () => ChatPhoto,
  BrochureRequest: () => BrochureRequest,
  ListingContactRequest: () => ListingContactRequest,
  ListingContactRequestListingSelection: () => ListingContactRequestListingSelection,

  // Account
  Settings: () => SettingsScreen,
  SignIn: () => SignIn,
  ConsentOverlay: () => ConsentOverlay,
  Onboarding: () => Onboarding,
  ChangeLanguage: withProps(() => ChangeLanguageScreen, { localizationChange: handleLocalizationChange }),
  ChangeAreaSizeUnit: withProps(() => ChangeAreaSizeUnit, {
    setUserPreferredAreaSizeUnit: CityContext.getState().setUserPreferredAreaSizeUnit,
  }),
  ChangeCity: withProps(() => ChangeCity, { cityChange: CityContext.getState().setCurrentCity }),
  ChangeCurrency: () => ChangeCurrency,
  EditContactDetails: () => EditContactDetails,
  EditPassword: () => EditPassword,
  PrivacyAndTerms: () => PrivacyAndTerms,
  AccountSettings: () => AccountSettings,
  BuildYourBusiness: () => BuildYourBusiness,

  // Saved searches and shortlists
  Shortlist: () => ShortlistScreen,
  ShortlistExpired: () => ShortlistExpiredScreen,
  SavedSearch: () => SavedSearch,
  SavedSearchListings: () => SavedSearchListings,
  SavedSearchFilter: () => SavedSearchFilter,

  // Followings
  Follows: () => Follows,
  ManageFollowings: () => ManageFollowings,
  ManageNotifications: () => ManageNotifications,
  ManageNotificationsMarketNews: () => ManageNotificationsMarketNews,

  // Buildings and neighbourhoods
  NeighbourhoodOrBuildingPage: () => NeighbourhoodOrBuildingPage,
  MapWindow: () => MapWindow,
  PublicTransport: () => PublicTransport,

  // Market
  TransactionsMain: () => TransactionsMain,
  TransactionsArea: () => TransactionsArea,
  MortgageCalculatorMain: () => MortgageCalculatorMain,
  // The chart has no figures without the calculator that it lies in.
  MortgageCalculatorChart: () => MortgageCalculatorMain,
  MortgageCalculatorInstallment: () => MortgageCalculatorInstallment,

  // New developments
  NewDevelopmentProperties: () => NewDevelopmentProperties,
  NewDevelopmentDetails: () => NewDevelopmentDetails,
  PriceList: () => PriceList,
  LayoutDetails: () => LayoutDetails,
  UnitDetails: () => UnitDetails,
  ExpandedSalesStatus: () => ExpandedSalesStatus,

  // Serviced projects
  RegusServicedOfficeLandingPage: () => RegusServicedOfficeLandingPage,
  ServicedApartmentDetails: () => ServicedApartmentDetails,
  ServicedApartmentConcierge: withProps(() => Concierge, { kind: 'sa' as const }),
  ColivingSpaceConcierge: withProps(() => Concierge, { kind: 'cls' as const }),

  // Overseas
  OverseasProperties: () => OverseasProperties,
  OverseasPropertiesDetails: () => OverseasPropertiesDetails,

  // For all
  WebPageViewer: () => WebPageViewer,
  Photos: () => Photos,
  PDFViewer: () => PDFViewer,
  SessionOverlayBanner: () => SessionOverlayBanner,
  MandatoryUpgrade: () => MandatoryUpgrade,
  Rate: () => Rate,
} satisfies Loaders

export const screens: Record<ScreenName, LoadAnyScreen> = loaders

interface RootRoute {
  name: ScreenName
  look?: 'overlay' | 'fading'
  /** The screen keeps clear of the bottom edge itself, as no tab bar lies below it. */
  isTopLevel?: true
}

/** Over the tabs, which come first. */
export const rootRoutes: RootRoute[] = [
  { name: 'WebPageViewer', isTopLevel: true },
  { name: 'ChangeLanguage' },
  { name: 'ChangeAreaSizeUnit' },
  { name: 'ChangeCity' },
  { name: 'ChangeCurrency' },
  { name: 'EditContactDetails' },
  { name: 'BuildYourBusiness' },
  { name: 'BrochureRequest', isTopLevel: true },
  { name: 'EditPassword' },
  { name: 'ListingContactRequest', isTopLevel: true },
  { name: 'ListingContactRequestListingSelection' },
  { name: 'TransactionsMain', isTopLevel: true },
  { name: 'TransactionsArea', isTopLevel: true },
  { name: 'MortgageCalculatorMain', isTopLevel: true },
  { name: 'MortgageCalculatorChart' },
  { name: 'MortgageCalculatorInstallment' },
  { name: 'LayoutDetails' },
  { name: 'UnitDetails' },
  { name: 'ExpandedSalesStatus' },
  { name: 'SignIn' },
  { name: 'ManageNotifications' },
  { name: 'SavedSearch', isTopLevel: true },
  { name: 'SavedSearchListings', isTopLevel: true },
  { name: 'SavedSearchFilter' },
  { name: 'ManageFollowings', isTopLevel: true },
  { name: 'ManageNotificationsMarketNews' },
  { name: 'Photos', look: 'fading' },
  { name: 'SessionOverlayBanner', look: 'overlay' },
  { name: 'MandatoryUpgrade', look: 'overlay' },
  { name: 'Rate', look: 'overlay' },
  { name: 'ConsentOverlay', look: 'overlay' },
  { name: 'ListingDetails', isTopLevel: true },
  { name: 'ServicedApartmentDetails', isTopLevel: true },
  { name: 'OverseasPropertiesDetails', isTopLevel: true },
  { name: 'NewDevelopmentDetails', isTopLevel: true },
  { name: 'RegusServicedOfficeLandingPage', isTopLevel: true },
  { name: 'ListingReport', isTopLevel: true },
  { name: 'MapWindow', isTopLevel: true },
  { name: 'PriceList', isTopLevel: true },
  { name: 'NeighbourhoodOrBuildingPage', isTopLevel: true },
  { name: 'PublicTransport', isTopLevel: true },
  { name: 'PrivacyAndTerms' },
  { name: 'AccountSettings' },
  { name: 'PDFViewer' },
]
