/*
 * Loads development projects page by page for the given criteria and shows each as a card in the
 * shared OverseasList, which places them below the filter bar.
 */
import { OverseasPropertyCard } from '../../common/listings/OverseasPropertyCard'
import { useFetchOverseasProperties } from '../../common/listings/useFetchOverseasProperties'
import type { OverseasProject } from '../../core/records'
import { OverseasList, type OverseasListProps, PAGE_SIZE } from './OverseasList'

/**
 * Kept outside the component, so the list gets the same function on every render.
 */
const renderItem = ({ item }: { item: OverseasProject }) => <OverseasPropertyCard project={item} />

/** The development projects that answer to the criteria. */
export function NewPropertiesListView({ search_criteria_set, ...scroll }: OverseasListProps) {
  // The hook's shouldFetch is what the list takes as its loading state.
  const { projects, shouldFetch, hasFailed, fetchMore, retry } = useFetchOverseasProperties({
    search_criteria_set,
    page_size: PAGE_SIZE,
  })
  return (
    <OverseasList
      {...scroll}
      items={projects}
      renderItem={renderItem}
      isLoading={shouldFetch}
      hasFailed={hasFailed}
      fetchMore={fetchMore}
      retry={retry}
    />
  )
}
