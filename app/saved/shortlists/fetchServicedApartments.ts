/*
 * Loads serviced projects and joins each with its neighbourhood and city. For one kind, the
 * projects are fetched first, then the neighbourhoods they name, then the cities of those.
 * fetchServicedRows does this for several kinds at once and tags the results as shortlist rows,
 * whose ids include the kind.
 */
import { isNotNil, uniq } from 'es-toolkit'

import { CityModel } from '../../core/models/CityModel'
import { NeighbourhoodModel } from '../../core/models/NeighbourhoodModel'
import { requireList } from '../../core/models/requireMember'
import { servicedProjectModels } from '../../core/models/servicedProjectModels'
import type { Id, ServicedKind } from '../../core/records'
import { AppInitializers } from '../../core/start/AppInitializers'
import { rowId, type ServicedProjectItem, type ServicedRow } from './shortlistRows'

/** The projects with their places; one whose place the service doesn't know is left out. */
export async function fetchServicedApartments(params: object, kind: ServicedKind): Promise<ServicedProjectItem[]> {
  const projects = requireList(
    await servicedProjectModels[kind].fetch_all_from_server(params),
    'fetchServicedApartments error',
  )
  // A project without a building or neighbourhood adds no id here, and drops out in the join
  // below.
  const neighbourhoodIds = projects.map(({ building }) => building?.neighbourhood?.id).filter(isNotNil)
  const neighbourhoods = await NeighbourhoodModel.find_all_by_ids(uniq(neighbourhoodIds))
  const cities = await CityModel.find_all_by_ids(neighbourhoods.map(({ city_id }) => city_id))
  return projects.flatMap((project) => {
    const neighbourhood = neighbourhoods.find(({ id }) => id === project.building?.neighbourhood?.id)
    const city = neighbourhood && cities.find(({ id }) => id === neighbourhood.city_id)
    // Without a neighbourhood the city is undefined as well, so this one check covers both.
    return city ? [{ id: project.id, project, neighbourhood, city }] : []
  })
}

const idsParameters = {
  sa: 'serviced_apartment_ids',
  cls: 'coliving_space_ids',
  so: 'serviced_office_ids',
  cws: 'coworking_space_ids',
}

/**
 * Also the order of the rows: results keep the order of the requests, whichever finishes first.
 */
const KINDS: ServicedKind[] = ['sa', 'cls', 'so', 'cws']

/** Kind by kind; one that fails is missing, and only when nothing arrives has the whole failed. */
export async function fetchServicedRows(idsByKind: Partial<Record<ServicedKind, Id[]>>): Promise<ServicedRow[]> {
  // A kind without ids is never requested, so it counts neither as arrived nor as failed.
  const asked = KINDS.filter((kind) => idsByKind[kind]?.length)
  if (asked.length === 0) return []
  await AppInitializers.run_initializers_promise()
  // Promise.all would reject at the first failure and lose the kinds that did arrive.
  const outcomes = await Promise.allSettled(
    asked.map(async (kind) => {
      const items = await fetchServicedApartments({ [idsParameters[kind]]: idsByKind[kind] }, kind)
      return items.map((data_item) => ({ id: rowId(kind, data_item.id), property_type: kind, data_item }))
    }),
  )
  const arrived = outcomes.filter((outcome) => outcome.status === 'fulfilled')
  // If sa fails and so arrives, the so rows are returned and the caller isn't told about sa; if
  // both fail, this throws.
  if (arrived.length === 0) throw new Error('fetchServicedRows error')
  return arrived.flatMap(({ value }) => value)
}
