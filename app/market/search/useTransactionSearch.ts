import { useEffect, useRef, useState } from 'react'
import type { TextInput } from 'react-native'

import { useLatestRequest } from '../../common/loading/useLatestRequest'
import type { Building, Neighbourhood } from '../../core/records'

type Choice = {
  selectedBuilding: Building | null
  setSelectedBuilding: (building: Building | null) => void
  selectedNeighbourhood: Neighbourhood | null
  setSelectedNeighbourhood: (neighbourhood: Neighbourhood | null) => void
  /** Leaving the tab ends the search, and keeps what was chosen. */
  active: boolean
}

/** The search of one tab for the place that it is narrowed to; for `TransactionSearchBar` and `SearchViewMenu`. */
export function useTransactionSearch({
  selectedBuilding,
  setSelectedBuilding,
  selectedNeighbourhood,
  setSelectedNeighbourhood,
  active,
}: Choice) {
  const [transactionSearchQuery, setTransactionSearchQuery] = useState('')
  const [isSearching, setIsSearching] = useState(false)
  const searchBarComponent = useRef<TextInput>(null)
  const latest = useLatestRequest()
  const chosen = selectedNeighbourhood ?? selectedBuilding

  const end = (text: string) => {
    // What the user did last counts, not a place that is still being looked up.
    latest.cancel()
    // First, as the field on losing the focus takes back the name of the place chosen before.
    searchBarComponent.current?.blur()
    setIsSearching(false)
    setTransactionSearchQuery(text)
  }
  const choose = (building: Building | null, neighbourhood: Neighbourhood | null) => {
    end((neighbourhood ?? building)?.name ?? '')
    setSelectedBuilding(building)
    setSelectedNeighbourhood(neighbourhood)
  }

  const [wasActive, setWasActive] = useState(active)
  if (active !== wasActive) {
    setWasActive(active)
    setIsSearching(false)
    setTransactionSearchQuery('')
  }
  useEffect(() => {
    if (active) return
    latest.cancel()
    searchBarComponent.current?.blur()
  }, [active, latest])

  return {
    searchBarComponent,
    transactionSearchQuery,
    isSearching,
    hasChoice: chosen !== null,
    type(text: string) {
      latest.cancel()
      setIsSearching(true)
      setTransactionSearchQuery(text)
    },
    focus: () => setIsSearching(true),
    blur() {
      if (transactionSearchQuery.trim()) return
      setIsSearching(false)
      setTransactionSearchQuery(chosen?.name ?? '')
    },
    /** Back to what was shown before the search. */
    giveUp: () => end(chosen?.name ?? ''),
    reset: () => choose(null, null),
    chooseNeighbourhood: async (lookUp: Promise<Neighbourhood>) => choose(null, await latest(lookUp)),
    chooseBuilding: async (lookUp: Promise<Building>) => choose(await latest(lookUp), null),
  }
}

export type TransactionSearch = ReturnType<typeof useTransactionSearch>
