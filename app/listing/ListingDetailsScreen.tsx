import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'

import { TopBar } from '../common/blocks/screen/TopBar'
import { FollowSelectionOverlay } from '../common/followings/FollowSelectionOverlay'
import { ListingHeart } from '../common/listings/card/ShortlistHeart'
import type { ScreenProps } from '../core/navigation/RouteParams'
import { useBackHandler } from '../core/navigation/useBackHandler'
import { AppColors } from '../core/style/AppColors'
import { Spacings } from '../core/style/Spacings'
import { ContactBar } from './ContactBar'
import { DeferredSection, ScrollOffsetContext } from './DeferredSection'
import { BuildingHierarchy } from './facts/BuildingHierarchy'
import { Description } from './facts/Description'
import { FactsTable } from './facts/FactsTable'
import { KeyFeatures } from './facts/KeyFeatures'
import { PriceBlock } from './facts/PriceBlock'
import { BuildingListings } from './figures/BuildingListings'
import { MortgageSection } from './figures/MortgageSection'
import { NeighbourhoodListings } from './figures/NeighbourhoodListings'
import { TransactionSection } from './figures/TransactionSection'
import { hasMortgage } from './listingPage'
import { MediaHeader } from './media/MediaHeader'

export function ListingDetailsScreen({ route: { params } }: ScreenProps<'ListingDetails'>) {
  const { isTopLevel, ...section } = params
  const { listing, building } = section
  const scrollOffset = useSharedValue(0)
  const onScroll = useAnimatedScrollHandler((event) => scrollOffset.set(event.contentOffset.y))
  useBackHandler()

  return (
    <FollowSelectionOverlay>
      {' '}
      <View style={styles.screen}>
        <TopBar title={building.name} right={<ListingHeart listing={listing} />} />
        <ScrollOffsetContext value={scrollOffset}>
          <Animated.ScrollView onScroll={onScroll} scrollEventThrottle={8} style={styles.page}>
            <MediaHeader {...section} />
            <View style={styles.main}>
              <PriceBlock {...section} />
              <FactsTable {...section} />
            </View>
            <KeyFeatures {...section} />
            <BuildingHierarchy {...section} />
            <Description {...section} />
            {hasMortgage(listing) ? (
              <DeferredSection>
                <MortgageSection {...section} />
              </DeferredSection>
            ) : null}
            <DeferredSection>
              <TransactionSection {...section} />
            </DeferredSection>
            <DeferredSection>
              <BuildingListings {...section} />
            </DeferredSection>
            <DeferredSection>
              <NeighbourhoodListings {...section} />
            </DeferredSection>
          </Animated.ScrollView>
        </ScrollOffsetContext>
        <ContactBar {...section} isTopLevel={isTopLevel} />
      </View>
    </FollowSelectionOverlay>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  page: { flex: 1 },
  main: { gap: Spacings.L, padding: Spacings.L },
})
