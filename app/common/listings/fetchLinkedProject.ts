/*
 * Finds the project a listing belongs to by asking the service's list for that kind with a single
 * id. A table tells, for each kind, where to ask and how to read the answer.
 */
import { AppConfig } from '../../core/config/AppConfig'
import type { Id, Listing, ServicedProject } from '../../core/records'
import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import { toQueryString } from '../../core/web/queryString'
import type { LinkedProjectKind } from './linkedProjectKind'

interface LookUp {
  path: string
  /**
   * Name of the query parameter that takes the ids.
   */
  ids: string
  /**
   * Key of the reply's data under which the projects are found.
   */
  list: string
  id: (listing: Listing) => Id | undefined
}

/**
 * Typed over all kinds, so a new kind doesn't compile until it has an entry here. Both office
 * kinds take their id from the business centre and differ in path and names.
 */
const lookUps: Record<LinkedProjectKind, LookUp> = {
  sa: {
    path: 'serviced_apartments',
    ids: 'serviced_apartment_ids',
    list: 'serviced_apartments',
    id: (listing) => listing.serviced_apartment?.id,
  },
  cls: {
    path: 'coliving_spaces',
    ids: 'coliving_space_ids',
    list: 'coliving_spaces',
    id: (listing) => listing.coliving_space?.id,
  },
  so: {
    path: 'serviced_offices',
    ids: 'serviced_office_ids',
    list: 'serviced_offices',
    id: (listing) => listing.business_center?.id,
  },
  cws: {
    path: 'coworking_spaces',
    ids: 'coworking_space_ids',
    list: 'coworking_spaces',
    id: (listing) => listing.business_center?.id,
  },
  ol: {
    path: 'overseas_properties/available_property_projects',
    ids: 'building_ids',
    list: 'available_property_projects',
    // Overseas projects are found by the listing's building.
    id: (listing) => listing.building_id,
  },
}

/** The listed project of a listing, or nothing when the service no longer lists it. */
export async function fetchLinkedProject(
  listing: Listing,
  kind: LinkedProjectKind,
): Promise<ServicedProject | undefined> {
  const { path, ids, list, id } = lookUps[kind]
  // The id goes in as an array, giving for example "serviced_apartment_ids[]=5".
  const url = `${AppConfig.DOMIVERA_API_URL}/${path}?${toQueryString({ [ids]: [id(listing)] })}`
  const reply = await ajax_with_promise<{ data?: Record<string, ServicedProject[] | undefined> }>({ url })
  // An empty or absent list gives undefined, while a failed request rejects, so callers can tell
  // the two apart.
  return reply?.data?.[list]?.[0]
}
