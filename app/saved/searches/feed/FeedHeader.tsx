/*
 * Renders the bar that lies over the top of a saved search's feed: place title, criteria in words,
 * chips and a badge for new listings. The title needs the search's places, which useSearchItem
 * takes from a loader, else from the user store, else leaves empty. The measured height goes up
 * through onHeight, and scrollClamp comes down to move the bar.
 */
import { StyleSheet, Text, View } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'

import { SearchCriteriaHelpers } from '../../../common/criteria/SearchCriteriaHelpers'
import { useLoader } from '../../../common/loading/useLoader'
import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import { UserContext } from '../../../core/stores/UserContext'
import type { City, ListingSearch, ListingSearchItem } from '../../../core/records'
import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { CountBadge } from '../card/CountBadge'
import { CriteriaChips } from '../card/CriteriaChips'
import { useLocationTitle } from '../card/useLocationTitle'
import { fetchListingSearchItems } from '../fetchListingSearchItems'

type Props = {
  search: ListingSearch
  city?: City | null
  hasNew: boolean
  scrollClamp: SharedValue<number>
  /**
   * The bar is positioned absolutely and takes no room in the layout, so the list needs this
   * height to start below it.
   */
  onHeight: (height: number) => void
}

/** What the feed shows the listings of. It slides away as the list scrolls down. */
export function FeedHeader({ search, city, hasNew, scrollClamp, onHeight }: Props) {
  const { t } = useLocalizationContext()
  // city stands after the spread and replaces a city of the item, even when it is undefined.
  const title = useLocationTitle({ ...useSearchItem(search), city })
  // A clamp of 80 draws the bar 80 higher, while its layout and the reported height stay as they
  // are.
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: -scrollClamp.get() }] }))
  return (
    <Animated.View onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)} style={[styles.header, slide]}>
      <View style={styles.texts}>
        <Text role="heading" aria-level={2} numberOfLines={3} style={TextStyles.title}>
          {title}
        </Text>
        <Text style={TextStyles.caption}>{SearchCriteriaHelpers.criteria_to_string(search, t)}</Text>
      </View>
      <View style={styles.criteria}>
        <View style={styles.chips}>
          <CriteriaChips search={search} city={city} />
        </View>
        {hasNew ? <CountBadge text={t('list_views.new_listing')} /> : null}
      </View>
    </Animated.View>
  )
}

/** With its places, which the card that was tapped has looked up already. */
function useSearchItem(search: ListingSearch): ListingSearchItem {
  const { data } = useLoader(search, async () => (await fetchListingSearchItems([search]))[0])
  // Read at render without subscribing: a later change in the store does not by itself render the
  // header again.
  const held = UserContext.getState().listingSearchItems.find(({ id }) => id === search.id)
  // Loaded data goes first, then the held item; the bare item lets a title be built before either
  // is there.
  const item = data ?? held ?? { id: search.id, listing_search: search, neighbourhoods: [] }
  // Under its name a building's plain address is enough here.
  return item.building ? { ...item, neighbourhoods: [] } : item
}

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    zIndex: 20,
    top: 0,
    left: 0,
    right: 0,
    gap: Spacings.S,
    paddingVertical: Spacings.M,
    borderBottomLeftRadius: Spacings.CORNER_LARGE,
    borderBottomRightRadius: Spacings.CORNER_LARGE,
    backgroundColor: AppColors.WHITE,
    boxShadow: '0 3px 8px #0D1F3826',
  },
  texts: { gap: Spacings.XXS, paddingHorizontal: Spacings.L },
  criteria: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, paddingRight: Spacings.L },
  chips: { flex: 1 },
})
