/*
 * Shows the feed's three lists as tab pages, with one area filter beside them for all three.
 * Whether that filter is open is kept here, because the header on each page opens it and the
 * overlay closes itself through the same setter. The lists, the updates and the chosen filter
 * belong to the host.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { TopPill } from '../../common/blocks/buttons/TopPill'
import { TabPages } from '../../common/blocks/lists/TabPages'
import type { Setter } from '../../core/stores/createSharedState'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { Spacings } from '../../core/style/Spacings'
import type { Followings } from '../useFollowings'
import { FEED_HEADER_HEIGHT, FeedHeader } from './FeedHeader'
import { type FollowingFilter, isFiltering } from './followingFilter'
import { ListingNews } from './ListingNews'
import { PropertyAreaFilter } from './PropertyAreaFilter'
import { TransactionNews } from './TransactionNews'
import type { FeedLists } from './useFeedLists'
import type { Updates } from './useUpdates'

type Props = {
  lists: FeedLists
  /**
   * Without it, no page shows the pill.
   */
  updates?: Updates
  followings: Followings
  followingFilter: FollowingFilter
  setFollowingFilter: Setter<FollowingFilter>
}

export function FeedTabs({ lists, updates, followings, followingFilter, setFollowingFilter }: Props) {
  const { t } = useLocalizationContext()
  const [showAreaFilterOverlay, setShowAreaFilterOverlay] = useState(false)

  // The keys also pick from lists and are looked up in updates.lists, so they must match both. The
  // order counts too: initialIndex 1 opens the rental page.
  const pages = [
    { key: 'transaction', title: t('commons.transaction') },
    { key: 'rental', title: t('commons.rentals') },
    { key: 'sale', title: t('commons.sale') },
  ] as const
  // A function, because ListingNews is handed it to supply the title, while TransactionNews gets
  // the finished element.
  const header = (title: string) => (
    <FeedHeader
      title={title}
      isFilterOpen={showAreaFilterOverlay}
      isFiltered={isFiltering(followingFilter)}
      onFilter={() => setShowAreaFilterOverlay(true)}
    />
  )
  // The pill appears on the active page alone, and only while updates.lists names that page.
  return (
    <View style={{ flex: 1 }}>
      <TabPages
        pages={pages}
        initialIndex={1}
        renderPage={(key, isActive) => (
          <>
            {key === 'transaction' ? (
              <TransactionNews list={lists.transaction} header={header(t('transactions.latest_transactions'))} />
            ) : (
              <ListingNews list={lists[key]} renderHeader={header} />
            )}
            {isActive && updates?.lists.includes(key) ? (
              <View style={styles.update}>
                <TopPill title={t('commons.see_updates')} onPress={updates.show} />
              </View>
            ) : null}
          </>
        )}
      />
      <PropertyAreaFilter
        isOpen={showAreaFilterOverlay}
        setIsOpen={setShowAreaFilterOverlay}
        followings={followings}
        followingFilter={followingFilter}
        setFollowingFilter={setFollowingFilter}
      />
    </View>
  )
}

/**
 * The pill floats over the list, a small gap below the header's 52. With box-none, touches beside
 * it within its wrapper reach the list, while the pill still takes its own.
 */
const styles = StyleSheet.create({
  update: {
    position: 'absolute',
    top: FEED_HEADER_HEIGHT + Spacings.S,
    alignSelf: 'center',
    pointerEvents: 'box-none',
  },
})
