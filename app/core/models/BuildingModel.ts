/*
 * Loads buildings and the details of new developments. Each `fetch_` method sends a request and
 * returns the reply as it came; its `find` partner takes the record or list out of it and passes
 * it through `requireRecord` or `requireList` with an error name and the whole reply. Nothing is
 * kept between calls, so a repeated lookup is a repeated request.
 */
import type { Building, Id, NewPropertyDevelopment } from '../records'
import { ajax_with_promise } from '../web/ajax_with_promise'
import type { Reply } from '../web/Reply'
import { serviceAddress } from '../web/serviceAddress'
import { deviceCountry } from './deviceLocation'
import { requireList, requireRecord } from './requireMember'

export const BuildingModel = {
  async fetch_one_from_server(id: Id | string): Promise<Reply<{ building?: Building }>> {
    const query = { user_location_country: deviceCountry() }
    return ajax_with_promise({ url: serviceAddress(['buildings', id], query) })
  },

  async find(id: Id | string): Promise<Building> {
    const reply = await BuildingModel.fetch_one_from_server(id)
    return requireRecord(reply?.data?.building, 'BuildingModel.find error', { data: reply })
  },

  async fetch_all_from_server_by_ids(ids: Id[]): Promise<Reply<{ buildings?: Building[] }>> {
    // `[7, 9]` is sent as `7,9`, and the answer is asked for as one page of 1000.
    const query = { ids: ids.join(), user_location_country: deviceCountry() }
    return ajax_with_promise({ url: serviceAddress(['buildings', 'page', 1, 'per', 1000], query) })
  },

  async find_all_by_ids(ids: Id[] | null | undefined): Promise<Building[]> {
    // Null, undefined and an empty list give an empty list without a request.
    if (!Array.isArray(ids) || ids.length === 0) return []
    const reply = await BuildingModel.fetch_all_from_server_by_ids(ids)
    return requireList(reply?.data?.buildings, 'BuildingModel.find_all_by_ids error', { data: reply })
  },

  async fetch_with_new_development_data_from_server(
    id: Id | string,
  ): Promise<Reply<{ new_property_development?: NewPropertyDevelopment }>> {
    return ajax_with_promise({
      url: serviceAddress(['new_property_developments', id, 'details']),
    })
  },

  // The id goes to another address than in `find`, and without the device's country.
  async find_new_development(id: Id | string): Promise<NewPropertyDevelopment> {
    const reply = await BuildingModel.fetch_with_new_development_data_from_server(id)
    return requireRecord(reply?.data?.new_property_development, 'BuildingModel.find error', { data: reply })
  },
}
