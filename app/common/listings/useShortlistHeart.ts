/*
 * Builds the hearts that put listings and serviced projects on the user's shortlists or take them
 * off. A heart changes the list in UserContext through show, tells the service through save, and
 * replaces the list with the service's ids through restore; the order of these calls is up to
 * useOptimisticHeart. The hooks derive isFilled from the same lists, so a change made by show
 * comes back as the heart's new state.
 */
import { UserContext, useUserContext } from '../../core/contexts/UserContext'
import type { Id, Listing, ServicedKind } from '../../core/records'
import {
  ShortlistedColivingSpaceEntriesAuthenticationData,
  ShortlistedCoworkingSpaceEntriesAuthenticationData,
  ShortlistedListingsController,
  ShortlistedServicedApartmentEntriesAuthenticationData,
  ShortlistedServicedOfficeEntriesAuthenticationData,
} from '../../core/stores/shortlists'
import { type Heart, useOptimisticHeart } from '../hearts/useOptimisticHeart'
import { ListingShortlistApi } from './ListingShortlistApi'

const texts = {
  addedText: 'flashes.listings.shortlisted',
  removedText: 'flashes.listings.unshortlisted',
} as const

/**
 * Builds a new array, so the list held in the state isn't changed in place.
 */
const without = (ids: Id[], id: Id) => ids.filter((each) => each !== id)
/** In text order, as the lists are kept. */
const including = (ids: Id[], id: Id) => [...without(ids, id), id].sort()

export const listingHeart = ({ id, is_expired }: Pick<Listing, 'id' | 'is_expired'>, isFilled: boolean): Heart => ({
  ...texts,
  thing: `listing ${id}`,
  isFilled,
  show(isShortlisted) {
    const { setShortlistedListingIds, setShortlistedExpiredListingIds } = UserContext.getState()
    if (isShortlisted) {
      const setIds = is_expired ? setShortlistedExpiredListingIds : setShortlistedListingIds
      // The updater works on the list it is handed rather than on a copy read earlier, so quick
      // taps on different listings don't undo each other.
      setIds((ids) => including(ids, id))
    } else {
      // Whichever holds it: a listing may have expired since it was fetched.
      setShortlistedListingIds((ids) => without(ids, id))
      setShortlistedExpiredListingIds((ids) => without(ids, id))
    }
  },
  save: (isShortlisted) => (isShortlisted ? ListingShortlistApi.shortlist(id) : ListingShortlistApi.unshortlist(id)),
  async restore() {
    // Both lists come in one reply and are replaced together, so a listing that has expired in the
    // meantime moves from one to the other.
    const { listing_ids, expired_listing_ids } = await ShortlistedListingsController.fetch_all_ids_from_server_promise()
    UserContext.setState({ shortlistedListingIds: listing_ids, shortlistedExpiredListingIds: expired_listing_ids })
  },
})

interface Shortlist {
  list:
    | 'shortlistedServicedApartmentEntryIds'
    | 'shortlistedColivingSpaceEntryIds'
    | 'shortlistedCoworkingSpaceEntryIds'
    | 'shortlistedServicedOfficeEntryIds'
  store: Record<'shortlist' | 'unshortlist', (id: Id) => Promise<unknown>>
  /**
   * Hides that the replies differ: the ids of apartments and co-living spaces come wrapped in an
   * object, those of the other two kinds come plain.
   */
  readBack: () => Promise<Id[]>
}

const shortlists: Record<ServicedKind, Shortlist> = {
  sa: {
    list: 'shortlistedServicedApartmentEntryIds',
    store: ShortlistedServicedApartmentEntriesAuthenticationData,
    readBack: async () =>
      (await ShortlistedServicedApartmentEntriesAuthenticationData.refresh_all_ids_promise()).serviced_apartment_ids,
  },
  cls: {
    list: 'shortlistedColivingSpaceEntryIds',
    store: ShortlistedColivingSpaceEntriesAuthenticationData,
    readBack: async () =>
      (await ShortlistedColivingSpaceEntriesAuthenticationData.refresh_all_ids_promise()).coliving_space_ids,
  },
  cws: {
    list: 'shortlistedCoworkingSpaceEntryIds',
    store: ShortlistedCoworkingSpaceEntriesAuthenticationData,
    readBack: () => ShortlistedCoworkingSpaceEntriesAuthenticationData.refresh_all_ids_promise(),
  },
  so: {
    list: 'shortlistedServicedOfficeEntryIds',
    store: ShortlistedServicedOfficeEntriesAuthenticationData,
    readBack: () => ShortlistedServicedOfficeEntriesAuthenticationData.refresh_all_ids_promise(),
  },
}

/**
 * The kind picks the list, the store and the read-back, and is part of `thing`, so apartment 4 and
 * office 4 stay apart.
 */
export function servicedProjectHeart(id: Id, kind: ServicedKind, isFilled: boolean): Heart {
  const { list, store, readBack } = shortlists[kind]
  const setIds = (ids: Id[]) => UserContext.setState({ [list]: ids })
  return {
    ...texts,
    thing: `${kind} ${id}`,
    isFilled,
    // The list is read when show runs, not when the heart was built, so changes made in between
    // are kept.
    show: (isShortlisted) => setIds((isShortlisted ? including : without)(UserContext.getState()[list], id)),
    save: (isShortlisted) => (isShortlisted ? store.shortlist(id) : store.unshortlist(id)),
    restore: async () => setIds(await readBack()),
  }
}

// The hooks read a yes or no, so that one heart's tap doesn't redraw the others.

export function useListingHeart(listing: Pick<Listing, 'id' | 'is_expired'>) {
  // Looks in both lists whatever is_expired says, since the record may be older than the list that
  // holds the id.
  const isFilled = useUserContext(
    ({ shortlistedListingIds, shortlistedExpiredListingIds }) =>
      shortlistedListingIds.includes(listing.id) || shortlistedExpiredListingIds.includes(listing.id),
  )
  return useOptimisticHeart(listingHeart(listing, isFilled))
}

export function useServicedProjectHeart(id: Id, kind: ServicedKind) {
  const isFilled = useUserContext((state) => state[shortlists[kind].list].includes(id))
  return useOptimisticHeart(servicedProjectHeart(id, kind, isFilled))
}
