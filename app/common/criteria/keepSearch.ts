import { create } from 'zustand'

import { t } from '../../core/i18n'
import { ListingSearchModel } from '../../core/models/ListingSearchModel'
import type { City, ListingSearchFilter, SearchSectionCode } from '../../core/records'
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

/** Makes it one of the user's saved searches, and says so. Rejects when the service hasn't taken it. */
export async function keepSearch({ filter, city, section }: SearchToKeep, event: string): Promise<void> {
  const search = { city_id: city.id, ...filter }
  await ListingSearchModel.create_promise(search, city)
  useKeptSearch.setState({ filter })
  showToast(t('functional_popups.search_saved.title'), { kind: 'success' })
  AnalyticsInstance.logEvent(`${section}_${event}`)
  await refreshSavedSearches().catch(() => {})
}
