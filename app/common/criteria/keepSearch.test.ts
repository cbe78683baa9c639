/*
 * Runs keepSearch with the model's calls mocked but the real stores, and checks what the app takes
 * for saved afterwards. Each case starts without user data, and with a service that lists two
 * searches.
 */
import { beforeEach, expect, it, vi } from 'vitest'

import { AppConfig } from '../../core/config/AppConfig'
import { ListingSearchModel } from '../../core/models/ListingSearchModel'
import type { City, ListingSearch } from '../../core/records'
import { emptyUserData, UserContext } from '../../core/stores/UserContext'
import { keepSearch, useKeptSearch } from './keepSearch'

vi.mock('../blocks/sheets/toast', () => ({ showToast: vi.fn() }))

const listed = (id: number) => ({ id, city_id: 1, created_at: '' }) as ListingSearch
const searchToKeep = { filter: AppConfig.pristineFilters, city: { id: 1 } as City, section: 'rr' as const }
const create = vi.spyOn(ListingSearchModel, 'create_promise')

beforeEach(() => {
  emptyUserData()
  vi.spyOn(ListingSearchModel, 'fetch_all_promise').mockResolvedValue([listed(1), listed(2)])
})

it('holds a search for saved until one is deleted', async () => {
  create.mockResolvedValue(null)
  await keepSearch(searchToKeep, 'saved')
  expect(useKeptSearch.getState().filter).toBe(searchToKeep.filter)
  // One search where the refresh had left two: the kept filter is cleared only when the list gets
  // shorter.
  UserContext.setState({ savedListingSearches: [listed(1)] })
  expect(useKeptSearch.getState().filter).toBeNull()
})

it('finds out what is saved when the service has refused a search', async () => {
  create.mockRejectedValue(new Error('There already'))
  await expect(keepSearch(searchToKeep, 'saved')).rejects.toThrow()
  // After a refusal keepSearch rejects without waiting for its refresh, so the list may fill a
  // little later.
  await vi.waitFor(() => expect(UserContext.getState().savedListingSearches).toHaveLength(2))
})
