/*
 * Keeps a building and a neighbourhood for each of the list and data tabs, and passes them down by
 * context.
 */
import { createContext, use, useState } from 'react'

import type { Building, Neighbourhood } from '../../core/records'

type Place = { building?: Building; neighbourhood?: Neighbourhood }

/** The places that two tabs are narrowed to, each on its own. */
export function useChosenPlaces({ building, neighbourhood }: Place = {}) {
  // The route's place fills both pairs on the first render only; later parameters do not move
  // them. A missing place becomes null, which stands for the whole market.
  const [selectedListPageBuilding, setSelectedListPageBuilding] = useState(building ?? null)
  const [selectedListPageNeighbourhood, setSelectedListPageNeighbourhood] = useState(neighbourhood ?? null)
  const [selectedDataPageBuilding, setSelectedDataPageBuilding] = useState(building ?? null)
  const [selectedDataPageNeighbourhood, setSelectedDataPageNeighbourhood] = useState(neighbourhood ?? null)
  return {
    selectedListPageBuilding,
    setSelectedListPageBuilding,
    selectedListPageNeighbourhood,
    setSelectedListPageNeighbourhood,
    selectedDataPageBuilding,
    setSelectedDataPageBuilding,
    selectedDataPageNeighbourhood,
    setSelectedDataPageNeighbourhood,
  }
}

/**
 * Null by default, so that a use outside the provider is noticed at once.
 */
export const TransactionsMainContext = createContext<ReturnType<typeof useChosenPlaces> | null>(null)

export function useTransactionsMainContext() {
  const places = use(TransactionsMainContext)
  if (!places) throw new Error('Only inside TransactionsMain')
  return places
}
