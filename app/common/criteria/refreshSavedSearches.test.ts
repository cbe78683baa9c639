/*
 * Checks on a fake clock how a refresh merges the service's counts with those the app holds, first
 * while the calls about what was seen are under way and then after them.
 */
import { delay } from 'es-toolkit'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'

import { ListingSearchModel } from '../../core/models/ListingSearchModel'
import type { ListingSearch } from '../../core/records'
import { UserContext } from '../../core/stores/UserContext'
import { inTurn } from '../../core/web/inTurn'
import { lastSeenCalls, refreshSavedSearches } from './refreshSavedSearches'

const search = (id: number, new_listing_count: number, hour: number) =>
  ({
    id,
    new_listing_count,
    last_seen_listings_logical_posted_at: `2026-05-01T0${hour}:00:00.000Z`,
  }) as ListingSearch

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

it('counts nothing as new that was read, as long as the service is slow to learn of it', async () => {
  const known = [search(1, 18, 2), search(2, 5, 2)]
  vi.spyOn(ListingSearchModel, 'fetch_all_promise').mockResolvedValue(known)
  const refresh = async () => {
    const refreshed = refreshSavedSearches()
    await vi.advanceTimersByTimeAsync(5000)
    await refreshed
    return UserContext.getState().savedListingSearches
  }
  // Each call takes 8 seconds, so the first refresh, given 5, falls within them.
  for (const id of [1, 2]) void inTurn('savedSearches', lastSeenCalls(id), () => delay(8000))
  // Of the second search newer listings have come than those that were read.
  UserContext.setState({ savedListingSearches: [search(1, 7, 4), search(2, 0, 2)] })
  // Search 1 was read up to 4 o'clock and the service knows of 2, so the held 7 replaces 18. For
  // search 2 both say 2 o'clock, so the service's 5 stands.
  expect(await refresh()).toEqual([search(1, 7, 4), search(2, 5, 2)])

  await vi.advanceTimersByTimeAsync(5000)
  expect(await refresh()).toEqual(known)
})
