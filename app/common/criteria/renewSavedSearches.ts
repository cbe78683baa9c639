import { create } from 'zustand'

import { loadAgainWhenConnected } from '../../core/start/loadAgainWhenConnected'
import { refreshSavedSearches } from './refreshSavedSearches'

// Back from a rest, the phone is often not connected yet.
const load = loadAgainWhenConnected(refreshSavedSearches)

/** How many renewals are under way. */
export const useRenewals = create<{ count: number }>()(() => ({ count: 0 }))
const add = (change: number) => useRenewals.setState(({ count }) => ({ count: count + change }))

/** Counts the new listings of the saved searches anew, of the app's own accord: a failure isn't told. */
export async function renewSavedSearches(): Promise<void> {
  add(1)
  await load().catch(() => {})
  add(-1)
}
