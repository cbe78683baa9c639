/*
 * Holds the kinds of lister and opens the place where each of them lists. Kinds with an app of
 * their own try that first and fall back to the store or a web page; the others go straight to the
 * web page. The fallback is handed to openPage as a function instead of being run on the spot.
 */
import { openLink } from '../../common/links/openLink'
import { openPage } from '../../common/opening/openPage'
import { AppConfig } from '../../core/config/AppConfig'
import { getDataLocale, type TranslationKey } from '../../core/i18n'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { toQueryString } from '../../core/web/queryString'
import { openURL } from '../../platform/links'

interface ListerType {
  /**
   * Also sent in the web page's address as the business type, so it isn't free to be renamed here
   * alone.
   */
  lister_type_id: string
  title: TranslationKey
  /** Lists with the app made for it; without that app, the store or the web page comes next. */
  withoutApp?: 'store' | 'page'
}

/**
 * The menu shows them in this order.
 */
export const listerTypes: ListerType[] = [
  { lister_type_id: 'landlord', title: 'commons.landlord', withoutApp: 'store' },
  { lister_type_id: 'agency_residential', title: 'more.agency_residential', withoutApp: 'page' },
  { lister_type_id: 'agency_commercial', title: 'more.agency_commercial', withoutApp: 'page' },
  { lister_type_id: 'developer', title: 'more.developer' },
  { lister_type_id: 'serviced_apartment', title: 'more.serviced_apartment' },
  { lister_type_id: 'serviced_office', title: 'more.serviced_office' },
  { lister_type_id: 'coworking_space', title: 'more.coworking_space' },
  { lister_type_id: 'overseas', title: 'more.overseas' },
  { lister_type_id: 'advertiser', title: 'more.advertiser' },
]

const LISTER_APP = 'domiveralister://'

/** Opens what this kind of lister lists with. */
export const startListingAs = ({ lister_type_id, withoutApp }: ListerType): Promise<void> =>
  openPage(async () => {
    // Kinds without withoutApp never try the app. Once the app has opened, undefined is returned,
    // as there is nothing more to open.
    if (withoutApp && (await opensListerApp())) return undefined
    // A landlord without the app gets here, and an agency goes on to the web page below. The
    // market scheme is that of Android's store.
    if (withoutApp === 'store') return () => void openLink(`market://details?id=${AppConfig.LISTER_APP_PACKAGE_ID}`)
    return () => NavigationHelpers.navigate('WebPageViewer', { external_url: businessPage(lister_type_id) })
  })

/** By trying: a phone only tells which apps it has to those that announced their interest. */
const opensListerApp = () =>
  openURL(LISTER_APP).then(
    () => true,
    () => false,
  )

/**
 * The page gets the language along with the business type, so that it needn't ask for either.
 */
const businessPage = (business_type_identifier: string) =>
  `${AppConfig.WEB_SITE_URL}/go/build-your-business-page?${toQueryString({
    business_type_identifier,
    locale: getDataLocale(),
    referred_from_mobile_app: true,
    utm_source: 'domivera_searcher_app',
    utm_medium: 'app',
    utm_campaign: 'build_your_business',
  })}`
