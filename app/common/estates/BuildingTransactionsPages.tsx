/*
 * Turns each building's yearly sales into the figures of a market ranking and shows them on pages
 * of cards. A building is first brought into the shape that rankingRow takes, then rankingFigures
 * makes the columns that match rankingTitles. CardPages handles loading, failure and paging.
 */
import type { ComponentProps } from 'react'

import type { Building, City } from '../../core/records'
import { useReading } from '../format/useReading'
import { rankingFigures, rankingTitles } from '../market/rankingFigures'
import { rankingRow } from '../market/rankingRow'
import { BuildingTransactionsCard } from './BuildingTransactionsCard'
import { CardPages } from './CardPages'

/**
 * A missing count or turnover of the current year becomes 0, but those of the year before and both
 * prices pass as they came, so that a gap there isn't taken for a zero.
 */
const salesOf = (building: Building) => ({
  id: building.id,
  name: building.name,
  current_transaction_price: building.current_year_transaction_price_per_area,
  previous_transaction_price: building.previous_year_transaction_price_per_area,
  current_total_count: building.current_year_transaction_count ?? 0,
  previous_total_count: building.previous_year_transaction_count,
  current_turnover: building.current_year_transaction_aggregate_price ?? 0,
  previous_turnover: building.previous_year_transaction_aggregate_price,
})

type Props = Pick<ComponentProps<typeof CardPages>, 'loader'> & { city: City }

/** What was sold in some buildings. */
export function BuildingTransactionsPages({ loader, city }: Props) {
  const reading = useReading()
  return (
    <CardPages
      loader={loader}
      titles={rankingTitles(reading)}
      // The service counts these in Hong Kong dollars in every city.
      figuresOf={(building) => rankingFigures(rankingRow(salesOf(building), 'HKD', reading))}
      renderCard={(building, figures) => <BuildingTransactionsCard building={building} figures={figures} city={city} />}
    />
  )
}
