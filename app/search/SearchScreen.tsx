/*
 * Puts together the search screen and holds the state its parts share: sort order, open filter
 * menu, selected listings and the location alert. Section and view, list or map, come from the
 * city store, so the header's switch changes the store and the screen follows. The panes show list
 * and map; the save banner, the offer to resume the last search and the filter bar lie over them.
 * Back closes what is open before it leaves the screen.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { isListingSection } from '../common/criteria/searchSections'
import { useScrollClamp } from '../common/scrolling/useScrollClamp'
import { ResumeLastSearchOverlay } from '../common/search/ResumeLastSearchOverlay'
import { endTutorial } from '../common/tutorial/tutorialSteps'
import { useCityContext } from '../core/stores/CityContext'
import { NavigationHelpers } from '../core/navigation/NavigationHelpers'
import type { ScreenProps } from '../core/navigation/RouteParams'
import { useBackHandler } from '../core/navigation/useBackHandler'
import type { Id, ListingSortValue } from '../core/records'
import { AppColors } from '../core/style/AppColors'
import { FILTER_BAR_HEIGHT } from '../filters/bar/FilterBar'
import { LOCATION_ALERT_HIDDEN, LocationAlert } from '../filters/location/LocationAlert'
import { AnalyticsInstance } from '../platform/analytics'
import { keyValueStore, useStored } from '../platform/keyValueStore'
import { ListView } from './ListView'
import { MapView } from './map/MapView'
import { SelectedListingSlider } from './map/SelectedListingSlider'
import { SAVE_BANNER_HEIGHT, SaveSearchBanner } from './SaveSearchBanner'
import { type FilterMenu, SearchFilterBar } from './SearchFilterBar'
import { SearchHeader } from './SearchHeader'
import { SearchPanes } from './SearchPanes'
import { turnTo } from './turnTo'
import { useSearchTutorials } from './tutorials/useSearchTutorials'
import { useLastSearchOffer } from './useLastSearchOffer'
import { useSaveBanner } from './useSaveBanner'

type Props = ScreenProps<'Search'> & {
  /** Asks for the permission first when told so. */
  invokeNotificationRegistration: (asksForPermission: boolean) => void
}

/** Searches the current section, on a list and on a map. */
export function SearchScreen({ route, invokeNotificationRegistration }: Props) {
  const { top, left, right } = useSafeAreaInsets()
  const section = useCityContext((state) => state.currentSearchSection)
  const isMapShown = useCityContext((state) => state.showMapViewConsolidated)

  const [sortValue, setSortValue] = useState<ListingSortValue>('score_desc')
  const [currentFilter, setCurrentFilter] = useState<FilterMenu | null>(null)
  // Set by the map and shown by the slider over the whole screen; an empty array means that
  // nothing is selected.
  const [selectedListingIds, setSelectedListingIds] = useState<Id[]>([])
  const [showOverlay, setShowOverlay] = useState(false)
  // The 450 stands until the area is laid out. From then on it is the area's height without the
  // banner's 58: 700 gives 642. That room is taken off whether or not the banner shows.
  const [maxMenuHeight, setMaxMenuHeight] = useState(450)
  // Nothing stored counts as not hidden. The alert writes its choice under the same key, and a
  // stored true keeps it away even when a filter asks for it.
  const isLocationAlertHidden = useStored<boolean>(LOCATION_ALERT_HIDDEN, 'boolean') ?? false

  const closeCurrentFilter = () => setCurrentFilter(null)
  // Names section and view together, such as rr_mapview, so a change of either counts as a new
  // view.
  const view = `${section}_${isMapShown ? 'mapview' : 'listview'}`
  const [lastView, setLastView] = useState(view)
  // Setting state during the render makes React start over before it draws the children, so a menu
  // of the old section never reaches the new filter bar. Storing the new view in the same step
  // ends the loop: the next pass finds both equal.
  if (view !== lastView) {
    setLastView(view)
    closeCurrentFilter()
  }
  // The list's scroll handler and the filter bar's scrollClamp come from one call, which ties the
  // bar's position to the list's scrolling.
  const { scrollClamp, onScroll } = useScrollClamp(FILTER_BAR_HEIGHT, isMapShown)
  const banner = useSaveBanner()
  // Strictly true is needed: missing route parameters count as not coming from the launchpad.
  const lastSearch = useLastSearchOffer(route.params?.isFromLaunchpadScreen === true)
  useSearchTutorials(banner.isShown, invokeNotificationRegistration)

  // Logs once per view, for example rr_listview_screenview, and again after each switch between
  // list and map. Serviced sections log nothing here.
  useEffect(() => {
    if (isListingSection(section)) AnalyticsInstance.logEvent(`${view}_screenview`)
  }, [section, view])

  // Takes one step per press: first the selected listings go, then the open menu, and only then
  // the screen. With listings selected and a menu open, the third press leaves.
  const goBack = () => {
    // Comes before the choice, so any press of back ends the tutorial, even one that only closes a
    // menu.
    endTutorial()
    if (selectedListingIds.length) setSelectedListingIds([])
    else if (currentFilter) closeCurrentFilter()
    else NavigationHelpers.pop()
  }
  // The system's back action runs the same steps as the header's button.
  useBackHandler(goBack)

  // Later siblings are drawn over earlier ones, so the filter bar comes last in the area, and the
  // slider and the alert follow outside it to cover the header too.
  return (
    <View style={[styles.screen, { paddingTop: top, paddingLeft: left, paddingRight: right }]}>
      <SearchHeader section={section} isMapShown={isMapShown} onBack={goBack} onTurn={() => turnTo(!isMapShown)} />
      <View
        style={styles.area}
        onLayout={({ nativeEvent }) => setMaxMenuHeight(nativeEvent.layout.height - SAVE_BANNER_HEIGHT || 500)}
      >
        <SearchPanes
          isMapShown={isMapShown}
          bottomOffset={banner.isShown ? SAVE_BANNER_HEIGHT : 0}
          list={<ListView sortValue={sortValue} onScroll={onScroll} filterBarOffset={FILTER_BAR_HEIGHT} />}
          map={<MapView setSelectedListingIds={setSelectedListingIds} filterBarOffset={FILTER_BAR_HEIGHT} />}
        />
        {banner.isShown ? (
          <SaveSearchBanner isSaving={banner.isSaving} onClose={banner.close} onSave={banner.save} />
        ) : null}
        {lastSearch ? (
          <ResumeLastSearchOverlay
            onDismiss={lastSearch.dismiss}
            onApply={lastSearch.restore}
            filterBarOffset={FILTER_BAR_HEIGHT}
          />
        ) : null}
        <SearchFilterBar
          sortValue={sortValue}
          setSortValue={setSortValue}
          currentFilter={currentFilter}
          setCurrentFilter={setCurrentFilter}
          closeCurrentFilter={closeCurrentFilter}
          scrollClamp={scrollClamp}
          maxMenuHeight={maxMenuHeight}
          setShowLocationAlert={setShowOverlay}
        />
      </View>
      <SelectedListingSlider selectedListingIds={selectedListingIds} setSelectedListingIds={setSelectedListingIds} />
      <LocationAlert
        currentFilter={currentFilter}
        showOverlay={showOverlay && !isLocationAlertHidden}
        setShowOverlay={setShowOverlay}
        setShouldHideLocationAlert={(isHidden) => keyValueStore.set(LOCATION_ALERT_HIDDEN, isHidden)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  area: { flex: 1 },
})
