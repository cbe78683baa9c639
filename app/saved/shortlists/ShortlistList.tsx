/*
 * Draws one scrolling list of mixed shortlist cards from a set of ids. useShortlistRows turns the
 * ids into rows and supplies the loading, failure and refresh state that the list and its footer
 * use. Each row's property_type picks its card and is also given to the list as the item type. The
 * caller's empty element appears only when there are no rows, nothing is loading and nothing has
 * failed.
 */
import type { ReactElement } from 'react'
import { View } from 'react-native'

import { AnimatedVirtualList } from '../../common/blocks/lists/AnimatedVirtualList'
import { ListEnd } from '../../common/blocks/lists/ListEnd'
import { RefreshControl } from '../../common/blocks/lists/RefreshControl'
import { ListingCardItem } from '../../common/listings/ListingCardItem'
import { OverseasPropertyCard } from '../../common/listings/OverseasPropertyCard'
import { ServicedApartmentCard } from '../../common/listings/ServicedApartmentCard'
import { Spacings } from '../../core/style/Spacings'
import type { ShortlistIds, ShortlistRow } from './shortlistRows'
import { useShortlistRows } from './useShortlistRows'

type Props = {
  ids: ShortlistIds
  /** Said once it is certain that there is nothing to list. */
  empty?: ReactElement
}

/** The cards of what the user has shortlisted, current or expired. */
export function ShortlistList({ ids, empty }: Props) {
  const { rows, isLoading, hasFailed, isRefreshing, fetchMore, retry, refresh } = useShortlistRows(ids)
  const hasItems = rows.length > 0

  const renderItem = ({ item }: { item: ShortlistRow }) => {
    // Checking property_type also narrows data_item, so each card gets the data of its own kind.
    switch (item.property_type) {
      case 'listings':
        return <ListingCardItem {...item.data_item} />
      case 'overseas_project':
        return <OverseasPropertyCard project={item.data_item} />
      // The serviced kinds sa, cls, so and cws all end here, and the card is told which one it
      // shows. A further kind of row needs a case above, or it would fall through to this card.
      default:
        return <ServicedApartmentCard {...item.data_item} property_type={item.property_type} />
    }
  }

  return (
    <View style={{ flex: 1 }}>
      <AnimatedVirtualList
        data={rows}
        renderItem={renderItem}
        getItemType={({ property_type }) => property_type}
        keyExtractor={({ id }) => id}
        onEndReached={fetchMore}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
        ListHeaderComponent={<View style={{ height: Spacings.S }} />}
        ListFooterComponent={
          <>
            <ListEnd hasItems={hasItems} isLoading={isLoading && !isRefreshing} hasFailed={hasFailed} onRetry={retry} />
            {hasItems || isLoading || hasFailed ? null : empty}
          </>
        }
      />
    </View>
  )
}
