import { AppConfig } from '../../core/config/AppConfig'
import { getDataLocale } from '../../core/i18n'

/** The mark by which the web site leaves out what the app shows itself. */
export const markedAsFromApp = (address: string): string =>
  `${address}${address.includes('?') ? '&' : '?'}referred_from_mobile_app=true`

/** A page of the product's web site in the user's language: "/terms", "/privacy". */
export const webSitePage = (path: `/${string}`): string =>
  markedAsFromApp(`${AppConfig.WEB_SITE_URL}/${getDataLocale().toLowerCase()}${path}`)
