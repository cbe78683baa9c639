/*
 * Puts the overseas search together: a top bar, one of two lists, an offer to resume the last
 * search, and the filter bar over them. The criteria come from the store, while the kind of home
 * and the open menu are state of this screen. The filter bar changes all three, and the list
 * follows the criteria and the kind. Scrolling the list drives the filter bar through a shared
 * scroll value.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Pressable } from '../../common/blocks/buttons/Pressable'
import { TopBar } from '../../common/blocks/screen/TopBar'
import { useScrollClamp } from '../../common/scrolling/useScrollClamp'
import { ResumeLastSearchOverlay } from '../../common/search/ResumeLastSearchOverlay'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'
import { FILTER_BAR_HEIGHT } from '../../filters/bar/FilterBar'
import { NewPropertiesListView } from './NewPropertiesListView'
import { OverseasFilterBar, type OverseasMenu } from './OverseasFilterBar'
import { SecondHandListView } from './SecondHandListView'
import { useLastOverseasSearch } from './useLastOverseasSearch'

/**
 * Leaves a strip of the list visible below the tallest menu.
 */
const ROOM_BELOW_MENUS = 40

/** Searches development projects and second-hand homes abroad. */
export function OverseasProperties({ route }: ScreenProps<'OverseasProperties'>) {
  const { t } = useLocalizationContext()
  const { left, right } = useSafeAreaInsets()
  const filter = useCityContext((state) => state.overseasFilter)
  // Starts with new projects each time the screen is mounted, even though the criteria in the
  // store may be older than the screen.
  const [isSecondHand, setIsSecondHand] = useState(false)
  const [currentFilter, setCurrentFilter] = useState<OverseasMenu | null>(null)
  // The 450 holds until the area has been laid out. Then the bar and the room below are taken off:
  // were the bar 50 high, an area of 600 would leave 510. The result never falls below 0.
  const [maxMenuHeight, setMaxMenuHeight] = useState(450)
  const { scrollClamp, onScroll } = useScrollClamp(FILTER_BAR_HEIGHT)
  // Compared with true, so a route without params counts as not coming from the launchpad.
  const lastSearch = useLastOverseasSearch(route.params?.isFromLaunchpadScreen === true)

  const closeCurrentFilter = () => setCurrentFilter(null)
  // Shared by the top bar's arrow and the back handler: the first step back closes an open menu,
  // and only the next one leaves the screen.
  const goBack = () => (currentFilter ? closeCurrentFilter() : NavigationHelpers.pop())
  useBackHandler(goBack)

  // The two are different components, so a switch of kind unmounts one list and mounts the other,
  // which starts loading afresh.
  const ListView = isSecondHand ? SecondHandListView : NewPropertiesListView
  // The order of the children matters: the filter bar comes last, so its menus are drawn over the
  // list and the resume offer. A press on the top bar also closes an open menu.
  return (
    <View style={[styles.screen, { paddingLeft: left, paddingRight: right }]}>
      <Pressable accessible={false} tabIndex={-1} onPress={closeCurrentFilter}>
        <TopBar title={t('overseas_properties.overseas_properties')} onBack={goBack} />
      </Pressable>
      <View
        style={styles.area}
        onLayout={({ nativeEvent: { layout } }) =>
          setMaxMenuHeight(Math.max(layout.height - FILTER_BAR_HEIGHT - ROOM_BELOW_MENUS, 0))
        }
      >
        <ListView search_criteria_set={filter} onScroll={onScroll} filterBarOffset={FILTER_BAR_HEIGHT} />
        {lastSearch ? (
          <ResumeLastSearchOverlay
            onDismiss={lastSearch.dismiss}
            onApply={lastSearch.restore}
            filterBarOffset={FILTER_BAR_HEIGHT}
          />
        ) : null}
        <OverseasFilterBar
          isSecondHand={isSecondHand}
          setIsSecondHand={setIsSecondHand}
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

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  area: { flex: 1 },
})
