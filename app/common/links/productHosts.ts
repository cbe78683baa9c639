import { AppConfig } from '../../core/config/AppConfig'

/** The web site's hosts in every market. */
export const webSiteHosts = (): string[] => [AppConfig.DOMIVERA_HOST, ...Object.values(AppConfig.DOMIVERA_MARKET_HOSTS)]

/** The address as the product's own hosts take it: they refuse plain http, which old posts still name. */
export function securedAddress(address: string): string {
  if (!/^http:/i.test(address) || !URL.canParse(address)) return address
  const { DOMIVERA_API_URL: service, DOMIVERA_CONTENT_HOST } = AppConfig
  const own = [...webSiteHosts(), DOMIVERA_CONTENT_HOST]
  if (service.startsWith('https:')) own.push(new URL(service).hostname)
  return own.includes(new URL(address).hostname) ? `https${address.slice(4)}` : address
}

/** The host of a page that isn't the product's own, to be named wherever such a page is shown under the app's name. */
export function foreignHost(address: string): string | undefined {
  if (!URL.canParse(address)) return undefined
  const { hostname } = new URL(address)
  const own = [...webSiteHosts(), AppConfig.DOMIVERA_CONTENT_HOST, new URL(AppConfig.WEB_SITE_URL).hostname]
  return hostname && !own.includes(hostname) ? hostname : undefined
}
