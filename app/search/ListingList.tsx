/*
 * Lists the listings that match the city store's filter, for the current city and section. The
 * sort order and the scroll handler come from the search screen, while filter, section and city
 * are read from the store, so a change to any of them gives the fetch hook new parameters.
 * PagedList draws the rows and the loading, failed and empty states from what the hook returns.
 */
import { PagedList } from '../common/blocks/lists/PagedList'
import { NumberFormat } from '../common/format/NumberFormat'
import { CountLine } from '../common/listings/CountLine'
import {
  isAdvertisementItem,
  useFetchListingsData,
  type ListingListItem,
} from '../common/listings/useFetchListingsData'
import { useCityContext } from '../core/stores/CityContext'
import { useLocalizationContext } from '../core/stores/LocalizationContext'
import type { SearchSectionCode } from '../core/records'
import type { AdvertisementSlot } from '../core/loaders/AdsStore'
import { ListingRow, rowKind } from './ListingRow'
import { SAVE_BANNER_HEIGHT } from './SaveSearchBanner'
import type { SearchListProps } from './SearchListProps'

/**
 * Sections without an entry, such as 'sa', give undefined and so ask for no advertisement slot.
 */
const advertisementSlots: { [Section in SearchSectionCode]?: AdvertisementSlot } = {
  rr: 'list_view_residential_rent_ad',
  rs: 'list_view_residential_sale_ad',
  cr: 'list_view_commercial_rent_ad',
  cs: 'list_view_commercial_sale_ad',
}

/** The listings of a rent or sale section. */
export function ListingList({ onScroll, sortValue, filterBarOffset }: SearchListProps) {
  const { t } = useLocalizationContext()
  const section = useCityContext((state) => state.currentSearchSection)
  const filter = useCityContext((state) => state.globalFilter)
  const cityId = useCityContext((state) => state.currentCity?.id)

  const { items, pagination, shouldFetch, hasFailed, fetchMore, retry } = useFetchListingsData({
    page_size: 20,
    sort: sortValue,
    listing_search: filter,
    advertisement_identifier: advertisementSlots[section],
    city_id: cityId,
  })

  // Worked out with 0 while there is no pagination, but the header gets an empty text until then,
  // so no zero shows before the total is known.
  const found = t('maps.found', {
    count: NumberFormat.number_to_delimited(pagination?.total_record_count ?? 0),
    type: t(filter.is_rental ? 'commons.rental' : 'commons.sale'),
  })

  const renderItem = ({ item }: { item: ListingListItem }) => (
    <ListingRow item={item} adClickEvent={`${section}_listview_nativead_clicked`} />
  )

  // Room for the save banner is kept at the lower end, and hasItems leaves out advertisements: a
  // page with only an advertisement counts as having no listings.
  return (
    <PagedList
      items={items}
      renderItem={renderItem}
      getItemType={rowKind}
      onScroll={onScroll}
      isLoading={shouldFetch}
      hasFailed={hasFailed}
      fetchMore={fetchMore}
      retry={retry}
      topOffset={filterBarOffset}
      bottomOffset={SAVE_BANNER_HEIGHT}
      ListHeaderComponent={<CountLine text={pagination ? found : ''} />}
      emptyTitle={t('list_views.no_matching_listings')}
      emptyText={t('list_views.adjust_filter_message')}
      hasItems={items.some((item) => !isAdvertisementItem(item))}
    />
  )
}
