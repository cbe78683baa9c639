import { t } from '../../core/i18n'
import type { Figure, ColumnTitle } from '../blocks/columns/figureColumns'
import type { Reading } from '../format/Reading'
import type { RankingRow } from './rankingRow'
import type { Trend } from './trendOf'
import { trendColor } from './TrendText'

/** Of the columns that `rankingFigures` fill; the prices are averages unless named otherwise. */
export const rankingTitles = ({ unit }: Reading, price?: string): ColumnTitle[] => [
  { text: price ?? t(`transactions.default_price_per_area.${unit}`) },
  { text: t('transactions.cases.split') },
  { text: t('transactions.turnover.split') },
]

const withTrend = (text: string, { text: note, value }: Trend): Figure => ({
  text,
  note,
  noteStyle: { color: trendColor(value) },
})

/** What was paid, how often and in all, and how each changed. */
export const rankingFigures = (row: Omit<RankingRow, 'id'>): Figure[] => [
  withTrend(row.current_transaction_price, row.transaction_price_trend),
  withTrend(row.current_total_count, row.count_trend),
  withTrend(row.current_turnover, row.turnover_trend),
]
