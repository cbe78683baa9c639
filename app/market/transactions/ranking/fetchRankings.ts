/*
 * Asks the web service for transaction rankings, either of a city's regions in groups or of one
 * region's estates page by page. Both requests build on the same path and the same period query.
 * The reply states its currency once beside the list, and both functions copy it onto each row, so
 * a row can be shown without its reply.
 */
import type { Page } from '../../../common/loading/usePagedLoader'
import type { RankingItem } from '../../../common/market/rankingRow'
import { requireList } from '../../../core/models/requireMember'
import type { Id, TransactionCriteria } from '../../../core/records'
import { ajax_with_promise } from '../../../core/web/ajax_with_promise'
import type { Reply } from '../../../core/web/Reply'
import { serviceAddress } from '../../../core/web/serviceAddress'

const PATH = ['real_estate', 'transaction', 'statistics', 'estate_rankings', 'city_regions']

export type RankedPeriod = Pick<TransactionCriteria, 'start_date' | 'end_date' | 'comparison'>

/** A region or estate with the currency of its figures. */
export type Ranked = RankingItem & { currency_code?: string }

type Rankings<Items> = Reply<{ currency_code?: string; transaction_statistics?: Items | null }>

/**
 * Only these three fields go into the query, whatever else the period object carries at run time.
 * A null comparison becomes undefined; other values pass unchanged.
 */
const periodQuery = ({ start_date, end_date, comparison }: RankedPeriod) => ({
  start_date,
  end_date,
  comparison: comparison ?? undefined,
})

/** The city's regions in groups, each headed by the sum of those that follow. */
export async function fetchRegionRankings(period: RankedPeriod): Promise<Ranked[][]> {
  const reply: Rankings<RankingItem[][]> = await ajax_with_promise({ url: serviceAddress(PATH, periodQuery(period)) })
  const { currency_code, transaction_statistics } = reply?.data ?? {}
  // A reply without data or with a null list gives an empty array here, not an error.
  return (transaction_statistics ?? []).map((group) => group.map((item) => ({ ...item, currency_code })))
}

/**
 * The region's id is added as the last part of the shared path, and a page asks for ten rows.
 * Unlike the region list, this one goes through `requireList`, together with the whole reply.
 */
export async function fetchEstateRankings(region: Id, period: RankedPeriod, page: number): Promise<Page<Ranked>> {
  const reply: Rankings<RankingItem[]> = await ajax_with_promise({
    url: serviceAddress([...PATH, region], { page, page_size: 10, ...periodQuery(period) }),
  })
  const { currency_code, transaction_statistics } = reply?.data ?? {}
  return {
    items: requireList(transaction_statistics, 'fetchEstateRankings error', { data: reply }).map((item) => ({
      ...item,
      currency_code,
    })),
    pagination: reply?.pagination,
  }
}
