/*
 * Loads the school catchment areas of one city and unwraps them from the city record in the reply.
 */
import type { City, Id, SchoolCatchmentArea } from '../records'
import { ajax_with_promise } from '../web/ajax_with_promise'
import type { Reply } from '../web/Reply'
import { serviceAddress } from '../web/serviceAddress'
import { requireList } from './requireMember'

export const CitySchoolCatchmentAreaModel = {
  async fetch_all_from_server(cityId: Id): Promise<Reply<{ city?: Partial<City> }>> {
    return ajax_with_promise({ url: serviceAddress(['cities', cityId, 'schools', 'boundaries']) })
  },

  // Keeps nothing despite its name: each call sends a request. The areas come in the order of the
  // reply; `CityModel` sorts them.
  async fetch_and_cache_all(cityId: Id): Promise<SchoolCatchmentArea[]> {
    const reply = await CitySchoolCatchmentAreaModel.fetch_all_from_server(cityId)
    return requireList(
      reply?.data?.city?.city_school_catchment_areas,
      `CitySchoolCatchmentAreaModel.fetch_and_cache_all error [city_id: ${cityId}]`,
    )
  },
}
