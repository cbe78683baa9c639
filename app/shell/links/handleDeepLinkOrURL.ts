/*
 * Takes an address from outside, decides by its kind where it leads, and opens that place. The
 * finding is handed to openLatest as a function that yields an opener or undefined, so nothing
 * navigates while pages are still loading. Links into the app and into the web site meet in
 * findTarget, which waits for the start-up and the navigation, settles the city and asks
 * findLinkTarget for the opener. Failures differ by origin: a web site link falls back on its web
 * page, others end in a message.
 */
import { delay } from 'es-toolkit'

import { tellFailure } from '../../common/feedback/tellFailure'
import type { CityContext } from '../../core/stores/CityContext'
import type { UserContext } from '../../core/stores/UserContext'
import { isLanguageSelected } from '../../core/i18n'
import type { LinkLanguage } from '../../core/links/DeepLinkHelper'
import { CityModel } from '../../core/models/CityModel'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { InterfaceLocale } from '../../core/records'
import { AppInitializers } from '../../core/start/AppInitializers'
import { withoutSecrets } from '../../core/web/withoutSecrets'
import { leaveBreadcrumb } from '../../platform/crashReporter'
import { openURL } from '../../platform/links'
import { findLinkTarget } from './findLinkTarget'
import { kindOfAddress } from './kindOfAddress'
import type { Link } from './Link'
import type { LinkSetters } from './LinkTarget'
import { openLatest } from './openLatest'
import { readAppLink } from './readAppLink'
import { readWebSitePath } from './readWebSitePath'

export interface LinkArguments extends LinkSetters {
  url: string
  handleLocalizationChange: (locale: InterfaceLocale) => void
  setCurrentCity: ReturnType<typeof CityContext.getState>['setCurrentCity']
  setIsLoadingRedirect: ReturnType<typeof UserContext.getState>['setIsLoadingRedirect']
}

const locales: Record<LinkLanguage, InterfaceLocale> = { en: 'en', 'zh-tw': 'zh-TW', 'zh-cn': 'zh-CN' }

/** Follows an address that reaches the app from outside. Never rejects. */
export async function handleDeepLinkOrURL(args: LinkArguments): Promise<void> {
  // A failure becomes an opener too, so the message is shown in the page's turn and the promise
  // doesn't reject.
  const isLatest = await openLatest(() => findPage(args).catch((error) => () => tellFailure(error)))
  // A link overtaken by a newer one must leave the flag alone, as the newer one may still be
  // loading.
  if (isLatest) args.setIsLoadingRedirect(false)
}

async function findPage(args: LinkArguments): Promise<(() => void) | undefined> {
  const { url } = args
  // The URL constructor would throw on such text.
  if (!URL.canParse(url)) return undefined
  const address = new URL(url)
  switch (kindOfAddress(address)) {
    case 'web_site':
      return findPageOfWebSite(address, args).catch(() => webPage(url))
    case 'other_web_site':
      return webPage(url)
    case 'app': {
      const link = readAppLink(address)
      return link && findTarget(link, args)
    }
    case 'other':
      // Asking first whether the phone can would be refused for schemes that the app doesn't list.
      return () => void openURL(url).catch(() => {})
    default:
      return undefined
  }
}

const webPage = (external_url: string) => () => NavigationHelpers.navigate('WebPageViewer', { external_url })

async function findPageOfWebSite({ pathname }: URL, args: LinkArguments) {
  leaveBreadcrumb('deep_link', String(withoutSecrets(`Processing deep link: ${args.url} with path: ${pathname}`)))
  const { language, link } = readWebSitePath(pathname)
  // Until a language is chosen, the link decides it. The state is reset before the language
  // changes, and the initializers then run again.
  if (!isLanguageSelected()) {
    AppInitializers.reset_state()
    args.handleLocalizationChange(locales[language])
    // Not awaited, so a rejection is silenced here; findTarget awaits the initializers itself and
    // passes a failure on.
    AppInitializers.run_initializers_promise().catch(() => {})
  }
  return link ? findTarget(link, args) : webPage(args.url)
}

async function findTarget(link: Link, args: LinkArguments) {
  const { action, params } = link
  await AppInitializers.run_initializers_promise()
  // The home screen, which a link from outside brings to the front first, takes all criteria back when it shows.
  await NavigationHelpers.whenReady()
  await delay(0)

  // An unknown city counts as none, so the link still opens in the user's own city.
  const namedCity = params.city_id ? await CityModel.find(params.city_id.toLowerCase()).catch(() => null) : null
  const city = namedCity ?? CityModel.current
  // A city abroad can be looked at but not lived in: the app has no sections for it.
  if (city && action !== 'overseas_properties') args.setCurrentCity((current) => current ?? city)
  // The order of the spreads matters: what the link says overrides args, and the values worked out
  // here come last.
  return findLinkTarget({ ...args, ...params, action, hasCity: city !== null, namedCity })
}
