import { AnimatedVirtualList } from '../../common/blocks/lists/AnimatedVirtualList'
import { ListEnd } from '../../common/blocks/lists/ListEnd'
import { OverseasPropertyCard } from '../../common/listings/OverseasPropertyCard'
import { useFetchOverseasProperties } from '../../common/listings/useFetchOverseasProperties'
import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import type { OverseasProject } from '../../core/records'
import { Spacings } from '../../core/style/Spacings'
import { type OverseasListProps, PAGE_SIZE } from './OverseasListProps'

const renderItem = ({ item }: { item: OverseasProject }) => <OverseasPropertyCard project={item} />

/** The development projects that answer to the criteria. */
export function NewPropertiesListView({ search_criteria_set, onScroll, filterBarOffset }: OverseasListProps) {
  const { t } = useLocalizationContext()
  const { projects, shouldFetch, hasFailed, fetchMore, retry } = useFetchOverseasProperties({
    search_criteria_set,
    page_size: PAGE_SIZE,
  })
  return (
    <AnimatedVirtualList
      data={projects}
      renderItem={renderItem}
      keyExtractor={({ id }) => String(id)}
      onScroll={onScroll}
      onEndReached={fetchMore}
      topOffset={filterBarOffset + Spacings.L}
      ListFooterComponent={
        <ListEnd
          hasItems={projects.length > 0}
          isLoading={shouldFetch}
          hasFailed={hasFailed}
          onRetry={retry}
          emptyTitle={t('commons.no_results')}
          emptyText={t('list_views.adjust_filter_message')}
        />
      }
    />
  )
}
