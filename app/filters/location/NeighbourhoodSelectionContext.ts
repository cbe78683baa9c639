import { createContext } from 'react'

import type { Setter } from '../../core/stores/createSharedState'
import type { Id } from '../../core/records'

type NeighbourhoodSelection = {
  selectedNeighbourhoodIds: Id[]
  setSelectedNeighbourhoodIds: Setter<Id[]>
}

/** What the neighbourhood lists below read and change; their host provides it. */
export const NeighbourhoodSelectionContext = createContext<NeighbourhoodSelection>({
  selectedNeighbourhoodIds: [],
  setSelectedNeighbourhoodIds: () => undefined,
})
