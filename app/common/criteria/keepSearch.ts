import { create } from 'zustand'

import { t } from '../../core/i18n'
import { ListingSearchModel } from '../../core/models/ListingSearchModel'
import { UserContext } from '../../core/stores/UserContext'
import type { City, ListingSearchFilter, SearchSectionCode } from '../../core/records'
import { inTurn } from '../../core/web/inTurn'
import { AnalyticsInstance } from '../../platform/analytics'
import { showToast } from '../blocks/sheets/toast'
import { refreshSavedSearches } from './refreshSavedSearches'

/** A search as it stood when the user asked to save it. */
export interface SearchToKeep {
  filter: ListingSearchFilter
  city: City
  section: SearchSectionCode
}

/** The record that was saved last, by whichever screen, so that nobody is asked to save it again. */
export const useKeptSearch = create<{ filter: ListingSearchFilter | null }>()(() => ({ filter: null }))

// Of a search that was deleted, and by the next user, it may be saved again.
UserContext.subscribe(({ savedListingSearches: searches }, { savedListingSearches: before }) => {
  if ((searches?.length ?? 0) < (before?.length ?? 0)) useKeptSearch.setState({ filter: null })
})

/** Makes it one of the user's saved searches, and says so. Rejects when the service hasn't taken it. */
export async function keepSearch({ filter, city, section }: SearchToKeep, event: string): Promise<void> {
  const search = { city_id: city.id, ...filter }
  try {
    await inTurn('savedSearches', 'creation', () => ListingSearchModel.create_promise(search, city))
  } catch (error) {
    // It may be there all the same, from another phone or after a lost reply, and is then no longer offered.
    void refreshSavedSearches().catch(() => {})
    throw error
  }
  useKeptSearch.setState({ filter })
  showToast(t('functional_popups.search_saved.title'), { kind: 'success' })
  AnalyticsInstance.logEvent(`${section}_${event}`)
  await refreshSavedSearches().catch(() => {})
}
