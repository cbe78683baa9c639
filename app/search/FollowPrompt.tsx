/*
 * Fills an empty list with a message naming the place and what was looked for, and a button that
 * follows or unfollows the place.
 */
import { StyleSheet } from 'react-native'

import { EmptyState } from '../common/blocks/states/EmptyState'
import type { Place } from '../common/followings/Followable'
import { useFollowing } from '../common/followings/useFollowing'
import { useLocalizationContext } from '../core/stores/LocalizationContext'

type Props = { place: Place; isRental: boolean }

/** Nothing is offered in the place; whoever follows it hears when that changes. */
export function FollowPrompt({ place, isRental }: Props) {
  const { t } = useLocalizationContext()
  // The same toggle serves both ways; isFollowed only picks the button's title, 'following' or
  // 'follow'.
  const { isFollowed, toggle } = useFollowing(place)
  return (
    <EmptyState
      icon="home-outline"
      title={t('list_views.no_listings', {
        name: place.name,
        property_type: t(isRental ? 'commons.rent' : 'commons.sale'),
      })}
      action={{
        title: t(`singular_detail_pages.commons.${isFollowed ? 'following' : 'follow'}`),
        kind: 'outlined',
        onPress: toggle,
      }}
      style={styles.state}
    />
  )
}

const styles = StyleSheet.create({ state: { paddingTop: 96 } })
