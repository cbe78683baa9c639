/*
 * Shows the sales of one flat in a bottom sheet: its name and areas, a table of prices with their
 * changes, and a chart of the price trend. The parent passes the ref that the sheet is handled by,
 * and the selected unit decides what is inside. unitHistory works out rows, trend and currency in
 * one go for the reader's settings, so the table and the chart draw from the same result.
 */
import type { Ref } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { City, RealEstateUnit } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { ColumnFigures } from '../blocks/columns/ColumnFigures'
import { ColumnTitles } from '../blocks/columns/ColumnTitles'
import { useFigureColumns } from '../blocks/columns/useFigureColumns'
import { Icon } from '../blocks/pictures/Icon'
import { BottomSheet, type BottomSheetHandle, SheetScrollView } from '../blocks/sheets/BottomSheet'
import { useReading } from '../format/useReading'
import { trendColor } from '../market/TrendText'
import { unitAreas, unitHistory, unitName } from './unitHistory'
import { UnitPriceTrend } from './UnitPriceTrend'

type Props = {
  buildingUnitDetailRef: Ref<BottomSheetHandle>
  selectedBuildingUnit?: RealEstateUnit
  city: City
}

/** What one flat was sold for, and how its price went. */
export function BuildingUnitDetailOverlay({ buildingUnitDetailRef, selectedBuildingUnit, city }: Props) {
  const { t } = useLocalizationContext()
  // The sheet is rendered without a unit too, so that its ref is there before a flat is chosen;
  // only the contents depend on the unit.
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

/**
 * Kept apart from the overlay so that its hooks and the work of unitHistory run only once there is
 * a unit.
 */
function UnitHistory({ unit, city }: { unit: RealEstateUnit; city: City }) {
  const { t } = useLocalizationContext()
  const reading = useReading()
  const { rows, trend, currency } = unitHistory(unit, city, reading)
  // Cells belong to titles by position, so a new column needs an entry at the same place in both
  // lists. A change is tested for undefined and not for being falsy, since 0 is a real value that
  // trendColor has to colour. The last argument equals the body's padding on the left and right;
  // change it together with styles.body.
  const { columns, rows: lines } = useFigureColumns(
    {
      titles: [
        { text: t('transactions.date') },
        { text: t('transactions.price') },
        { text: t(`transactions.price_per_net_gross_area.${reading.unit}`) },
        { text: t('transactions.changes'), isRight: true },
      ],
      rows: rows.map(({ date, price, pricePerArea, change }) => [
        { text: date },
        { text: price, style: { fontWeight: '700' } },
        { text: pricePerArea },
        {
          text: change.text,
          style: { color: change.value === undefined ? AppColors.GRAY_FOR_TEXT2 : trendColor(change.value) },
        },
      ]),
    },
    2 * Spacings.L,
  )
  const trendTitle = t(`transactions.historical_transactions.price_trend.${reading.unit}`)
  // Table and chart appear independently of each other. The table needs at least one row, and its
  // heading counts them. The chart needs one truthy price in the trend; if all are empty or zero,
  // its heading is left out as well, instead of standing above an empty chart.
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
          <View style={styles.row}>
            <ColumnTitles columns={columns} />
          </View>
          {lines.map((line, index) => (
            <View key={index} style={styles.row}>
              <ColumnFigures row={line} />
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

/**
 * A row has a minimum height rather than a fixed one, so that it can grow with larger or wrapped
 * texts. The bottom padding of body overrides the general one, which gives more room at the end of
 * the scroll.
 */
const styles = StyleSheet.create({
  body: { padding: Spacings.L, paddingBottom: Spacings.XXL },
  areas: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, marginTop: Spacings.XS },
  heading: { ...TextStyles.strong, marginTop: Spacings.XL, marginBottom: Spacings.S },
  row: {
    minHeight: 48,
    justifyContent: 'center',
    paddingVertical: Spacings.XS,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
  },
})
