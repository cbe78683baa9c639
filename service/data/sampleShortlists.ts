/*
 * Takes ids for a shortlist out of a sample world, where homes must be unpaused, in Hong Kong and
 * outside any project, and leaves out whatever the world lacks.
 */
import type { ShortlistKind } from '../accounts'
import { HONG_KONG } from './geography'
import type { World } from './world'

/** What the sample user has shortlisted: some homes, one of them gone, and a project of either kind. */
export function sampleShortlists({ listings, projects, overseasProjects }: World): Record<ShortlistKind, number[]> {
  const homes = listings.filter(
    ({ building, project, record }) =>
      building.cityId === HONG_KONG && !project && !record.is_commercial_listing && !record.is_paused,
  )
  const current = homes.filter(({ record }) => !record.is_expired)
  const expired = homes.findLast(({ record }) => record.is_expired)
  // Fixed shares spread the choice over the list: of 200 homes, those at 70, 100, 130 and 160. An
  // empty list gives undefined, which the flatMap below drops.
  const chosen = [0.35, 0.5, 0.65, 0.8].map((share) => current[Math.floor(current.length * share)])
  const apartment = projects.findLast(
    ({ type, building }) => type === 'serviced_apartment' && building.cityId === HONG_KONG,
  )
  const abroad = overseasProjects.at(-1)
  return {
    listings: [...chosen, expired].flatMap((listing) => listing?.record.id ?? []),
    projects: apartment ? [apartment.id] : [],
    buildings: abroad ? [abroad.building.id] : [],
  }
}
