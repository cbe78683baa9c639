/*
 * Gathers the shortlist ids held in the user store into one object keyed by kind, once for the
 * current and once for the expired shortlist. That object is new on each render, so anything that
 * watches for changes should compare the lists inside it.
 */
import { useUserContext } from '../../core/stores/UserContext'
import type { ShortlistIds } from './shortlistRows'

export const useShortlistIds = (): ShortlistIds => ({
  sa: useUserContext((user) => user.shortlistedServicedApartmentEntryIds),
  cls: useUserContext((user) => user.shortlistedColivingSpaceEntryIds),
  so: useUserContext((user) => user.shortlistedServicedOfficeEntryIds),
  cws: useUserContext((user) => user.shortlistedCoworkingSpaceEntryIds),
  overseas_project: useUserContext((user) => user.shortlistedBuildingIds),
  listings: useUserContext((user) => user.shortlistedListingIds),
})

/** Offices and co-working spaces don't expire. */
export const useExpiredIds = (): ShortlistIds => ({
  sa: useUserContext((user) => user.shortlistedExpiredServicedApartmentEntryIds),
  cls: useUserContext((user) => user.shortlistedExpiredColivingSpaceEntryIds),
  overseas_project: useUserContext((user) => user.shortlistedExpiredBuildingIds),
  listings: useUserContext((user) => user.shortlistedExpiredListingIds),
})

/**
 * Kinds that are left out add nothing: 2 listings and 1 overseas project give 3. Each kind present
 * must hold a list, since its length is read.
 */
export const countIds = (ids: ShortlistIds) => Object.values(ids).reduce((sum, list) => sum + list.length, 0)
