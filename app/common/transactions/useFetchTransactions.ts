import { requireList } from '../../core/models/requireMember'
import type { Id, TransactionRecord } from '../../core/records'
import { AppInitializers } from '../../core/start/AppInitializers'
import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import type { Reply } from '../../core/web/Reply'
import { serviceAddress } from '../../core/web/serviceAddress'
import { type Page, usePagedLoader } from '../loading/usePagedLoader'

type Options = {
  page_size: number
  building_id?: Id
  /** Only counts without a building. */
  neighbourhood_id?: Id
  /** Lists sales of unknown area as well. */
  allow_empty_net_area_size?: boolean
  /** Nothing is loaded beyond this page. */
  max_page_number?: number
  search_criteria_set?: object
}

async function fetchTransactionRecordsData(
  {
    page_size,
    search_criteria_set,
    building_id,
    neighbourhood_id,
    allow_empty_net_area_size = false,
    max_page_number = Infinity,
  }: Options,
  page: number,
): Promise<Page<TransactionRecord>> {
  await AppInitializers.run_initializers_promise()
  const place = building_id ? { building_id } : { neighbourhood_id }
  const reply: Reply<{ real_estate_transaction_records?: TransactionRecord[] }> = await ajax_with_promise({
    url: serviceAddress(['real_estate', 'transaction', 'records'], {
      page,
      page_size,
      search_criteria_set,
      ...place,
      allow_empty_net_area_size,
    }),
  })
  const records = reply?.data?.real_estate_transaction_records
  // Without a word on its last page the service may have more.
  const last_page_number = Math.min(reply?.pagination?.last_page_number ?? page + 1, max_page_number)
  return {
    items: requireList(records, 'fetchTransactionRecordsData error', { data: reply }),
    pagination: { ...reply?.pagination, current_page_number: page, last_page_number },
  }
}

/** What was paid in one building or neighbourhood, page by page; a page that fails can be asked for again. */
export function useFetchTransactions(options: Options) {
  const { items, pagination, isLoading, hasFailed, fetchMore, retry } = usePagedLoader(options, (page) =>
    fetchTransactionRecordsData(options, page),
  )
  const { current_page_number = 0, last_page_number = 0 } = pagination ?? {}
  return {
    transactions: items,
    pagination,
    shouldFetch: isLoading,
    limitReached: pagination !== null && current_page_number >= last_page_number,
    hasFailed,
    fetchMore,
    retry,
  }
}
