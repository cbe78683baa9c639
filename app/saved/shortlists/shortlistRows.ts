/*
 * Defines the rows of a shortlist and builds them from what has been loaded. Serviced projects
 * arrive as finished rows, while overseas projects and listings are wrapped here, and then all are
 * filtered by the current ids. An entry taken off the shortlist thus disappears without loading
 * again.
 */
import type { ListingItem } from '../../common/listings/useFetchListingsData'
import type { City, Id, Neighbourhood, OverseasProject, ServicedKind, ServicedProject } from '../../core/records'

/**
 * Neighbourhood and city are required, so a project becomes an item only once both are known.
 */
export interface ServicedProjectItem {
  id: Id
  project: ServicedProject
  neighbourhood: Neighbourhood
  city: City
}

export type ServicedRow = { id: string; property_type: ServicedKind; data_item: ServicedProjectItem }

/** What a shortlist shows; ids of different kinds may be the same. */
export type ShortlistRow =
  | ServicedRow
  | { id: string; property_type: 'overseas_project'; data_item: OverseasProject }
  | { id: string; property_type: 'listings'; data_item: ListingItem }

/** The ids of one shortlist, current or expired. */
export type ShortlistIds = Partial<Record<ServicedKind, Id[]>> & { listings: Id[]; overseas_project: Id[] }

/**
 * Keeps row ids unique across kinds: listing 7 is "listings_7" and office 7 is "so_7".
 */
export const rowId = (kind: ShortlistRow['property_type'], id: Id) => `${kind}_${id}`

interface Loaded {
  serviced: ServicedRow[]
  projects: OverseasProject[]
  listings: ListingItem[]
}

/** Without what has been taken from the shortlist since it was loaded. */
export function shortlistRows({ serviced, projects, listings }: Loaded, ids: ShortlistIds): ShortlistRow[] {
  const rows: ShortlistRow[] = [
    ...serviced,
    ...projects.map((data_item) => ({
      id: rowId('overseas_project', data_item.id),
      property_type: 'overseas_project' as const,
      data_item,
    })),
    ...listings.map((data_item) => ({
      id: rowId('listings', data_item.id),
      property_type: 'listings' as const,
      data_item,
    })),
  ]
  // One set per kind, so removing listing 7 leaves office 7 alone. A kind missing from the ids
  // loses all its rows. Ids must match in type too, as a Set tells 7 from "7".
  const kept = new Map(Object.entries(ids).map(([kind, list]) => [kind, new Set(list)]))
  return rows.filter(({ property_type, data_item }) => kept.get(property_type)?.has(data_item.id))
}
