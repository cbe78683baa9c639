/*
 * Maps route names to functions that return the component of a screen. Because an entry is a
 * function, the imported name is read when the screen is asked for and not when the map is built.
 * Most entries hand back a component as it is; a few go through `withProps`, which supplies
 * properties that the route doesn't carry. On the web the whole map is fetched by a dynamic import
 * after the start, so a static import of it from code that runs at the start would bring all these
 * screens back into the first script.
 */
import { AccountSettings } from '../account/settings/AccountSettings'
import { BuildYourBusiness } from '../account/settings/BuildYourBusiness'
import { ChangeAreaSizeUnit } from '../account/settings/ChangeAreaSizeUnit'
import { ChangeCurrency } from '../account/settings/ChangeCurrency'
import { ConsentOverlay } from '../account/sign_in/ConsentOverlay'
import { EditContactDetails } from '../account/profile/EditContactDetails'
import { EditPassword } from '../account/profile/EditPassword'
import { Onboarding } from '../account/onboarding/Onboarding'
import { PrivacyAndTerms } from '../account/settings/PrivacyAndTerms'
import { SettingsScreen } from '../account/settings/SettingsScreen'
import { SignIn } from '../account/sign_in/SignIn'
import { CityContext } from '../core/stores/CityContext'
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
import { invokeNotificationRegistration } from './push/PushNotifications'
import { withProps } from './withProps'
import type { ScreenLoaders, ScreenName, StartScreenName } from './ScreenLoaders'

/** The screens that a start doesn't show, by their routes. As the bundler runs a module when it is first used, each costs nothing before. */
export const laterScreens = {
  // Home
  SearchView: () => SearchView,
  // Returns the imported component itself, the same one at each call. A component made inside the
  // arrow would be new each time, and React would mount the screen afresh and lose its state.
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
  ChangeAreaSizeUnit: withProps(() => ChangeAreaSizeUnit, {
    setUserPreferredAreaSizeUnit: CityContext.getState().setUserPreferredAreaSizeUnit,
  }),
  // Gets nothing from the map, unlike `ChangeAreaSizeUnit` above. That one's setter is read from
  // the store while the map is being built, so the store must be ready by then.
  ChangeCurrency: () => ChangeCurrency,
  EditContactDetails: () => EditContactDetails,
  EditPassword: () => EditPassword,
  PrivacyAndTerms: () => PrivacyAndTerms,
  AccountSettings: () => AccountSettings,
  BuildYourBusiness: () => BuildYourBusiness,

  // Saved searches and shortlists
  Shortlist: () => ShortlistScreen,
  // The key is the route's name and needn't match the component's. Navigation goes by the key, so
  // renaming a component is harmless, while renaming a key breaks the calls that use it.
  ShortlistExpired: () => ShortlistExpiredScreen,
  SavedSearch: () => SavedSearch,
  SavedSearchListings: () => SavedSearchListings,
  SavedSearchFilter: () => SavedSearchFilter,

  // Followings
  Follows: () => Follows,
  // Held to the parameters of its own route by `ScreenLoaders`. `Follows` and `Inbox` are typed
  // more loosely, as the tabs give them further properties.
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
  // Has a component of its own, while the chart's route shares that of `MortgageCalculatorMain`; a
  // change to the main calculator therefore reaches two routes.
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
  // One route serves four kinds of project, told apart by the `propertyType` in its parameters.
  // The concierge entries below work the other way round: two routes share a component, and a
  // fixed `kind` of `sa` or `cls` tells them apart. There `as const` keeps the literal type, which
  // would otherwise widen to string.
  ServicedApartmentDetails: () => ServicedApartmentDetails,
  ServicedApartmentConcierge: withProps(() => Concierge, { kind: 'sa' as const }),
  ColivingSpaceConcierge: withProps(() => Concierge, { kind: 'cls' as const }),

  // Overseas
  OverseasProperties: () => OverseasProperties,
  OverseasPropertiesDetails: () => OverseasPropertiesDetails,

  // For all
  WebPageViewer: () => WebPageViewer,
  Photos: () => Photos,
  // The `satisfies` clause below makes TypeScript demand an entry for each route that is neither a
  // tab's stack nor a start screen, and refuse unknown names. A new route thus fails to compile
  // until it is listed here or among the start screens.
  PDFViewer: () => PDFViewer,
} satisfies Pick<ScreenLoaders, Exclude<ScreenName, StartScreenName>>
