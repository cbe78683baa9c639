/*
 * Reads the public transport routes of one city from the service. One method returns the reply as
 * it came; the other builds on it, unwraps the list and throws a schema error unless an array is
 * there. An empty array passes.
 */
import type { Id, PublicTransportRoute } from '../records'
import { ajax_with_promise } from '../web/ajax_with_promise'
import type { Reply } from '../web/Reply'
import { serviceAddress } from '../web/serviceAddress'
import { requireList } from './requireMember'

export const PublicTransportRouteModel = {
  async fetch_all_from_server(cityId: Id): Promise<Reply<{ public_transport_routes?: PublicTransportRoute[] }>> {
    const query = { city_id: cityId }
    return ajax_with_promise({ url: serviceAddress(['public_transport', 'routes'], query) })
  },

  async fetch_and_cache_all(cityId: Id): Promise<PublicTransportRoute[]> {
    const reply = await PublicTransportRouteModel.fetch_all_from_server(cityId)
    return requireList(
      reply?.data?.public_transport_routes,
      `PublicTransportRouteModel.fetch_and_cache_all error [city_id: ${cityId}]`,
    )
  },
}
