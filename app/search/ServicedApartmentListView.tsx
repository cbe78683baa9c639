/*
 * Builds the scrolling list for the serviced section that the city store currently holds. Section,
 * city and filter come from the store and the sort order from the props; together they form the
 * criteria that go to the paged loader and on to the fetch. The projects that come back become
 * rows, in two sections with a concierge row ahead of them. The loader's busy and failed flags
 * then decide what the header, the footer and the busy layer show.
 */
import { StyleSheet, View } from 'react-native'

import { AnimatedVirtualList } from '../common/blocks/lists/AnimatedVirtualList'
import { ListEnd } from '../common/blocks/lists/ListEnd'
import { BusyLayer } from '../common/blocks/states/BusyLayer'
import { NumberFormat } from '../common/format/NumberFormat'
import { CountLine } from '../common/listings/CountLine'
import { ServicedApartmentCard } from '../common/listings/ServicedApartmentCard'
import { usePagedLoader } from '../common/loading/usePagedLoader'
import { useCityContext } from '../core/stores/CityContext'
import { useLocalizationContext } from '../core/stores/LocalizationContext'
import type { SearchSectionCode, ServicedKind, ServicedProject } from '../core/records'
import { fetchServicedApartmentListData, type ServicedListCriteria } from './fetchServicedApartmentListData'
import { ListViewConciergeBlock } from './ListViewConciergeBlock'
import type { SearchListProps } from './SearchListProps'

const conciergeItem = { id: 'concierge' } as const

type Item = ServicedProject | typeof conciergeItem

/**
 * Narrows the type as well: past this check renderItem can hand the item to the card as a project
 * without a cast.
 */
const isConcierge = (item: Item): item is typeof conciergeItem => item.id === 'concierge'
const rowKind = (item: Item) => (isConcierge(item) ? 1 : 2)

const foundTexts = {
  cls: 'maps.coliving_spaces_found',
  so: 'maps.serviced_offices_found',
  cws: 'maps.coworking_spaces_found',
} as const

/**
 * The cast holds only because of the `in` check before it. 'cls' finds its own text, while 'sa',
 * which has no entry, gets the serviced apartments one.
 */
const foundText = (section: SearchSectionCode) =>
  section in foundTexts ? foundTexts[section as keyof typeof foundTexts] : 'maps.serviced_apartments_found'

/** The projects of a serviced section. */
export function ServicedApartmentListView({ onScroll, sortValue, filterBarOffset }: SearchListProps) {
  const { t } = useLocalizationContext()
  const section = useCityContext((state) => state.currentSearchSection)
  const filter = useCityContext((state) => state.servicedApartmentFilter)
  const city = useCityContext((state) => state.currentCity)
  const neighbourhoods = useCityContext((state) => state.currentCityNeighbourhoods)

  const criteria: ServicedListCriteria = {
    section,
    cityId: city?.id,
    sortValue,
    neighbourhood_ids: filter.neighbourhood_ids,
    price_min: filter.price_min,
    price_max: filter.price_max,
    include_serviced_apartment: filter.include_serviced_apartment,
    include_coliving_space: filter.include_coliving_space,
  }
  // The fetch brings the whole result at once, so the loader gets one page of items and no word of
  // a next one.
  const {
    items: projects,
    isLoading,
    hasFailed,
    retry,
  } = usePagedLoader<ServicedProject>(criteria, async () => ({
    items: await fetchServicedApartmentListData(criteria),
  }))

  const hasConcierge = section === 'sa' || section === 'cls'
  const items: Item[] = hasConcierge ? [conciergeItem, ...projects] : projects
  // Counts projects, not rows: 12 projects under 'sa' make 13 rows, and the text still says 12.
  const found = t(foundText(section), { count: NumberFormat.number_to_delimited(projects.length) })

  // A project without a building or neighbourhood gets an undefined neighbourhood. The cast of the
  // section relies on this view being shown for serviced sections only.
  const renderItem = ({ item }: { item: Item }) =>
    isConcierge(item) ? (
      <ListViewConciergeBlock />
    ) : (
      <ServicedApartmentCard
        project={item}
        neighbourhood={neighbourhoods.find(({ id }) => id === item.building?.neighbourhood?.id)}
        city={city}
        property_type={section as ServicedKind}
      />
    )

  // The count stays blank while loading or after a failure, when the number of projects says
  // nothing yet. BusyLayer alone shows the loading, hence the fixed false for the footer, and the
  // "no results" title is held back until loading ends.
  return (
    <View style={styles.view}>
      <AnimatedVirtualList
        data={items}
        renderItem={renderItem}
        getItemType={rowKind}
        keyExtractor={({ id }) => String(id)}
        onScroll={onScroll}
        topOffset={filterBarOffset}
        ListHeaderComponent={<CountLine text={isLoading || hasFailed ? '' : found} />}
        ListFooterComponent={
          <ListEnd
            hasItems={items.length > 0}
            isLoading={false}
            hasFailed={hasFailed}
            onRetry={retry}
            emptyTitle={isLoading ? undefined : t('commons.no_results')}
            emptyText={t('list_views.adjust_filter_message')}
          />
        }
      />
      <BusyLayer isBusy={isLoading} isDark />
    </View>
  )
}

const styles = StyleSheet.create({ view: { flex: 1 } })
