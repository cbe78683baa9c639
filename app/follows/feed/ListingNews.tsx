import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'

import { PagedList } from '../../common/blocks/lists/PagedList'
import { NumberFormat } from '../../common/format/NumberFormat'
import { ListingCardItem } from '../../common/listings/ListingCardItem'
import { isAdvertisementItem, type ListingListItem } from '../../common/listings/useFetchListingsData'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { Spacings } from '../../core/style/Spacings'
import type { FeedLists } from './useFeedLists'

type Props = {
  list: FeedLists['rental']
  renderHeader: (title: string) => ReactElement
}

export function ListingNews({ list, renderHeader }: Props) {
  const { t } = useLocalizationContext()
  const { items, pagination, shouldFetch, hasFailed, fetchMore, retry } = list
  const total = NumberFormat.number_to_delimited(pagination?.total_record_count ?? 0)

  const renderItem = ({ item }: { item: ListingListItem }) =>
    isAdvertisementItem(item) ? null : (
      <ListingCardItem
        listing={item.listing}
        building={item.building}
        neighbourhood={item.neighbourhood}
        city={item.city}
        isFollows
      />
    )
  return (
    <PagedList
      items={items}
      renderItem={renderItem}
      isLoading={shouldFetch}
      hasFailed={hasFailed}
      fetchMore={fetchMore}
      retry={retry}
      ListHeaderComponent={
        <View style={styles.header}>{renderHeader(pagination ? t('commons.search_results', { total }) : '')}</View>
      }
      emptyTitle={t('my_news_feeds.no_updates_lately')}
    />
  )
}

const styles = StyleSheet.create({ header: { marginBottom: Spacings.L } })
