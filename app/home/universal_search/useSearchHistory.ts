import type { PropertyType } from '../../common/search/findMatches'
import type { Id } from '../../core/records'
import { keyValueStore, useStored } from '../../platform/keyValueStore'

const MAX_ENTRIES = 5

export const searchHistoryKey = (type: PropertyType, cityId: Id | undefined) => `${type}_search_history_list_${cityId}`

/** The places last opened from the search, newest first. */
export function useSearchHistory(key: string) {
  const stored = useStored<unknown>(key, 'object')
  return {
    searchHistoryItems: Array.isArray(stored) ? (stored as string[]) : undefined,
    updateSearchHistory(name: string): void {
      // Read anew: the name may come after a request.
      const earlier = keyValueStore.getObject<string[]>(key) ?? []
      keyValueStore.set(key, [name, ...earlier.filter((entry) => entry !== name)].slice(0, MAX_ENTRIES))
    },
    clearSearchHistory: () => keyValueStore.set(key, []),
  }
}
