import { AppConfig } from '../../core/config/AppConfig'

/** The web site's hosts in every market. */
export const webSiteHosts = (): string[] => [AppConfig.DOMIVERA_HOST, ...Object.values(AppConfig.DOMIVERA_MARKET_HOSTS)]

/** The host of a page that isn't the product's own, to be named wherever such a page is shown under the app's name. */
export function foreignHost(address: string): string | undefined {
  if (!URL.canParse(address)) return undefined
  const { hostname } = new URL(address)
  const own = [...webSiteHosts(), AppConfig.DOMIVERA_CONTENT_HOST, new URL(AppConfig.WEB_SITE_URL).hostname]
  return hostname && !own.includes(hostname) ? hostname : undefined
}
