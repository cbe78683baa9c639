/*
 * Shows a building, estate or neighbourhood in tabs: about, transactions, rentals and sales. The
 * outer component keys the page by place and starting tab, and PlacePage builds the titles and
 * contents, of which tabsOf picks those to show. The two listing tabs report their counts back,
 * which then appear in the tab titles. Whether the app is set to commercial listings affects the
 * place, the tabs and the logged event.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { TabPages } from '../common/blocks/lists/TabPages'
import { TopBar } from '../common/blocks/screen/TopBar'
import { FollowButton } from '../common/followings/FollowButton'
import { FollowSelectionOverlay } from '../common/followings/FollowSelectionOverlay'
import { BuildingOrNeighbourhoodTransaction } from '../common/market/BuildingOrNeighbourhoodTransaction'
import { useCityContext } from '../core/stores/CityContext'
import { useLocalizationContext } from '../core/stores/LocalizationContext'
import type { ScreenProps } from '../core/navigation/RouteParams'
import { useBackHandler } from '../core/navigation/useBackHandler'
import { AppColors } from '../core/style/AppColors'
import { Spacings } from '../core/style/Spacings'
import { AnalyticsInstance } from '../platform/analytics'
import { FixedListView } from '../search/FixedListView'
import { BuildingAboutSection } from './about/BuildingAboutSection'
import { NeighbourhoodAboutSection } from './about/NeighbourhoodAboutSection'
import { type PageParams, placeOf, type PlaceTab, screenViewEvent, tabsOf } from './placePage'

/** All about one building, estate or neighbourhood, and what is for rent and for sale there. */
export function NeighbourhoodOrBuildingPage({ route: { params } }: ScreenProps<'NeighbourhoodOrBuildingPage'>) {
  // These three make up the key below. A change in any of them mounts a new PlacePage, so counts
  // and the open tab start over instead of carrying over from the former place. For a
  // neighbourhood with id 7 and nothing else, the key is "undefined 7 undefined".
  const { building, neighbourhood, initial_route_key } = params
  useBackHandler()
  // A link may open another place, or another tab, on the same screen.
  return <PlacePage key={`${building?.id} ${neighbourhood?.id} ${initial_route_key}`} {...params} />
}

/**
 * Relies on being mounted anew for another place: the starting tab and the counts aren't reset in
 * here.
 */
function PlacePage(params: PageParams) {
  const { building, neighbourhood, city, initial_route_key = 'about', isTopLevel } = params
  const { t } = useLocalizationContext()
  const { bottom } = useSafeAreaInsets()
  // Taken from the global filter in the store, so the page follows when that setting changes while
  // it is open.
  const isCommercial = useCityContext((state) => state.globalFilter.is_commercial_listing)
  // Both counts are 0 until the lists call onCount. The tabs are eager, so a count needn't wait
  // for its tab to be opened.
  const [rentalCount, setRentalCount] = useState(0)
  const [saleCount, setSaleCount] = useState(0)
  // Serves the title, the follow button and both lists, so they all speak of the same place.
  const place = placeOf(params, isCommercial ? 'commercial' : 'residential')

  // Keyed by the names of the tabs, as is contents below; a new tab needs an entry in both.
  const pages = {
    about: { title: t('buildings.about') },
    transaction: { title: t('commons.transaction') },
    rental: { title: t('commons.rentals'), count: rentalCount },
    sale: { title: t('commons.sale'), count: saleCount },
  }
  // Sets which tabs appear and in what order. A starting tab that isn't among them gives an index
  // of -1, which is raised to 0, so the first tab opens.
  const tabs = tabsOf(params, isCommercial)

  const listings = { place, building, neighbourhood, city }
  // Contents are made for all four tabs, but only those that renderPage returns are mounted. The
  // listing tabs are keyed by follow_type, so a list starts afresh when the place comes to be
  // followed as another type.
  const contents = {
    about: building ? (
      <BuildingAboutSection building={building} city={city} />
    ) : (
      <NeighbourhoodAboutSection neighbourhood={neighbourhood} city={city} />
    ),
    transaction: <BuildingOrNeighbourhoodTransaction {...params} />,
    rental: <FixedListView key={place.follow_type} {...listings} isRental onCount={setRentalCount} />,
    sale: <FixedListView key={place.follow_type} {...listings} isRental={false} onCount={setSaleCount} />,
  }

  // Only the two listing tabs are logged; a change to about or transaction passes without an
  // event.
  const noteVisit = (tab: PlaceTab) => {
    if (tab === 'rental' || tab === 'sale') AnalyticsInstance.logEvent(screenViewEvent(params, isCommercial, tab))
  }
  // The bottom inset is added only when the page is opened at top level.
  return (
    <FollowSelectionOverlay>
      <View style={[styles.screen, isTopLevel && { paddingBottom: bottom }]}>
        <TopBar
          title={place.name}
          titleLines={2}
          rightButtons={2.5}
          right={<FollowButton place={place} follow_button_style={styles.follow} />}
        />
        <TabPages
          pages={tabs.map((key) => ({ key, ...pages[key] }))}
          initialIndex={Math.max(tabs.indexOf(initial_route_key), 0)}
          isSwipeable={false}
          isEager
          onChange={noteVisit}
          renderPage={(key) => contents[key]}
        />
      </View>
    </FollowSelectionOverlay>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  follow: { marginRight: Spacings.L },
})
