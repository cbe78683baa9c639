import qs from 'qs'

import type { Link } from './Link'

const textNames = ['id', 'neighbourhood_id', 'city_id', 'country_id', 'listing_id'] as const

/** A link in the app's own scheme: "domivera://residential_rental?city_id=1". Undefined where it names no action. */
export function readAppLink({ hostname, search }: URL): Link | undefined {
  if (!hostname) return undefined
  const query = qs.parse(search, { ignoreQueryPrefix: true })
  const texts = textNames.flatMap((name) => (typeof query[name] === 'string' ? [[name, query[name]]] : []))
  return {
    action: hostname,
    params: {
      ...Object.fromEntries(texts),
      is_rental: query.is_rental === 'true',
      is_commercial_listing: query.is_commercial_listing === 'true',
    },
  }
}
