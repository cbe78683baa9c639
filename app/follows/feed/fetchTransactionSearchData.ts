/*
 * Fetches one page of transactions for the places in the criteria and hands it on in the form the
 * paged loader takes, with the items and the pagination side by side.
 */
import type { Page } from '../../common/loading/usePagedLoader'
import { requireList } from '../../core/models/requireMember'
import type { TransactionRecord } from '../../core/records'
import { AppInitializers } from '../../core/start/AppInitializers'
import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import type { Reply } from '../../core/web/Reply'
import { serviceAddress } from '../../core/web/serviceAddress'
import { namesPlaces, type PlaceIds } from './feedCriteria'

/**
 * The whole object is spread into the request's body, so whatever else a caller puts in it is sent
 * too.
 */
interface Limits {
  page?: number
  page_size: number
  earliest_transacted_time_limit: string
  latest_transacted_time_limit: string
}

/** One page of what was paid in these places; without any there is nothing to ask for. */
export async function fetchTransactionSearchData(places: PlaceIds, limits: Limits): Promise<Page<TransactionRecord>> {
  // The pagination is an empty object and not null, because useFeedLists takes null to mean that
  // the list isn't there yet.
  if (!namesPlaces(places)) return { items: [], pagination: {} }
  // The request goes out only after the app's initializers have run; if they fail, so does this
  // call.
  await AppInitializers.run_initializers_promise()
  const reply: Reply<{ real_estate_transaction_records?: TransactionRecord[] }> = await ajax_with_promise({
    url: serviceAddress(['transactions', 'searches']),
    method: 'POST',
    data: { ...limits, ...places },
  })
  // A reply without data gives undefined here, which is left to requireList to judge, with the
  // whole reply at hand for its error.
  const records = reply?.data?.real_estate_transaction_records
  return {
    items: requireList(records, 'fetchTransactionSearchData error', { data: reply }),
    pagination: reply?.pagination ?? {},
  }
}
