import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { Building, City } from '../../core/records'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { textWidth } from '../blocks/texts/textWidth'
import { useReading } from '../format/useReading'
import { rankingRow } from '../market/rankingRow'
import type { Trend } from '../market/trendOf'
import { TrendText } from '../market/TrendText'
import { BuildingCard } from './BuildingCard'
import { ListingCountBox } from './ListingCountBox'
import { openBuildingPage } from '../opening/openBuildingPage'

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
      <Figure
        label={t(`transactions.default_price_per_area.${reading.unit}`)}
        value={figures.current_transaction_price}
        trend={figures.transaction_price_trend}
        share={34}
      />
      <Figure
        label={t('transactions.cases.split')}
        value={figures.current_total_count}
        trend={figures.count_trend}
        share={26}
      />
      <Figure
        label={t('transactions.turnover.split')}
        value={figures.current_turnover}
        trend={figures.turnover_trend}
        share={40}
      />
    </BuildingCard>
  )
}

type FigureProps = { label: string; value: string; trend: Trend; share: number }
function Figure({ label, value, trend, share }: FigureProps) {
  const figureWidth = Math.max(textWidth(`${value}0`, VALUE_SIZE), textWidth(`${trend.text}0`, TREND_SIZE))
  const { fontScale } = useWindowDimensions()
  return (
    <View style={{ flexGrow: share, flexShrink: 1, flexBasis: figureWidth * fontScale }}>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.value}>{value}</Text>
      <View style={styles.trend}>
        <TrendText {...trend} style={styles.trendText} />
      </View>
    </View>
  )
}

const VALUE_SIZE = 14
const TREND_SIZE = 12

const styles = StyleSheet.create({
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
