import { servicedProjectModels } from '../../core/models/servicedProjectModels'
import type { Listing, ServicedKind, ServicedProject } from '../../core/records'

/** The listed project of a listing, or nothing when the service no longer lists it. */
export function fetchLinkedProject(listing: Listing, kind: ServicedKind): Promise<ServicedProject | undefined> {
  const { serviced_apartment, coliving_space, business_center } = listing
  const linked = { sa: serviced_apartment, cls: coliving_space, so: business_center, cws: business_center }
  return servicedProjectModels[kind].find_listed(linked[kind]?.id)
}
