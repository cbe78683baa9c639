import type { Ref } from 'react'
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { City, RealEstateUnit } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextSizes } from '../../core/style/TextSizes'
import { TextStyles } from '../../core/style/TextStyles'
import { Icon } from '../blocks/pictures/Icon'
import { BottomSheet, type BottomSheetHandle, SheetScrollView } from '../blocks/sheets/BottomSheet'
import { figureColumns } from '../blocks/texts/figureColumns'
import { useReading } from '../format/useReading'
import { trendColor } from '../market/TrendText'
import { unitAreas, unitHistory, unitName } from './unitHistory'
import { UnitPriceTrend } from './UnitPriceTrend'

const COLUMNS = ['date', 'price', 'perArea', 'change'] as const

type Props = {
  buildingUnitDetailRef: Ref<BottomSheetHandle>
  selectedBuildingUnit?: RealEstateUnit
  city: City
}

/** What one flat was sold for, and how its price went. */
export function BuildingUnitDetailOverlay({ buildingUnitDetailRef, selectedBuildingUnit, city }: Props) {
  const { t } = useLocalizationContext()
  return (
    <BottomSheet
      ref={buildingUnitDetailRef}
      stops={['80%']}
      title={t('transactions.historical_transactions.transaction_details')}
    >
      {selectedBuildingUnit ? <UnitHistory unit={selectedBuildingUnit} city={city} /> : null}
    </BottomSheet>
  )
}

function UnitHistory({ unit, city }: { unit: RealEstateUnit; city: City }) {
  const { t } = useLocalizationContext()
  const reading = useReading()
  const { rows, trend, currency } = unitHistory(unit, city, reading)
  const { width, fontScale } = useWindowDimensions()
  const columnsFor = (separator: string) =>
    figureColumns(
      [
        ['', '', '', t('transactions.changes')],
        ...rows.map(({ date, price, pricePerArea, change }) => [
          date,
          price,
          pricePerArea.replace(' | ', separator),
          change.text,
        ]),
      ],
      width - 2 * Spacings.L - 3 * Spacings.XS,
      fontScale,
      { least: TextSizes.TINY, largest: TextStyles.note.fontSize },
    )
  // On small phones the price of a gross area breaks below that of a net one.
  const fitting = columnsFor(' | ') ?? columnsFor(' |\n')
  const columns = COLUMNS.map((column, index) => (fitting ? { width: fitting.widths[index] } : lines[column]))
  const size = fitting && { fontSize: fitting.fontSize }
  const row = [styles.row, !fitting && styles.lines]
  const trendTitle = t(`transactions.historical_transactions.price_trend.${reading.unit}`)
  return (
    <SheetScrollView contentContainerStyle={styles.body}>
      <Text style={TextStyles.title}>{unitName(unit, reading)}</Text>
      <View style={styles.areas}>
        <Icon name="expand-outline" size={16} color={AppColors.LABEL_GRAY} />
        <Text style={TextStyles.secondary}>{unitAreas(unit, reading)}</Text>
      </View>
      {rows.length > 0 ? (
        <>
          <Text role="heading" style={styles.heading}>
            {t('transactions.historical_transactions.total_transaction_record', { n: rows.length })}
          </Text>
          <View style={row}>
            <Text style={[TextStyles.note, columns[0]]}>{t('transactions.date')}</Text>
            <Text style={[TextStyles.note, columns[1]]}>{t('transactions.price')}</Text>
            <Text style={[TextStyles.note, columns[2]]}>
              {t(`transactions.price_per_net_gross_area.${reading.unit}`)}
            </Text>
            <Text style={[TextStyles.note, columns[3], styles.change]}>{t('transactions.changes')}</Text>
          </View>
          {rows.map(({ date, price, pricePerArea, change }, index) => (
            <View key={index} style={row}>
              <Text style={[styles.value, columns[0], size]}>{date}</Text>
              <Text style={[styles.value, columns[1], styles.bold, size]}>{price}</Text>
              <Text style={[styles.value, columns[2], size]}>{pricePerArea}</Text>
              <Text
                style={[
                  styles.value,
                  columns[3],
                  size,
                  styles.change,
                  { color: change.value === undefined ? AppColors.GRAY_FOR_TEXT2 : trendColor(change.value) },
                ]}
              >
                {change.text}
              </Text>
            </View>
          ))}
        </>
      ) : null}
      {trend.some(Boolean) ? (
        <>
          <Text role="heading" style={styles.heading}>
            {trendTitle}
          </Text>
          <UnitPriceTrend title={trendTitle} prices={trend} currency={currency} />
        </>
      ) : null}
    </SheetScrollView>
  )
}

const styles = StyleSheet.create({
  body: { padding: Spacings.L, paddingBottom: Spacings.XXL },
  areas: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, marginTop: Spacings.XS },
  heading: { ...TextStyles.strong, marginTop: Spacings.XL, marginBottom: Spacings.S },
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: Spacings.XS,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
  },
  value: { ...TextStyles.note, color: AppColors.GRAY_FOR_TEXT_DEFAULT, fontVariant: ['tabular-nums'] },
  /** Two lines: when and for how much, then the price of an area and how that changed. */
  lines: { flexWrap: 'wrap', paddingVertical: Spacings.S },
  bold: { fontWeight: '700' },
  change: { textAlign: 'right' },
})

const lines = StyleSheet.create({
  date: { minWidth: '48%', flexGrow: 1 },
  price: { minWidth: '40%', textAlign: 'right' },
  perArea: { minWidth: '60%', flexGrow: 1 },
  change: { marginLeft: 'auto' },
})
