/*
 * Shows the listings that match a filter in a bottom sheet whose only stop depends on how many are
 * loaded. The fetching hook supplies the items and the state of loading; advertisements are
 * dropped, and what remains sets the height, the title and the rows. Reaching the end of the list
 * asks the hook for more, and the footer offers a retry after a failure.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { ListEnd } from '../../common/blocks/lists/ListEnd'
import { BottomSheet, SheetFlatList } from '../../common/blocks/sheets/BottomSheet'
import { SelectedSliderListItem } from '../../common/listings/SelectedSliderListItem'
import { mostSliderHeight, ROW_HEIGHT, sliderHeight } from '../../common/listings/sliderHeight'
import { isAdvertisementItem, useFetchListingsData } from '../../common/listings/useFetchListingsData'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { ListingSearchFilter } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

/**
 * The parent owns the open state. The hook is called whether the sheet is open or not, as `isOpen`
 * is not passed to it.
 */
type Props = {
  filter: ListingSearchFilter
  isOpen: boolean
  onOpenChange: (isOpen: boolean) => void
}

/** The sheet with all listings that the filter finds, as high as those loaded. */
export function ListingsOverlay({ filter, isOpen, onOpenChange }: Props) {
  const { t } = useLocalizationContext()
  const { height, fontScale } = useWindowDimensions()
  // The window's height and the insets limit how high the sheet may get. The row count is taken as
  // at least 1, so that an empty list still leaves room for its text or for the footer.
  const insets = useSafeAreaInsets()
  const { items, shouldFetch, hasFailed, fetchMore, retry } = useFetchListingsData({
    sort: 'time_desc',
    listing_search: filter,
  })
  // Height, title and rows all use this filtered list, so an advertisement is neither counted nor
  // given space.
  const listings = items.filter((item) => !isAdvertisementItem(item))
  // An empty list means "no matches" only when no fetch is due and none has failed. Until then the
  // title is left out and the empty text withheld, so that a count of 0 is not shown too early.
  const isKnown = !shouldFetch && !hasFailed
  return (
    <BottomSheet
      isOpen={isOpen}
      onOpenChange={onOpenChange}
      stops={[sliderHeight(Math.max(listings.length, 1), mostSliderHeight(height, insets), fontScale)]}
      title={listings.length > 0 || isKnown ? t('commons.listings_count', { count: listings.length }) : undefined}
    >
      <SheetFlatList
        data={listings}
        keyExtractor={({ id }) => String(id)}
        initialNumToRender={20}
        onEndReachedThreshold={0.1}
        onEndReached={fetchMore}
        ItemSeparatorComponent={Line}
        renderItem={({ item }) =>
          item.building && item.neighbourhood && item.city ? (
            <View style={styles.row}>
              <SelectedSliderListItem {...item} />
            </View>
          ) : null
        }
        ListEmptyComponent={isKnown ? <Text style={styles.empty}>{t('list_views.no_matching_listings')}</Text> : null}
        // Small from the start: the sheet is only as high as its rows.
        ListFooterComponent={<ListEnd hasItems isLoading={shouldFetch} hasFailed={hasFailed} onRetry={retry} />}
      />
    </BottomSheet>
  )
}

/**
 * Defined outside the component to stay the same function between renders; a new one each time
 * would make the list remount its separators.
 */
const Line = () => <View style={styles.line} />

/**
 * A row's minimum height is one less than ROW_HEIGHT because the line between rows adds that 1
 * back. The two have to change together to keep the pitch of the rows at ROW_HEIGHT.
 */
const styles = StyleSheet.create({
  empty: { ...TextStyles.secondary, padding: Spacings.XL, textAlign: 'center' },
  row: {
    minHeight: ROW_HEIGHT - 1,
    justifyContent: 'center',
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.S,
  },
  line: { height: 1, marginHorizontal: Spacings.L, backgroundColor: AppColors.LIGHT_GRAY_SEPARATOR },
})
