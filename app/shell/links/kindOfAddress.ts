import { webSiteHosts } from '../../common/links/productHosts'

export type AddressKind = 'web_site' | 'other_web_site' | 'app' | 'sign_in_return' | 'other'

/** Where an address that reaches the app leads: to the product's web site, another one, into the app or out of it. */
export function kindOfAddress({ protocol, hostname }: URL): AddressKind {
  if (protocol === 'http:' || protocol === 'https:') {
    return webSiteHosts().includes(hostname) ? 'web_site' : 'other_web_site'
  }
  if (protocol.startsWith('domivera')) return 'app'
  return /^(wx|fb)/.test(protocol) ? 'sign_in_return' : 'other'
}
