import { AppConfig } from '../config/AppConfig'
import { pathSegment } from './pathSegment'
import { toQueryString } from './queryString'

/** The web service's address for `['listings', id]` and a query; each segment is encoded, so it can't lead elsewhere. */
export function serviceAddress(path: readonly (string | number)[], query: object = {}): string {
  const address = [AppConfig.DOMIVERA_API_URL, ...path.map(pathSegment)].join('/')
  const queryString = toQueryString(query)
  return queryString ? `${address}?${queryString}` : address
}
