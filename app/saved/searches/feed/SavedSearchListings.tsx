/*
 * Puts the feed screen together: SearchFeed holds the hooks for loading, reading and scrolling and
 * hands them to the header and the list. The header is measured first, then the list is mounted
 * under a busy layer, which goes once the list has placed itself. A fresh start gives the feed a
 * new generation, and with it a new list that is placed anew.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { TextButton } from '../../../common/blocks/buttons/TextButton'
import { TopBar } from '../../../common/blocks/screen/TopBar'
import { BusyLayer } from '../../../common/blocks/states/BusyLayer'
import { EmptyState } from '../../../common/blocks/states/EmptyState'
import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import { useUserContext } from '../../../core/stores/UserContext'
import { NavigationHelpers } from '../../../core/navigation/NavigationHelpers'
import type { ScreenProps } from '../../../core/navigation/RouteParams'
import { useBackHandler } from '../../../core/navigation/useBackHandler'
import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { FeedHeader } from './FeedHeader'
import { FeedList } from './FeedList'
import { useFeedEnd } from './useFeedEnd'
import { useFeedScroll } from './useFeedScroll'
import { useFetchNewListings } from './useFetchNewListings'
import { useReadingProgress } from './useReadingProgress'

/** The listings of a saved search, opened where the user stopped reading. */
export function SavedSearchListings(screen: ScreenProps<'SavedSearchListings'>) {
  const { params } = screen.route
  // Params are compared by identity, so opening the same search again with a new params object
  // counts as a new opening.
  const [opened, setOpened] = useState({ params, times: 1 })
  // A card, link or notification leads back to an open feed for what is new, which its search may not have counted yet.
  if (opened.params !== params) setOpened({ params, times: opened.times + 1 })
  // The new key mounts SearchFeed afresh, so the state that its hooks hold starts over.
  return <SearchFeed key={opened.times} {...screen} />
}

function SearchFeed(screen: ScreenProps<'SavedSearchListings'>) {
  const { listing_search, city, isTopLevel = false } = screen.route.params
  const { t } = useLocalizationContext()
  const { bottom } = useSafeAreaInsets()
  // As it is now: another phone may have changed it, which an edit must start from.
  const search =
    useUserContext((user) => user.savedListingSearches?.find(({ id }) => id === listing_search.id)) ?? listing_search
  // The loader counts its starts from 1, so 0 matches no started feed, and the busy layer stays
  // until onPlaced reports the current generation.
  const [placedGeneration, setPlacedGeneration] = useState(0)
  // It is 0 until the first layout. FeedList is not mounted before that, since it works out its
  // starting position from this height when it loads.
  const [headerHeight, setHeaderHeight] = useState(0)
  // The feed and the reading go by the record the screen was opened with; the header and the edit
  // use the one held now.
  const feed = useFetchNewListings(listing_search)
  const reading = useReadingProgress(listing_search.id)
  const scroll = useFeedScroll(headerHeight, feed)
  const { items, isLoading, hasFailed, generation } = feed
  useBackHandler()

  useFeedEnd(screen, hasFailed)

  // Used by the pill and handed to the filter screen as updateListingSearch. The reading is moved
  // up before the first pages are asked for again.
  const showNewest = () => {
    reading.readAll()
    feed.fetchFirst()
  }
  const edit = () =>
    NavigationHelpers.navigate('SavedSearchFilter', { initialFilter: search, updateListingSearch: showNewest })

  return (
    <View style={[styles.screen, isTopLevel && { paddingBottom: bottom }]}>
      <TopBar
        title={t('my_saved_search.saved_search_title_empty')}
        right={<TextButton title={t('inbox.chat_actions.edit')} onPress={edit} style={styles.edit} />}
      />
      <View style={styles.feed}>
        <FeedHeader
          search={search}
          city={city}
          hasNew={!reading.hasReachedNewest && feed.notLoadedCount > 0}
          scrollClamp={scroll.scrollClamp}
          onHeight={setHeaderHeight}
        />
        {items.length && headerHeight ? (
          <FeedList
            key={generation}
            feed={feed}
            reading={reading}
            scroll={scroll}
            headerHeight={headerHeight}
            onPlaced={() => setPlacedGeneration(generation)}
            onShowNewest={showNewest}
          />
        ) : null}
        {items.length || isLoading || hasFailed ? null : (
          <EmptyState
            title={t('my_saved_search.no_new_listings')}
            text={t('my_saved_search.come_back_later')}
            style={{ paddingTop: headerHeight }}
          />
        )}
        <BusyLayer isDark isBusy={isLoading || hasFailed || (items.length > 0 && placedGeneration !== generation)} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  edit: { alignItems: 'flex-end', paddingHorizontal: Spacings.L },
  feed: { flex: 1, overflow: 'hidden' },
})
