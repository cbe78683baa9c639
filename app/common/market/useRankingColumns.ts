import { useWindowDimensions } from 'react-native'

import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { useFigureColumns } from '../blocks/columns/useFigureColumns'
import { widthsOfText } from '../blocks/texts/textLines'
import { useReading } from '../format/useReading'
import { rankingFigures, rankingTitles } from './rankingFigures'
import { type RankingRow, rankingRow } from './rankingRow'

const PRICE = { fontWeight: '700', color: AppColors.HYPERLINK_BLUE } as const
const NAME_SIZE = 14
const ARROW_WIDTH = 18

/** As long as names' words and figures usually get. */
const LONG = {
  id: 0,
  name: 'Headquarters',
  current_transaction_price: 88_888,
  previous_transaction_price: 44_444,
  current_total_count: 8_888,
  previous_total_count: 888,
  current_turnover: 888.88e6,
  previous_turnover: 444.44e6,
}

type Options = {
  /** Heads the prices if they aren't averages. */
  price?: string
  /** More rows follow: the columns have room for them from the start, and so don't move under the reader. */
  isPaged?: boolean
}

/** Lays out a ranking's figures beside the names of its rows, or below them where there is little room. */
export function useRankingColumns(
  ranking: readonly Omit<RankingRow, 'id'>[],
  { price: priceTitle, isPaged = false }: Options = {},
) {
  const reading = useReading()
  const { fontScale } = useWindowDimensions()
  const rows = isPaged ? [...ranking, rankingRow(LONG, 'HKD', reading)] : ranking
  const nameWidth = NAME_SIZE * Math.max(0, ...rows.map(({ name }) => widthsOfText(name).broken))
  return useFigureColumns(
    {
      titles: rankingTitles(reading, priceTitle).map((title) => ({ ...title, isRight: true })),
      rows: rows.map((row) => {
        const [price, ...others] = rankingFigures(row)
        return [{ ...price!, style: PRICE }, ...others]
      }),
      beside: nameWidth * fontScale + ARROW_WIDTH,
      isBesideWide: true,
    },
    2 * Spacings.L,
  )
}
