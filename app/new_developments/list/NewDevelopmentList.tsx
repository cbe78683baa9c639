/*
 * Lists the developments of the current city page by page. City and filter come from the store and
 * the search text from the parent; together they make up the query given to the fetching hook,
 * whose results and loading state feed the rows, the count line and the footer. Reaching the end
 * asks for more, and a failure can be retried from the footer. Contacting an agent is left to the
 * parent through onContact.
 */
import { StyleSheet, Text } from 'react-native'
import type { ScrollHandlerProcessed } from 'react-native-reanimated'

import { AnimatedVirtualList } from '../../common/blocks/lists/AnimatedVirtualList'
import { ListEnd } from '../../common/blocks/lists/ListEnd'
import { NumberFormat } from '../../common/format/NumberFormat'
import { CountLine } from '../../common/listings/CountLine'
import { useFetchNewDevelopmentProperties } from '../../common/new_developments/useFetchNewDevelopmentProperties'
import { openDevelopment } from '../../common/opening/openDevelopment'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { NewPropertyDevelopment } from '../../core/records'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { FILTER_BAR_HEIGHT } from '../../filters/bar/FilterBar'
import { agentsOf } from '../rules/pickAgents'
import { NewDevelopmentPropertyCard } from './NewDevelopmentPropertyCard'
import { withListedAgents } from './withListedAgents'

/**
 * onScroll is a processed Reanimated handler, not a plain function, so it has to be handed on to
 * an animated list as it is.
 */
type Props = {
  searchText: string
  onScroll: ScrollHandlerProcessed
  /** Given the development with the agents to choose from. */
  onContact: (development: NewPropertyDevelopment) => void
}

/** The city's developments that match the filters and the text. */
export function NewDevelopmentList({ searchText, onScroll, onContact }: Props) {
  const { t } = useLocalizationContext()
  const city = useCityContext((state) => state.currentCity)
  const filter = useCityContext((state) => state.newDevelopmentFilter)
  // city may not be set yet, in which case city_id is undefined.
  const { projects, pagination, shouldFetch, hasFailed, fetchMore, retry } = useFetchNewDevelopmentProperties({
    city_id: city?.id,
    search_query: searchText,
    search_criteria_set: filter,
  })

  // Falls back to 0 while there is no pagination, but that text is not shown then: the header gets
  // an empty line until a total is known, so a search never claims to have found 0 before it has
  // an answer.
  const found = t('maps.new_developments_found', {
    count: NumberFormat.number_to_delimited(pagination?.total_record_count ?? 0),
  })
  // The card shows the item as it was fetched, while onContact receives the copy of the record
  // that withListedAgents returned. With no agents the handler is undefined rather than a function
  // that does nothing, so the card can tell that there is nobody to contact. A press without a
  // city is ignored, as openDevelopment needs one.
  const renderItem = ({ item }: { item: NewPropertyDevelopment }) => {
    const development = withListedAgents(item)
    return (
      <NewDevelopmentPropertyCard
        project={item}
        city={city}
        onPress={() => city && openDevelopment(item.id, city)}
        onContact={agentsOf(development).length > 0 ? () => onContact(development) : undefined}
      />
    )
  }
  // topOffset makes room for the filter bar, which the parent places over the list. Taps are let
  // through while the keyboard is open, so a card reacts to the first touch, and dragging puts the
  // keyboard away. The disclaimer waits until nothing is loading and nothing has failed, so it
  // does not stand beneath a spinner or an error; it does appear under an empty result.
  return (
    <AnimatedVirtualList
      data={projects}
      renderItem={renderItem}
      keyExtractor={({ id }) => String(id)}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      onScroll={onScroll}
      onEndReached={fetchMore}
      topOffset={FILTER_BAR_HEIGHT}
      ListHeaderComponent={<CountLine text={pagination ? found : ''} />}
      ListFooterComponent={
        <>
          <ListEnd
            hasItems={projects.length > 0}
            isLoading={shouldFetch}
            hasFailed={hasFailed}
            onRetry={retry}
            emptyTitle={t('commons.no_results')}
            emptyText={t('list_views.adjust_filter_message')}
          />
          {shouldFetch || hasFailed ? null : (
            <Text style={styles.disclaimer}>
              {t('singular_detail_pages.disclaimer.disclaimer_text.new_development.page_disclaimer')}
            </Text>
          )}
        </>
      }
    />
  )
}

const styles = StyleSheet.create({ disclaimer: { ...TextStyles.caption, padding: Spacings.L } })
