/*
 * Lays out the page of one listing: a top bar, a scrolling column of sections and a contact bar
 * that stays in place below it. The route's params bring the listing with its building,
 * neighbourhood and city, and most sections get this same bundle spread into them. A single scroll
 * offset, written by the scroll handler, is offered to the sections through a context and passed
 * to the tutorial, which can also scroll the page. The whole page lies inside the follow overlay,
 * which the follow buttons in the building hierarchy need for their choices.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedRef, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'

import { TopBar } from '../common/blocks/screen/TopBar'
import { floorPlanPictures } from '../common/facts/buildingFacts'
import { FollowSelectionOverlay } from '../common/followings/FollowSelectionOverlay'
import { featuredLabel } from '../common/listings/card/cardTexts'
import { positionOf } from '../common/map/mapRegion'
import { MediaHeader } from '../common/media/MediaHeader'
import { DeferredSection, ScrollOffsetContext } from '../common/sections/DeferredSection'
import { FloorPlanSection } from '../common/sections/FloorPlanSection'
import { MapSection } from '../common/sections/MapSection'
import { PublicTransportLink } from '../common/sections/PublicTransportLink'
import { ListingHeart } from '../common/shortlists/ShortlistHeart'
import { HighlightTarget } from '../common/tutorial/HighlightTarget'
import { endTutorial } from '../common/tutorial/tutorialSteps'
import { NavigationHelpers } from '../core/navigation/NavigationHelpers'
import type { ScreenProps } from '../core/navigation/RouteParams'
import { useBackHandler } from '../core/navigation/useBackHandler'
import { AppColors } from '../core/style/AppColors'
import { Spacings } from '../core/style/Spacings'
import { device } from '../platform/device'
import { ListingAdvertisement } from './advertisement/ListingAdvertisement'
import { ContactBar } from './ContactBar'
import { BuildingHierarchy } from './facts/BuildingHierarchy'
import { Description } from './facts/Description'
import { FactsTable } from './facts/FactsTable'
import { KeyFeatures } from './facts/KeyFeatures'
import { PriceBlock } from './facts/PriceBlock'
import { BuildingListings } from './figures/BuildingListings'
import { ListingMortgage } from './figures/ListingMortgage'
import { NeighbourhoodListings } from './figures/NeighbourhoodListings'
import { TransactionSection } from './figures/TransactionSection'
import { useLastVisited } from './lastVisited'
import { hasMortgage } from './listingPage'
import { ShareButton } from './sharing/ShareButton'
import { ShareRow } from './sharing/ShareRow'
import { CONTACT_STEP, FOLLOW_STEP } from './tutorial/tutorialItems'
import { useListingTutorial } from './tutorial/useListingTutorial'

/**
 * Shared by the top bar's arrow and the back handler, so that the tutorial is ended before the
 * page is left, whichever way the reader goes.
 */
function goBack() {
  endTutorial()
  NavigationHelpers.navigate('back')
}

export function ListingDetailsScreen({ route: { params } }: ScreenProps<'ListingDetails'>) {
  // isTopLevel is split off because it concerns the contact bar alone; the rest is what the
  // sections take as their props.
  const { isTopLevel, ...section } = params
  const { listing, building, neighbourhood, city } = section
  // An empty list leaves out the floor plan section together with its DeferredSection, so no blank
  // slot remains in the column.
  const floorPlans = floorPlanPictures(building, device.isTablet)

  // The view it points to is marked collapsable={false}, which keeps React Native from flattening
  // it away and leaving the ref without a native view.
  const screen = useRef<View>(null)
  const scroller = useAnimatedRef<Animated.ScrollView>()
  // A shared value rather than state: scrolling changes it many times a second, and none of these
  // changes renders the screen again.
  const scrollOffset = useSharedValue(0)
  const onScroll = useAnimatedScrollHandler((event) => scrollOffset.set(event.contentOffset.y))
  // The tutorial gets the screen, the current offset and a way to scroll to a given y. Before the
  // scroll view is mounted, the optional call does nothing.
  useListingTutorial(screen, scrollOffset, (y) => scroller.current?.scrollTo({ y, animated: true }))
  useLastVisited(neighbourhood.id, building.id)
  useBackHandler(goBack)

  return (
    <FollowSelectionOverlay>
      <View ref={screen} collapsable={false} style={styles.screen}>
        <TopBar
          title={building.name}
          rightButtons={2}
          onBack={goBack}
          right={
            <>
              <ShareButton {...section} />
              <ListingHeart listing={listing} />
            </>
          }
        />
        <ScrollOffsetContext value={scrollOffset}>
          <Animated.ScrollView ref={scroller} onScroll={onScroll} scrollEventThrottle={8} style={styles.page}>
            <MediaHeader
              images={listing.property_images}
              position={positionOf(building)}
              videoId={listing.video_id}
              panoramas={listing.standalone_panorama_urls}
              label={listing.is_featured ? featuredLabel(listing).text : undefined}
              mostStretched={3}
            />
            <ListingAdvertisement listing={listing} />
            <View style={styles.main}>
              <ShareRow {...section} />
              <PriceBlock {...section} />
              <FactsTable {...section} />
            </View>
            <KeyFeatures {...section} />
            <HighlightTarget id={FOLLOW_STEP} padding={8}>
              <BuildingHierarchy {...section} />
            </HighlightTarget>
            <Description {...section} />
            {floorPlans.length ? (
              <DeferredSection>
                <FloorPlanSection pictures={floorPlans} />
              </DeferredSection>
            ) : null}
            {hasMortgage(listing) ? (
              <DeferredSection>
                <ListingMortgage {...section} />
              </DeferredSection>
            ) : null}
            <DeferredSection>
              <MapSection building={building} />
            </DeferredSection>
            <DeferredSection>
              <TransactionSection {...section} />
            </DeferredSection>
            <PublicTransportLink building={building} city={city} />
            <DeferredSection>
              <BuildingListings {...section} />
            </DeferredSection>
            <DeferredSection>
              <NeighbourhoodListings {...section} />
            </DeferredSection>
          </Animated.ScrollView>
        </ScrollOffsetContext>
        <HighlightTarget id={CONTACT_STEP}>
          <ContactBar {...section} isTopLevel={isTopLevel} />
        </HighlightTarget>
      </View>
    </FollowSelectionOverlay>
  )
}

/**
 * The page's flex of 1 gives the scroll view the height left between the top bar and the contact
 * bar, which therefore doesn't scroll away.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  page: { flex: 1 },
  main: { gap: Spacings.L, padding: Spacings.L, backgroundColor: AppColors.WHITE },
})
