import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import type { Reply } from '../../core/web/Reply'
import { serviceAddress } from '../../core/web/serviceAddress'
import { type FeedCriteria, feedStart, postedBetween, transactedBetween } from './feedCriteria'
import { fetchTransactionSearchData } from './fetchTransactionSearchData'
import type { NewsList } from './seenNews'

async function countListings(criteria: object, start: number, end: number): Promise<number> {
  const reply: Reply<unknown> = await ajax_with_promise({
    url: serviceAddress(['searches', 'listings']),
    method: 'POST',
    data: { page_size: 1, sort: 'time_desc', ...criteria, ...postedBetween(start, end) },
  })
  return reply?.pagination?.total_record_count ?? 0
}

async function countTransactions(places: FeedCriteria['transaction'], start: number, end: number): Promise<number> {
  const { pagination } = await fetchTransactionSearchData(places, { page_size: 1, ...transactedBetween(start, end) })
  return pagination?.total_record_count ?? 0
}

/**
 * How much each list holds that is newer than what the user has seen, and why a count failed. That leaves the others
 * standing, and what was known of the list before.
 */
export async function countNews(
  { transaction, rental, sale }: FeedCriteria,
  seenUntil: Record<NewsList, number>,
  known: Record<NewsList, number>,
): Promise<{ counts: Record<NewsList, number>; failure: unknown }> {
  const end = Date.now()
  const startOf = (list: NewsList) => Math.max(seenUntil[list], feedStart(end))
  let failure: unknown
  const orKnown = (list: NewsList, count: Promise<number>) =>
    count.catch((error: unknown) => {
      failure = error
      return known[list]
    })
  const [transactions, rentals, sales] = await Promise.all([
    orKnown('transaction', countTransactions(transaction, startOf('transaction'), end)),
    orKnown('rental', countListings(rental, startOf('rental'), end)),
    orKnown('sale', countListings(sale, startOf('sale'), end)),
  ])
  return { counts: { transaction: transactions, rental: rentals, sale: sales }, failure }
}
