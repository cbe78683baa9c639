import { AppConfig } from '../../core/config/AppConfig'
import { getDataLocale } from '../../core/i18n'

/** A page of the web site as it is sent to others: "/listings/7". */
export const sharedPage = (path: `/${string}`): string =>
  `https://${AppConfig.DOMIVERA_HOST}/${getDataLocale().toLowerCase()}${path}`
