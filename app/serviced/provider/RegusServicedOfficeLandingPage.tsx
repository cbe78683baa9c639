/*
 * Lists the offices of one provider in the current city, below a filter bar and, if the route
 * brings one, the provider's logo. The outer component only chooses a key; `ProviderPage` holds
 * the filter, the sort value and the open menu. It passes the first two to `useProviderOffices`
 * and hands the result to the paged list. The filter bar changes the same state through the
 * setters, which alters the query and so the list.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { PagedList } from '../../common/blocks/lists/PagedList'
import { TopBar } from '../../common/blocks/screen/TopBar'
import { useScrollClamp } from '../../common/scrolling/useScrollClamp'
import { AppConfig } from '../../core/config/AppConfig'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { RouteParams, ScreenProps } from '../../core/navigation/RouteParams'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import type { ListingSortValue, ServicedProject } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { FILTER_BAR_HEIGHT } from '../../filters/bar/FilterBar'
import { type ServicedFilterMenu, ServicedApartmentFilters } from '../../filters/ServicedApartmentFilters'
import { ProviderHeading } from './ProviderHeading'
import { RegusServicedOfficeCard } from './RegusServicedOfficeCard'
import { useProviderOffices } from './useProviderOffices'

/**
 * The route's parameters may be left out altogether, hence `NonNullable`; the outer component then
 * spreads undefined, which adds no properties.
 */
type Props = NonNullable<RouteParams['RegusServicedOfficeLandingPage']>

/** A link may bring another provider to the open page, or the user another city: it then starts anew. */
export function RegusServicedOfficeLandingPage({ route }: ScreenProps<'RegusServicedOfficeLandingPage'>) {
  // City 1 and provider 7 give the key "1 7". When either changes, React mounts a new
  // `ProviderPage`, and the filter, the sort value, the open menu and the neighbourhoods
  // remembered by the hook all go with the old one.
  const cityId = useCityContext((state) => state.currentCity?.id)
  return <ProviderPage key={`${cityId} ${route.params?.providerId}`} {...route.params} />
}

/** The offices of one provider in the current city. */
function ProviderPage({ providerId, providerLogoUrl, isTopLevel }: Props) {
  const { t } = useLocalizationContext()
  const { bottom } = useSafeAreaInsets()
  const city = useCityContext((state) => state.currentCity)
  const neighbourhoods = useCityContext((state) => state.currentCityNeighbourhoods)
  const isMapShown = useCityContext((state) => state.showMapViewConsolidated)

  // This state lasts as long as the page's key. The menu height of 450 serves until the first
  // layout has been measured.
  const [selectedFilter, setSelectedFilter] = useState(AppConfig.pristineServicedApartmentFilters)
  const [sortValue, setSortValue] = useState<ListingSortValue>('score_desc')
  const [currentFilter, setCurrentFilter] = useState<ServicedFilterMenu | null>(null)
  const [maxMenuHeight, setMaxMenuHeight] = useState(450)
  const { scrollClamp, onScroll } = useScrollClamp(FILTER_BAR_HEIGHT, isMapShown)
  // The hook and the filters take a list of ids: 7 becomes [7], and a missing id becomes an empty
  // list, not [undefined].
  const providerIds = providerId === undefined ? [] : [providerId]
  const { offices, customNeighbourhoodIds, ...list } = useProviderOffices(providerIds, selectedFilter, sortValue)

  const closeCurrentFilter = () => setCurrentFilter(null)
  // With a menu open, the first step back closes it and the second leaves the page. The top bar
  // and the back handler share this function, so both behave alike.
  const goBack = () => (currentFilter ? closeCurrentFilter() : NavigationHelpers.pop())
  useBackHandler(goBack)

  // The full neighbourhood is looked up by id among those of the current city. Without a match the
  // card gets undefined, which it accepts.
  const renderItem = ({ item }: { item: ServicedProject }) => (
    <RegusServicedOfficeCard
      project={item}
      neighbourhood={neighbourhoods.find(({ id }) => id === item.building?.neighbourhood?.id)}
      city={city}
    />
  )
  // An area 700 high leaves 642 for a menu; 500 stands in where the difference comes to 0.
  return (
    <View style={styles.screen}>
      <TopBar title={t('launchpad.serviced_offices')} onBack={goBack} />
      <View
        style={styles.area}
        onLayout={({ nativeEvent }) => setMaxMenuHeight(nativeEvent.layout.height - MENU_MARGIN || 500)}
      >
        <PagedList
          {...list}
          items={offices}
          renderItem={renderItem}
          onScroll={onScroll}
          topOffset={FILTER_BAR_HEIGHT}
          bottomOffset={isTopLevel ? bottom : 0}
          ListHeaderComponent={providerLogoUrl ? <ProviderHeading logo={providerLogoUrl} /> : null}
          emptyTitle={t('list_views.no_serviced_offices')}
        />
        <ServicedApartmentFilters
          city={city}
          customNeighbourhoodIds={customNeighbourhoodIds}
          servicedOfficeProviderIds={providerIds}
          selectedFilter={selectedFilter}
          setSelectedFilter={setSelectedFilter}
          sortValue={sortValue}
          setSortValue={setSortValue}
          currentFilter={currentFilter}
          setCurrentFilter={setCurrentFilter}
          closeCurrentFilter={closeCurrentFilter}
          scrollClamp={scrollClamp}
          maxMenuHeight={maxMenuHeight}
        />
      </View>
    </View>
  )
}

/**
 * Taken off the measured height of the area to give the limit for the menus.
 */
const MENU_MARGIN = 58

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  area: { flex: 1 },
})
