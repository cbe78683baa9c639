/*
 * Checks what the kept search holds while the onboarding answers are being sent, after success and
 * after failure. The model's create call is replaced in each test that sends, while the store is
 * the real one.
 */
import { beforeEach, expect, it, vi } from 'vitest'

import { useKeptSearch } from '../../common/criteria/keepSearch'
import { pristineFilters } from '../../core/config/pristineFilters'
import { ListingSearchModel } from '../../core/models/ListingSearchModel'
import { saveOnboardingSearch } from './saveOnboardingSearch'

vi.mock('../../common/blocks/sheets/toast', () => ({ showToast: vi.fn() }))
vi.mock('../../common/criteria/refreshSavedSearches', () => ({ refreshSavedSearches: () => Promise.resolve() }))

const create = vi.spyOn(ListingSearchModel, 'create_promise')
const city = { id: 2, name: '', name_en: '', latitude: 22, longitude: 114 }
const filter = { ...pristineFilters, bedrooms_count_min: 2 }
const kept = () => useKeptSearch.getState().filter

beforeEach(() => {
  // Calls are forgotten too, or the last test would see those of the tests before it.
  create.mockReset()
})

it('counts the answers as saved while they are sent, and after', async () => {
  create.mockResolvedValue({})
  const saving = saveOnboardingSearch({ filter, city, section: 'rr' })
  // Looked at before the await: the filter has to be in the store as soon as the call returns its
  // promise.
  expect(kept()).toBe(filter)
  await saving
  expect(kept()).toBe(filter)
  expect(create).toHaveBeenCalledWith({ city_id: 2, ...filter }, city)
})

it('offers them for saving again when that failed', async () => {
  create.mockRejectedValue(new Error())
  await saveOnboardingSearch({ filter, city, section: 'rr' })
  expect(kept()).toBe(null)
})

it('saves no search without answers', async () => {
  // Untouched filters count as no answers, so nothing may be sent.
  await saveOnboardingSearch({ filter: pristineFilters, city, section: 'rr' })
  expect(create).not.toHaveBeenCalled()
})
