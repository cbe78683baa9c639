import type { Id, OverseasProject } from '../records'
import { ajax_with_promise } from '../web/ajax_with_promise'
import type { Reply } from '../web/Reply'
import { serviceAddress } from '../web/serviceAddress'

export const OverseasProjectModel = {
  /** Projects are known by their building; nothing when the service no longer lists one for it. */
  async find_by_building_id(building_id: Id | string): Promise<OverseasProject | undefined> {
    const url = serviceAddress(['overseas_properties', 'available_property_projects'], { building_ids: [building_id] })
    const reply = await ajax_with_promise<Reply<{ available_property_projects?: OverseasProject[] }>>({ url })
    return reply?.data?.available_property_projects?.[0]
  },
}
