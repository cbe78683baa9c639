import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { Building, City } from '../../core/records'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { useAreFiguresStacked } from '../../core/style/useTextRoom'
import { figureColumns } from '../blocks/texts/figureColumns'
import { useReading } from '../format/useReading'
import { rankingRow } from '../market/rankingRow'
import { TrendText } from '../market/TrendText'
import { BuildingCard, useRoomForFigures } from './BuildingCard'
import { ListingCountBox } from './ListingCountBox'
import { openBuildingPage } from '../opening/openBuildingPage'

const FIGURES = [
  { figure: 'current_transaction_price', trend: 'transaction_price_trend' },
  { figure: 'current_total_count', trend: 'count_trend' },
  { figure: 'current_turnover', trend: 'turnover_trend' },
] as const

/** Lines up the figures of neighbouring cards, unless one has longer figures. */
const USUAL_FIGURES = ['HK$00,000', '+00.0%', 'HK$000.00M']

type Props = { building: Building; city: City }

/** A building's sales of a year against those of the year before. */
export function BuildingTransactionsCard({ building, city }: Props) {
  const { t } = useLocalizationContext()
  const reading = useReading()
  // The service counts these in Hong Kong dollars in every city.
  const figures = rankingRow(
    {
      id: building.id,
      name: building.name,
      current_transaction_price: building.current_year_transaction_price_per_area,
      previous_transaction_price: building.previous_year_transaction_price_per_area,
      current_total_count: building.current_year_transaction_count ?? 0,
      previous_total_count: building.previous_year_transaction_count,
      current_turnover: building.current_year_transaction_aggregate_price ?? 0,
      previous_turnover: building.previous_year_transaction_aggregate_price,
    },
    'HKD',
    reading,
  )
  const titles = [
    t(`transactions.default_price_per_area.${reading.unit}`),
    t('transactions.cases.split'),
    t('transactions.turnover.split'),
  ]
  const room = useRoomForFigures()
  const { fontScale } = useWindowDimensions()
  const columns = useAreFiguresStacked()
    ? undefined
    : figureColumns(
        [USUAL_FIGURES, FIGURES.map(({ figure }) => figures[figure]), FIGURES.map(({ trend }) => figures[trend].text)],
        room,
        fontScale,
        // However long they are, so that neighbouring cards keep one height.
        { least: 0, largest: VALUE_SIZE },
      )
  const size = (largest: number) => columns && { fontSize: Math.min(largest, columns.fontSize) }
  return (
    <BuildingCard
      name={building.name}
      onPress={() => openBuildingPage(building.id, 'about', city)}
      side={
        <ListingCountBox
          title={t('neighbourhoods.popular_building_estates.sale_listings')}
          // A block's page lists its own offers only, not those of the whole estate.
          count={building.sale_listings_count ?? building.estate_level_sale_listings_count}
          onPress={() => openBuildingPage(building.id, 'sale', city)}
        />
      }
    >
      {FIGURES.map(({ figure, trend }, index) => (
        <View key={figure} style={columns ? { flex: columns.widths[index] } : styles.wrapping}>
          <Text style={styles.label}>{titles[index]}</Text>
          <Text style={[styles.value, size(VALUE_SIZE)]}>{figures[figure]}</Text>
          <View style={styles.trend}>
            <TrendText {...figures[trend]} style={[styles.trendText, size(TREND_SIZE)]} />
          </View>
        </View>
      ))}
    </BuildingCard>
  )
}

const VALUE_SIZE = 14
const TREND_SIZE = 12

const styles = StyleSheet.create({
  wrapping: { flexGrow: 1 },
  label: { ...TextStyles.note, flexGrow: 1 },
  value: {
    ...TextStyles.strong,
    marginTop: Spacings.XXS,
    fontSize: VALUE_SIZE,
    lineHeight: 20,
    fontVariant: ['tabular-nums'],
  },
  trend: { minHeight: 16 },
  trendText: { fontSize: TREND_SIZE, lineHeight: 16 },
})
