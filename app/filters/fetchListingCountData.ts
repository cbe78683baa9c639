/*
 * Asks the listing search for its number of hits only, without saving the search, and returns that
 * number.
 */
import { requireRecord } from '../core/models/requireMember'
import type { Id, ListingSearchFilter } from '../core/records'
import { ajax_with_promise } from '../core/web/ajax_with_promise'
import type { Reply } from '../core/web/Reply'
import { serviceAddress } from '../core/web/serviceAddress'

/** How many listings a search would find. */
export async function fetchListingCountData(listing_search: ListingSearchFilter, city_id?: Id): Promise<number> {
  const reply = await ajax_with_promise<Reply<{ listing_count?: number }>>({
    url: serviceAddress(['searches', 'listings']),
    method: 'POST',
    data: { listing_search, do_not_save_listing_search: true, listing_count_only: true, city_id },
  })
  // Missing data throws with the given message, whereas data without a listing_count yields 0.
  // Callers can thus tell a failure from an empty result.
  return requireRecord(reply?.data, 'fetchListingCountData error').listing_count || 0
}
