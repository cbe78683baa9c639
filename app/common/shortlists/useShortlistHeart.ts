/*
 * Builds the hearts for listings and projects and gives components the hooks to use them. A hook
 * reads from the shared user state whether the id is shortlisted, builds a heart from that and
 * passes it to useOptimisticHeart, whose toggle leads to the heart's show, save and restore. Show
 * edits the id lists in UserContext, save calls the web service, and restore reads the lists of
 * that kind again. For projects, a table by kind says which lists and which service calls apply.
 */
import { UserContext, useUserContext } from '../../core/stores/UserContext'
import type { Id, Listing } from '../../core/records'
import {
  ShortlistedBuildingsAuthenticationData,
  ShortlistedColivingSpaceEntriesAuthenticationData,
  ShortlistedCoworkingSpaceEntriesAuthenticationData,
  ShortlistedServicedApartmentEntriesAuthenticationData,
  ShortlistedServicedOfficeEntriesAuthenticationData,
} from '../../core/loaders/shortlists'
import { ListingShortlistApi } from './ListingShortlistApi'
import { type ProjectKind, readShortlist } from './readShortlists'
import { type Heart, useOptimisticHeart } from './useOptimisticHeart'

const texts = {
  addedText: 'flashes.listings.shortlisted',
  removedText: 'flashes.listings.unshortlisted',
} as const

/**
 * Filtering yields a new array even when nothing is taken out, so the shared lists aren't changed
 * in place. Adding goes through here first, which keeps an id from standing twice: 2 added to [10,
 * 9] gives [10, 2, 9], however often it is done.
 */
const without = (ids: Id[], id: Id) => ids.filter((each) => each !== id)
/** In text order, as the lists are kept. */
const including = (ids: Id[], id: Id) => [...without(ids, id), id].sort()

/**
 * The thing names the kind as well as the id, so that listing 4 and office 4, which is "so 4",
 * aren't taken for the same heart when calls are queued.
 */
export const listingHeart = ({ id, is_expired }: Pick<Listing, 'id' | 'is_expired'>, isFilled: boolean): Heart => ({
  ...texts,
  thing: `listing ${id}`,
  isFilled,
  show(isShortlisted) {
    const { setShortlistedListingIds, setShortlistedExpiredListingIds } = UserContext.getState()
    if (isShortlisted) {
      const setIds = is_expired ? setShortlistedExpiredListingIds : setShortlistedListingIds
      setIds((ids) => including(ids, id))
    } else {
      // Whichever holds it: a listing may have expired since it was fetched.
      setShortlistedListingIds((ids) => without(ids, id))
      setShortlistedExpiredListingIds((ids) => without(ids, id))
    }
  },
  save: (isShortlisted) => (isShortlisted ? ListingShortlistApi.shortlist(id) : ListingShortlistApi.unshortlist(id)),
  restore: readShortlist.listings,
})

interface Shortlist {
  list: ProjectList
  /** Where a project goes that has expired; offices and co-working spaces don't. */
  expiredList?: ProjectList
  store: Record<'shortlist' | 'unshortlist', (id: Id) => Promise<unknown>>
}

type ProjectList =
  | 'shortlistedServicedApartmentEntryIds'
  | 'shortlistedExpiredServicedApartmentEntryIds'
  | 'shortlistedColivingSpaceEntryIds'
  | 'shortlistedExpiredColivingSpaceEntryIds'
  | 'shortlistedCoworkingSpaceEntryIds'
  | 'shortlistedServicedOfficeEntryIds'
  | 'shortlistedBuildingIds'
  | 'shortlistedExpiredBuildingIds'

/**
 * Typed by ProjectKind, so a new kind doesn't compile until it has its entry here.
 */
const shortlists: Record<ProjectKind, Shortlist> = {
  sa: {
    list: 'shortlistedServicedApartmentEntryIds',
    expiredList: 'shortlistedExpiredServicedApartmentEntryIds',
    store: ShortlistedServicedApartmentEntriesAuthenticationData,
  },
  cls: {
    list: 'shortlistedColivingSpaceEntryIds',
    expiredList: 'shortlistedExpiredColivingSpaceEntryIds',
    store: ShortlistedColivingSpaceEntriesAuthenticationData,
  },
  cws: {
    list: 'shortlistedCoworkingSpaceEntryIds',
    store: ShortlistedCoworkingSpaceEntriesAuthenticationData,
  },
  so: {
    list: 'shortlistedServicedOfficeEntryIds',
    store: ShortlistedServicedOfficeEntriesAuthenticationData,
  },
  op: {
    list: 'shortlistedBuildingIds',
    expiredList: 'shortlistedExpiredBuildingIds',
    store: ShortlistedBuildingsAuthenticationData,
  },
}

export function isProjectShortlisted(id: Id, kind: ProjectKind, state: Record<ProjectList, Id[]>): boolean {
  const { list, expiredList } = shortlists[kind]
  // Kinds without an expired list are settled by the first check. For "op" and 4, with [7] as the
  // list and [4, 5] as the expired one, the second check finds it.
  return state[list].includes(id) || Boolean(expiredList && state[expiredList].includes(id))
}

export function projectHeart(id: Id, kind: ProjectKind, isFilled: boolean): Heart {
  const { list, expiredList, store } = shortlists[kind]
  return {
    ...texts,
    thing: `${kind} ${id}`,
    isFilled,
    show(isShortlisted) {
      // Read at the time of the call, not when the heart was built: show can run again once a save
      // has ended, and by then the lists may have been reloaded or changed by other hearts. One
      // reading serves both turns of the loop below, since each turn writes a different list.
      const state = UserContext.getState()
      if (isShortlisted) UserContext.setState({ [list]: including(state[list], id) })
      // Left as it is, a list that doesn't hold the project isn't looked up anew.
      else
        for (const held of [list, expiredList])
          if (held && state[held].includes(id)) UserContext.setState({ [held]: without(state[held], id) })
    },
    save: (isShortlisted) => (isShortlisted ? store.shortlist(id) : store.unshortlist(id)),
    restore: readShortlist[kind],
  }
}

// The hooks read a yes or no, so that one heart's tap doesn't redraw the others.

export function useListingHeart(listing: Pick<Listing, 'id' | 'is_expired'>) {
  const isFilled = useUserContext(
    ({ shortlistedListingIds, shortlistedExpiredListingIds }) =>
      shortlistedListingIds.includes(listing.id) || shortlistedExpiredListingIds.includes(listing.id),
  )
  // The heart is built anew with each render, so a tap turns round the state that was last drawn.
  return useOptimisticHeart(listingHeart(listing, isFilled))
}

export function useProjectHeart(id: Id, kind: ProjectKind) {
  const isFilled = useUserContext((state) => isProjectShortlisted(id, kind, state))
  return useOptimisticHeart(projectHeart(id, kind, isFilled))
}
