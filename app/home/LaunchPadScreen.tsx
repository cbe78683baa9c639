/*
 * Puts the home screen together: cover, section buttons, tools and blog in one scroll view, with
 * the sheets and a busy layer as siblings on top. A pressed section starts a search, opens a list
 * of projects or expands the commercial sheet, whose choice comes back as a search. The screen
 * owns what its parts share: the scroll offset, the criteria of the summary and the handle of the
 * sheet.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import Animated, { useAnimatedRef, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { useBuiltParts } from '../common/blocks/lists/useBuiltParts'
import type { BottomSheetHandle } from '../common/blocks/sheets/BottomSheet'
import { BusyLayer } from '../common/blocks/states/BusyLayer'
import { CriteriaSheets } from '../common/market/criteria/CriteriaSheets'
import { useSummaryCriteria } from '../common/market/criteria/useSummaryCriteria'
import { openWhenReady } from '../common/opening/openWhenReady'
import { HighlightTarget } from '../common/tutorial/HighlightTarget'
import { CityContext, useCityContext } from '../core/stores/CityContext'
import { useLocalizationContext } from '../core/stores/LocalizationContext'
import { useUserContext } from '../core/stores/UserContext'
import { NavigationHelpers } from '../core/navigation/NavigationHelpers'
import { useBackHandler } from '../core/navigation/useBackHandler'
import { AppColors } from '../core/style/AppColors'
import { Spacings } from '../core/style/Spacings'
import { TextStyles } from '../core/style/TextStyles'
import { AnalyticsInstance } from '../platform/analytics'
import { exitApp } from '../platform/backButton'
import { SavedSearchWidget } from '../saved/searches/SavedSearchWidget'
import { BlogSection } from './blog/BlogSection'
import { BusinessBanner } from './BusinessBanner'
import { CommercialOverlay } from './CommercialOverlay'
import { Cover } from './Cover'
import { HongKongTools } from './HongKongTools'
import { openSearch } from './openSearch'
import { SectionButton } from './SectionButton'
import { type OtherSection, otherSections, resetSearches, type SearchSection } from './sections'
import { useHomeTutorials } from './tutorial/useHomeTutorials'
import { useRatingPrompt } from './useRatingPrompt'

export function LaunchPadScreen() {
  const { t } = useLocalizationContext()
  const { left, right } = useSafeAreaInsets()
  const city = useCityContext((state) => state.currentCity)
  // Also false while no city is set, and the Hong Kong parts then stay out.
  const isHongKong = city?.name_en === 'Hong Kong'
  const isFollowingLink = useUserContext((state) => state.isLoadingRedirect)
  const commercialOverlayRef = useRef<BottomSheetHandle>(null)
  // Held here because the summary is inside the scroll view and the criteria sheets are outside
  // it, and both need the same holder. The hook runs for other cities too, since hooks can't be
  // conditional.
  const marketCriteria = useSummaryCriteria()
  const page = useAnimatedRef<Animated.ScrollView>()
  // A shared value and not state, as it is written at each scroll event and state would render the
  // whole screen each time.
  const scrollOffset = useSharedValue(0)
  const onScroll = useAnimatedScrollHandler((event) => scrollOffset.set(event.contentOffset.y))

  useBackHandler(exitApp)
  useRatingPrompt()
  // Lets the tutorials bring a part of the page into view. Without animation the page jumps there
  // instead of gliding.
  useHomeTutorials((y) => page.current?.scrollTo({ y, animated: false }))
  // Holds back the blog and the criteria sheets, so that the upper part of the page needn't wait
  // for them.
  const isRestBuilt = useBuiltParts(0, 1) === 1
  // Runs at each return to the screen, not just at the first visit, so searches start afresh and
  // no sheet is left open. The empty dependency list matters: with a new callback at each render
  // the effect would run at each render too, and close the sheet while it is in use.
  useFocusEffect(
    useCallback(() => {
      resetSearches()
      commercialOverlayRef.current?.close()
    }, []),
  )

  // The opening goes through openWhenReady, while the press is logged right away.
  const search = (section: SearchSection) => {
    openWhenReady(() => openSearch(section))
    AnalyticsInstance.logEvent(`launchpad_${section}_clicked`)
  }
  const openOther = (section: OtherSection) => {
    // Opens no screen and logs nothing yet. The event follows from search once a section is chosen
    // in the sheet, for instance "launchpad_cs_clicked" for "cs".
    if (section === 'commercial') return commercialOverlayRef.current?.expand()
    // Both early returns have to stay above the last step: they narrow the section to the two
    // values that openProjects accepts.
    if (section === 'sa') return search('sa')
    openWhenReady(() => openProjects(section))
    AnalyticsInstance.logEvent(`launchpad_${section}_clicked`)
  }

  // Later siblings are drawn over earlier ones, which puts the sheets above the page and the busy
  // layer above them all.
  return (
    <View style={styles.screen}>
      <Animated.ScrollView
        ref={page}
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingLeft: left, paddingRight: right }}
      >
        <Cover scrollOffset={scrollOffset} />
        <View style={styles.content}>
          <SavedSearchWidget />
          <HighlightTarget id="launchpad_1" padding={6} style={styles.sections}>
            <SectionButton isMain section="rr" onPress={() => search('rr')} />
            <SectionButton isMain section="rs" onPress={() => search('rs')} />
          </HighlightTarget>
          <View style={styles.divider}>
            <View style={styles.line} />
            <Text style={TextStyles.caption}>{t('launchpad.other_property')}</Text>
            <View style={styles.line} />
          </View>
          <HighlightTarget id="launchpad_2" padding={6} style={styles.sections}>
            {otherSections(city).map((section) => (
              <SectionButton key={section} section={section} onPress={() => openOther(section)} />
            ))}
          </HighlightTarget>
          <BusinessBanner />
          {isHongKong ? <HongKongTools marketCriteria={marketCriteria} /> : null}
        </View>
        {isRestBuilt ? <BlogSection /> : null}
      </Animated.ScrollView>
      <CommercialOverlay
        ref={commercialOverlayRef}
        onChoose={(section) => {
          // The sheet doesn't close by itself on a choice. It goes first, so that it isn't still
          // open over the page when the user comes back.
          commercialOverlayRef.current?.close()
          search(section)
        }}
      />
      {isHongKong && isRestBuilt ? (
        <CriteriaSheets holder={marketCriteria} categoriesToShow={['period']} customSnapPoint="80%" />
      ) : null}
      <BusyLayer isBusy={isFollowingLink === true} isDark />
    </View>
  )
}

/**
 * The section is stored before the navigation, so the screen that opens can read it at its first
 * render.
 */
function openProjects(section: 'nd' | 'op'): void {
  CityContext.getState().setCurrentSearchSection(section)
  if (section === 'nd') NavigationHelpers.navigate('NewDevelopmentProperties')
  else NavigationHelpers.navigate('OverseasProperties', { isFromLaunchpadScreen: true })
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  content: { gap: Spacings.L, padding: Spacings.L, paddingBottom: Spacings.XXL, backgroundColor: AppColors.WHITE },
  sections: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacings.M },
  divider: { flexDirection: 'row', alignItems: 'center', gap: Spacings.M },
  line: { flex: 1, height: 1, backgroundColor: AppColors.LIGHT_GRAY_SEPARATOR },
})
