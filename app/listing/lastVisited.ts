import { useEffect } from 'react'

import { UserContext } from '../core/stores/UserContext'
import type { Id } from '../core/records'

const KEPT = 5

/** In order of first visit; a new one pushes out the oldest. */
export const withVisited = (ids: readonly Id[] | null, id: Id): Id[] =>
  (ids?.includes(id) ? [...ids] : [...(ids ?? []), id]).slice(-KEPT)

/** Notes the places of an opened listing, from which the followings suggest some. */
export function useLastVisited(neighbourhoodId: Id, buildingId: Id): void {
  // Not again when the lists change: pages that lie on one another would push out each other's places for ever.
  useEffect(() => {
    const { setLastVisitedNeighbourhoodIds, setLastVisitedBuildingIds } = UserContext.getState()
    setLastVisitedNeighbourhoodIds((ids) => withVisited(ids, neighbourhoodId))
    setLastVisitedBuildingIds((ids) => withVisited(ids, buildingId))
  }, [neighbourhoodId, buildingId])
}
