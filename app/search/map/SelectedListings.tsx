/*
 * Lists the picked listings and lets the user narrow them to one building. Two lists take turns in
 * the same space: the panel of buildings, where a choice stays pending until it is confirmed, and
 * the listings themselves. Both are worked out on each render from the items loaded so far, and
 * both ask for more when scrolled near their end. The narrowing is done here and not in the
 * request, which is why applying a building changes the page size as well.
 */
import { uniqBy } from 'es-toolkit'
import { useState } from 'react'
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'

import { Button } from '../../common/blocks/buttons/Button'
import { Touchable } from '../../common/blocks/buttons/Touchable'
import { RadioButtonItem } from '../../common/blocks/fields/RadioButtonItem'
import { ListEnd } from '../../common/blocks/lists/ListEnd'
import { Icon } from '../../common/blocks/pictures/Icon'
import { SheetFlatList } from '../../common/blocks/sheets/BottomSheet'
import { SelectedSliderListItem } from '../../common/listings/SelectedSliderListItem'
import { ROW_HEIGHT } from '../../common/listings/sliderHeight'
import { isAdvertisementItem, useFetchListingsData } from '../../common/listings/useFetchListingsData'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { Id } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

/** The picked listings, which can be narrowed to one of their buildings. */
export function SelectedListings({ ids }: { ids: Id[] }) {
  const { t } = useLocalizationContext()
  const { width } = useWindowDimensions()
  const [isPanelOpen, setIsPanelOpen] = useState(false)
  // The building that the listings are narrowed to; null means all of them. Setting it also moves
  // the page size between 20 and 1000.
  const [appliedId, setAppliedId] = useState<Id | null>(null)
  // Follows each tap in the panel. The listings do not react to it until Confirm hands it to
  // apply.
  const [pendingId, setPendingId] = useState<Id | null>(null)

  // All at once where one building is wanted, as its listings may stand anywhere among them.
  const { items, pagination, shouldFetch, hasFailed, fetchMore, retry } = useFetchListingsData({
    ids,
    page_size: appliedId === null ? 20 : 1000,
  })
  // Advertisements are taken out first, so neither the buildings nor the rows below have to deal
  // with them.
  const listings = items.filter((item) => !isAdvertisementItem(item))
  // Listings without a building add nothing, and of equal ids the first stays: buildings 5, none,
  // 5, 8 give 5 and 8. Only loaded listings count, so the panel can grow as more pages arrive.
  const buildings = uniqBy(
    listings.flatMap(({ building }) => building ?? []),
    ({ id }) => id,
  )
  // Once a building is applied, a listing without one no longer matches and drops out.
  const shown = appliedId === null ? listings : listings.filter(({ building }) => building?.id === appliedId)

  // Confirm passes the pending id and Reset passes null. Either way the panel closes, which brings
  // the listings back into view.
  const apply = (buildingId: Id | null) => {
    setAppliedId(buildingId)
    setIsPanelOpen(false)
  }
  // The button stays filled after the panel closes if a building is applied, so the user can see
  // that the list is narrowed.
  const isMarked = isPanelOpen || appliedId !== null
  const markColor = isMarked ? AppColors.WHITE : AppColors.NAV_BAR_COLOR
  // Half the window less 30 for each button: a width of 390 gives 165, and the two leave 60 for
  // the padding and the gap between them.
  const buttonWidth = Math.floor(width / 2 - 30)
  // Small from the start: the sheet is only as high as the rows to come.
  const end = <ListEnd hasItems isLoading={shouldFetch} hasFailed={hasFailed} onRetry={retry} />

  // The heading prefers the server's total to the number of loaded rows: with 50 ids and a first
  // page of 20 it says 50. While there is no total, or it is 0, the number of ids stands in.
  return (
    <View style={styles.fill}>
      <View style={styles.header}>
        <Text role="heading" style={TextStyles.title}>
          {t('commons.listings_count', { count: pagination?.total_record_count || ids.length })}
        </Text>
        <Touchable
          aria-expanded={isPanelOpen}
          hitSlop={6}
          onPress={() => setIsPanelOpen(!isPanelOpen)}
          style={[styles.filter, isMarked && styles.marked]}
        >
          <Text style={[styles.filterText, { color: markColor }]}>{t('filters.buildings_filter')}</Text>
          <Icon name={isPanelOpen ? 'caret-up' : 'caret-down'} size={10} color={markColor} />
        </Touchable>
      </View>
      {isPanelOpen ? (
        <>
          <SheetFlatList
            key="buildings"
            data={buildings}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item: { id, name } }) => (
              <RadioButtonItem
                displayText={name}
                isSelected={id === pendingId}
                left_offset={16}
                onPress={() => setPendingId(id)}
              />
            )}
            onEndReached={fetchMore}
            onEndReachedThreshold={0.1}
            initialNumToRender={20}
            removeClippedSubviews
            ListFooterComponent={end}
          />
          <View style={styles.buttons}>
            <Button
              kind="outlined"
              title={t('commons.reset')}
              onPress={() => apply(null)}
              style={{ width: buttonWidth }}
            />
            <Button title={t('commons.confirm')} onPress={() => apply(pendingId)} style={{ width: buttonWidth }} />
          </View>
        </>
      ) : (
        <SheetFlatList
          key="listings"
          data={shown}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item: { listing, building, neighbourhood, city } }) => (
            <View style={styles.row}>
              <SelectedSliderListItem listing={listing} building={building} neighbourhood={neighbourhood} city={city} />
            </View>
          )}
          onEndReached={fetchMore}
          onEndReachedThreshold={0.1}
          initialNumToRender={20}
          removeClippedSubviews
          ListFooterComponent={end}
        />
      )}
    </View>
  )
}

/**
 * ROW_HEIGHT comes from the module that also works out the sheet's height, so rows and sheet have
 * to change together. It is a minimum, which lets a row with larger text grow. The minHeight of 0
 * on the outer view lets the lists shrink to the sheet and scroll.
 */
const styles = StyleSheet.create({
  fill: { flex: 1, minHeight: 0 },
  header: {
    minHeight: 50,
    paddingHorizontal: Spacings.L,
    paddingBottom: Spacings.XS,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: Spacings.M,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
  },
  filter: {
    minHeight: 32,
    paddingHorizontal: Spacings.M,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    borderWidth: 1,
    borderColor: AppColors.NAV_BAR_COLOR,
    borderRadius: Spacings.CORNER_SMALL,
  },
  marked: { backgroundColor: AppColors.NAV_BAR_COLOR },
  filterText: { ...TextStyles.caption, fontWeight: '600' },
  buttons: { padding: Spacings.M, flexDirection: 'row', justifyContent: 'center', gap: Spacings.M },
  row: {
    minHeight: ROW_HEIGHT,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.S,
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.LIGHT_GRAY_SEPARATOR,
  },
})
