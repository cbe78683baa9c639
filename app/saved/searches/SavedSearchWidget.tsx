/*
 * Shows the saved searches on the home screen as a carousel under a heading with the number of new
 * listings. The outer component runs the upkeep and decides whether there is anything to show; the
 * inner one loads and draws. To keep what lies below from jumping, the height of the filled
 * carousel is handed to carouselRoom and used again for the spinner or the failure row while no
 * items are there.
 */
import { useState } from 'react'
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native'

import { Carousel } from '../../common/blocks/pictures/Carousel'
import { NumberFormat } from '../../common/format/NumberFormat'
import { FailedRow } from '../../common/blocks/states/FailedRow'
import { HighlightTarget } from '../../common/tutorial/HighlightTarget'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useUserContext } from '../../core/stores/UserContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { CountBadge } from './card/CountBadge'
import { SavedSearchCard } from './card/SavedSearchCard'
import { carouselRoom } from './carouselRoom'
import { useRefresh } from './useRefresh'
import { useSavedSearchUpkeep } from './useSavedSearchUpkeep'
import { useSortedItems } from './useSortedItems'

/**
 * The badge shows up to this number exactly; one more turns it into this number with a plus.
 */
const MOST_COUNTED = 9999

/** The home screen's saved searches. It looks after them as long as that screen exists, also while there are none. */
export function SavedSearchWidget() {
  // Called before the decision below, so it also runs when nothing is drawn.
  useSavedSearchUpkeep()
  // A loaded list decides by its length. Before it has loaded, the room kept from earlier decides,
  // so that the spinner takes a place only where a carousel is expected.
  const isShown = useUserContext(
    ({ loggedIn, savedListingSearches: searches }) =>
      loggedIn && (searches ? searches.length > 0 : carouselRoom.isKept()),
  )
  return isShown ? <SavedSearchCarousel /> : null
}

function SavedSearchCarousel() {
  const { t } = useLocalizationContext()
  const newCount = useUserContext((user) => user.savedSearchUnreadCount)
  // An empty list is not missing. The room below is read once, at the first render, and stays as
  // the least height after the cards have arrived; it is 0 if the list was already there.
  const isMissing = useUserContext((user) => !user.savedListingSearches)
  // A single search, without dots, needs less than was kept for several: what lies below moves up at the next start.
  const [keptRoom] = useState(() => (isMissing ? carouselRoom.height() : 0))
  const { hasFailed, refresh } = useRefresh()
  const items = useSortedItems()
  // With 12000 new listings this formats 9999 and the badge adds a plus; 9999 itself gets none.
  const countText = NumberFormat.number_to_delimited(Math.min(newCount, MOST_COUNTED))

  return (
    <HighlightTarget id="launchpad_save_search_1" style={styles.widget}>
      <View style={styles.head}>
        <Text role="heading" style={styles.heading}>
          {t('launchpad.saved_search_head')}
        </Text>
        {newCount ? <CountBadge text={newCount > MOST_COUNTED ? `${countText}+` : countText} /> : null}
      </View>
      <View style={{ minHeight: keptRoom }}>
        <View
          onLayout={({ nativeEvent }) => {
            // Only a filled carousel may be measured. The spinner's view has its height set from
            // carouselRoom, so measuring it would just hand that value back.
            if (items.length) carouselRoom.measured(nativeEvent.layout.height)
          }}
          style={items.length ? null : [styles.state, { height: carouselRoom.height() }]}
        >
          {items.length ? (
            <Carousel
              items={items}
              keyOf={({ id }) => id}
              margin={Spacings.L}
              gap={Spacings.XXL}
              renderItem={(item) => (
                <View style={styles.card}>
                  <SavedSearchCard widgetGenerated item={item} />
                </View>
              )}
            />
          ) : isMissing && hasFailed ? (
            <FailedRow onRetry={refresh} text={t('my_saved_search.error_retrieving')} />
          ) : (
            <ActivityIndicator color={AppColors.NAV_BAR_COLOR} />
          )}
        </View>
      </View>
    </HighlightTarget>
  )
}

const styles = StyleSheet.create({
  // As wide as the screen, whose margins lie around it; the tutorial's light leaves some room above and below.
  widget: { marginHorizontal: -Spacings.L, marginVertical: -Spacings.S, paddingVertical: Spacings.S },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    paddingHorizontal: Spacings.L,
    paddingBottom: Spacings.XS,
  },
  heading: { ...TextStyles.title, flexShrink: 1 },
  state: { justifyContent: 'center', paddingHorizontal: Spacings.L },
  // Room for the card's shadow.
  card: { paddingVertical: Spacings.S },
})
