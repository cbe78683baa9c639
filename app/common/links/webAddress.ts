import { outsideLink } from './openLink'
import { securedAddress } from './productHosts'

/** The address if it is one of a page or file on the web, else null: files and scripts never load in the app. */
export function webAddress(address: string | null | undefined): string | null {
  const url = outsideLink(address)
  return url && /^https?:/i.test(url) ? securedAddress(url) : null
}
