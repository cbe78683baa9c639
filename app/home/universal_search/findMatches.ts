import type { Id } from '../../core/records'
import { AppInitializers } from '../../core/start/AppInitializers'
import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import type { Reply } from '../../core/web/Reply'
import { serviceAddress } from '../../core/web/serviceAddress'
import type { PropertyType } from './PropertyType'

export interface NeighbourhoodMatch {
  id: Id
  name: string
}

export interface BuildingMatch {
  id: Id
  name: string
  address?: string | null
  is_new_development?: boolean
}

export interface Matches {
  neighbourhoods: NeighbourhoodMatch[]
  buildings: BuildingMatch[]
}

const PAGE_SIZE = 20

const search = <Data>(kind: keyof Matches, query: object): Promise<Reply<Data>> =>
  ajax_with_promise({ url: serviceAddress(['searches', kind, 'page', 1, 'per', PAGE_SIZE], query) })

/** Fails only where a request has and the other found nothing: "no matches" would then be a guess. */
export async function findMatches(query: string, type: PropertyType, city_id: Id | undefined): Promise<Matches> {
  await AppInitializers.run_initializers_promise()
  const [places, homes] = await Promise.allSettled([
    search<Partial<Matches>>('neighbourhoods', { city_id, query }),
    search<Partial<Matches>>('buildings', { city_id, query, page_property_type: type }),
  ])
  const neighbourhoods = (places.status === 'fulfilled' && places.value?.data?.neighbourhoods) || []
  const buildings = (homes.status === 'fulfilled' && homes.value?.data?.buildings) || []
  const failure = [places, homes].find(({ status }) => status === 'rejected')
  if (failure?.status === 'rejected' && !neighbourhoods.length && !buildings.length) throw failure.reason
  return { neighbourhoods, buildings }
}
