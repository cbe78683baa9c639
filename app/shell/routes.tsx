/*
 * Finds the screen for a route name and lists the routes that lie over the tabs. screenOf looks
 * first in a small table of start screens, which are imported here directly, and leaves other
 * names to laterScreen. The list holds names and looks but no screens, so a route's place in it
 * doesn't depend on how its screen is loaded: Rate comes from the table and SignIn from
 * laterScreen, yet both are listed alike.
 */
import { ChangeCity } from '../account/settings/ChangeCity'
import { ChangeLanguageScreen } from '../account/settings/ChangeLanguageScreen'
import { CityContext } from '../core/stores/CityContext'
import { LaunchPadScreen } from '../home/LaunchPadScreen'
import { laterScreen } from './laterScreen'
import { MandatoryUpgrade } from './overlays/MandatoryUpgrade'
import { Rate } from './overlays/Rate'
import { SessionOverlayBanner } from './overlays/SessionOverlayBanner'
import type { LoadAnyScreen, ScreenLoaders, ScreenName, StartScreenName } from './ScreenLoaders'
import { handleLocalizationChange } from './startup/handleLocalizationChange'
import { withProps } from './withProps'

/**
 * The satisfies clause makes the compiler demand an entry for each StartScreenName and refuse
 * other names, while the table keeps its exact type. The props of ChangeCity are made together
 * with the table, so CityContext has to be ready when this module is evaluated.
 */
const startScreens = {
  // Wrapped in a function, so the screen is read when the loader is called and not while the table
  // is being built.
  LaunchPad: () => LaunchPadScreen,
  ChangeLanguage: withProps(() => ChangeLanguageScreen, { localizationChange: handleLocalizationChange }),
  ChangeCity: withProps(() => ChangeCity, { cityChange: CityContext.getState().setCurrentCity }),
  SessionOverlayBanner: () => SessionOverlayBanner,
  MandatoryUpgrade: () => MandatoryUpgrade,
  Rate: () => Rate,
} satisfies Pick<ScreenLoaders, StartScreenName>

/**
 * A true answer also narrows the type, so screenOf can index the table without a cast. As the
 * table's own keys decide, there is no second list of names to keep in step.
 */
const isStartScreen = (name: ScreenName): name is StartScreenName => name in startScreens

/** Gives the screen of a route, wherever it is registered. */
export const screenOf = (name: ScreenName): LoadAnyScreen =>
  isStartScreen(name) ? startScreens[name] : laterScreen(name)

/**
 * Both extras may be left out: SavedSearchFilter has neither, SavedSearch is top level and Rate
 * has a look of its own.
 */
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
