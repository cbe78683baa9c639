/*
 * Describes what the statistics service replies and fetches it for one place and period. Nearly
 * every member is optional, and only the list of intervals is checked on arrival, so callers have
 * to allow for the lack of the others.
 */
import { requireList } from '../../core/models/requireMember'
import type { Id, TransactionCriteria } from '../../core/records'
import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import type { Reply } from '../../core/web/Reply'
import { serviceAddress } from '../../core/web/serviceAddress'
import type { RankingItem } from './rankingRow'

export type IntervalType = 'monthly' | 'quarterly' | 'yearly'
/**
 * Members of this type can be null as well as missing; a test for truth would also take 0 for a
 * lack.
 */
type Figure = number | null

/**
 * Holds an interval's own price and count together with those compared with it, so a chart can
 * draw both from one row without matching two lists.
 */
export interface IntervalRow {
  first_day_of_the_month?: string | null
  average_transaction_price?: Figure
  transaction_count?: Figure
  prev_start_date?: string | null
  prev_period_average_transaction_price?: Figure
  prev_transaction_count?: Figure
  /** First day of the economic indicator's matching period. */
  comparison_data_start_date?: string | null
  comparison_data_value?: Figure
}

/**
 * Has no id, so a list of these needs another member as its key.
 */
export type RegionFigures = Omit<RankingItem, 'id'> & { name_en: string }

/**
 * Any of these can be missing, so a scale built on them needs a fallback.
 */
export interface ChartMaxima {
  transaction_price_current_max?: Figure
  transaction_price_previous_max?: Figure
  transaction_price_overall_max?: Figure
  transaction_count_previous_max?: Figure
  transaction_count_overall_max?: Figure
  comparison_data_min?: Figure
  comparison_data_max?: Figure
  comparison_data_difference?: Figure
}

/** Prices are per square foot; they and the turnovers are in the record's currency. */
export interface TransactionStatistics {
  currency_code?: string
  chart_interval_type?: IntervalType
  /** The oldest interval first. */
  transaction_statistics_grouped_by_interval: IntervalRow[]
  transaction_statistics_by_city_region?: RegionFigures[]
  transaction_statistics_for_chart?: ChartMaxima
  total_cases?: Figure
  total_turnover?: Figure
  period_transaction_price?: Figure
  prev_total_cases?: Figure
  prev_total_turnover?: Figure
  prev_period_transaction_price?: Figure
}

/** A building counts before a neighbourhood; without either the whole city is meant. */
export interface TransactionPlace {
  building?: { id: Id; name?: string } | null
  neighbourhood?: { id: Id; name?: string } | null
}

export async function fetchTransactionStatistics(
  { building, neighbourhood }: TransactionPlace,
  { start_date, end_date, comparison, price_per_sqft_option }: Partial<TransactionCriteria>,
): Promise<TransactionStatistics> {
  // One place goes into the address: with a building, its id is sent and the neighbourhood is
  // ignored. A price option of null becomes undefined, the form that other absent parameters have
  // here.
  const reply: Reply<TransactionStatistics> = await ajax_with_promise({
    url: serviceAddress(['real_estate', 'transaction', 'statistics'], {
      start_date,
      end_date,
      comparison,
      price_per_sqft_option: price_per_sqft_option ?? undefined,
      ...(building ? { building_id: building.id } : { neighbourhood_id: neighbourhood?.id }),
    }),
  })
  // Must stay ahead of the return, whose exclamation marks check nothing at run time and rely on
  // this call to stop a reply without the list.
  requireList(reply?.data?.transaction_statistics_grouped_by_interval, 'fetchTransactionStatistics error', {
    data: reply,
  })
  return reply!.data!
}
