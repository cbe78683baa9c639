import { useState } from 'react'
import { View } from 'react-native'

import { TabPages } from '../../common/blocks/lists/TabPages'
import type { Setter } from '../../core/stores/createSharedState'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { Followings } from '../useFollowings'
import { FeedHeader } from './FeedHeader'
import { type FollowingFilter, isFiltering } from './followingFilter'
import { ListingNews } from './ListingNews'
import { PropertyAreaFilter } from './PropertyAreaFilter'
import { TransactionNews } from './TransactionNews'
import type { FeedLists } from './useFeedLists'

type Props = {
  lists: FeedLists
  followings: Followings
  followingFilter: FollowingFilter
  setFollowingFilter: Setter<FollowingFilter>
}

export function FeedTabs({ lists, followings, followingFilter, setFollowingFilter }: Props) {
  const { t } = useLocalizationContext()
  const [showAreaFilterOverlay, setShowAreaFilterOverlay] = useState(false)

  const pages = [
    { key: 'transaction', title: t('commons.transaction') },
    { key: 'rental', title: t('commons.rentals') },
    { key: 'sale', title: t('commons.sale') },
  ] as const
  const header = (title: string) => (
    <FeedHeader
      title={title}
      isFilterOpen={showAreaFilterOverlay}
      isFiltered={isFiltering(followingFilter)}
      onFilter={() => setShowAreaFilterOverlay(true)}
    />
  )
  return (
    <View style={{ flex: 1 }}>
      <TabPages
        pages={pages}
        initialIndex={1}
        renderPage={(key) =>
          key === 'transaction' ? (
            <TransactionNews list={lists.transaction} header={header(t('transactions.latest_transactions'))} />
          ) : (
            <ListingNews list={lists[key]} renderHeader={header} />
          )
        }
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
