import { useState } from 'react'

import { useCityContext } from '../../core/stores/CityContext'
import { useLoader } from '../loading/useLoader'
import { findMatches, type Matches, type PropertyType } from './findMatches'

const NONE: Matches = { neighbourhoods: [], buildings: [] }

/** What the latest text finds in the current city. */
export function useMatches(query: string, type?: PropertyType) {
  const cityId = useCityContext((state) => state.currentCity?.id)
  const isBlank = query.trim() === ''
  const { data, isLoading, hasFailed, retry } = useLoader([query, type, cityId], async () =>
    isBlank ? NONE : findMatches(query, cityId, type),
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
