/*
 * Reads the saved searches of the signed-in user and sends changes to them. All addresses are
 * built below `my/listing_searches`. Creating, updating and changing a frequency first wait for
 * the app's initializers through `ready`. The list is loaded at start and handed to the setters;
 * the changes here return their reply and leave the loaded list as it is.
 */
import type { City, Id, ListingSearch, ListingSearchFilter } from '../records'
import { AuthenticationUtils } from '../session/AuthenticationUtils'
import { inSession } from '../session/inSession'
import { fetchUserData, loadUserDataAtStart } from '../session/userData'
import { AppInitializers } from '../start/AppInitializers'
import { latestAsked } from '../web/latestAsked'
import { serviceAddress } from '../web/serviceAddress'
import { unlessGone } from '../web/unlessGone'
import { requireList } from './requireMember'

/**
 * An empty path addresses the whole collection, `[id]` one search, and `[id, 'update']` an action
 * on it.
 */
const searchesAddress = (path: (Id | string)[], query?: object) =>
  serviceAddress(['my', 'listing_searches', ...path], query)

/** A change is never sent in the session of whoever has signed in during the wait. */
const ready = () => inSession(() => AppInitializers.run_initializers_promise())

/**
 * Makes one method per channel; 'app' leads to `update_app_notifications_subscription`. The
 * frequency is passed on unchecked.
 */
const changeFrequency = (channel: 'app' | 'email') => async (id: Id, frequency: string) => {
  await ready()
  const url = searchesAddress([id, `update_${channel}_notifications_subscription`])
  return AuthenticationUtils.ajax_with_auth_promise({ url, method: 'PATCH', data: { frequency } })
}

/** The signed-in user's saved searches. */
export const ListingSearchModel = {
  fetch_all_promise: latestAsked(async (): Promise<ListingSearch[]> => {
    const errorName = 'ListingSearchModel.fetch_all_promise error'
    // The list covers all cities, whereas `create_promise` names the one city that the new search
    // belongs to.
    const query = { features: ['listing_search__multiple_neighbourhoods'], city_id: 'all' }
    const reply = await fetchUserData<{ listing_searches?: ListingSearch[] }>(searchesAddress([], query))
    return requireList(reply?.data?.listing_searches, errorName, { data: reply })
  }),

  async create_promise(listing_search: Partial<ListingSearchFilter>, city: Pick<City, 'id'>) {
    await ready()
    const url = searchesAddress([], { city_id: city.id })
    return AuthenticationUtils.ajax_with_auth_promise({
      url,
      method: 'POST',
      data: { listing_search },
      // After a lost reply, a further attempt would be told that the search is already saved.
      retry: 0,
    })
  },

  async update_promise(id: Id, listing_search: Partial<ListingSearchFilter>) {
    await ready()
    const url = searchesAddress([id, 'update'])
    return AuthenticationUtils.ajax_with_auth_promise({ url, method: 'PATCH', data: { listing_search } })
  },

  destroy_promise: (id: Id) =>
    unlessGone(AuthenticationUtils.ajax_with_auth_promise({ url: searchesAddress([id]), method: 'DELETE' })),

  /** `time` is in milliseconds since 1970. */
  async update_last_seen_timestamp(id: Id, time: number) {
    // The time travels in the query; the PATCH has no body.
    const query = { last_seen_listings_logical_posted_at: time }
    const url = searchesAddress([id, 'update_last_seen_timestamp'], query)
    return AuthenticationUtils.ajax_with_auth_promise({ url, method: 'PATCH' })
  },

  change_neighbourhood_mobile_subscription: changeFrequency('app'),
  change_neighbourhood_email_subscription: changeFrequency('email'),

  add_initializer(
    setSavedListingSearches: (searches: ListingSearch[]) => void,
    setSavedSearchTotal: (total: number) => void,
  ): void {
    // Goes through the same `fetch_all_promise` that other callers use, so `latestAsked` sees the
    // load at start as well as later ones.
    loadUserDataAtStart('savedSearches', ListingSearchModel.fetch_all_promise, (searches) => {
      // The total comes from the same list as the searches, so the two values agree after each
      // load.
      setSavedSearchTotal(searches.length)
      setSavedListingSearches(searches)
    })
  },
}
