import { AnimatedVirtualList } from '../../common/blocks/lists/AnimatedVirtualList'
import { ListEnd } from '../../common/blocks/lists/ListEnd'
import { ListingCardItem } from '../../common/listings/ListingCardItem'
import { usePagedLoader } from '../../common/loading/usePagedLoader'
import { useCityContext } from '../../core/contexts/CityContext'
import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import { Spacings } from '../../core/style/Spacings'
import { fetchSecondHandListingsData, type HomeInPlace } from './fetchSecondHandListingsData'
import { type OverseasListProps, PAGE_SIZE } from './OverseasListProps'

/** The second-hand homes that answer to the criteria. */
export function SecondHandListView({ search_criteria_set, onScroll, filterBarOffset }: OverseasListProps) {
  const { t } = useLocalizationContext()
  const { items, isLoading, hasFailed, fetchMore, retry } = usePagedLoader<HomeInPlace>(search_criteria_set, (page) =>
    fetchSecondHandListingsData(page, PAGE_SIZE, search_criteria_set),
  )
  return (
    <AnimatedVirtualList
      data={items}
      renderItem={renderItem}
      keyExtractor={({ id }) => String(id)}
      onScroll={onScroll}
      onEndReached={fetchMore}
      topOffset={filterBarOffset + Spacings.L}
      ListFooterComponent={
        <ListEnd
          hasItems={items.length > 0}
          isLoading={isLoading}
          hasFailed={hasFailed}
          onRetry={retry}
          emptyTitle={t('commons.no_results')}
          emptyText={t('list_views.adjust_filter_message')}
        />
      }
    />
  )
}

const renderItem = ({ item }: { item: HomeInPlace }) => <SecondHandCard {...item} />

/** Finds the country itself, as the countries may come after the homes. */
function SecondHandCard({ listing, building, neighbourhood, city }: HomeInPlace) {
  const country = useCityContext((state) =>
    state.countryEntries.find(({ cities }) => cities.some(({ id }) => id === city.id)),
  )
  return (
    <ListingCardItem
      listing={listing}
      building={building}
      neighbourhood={neighbourhood}
      city={city}
      country={country}
    />
  )
}
