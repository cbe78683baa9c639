/*
 * Shows the listings of one building or neighbourhood under a floating filter bar, with filter,
 * sort order and open menu kept in local state instead of the city store. A change of filter or
 * sort goes into the fetch hook, whose items feed the list and whose total goes up through
 * onCount. When a finished, successful load holds no listing, the footer turns from the list's end
 * into a prompt to follow the place.
 */
import { cloneDeep } from 'es-toolkit'
import { useEffect, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'

import { AnimatedVirtualList } from '../common/blocks/lists/AnimatedVirtualList'
import { ListEnd } from '../common/blocks/lists/ListEnd'
import type { Place } from '../common/followings/Followable'
import {
  isAdvertisementItem,
  type ListingListItem,
  useFetchListingsData,
} from '../common/listings/useFetchListingsData'
import { useScrollClamp } from '../common/scrolling/useScrollClamp'
import { AppConfig } from '../core/config/AppConfig'
import { useLocalizationContext } from '../core/stores/LocalizationContext'
import type { Building, City, ListingSearchFilter, ListingSortValue, Neighbourhood } from '../core/records'
import { AppColors } from '../core/style/AppColors'
import { FILTER_BAR_HEIGHT } from '../filters/bar/FilterBar'
import { type ListingFilterMenu, ListingSearchFilters } from '../filters/ListingSearchFilters'
import { filterButtonMinWidth } from './filterButtonMinWidth'
import { FollowPrompt } from './FollowPrompt'
import { ListingRow, rowKind } from './ListingRow'

type Props = {
  place: Place
  /** The place's own record, whichever it is. */
  building?: Building
  neighbourhood?: Neighbourhood
  city: City
  isRental: boolean
  /** As the place is followed when left out. */
  isCommercial?: boolean
  /** Told how many listings there are, whenever that changes. */
  onCount: (count: number) => void
}

/**
 * Copies the pristine filters deeply, so that a later change to a nested value can't reach the
 * shared configuration. The place narrows the search: building 7 gives building_id 7, and any
 * other type of place gives neighbourhood_ids [7].
 */
const filterFor = ({ type, id }: Place, isRental: boolean, isCommercial: boolean): ListingSearchFilter => ({
  ...cloneDeep(AppConfig.pristineFilters),
  is_rental: isRental,
  is_commercial_listing: isCommercial,
  ...(type === 'building' ? { building_id: id } : { neighbourhood_ids: [id] }),
})

/** What is for rent or for sale in one place, with filters of its own. */
export function FixedListView({
  place,
  building,
  neighbourhood,
  city,
  isRental,
  isCommercial: isCommercialSearch,
  onCount,
}: Props) {
  const isCommercial = isCommercialSearch ?? place.follow_type === 'commercial'
  const { locale } = useLocalizationContext()
  const { width } = useWindowDimensions()
  // Built once, at mount; afterwards the filter bar owns it through setFilter.
  const [filter, setFilter] = useState(() => filterFor(place, isRental, isCommercial))
  const [sortValue, setSortValue] = useState<ListingSortValue>('score_desc')
  const [openMenu, setOpenMenu] = useState<ListingFilterMenu | null>(null)
  // The 500 stands until the first layout reports the real height. The filter bar's height is
  // taken off it for the menus, which open below the bar.
  const [height, setHeight] = useState(500)
  const { scrollClamp, onScroll } = useScrollClamp(FILTER_BAR_HEIGHT)

  // Commercial for sale gives 'cs', residential for rent 'rr'. The code goes into the
  // advertisement slot, such as building_page_cs_ad, and into the event logged at a tap.
  const section = `${isCommercial ? 'c' : 'r'}${isRental ? 'r' : 's'}` as const
  const { items, pagination, shouldFetch, hasFailed, fetchMore, retry } = useFetchListingsData({
    page_size: 20,
    sort: sortValue,
    listing_search: filter,
    advertisement_identifier: `${place.type}_page_${section}_ad`,
  })
  // Stays 0 until a reply brings the pagination, so onCount hears 0 first.
  const count = pagination?.total_record_count ?? 0
  // Runs after the render, since the parent may set state in it. onCount should keep its identity:
  // a new function each time would make the effect run after each render.
  useEffect(() => onCount(count), [count, onCount])

  // A missing building, a missing list and an empty list all come out as false.
  const hasBlocks = Boolean(
    building?.housing_estate_phase_level_children_buildings?.length ||
    building?.housing_estate_block_level_children_buildings?.length,
  )
  // The bar's width is shared among this many buttons: a building with blocks in a Chinese locale
  // has 3 + 1 + 1 = 5, a neighbourhood in English 3.
  const buttonCount = 3 + Number(hasBlocks) + Number(locale.startsWith('zh'))

  const renderItem = ({ item }: { item: ListingListItem }) => (
    <ListingRow item={item} adClickEvent={`${section}_${place.type}_nativead_clicked`} />
  )
  // Advertisements don't count. A page that holds nothing but one is empty, and the list then gets
  // no data at all, so the advertisement doesn't stand above the follow prompt.
  const hasListings = items.some((item) => !isAdvertisementItem(item))
  // Loading and failure are ruled out first, because no rows yet doesn't mean that the place has
  // none.
  const isEmpty = !hasListings && !shouldFetch && !hasFailed

  return (
    <View style={styles.tab}>
      <View style={styles.area} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        <AnimatedVirtualList
          data={isEmpty ? [] : items}
          renderItem={renderItem}
          getItemType={rowKind}
          keyExtractor={({ id }) => String(id)}
          onScroll={onScroll}
          onEndReached={fetchMore}
          topOffset={FILTER_BAR_HEIGHT}
          ListFooterComponent={
            isEmpty ? (
              <FollowPrompt place={place} isRental={isRental} />
            ) : (
              <ListEnd hasItems={hasListings} isLoading={shouldFetch} hasFailed={hasFailed} onRetry={retry} />
            )
          }
        />
        <ListingSearchFilters
          building={building}
          neighbourhood={neighbourhood}
          city={city}
          selectedFilter={filter}
          setSelectedFilter={setFilter}
          sortValue={sortValue}
          setSortValue={setSortValue}
          hideSortMenu={false}
          currentFilter={openMenu}
          setCurrentFilter={setOpenMenu}
          closeCurrentFilter={() => setOpenMenu(null)}
          scrollClamp={scrollClamp}
          filterBarOffset={FILTER_BAR_HEIGHT}
          filterButtonMinWidth={filterButtonMinWidth(width, buttonCount)}
          maxMenuHeight={height - FILTER_BAR_HEIGHT}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  tab: { flex: 1, backgroundColor: AppColors.WHITE },
  area: { flex: 1 },
})
