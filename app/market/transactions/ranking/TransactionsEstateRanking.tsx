/*
 * Lists the sales figures of the city's regions in groups, each led by a highlighted head row. The
 * chosen period decides what is loaded; the groups are flattened into one list and formatted
 * together, so that the columns match across them. Pressing a region stores its id and opens the
 * sheet with its estates, which uses the same period.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native'

import type { BottomSheetHandle } from '../../../common/blocks/sheets/BottomSheet'
import { EmptyState } from '../../../common/blocks/states/EmptyState'
import { FailedState } from '../../../common/blocks/states/FailedState'
import { useReading } from '../../../common/format/useReading'
import { useLoader } from '../../../common/loading/useLoader'
import { CityRegionStatisticsCard } from '../../../common/market/CityRegionStatisticsCard'
import { CityRegionStatisticsHeading } from '../../../common/market/CityRegionStatisticsHeading'
import { CriteriaSheets } from '../../../common/market/criteria/CriteriaSheets'
import { DurationBar } from '../../../common/market/criteria/DurationBar'
import { useTransactionCriteria } from '../../../common/market/criteria/useTransactionCriteria'
import { DataDisclaimer } from '../../../common/market/DataDisclaimer'
import { rankingRow } from '../../../common/market/rankingRow'
import { useRankingColumns } from '../../../common/market/useRankingColumns'
import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import type { Id } from '../../../core/records'
import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { EstateRankingForOneCityRegion } from './EstateRankingForOneCityRegion'
import { fetchRegionRankings } from './fetchRankings'

/** What was sold in each region of the city; a region opens the ranking of its estates. */
export function TransactionsEstateRanking({ active }: { active: boolean }) {
  const { t } = useLocalizationContext()
  const reading = useReading()
  const holder = useTransactionCriteria(
    { months: 12, comparison: { category: 'period', identifier: 'period' } },
    'HIDE_TRANSACTION_ALERT',
  )
  const { start_date, end_date, comparison } = holder.transactionCriteria
  // Only these three fields of the criteria take part in loading.
  const period = { start_date, end_date, comparison }
  // The former figures stay, dimmed, until those of the chosen period are there.
  const { lastData: groups = [], isLoading, hasFailed, retry } = useLoader(period, () => fetchRegionRankings(period))

  const regionSheet = useRef<BottomSheetHandle>(null)
  // The id is kept and not the record, so that after a change of period the sheet gets the
  // region's new figures.
  const [selectedId, setSelectedId] = useState<Id | null>(null)
  // The head of each group is left out, as it can't be opened: of [[A, B, C], [D, E]] only B, C
  // and E are searched. A region missing from the new figures gives undefined.
  const selectedCityRegion = groups.flatMap((group) => group.slice(1)).find(({ id }) => id === selectedId)
  // The sheet is mounted from the start, so its ref can be used here; the region itself arrives
  // with the next render.
  const openRegion = (id: Id) => {
    setSelectedId(id)
    regionSheet.current?.expand()
  }

  // As an effect event it sees the current holder without being a dependency, so the effect below
  // runs when `active` changes and not whenever the holder does.
  const closeSheets = useEffectEvent(() => {
    holder.showCompareMenuBottomSheet(false)
    holder.showCalendarMenuBottomSheet(false)
    regionSheet.current?.close()
  })
  // Leaving the tab closes all its sheets, which would otherwise still be open on return.
  useEffect(() => {
    if (!active) closeSheets()
  }, [active])

  // `FlatList` reads `key` from the item, so no extractor is needed. The keys are positions, not
  // ids: the head of the second group is "1 0". Ids would have to be unique across heads and
  // regions.
  const rows = groups.flatMap((group, groupIndex) =>
    group.map((item, index) => ({
      key: `${groupIndex} ${index}`,
      isHead: index === 0,
      row: rankingRow(item, item.currency_code, reading),
    })),
  )
  // Worked out for the flat list, so the list's index finds the figures directly: after a group of
  // three, the next head has index 3 in both.
  const { columns, rows: figures } = useRankingColumns(rows.map(({ row }) => row))
  // A failure takes the place of the list, even if former figures are there. The spinner shows
  // only when there are no rows yet; otherwise the rows stay, dimmed, during loading. The empty
  // text appears once loading has ended without rows.
  return (
    <View style={styles.tab}>
      <DurationBar {...holder} />
      <CityRegionStatisticsHeading columns={columns} />
      {hasFailed ? (
        <FailedState onRetry={retry} />
      ) : isLoading && !rows.length ? (
        <ActivityIndicator
          aria-label={t('commons.loading')}
          size="large"
          color={AppColors.NAV_BAR_COLOR}
          style={styles.busy}
        />
      ) : (
        <FlatList
          data={rows}
          aria-busy={isLoading}
          style={isLoading && styles.dimmed}
          renderItem={({ item: { row, isHead }, index }) => (
            <CityRegionStatisticsCard
              city_region={row}
              figures={figures[index]!}
              shouldHighlight={isHead}
              onPress={isHead ? undefined : () => openRegion(row.id)}
            />
          )}
          ListEmptyComponent={<EmptyState title={t('transactions.no_history')} />}
          ListFooterComponent={
            <View style={styles.end}>
              <DataDisclaimer />
            </View>
          }
        />
      )}
      <CriteriaSheets holder={holder} categoriesToShow={['period']} />
      <EstateRankingForOneCityRegion
        estateRankingForOneCityRegionRef={regionSheet}
        selectedCityRegion={selectedCityRegion}
        transactionCriteria={holder.transactionCriteria}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  tab: { flex: 1, backgroundColor: AppColors.GRAY_FOR_BACKGROUND_LIGHT },
  busy: { flex: 1 },
  dimmed: { opacity: 0.4 },
  end: {
    borderTopWidth: Spacings.S,
    borderTopColor: AppColors.GRAY_FOR_BODY_BACKGROUND2,
    backgroundColor: AppColors.WHITE,
  },
})
