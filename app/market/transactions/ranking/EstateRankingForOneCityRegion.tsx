/*
 * Fills a full-height sheet with one region's figures and, below them, its estates, loaded page by
 * page. The parent chooses the region and opens the sheet through the ref; the sheet reports back
 * that it is open, and only then may the estates load. Region and estates are formatted together,
 * so that they share the same columns.
 */
import { type Ref, useState } from 'react'
import { StyleSheet } from 'react-native'

import { ListEnd } from '../../../common/blocks/lists/ListEnd'
import { BottomSheet, type BottomSheetHandle, SheetFlatList } from '../../../common/blocks/sheets/BottomSheet'
import { openBuildingPage } from '../../../common/opening/openBuildingPage'
import { useReading } from '../../../common/format/useReading'
import { usePagedLoader } from '../../../common/loading/usePagedLoader'
import { CityRegionStatisticsCard } from '../../../common/market/CityRegionStatisticsCard'
import { CityRegionStatisticsHeading } from '../../../common/market/CityRegionStatisticsHeading'
import { rankingRow } from '../../../common/market/rankingRow'
import { useRankingColumns } from '../../../common/market/useRankingColumns'
import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import type { TransactionCriteria } from '../../../core/records'
import { Spacings } from '../../../core/style/Spacings'
import { fetchEstateRankings, type Ranked } from './fetchRankings'

type Props = {
  estateRankingForOneCityRegionRef: Ref<BottomSheetHandle>
  /**
   * Undefined before a choice, and also when the region is not among the figures of a newly chosen
   * period.
   */
  selectedCityRegion: Ranked | undefined
  transactionCriteria: TransactionCriteria
}

/** The estates of a region by the number of their sales, below the region's own figures. */
export function EstateRankingForOneCityRegion({
  estateRankingForOneCityRegionRef,
  selectedCityRegion,
  transactionCriteria: { start_date, end_date, comparison },
}: Props) {
  const { t } = useLocalizationContext()
  const reading = useReading()
  // Follows the sheet itself and not the tap that opened it, so closing the sheet by hand pauses
  // the loading as well.
  const [isOpen, setIsOpen] = useState(false)
  const region = selectedCityRegion?.id
  // Region and period together say what the pages belong to. Loading is paused while the region is
  // undefined, and the `region!` in the loader relies on that.
  const period = { start_date, end_date, comparison }
  // Kept while the sheet is closed, so that the same region opens at once.
  const estates = usePagedLoader<Ranked>([region, period], (page) => fetchEstateRankings(region!, period, page), {
    isPaused: !isOpen || region === undefined,
  })
  // The region goes first, so each estate's figures lie one place further on than the estate
  // itself: the estate at index 0 has `rows[1]`, and `rows[0]` belongs to the header.
  const ranked = selectedCityRegion ? [selectedCityRegion, ...estates.items] : []
  // Each item is formatted in its own currency.
  const ranking = ranked.map((item) => rankingRow(item, item.currency_code, reading))
  const { columns, rows } = useRankingColumns(ranking, { isPaged: true })
  // Only the estates can be pressed and lead to a building's page; the region's card in the header
  // is highlighted instead. The header needs a region, as `rows[0]` is the region's only then.
  return (
    <BottomSheet
      ref={estateRankingForOneCityRegionRef}
      stops={['100%']}
      title={selectedCityRegion?.name}
      onOpenChange={setIsOpen}
    >
      <CityRegionStatisticsHeading columns={columns} />
      <SheetFlatList
        data={estates.items}
        keyExtractor={({ id }: Ranked) => String(id)}
        ListHeaderComponent={
          selectedCityRegion ? (
            <CityRegionStatisticsCard city_region={selectedCityRegion} figures={rows[0]!} shouldHighlight />
          ) : null
        }
        renderItem={({ item, index }: { item: Ranked; index: number }) => (
          <CityRegionStatisticsCard
            city_region={item}
            figures={rows[index + 1]!}
            onPress={() => openBuildingPage(item.id, 'transaction')}
          />
        )}
        onEndReached={estates.fetchMore}
        onEndReachedThreshold={0.1}
        ListFooterComponent={
          <ListEnd
            hasItems={estates.items.length > 0}
            isLoading={estates.isLoading}
            hasFailed={estates.hasFailed}
            onRetry={estates.retry}
            emptyTitle={t('transactions.no_history')}
          />
        }
        contentContainerStyle={styles.content}
      />
    </BottomSheet>
  )
}

const styles = StyleSheet.create({ content: { paddingBottom: Spacings.XL } })
