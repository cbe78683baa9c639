import { useState } from 'react'

import { useLoader } from '../../common/loading/useLoader'
import { useCityContext } from '../../core/contexts/CityContext'
import { findMatches, type Matches } from './findMatches'
import type { PropertyType } from './PropertyType'

const NONE: Matches = { neighbourhoods: [], buildings: [] }

/** What the latest text finds in the current city. */
export function useMatches(query: string, type: PropertyType) {
  const cityId = useCityContext((state) => state.currentCity?.id)
  const isBlank = query.trim() === ''
  const { data, isLoading, hasFailed, retry } = useLoader([query, type, cityId], async () =>
    isBlank ? NONE : findMatches(query, type, cityId),
  )

  // The former matches stay until the next ones are there, so that the list doesn't blink with every letter.
  const [former, setFormer] = useState(NONE)
  if (data && data !== former) setFormer(data)

  const { neighbourhoods, buildings } = isBlank || hasFailed ? NONE : (data ?? former)
  return {
    neighbourhoods,
    buildings,
    isSearching: isLoading && !isBlank,
    hasFailed,
    hasMatches: neighbourhoods.length + buildings.length > 0,
    retry,
  }
}
