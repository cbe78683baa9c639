/*
 * Shows what the user follows in titled sections, and the states that stand in for them while
 * loading, after a failure or when nothing is followed. The records come first, and the places'
 * names are then looked up from them, so both loads have to have given something before
 * followedGroups can build the sections. When one of the two fails, what did arrive is still
 * listed, with a row below it to try again.
 */
import { useFocusEffect } from '@react-navigation/core'
import { type ComponentProps, useCallback } from 'react'
import { SectionList, StyleSheet, Text } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { BusyLayer } from '../../common/blocks/states/BusyLayer'
import { EmptyState } from '../../common/blocks/states/EmptyState'
import { FailedRow } from '../../common/blocks/states/FailedRow'
import { FailedState } from '../../common/blocks/states/FailedState'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { useFollowedPlaces } from '../useFollowedPlaces'
import { loadMissingFollowings, useFollowings } from '../useFollowings'
import { followedGroups } from './followedGroups'
import { FollowItem } from './FollowItem'
import { useFollowingsOfVisit } from './useFollowingsOfVisit'

type Props = Pick<ComponentProps<typeof FollowItem>, 'onChange'> & { isTopLevel?: boolean }

export function FollowedList({ isTopLevel, onChange }: Props) {
  const { t } = useLocalizationContext()
  const { bottom } = useSafeAreaInsets()
  const countries = useCityContext((city) => city.countryEntries)
  const load = useFollowings()
  const followings = useFollowingsOfVisit(load.followings)
  const places = useFollowedPlaces(followings)
  // The empty dependency list keeps the callback the same between renders; a new one each time
  // would run the effect on every render. The void drops the result, as useFocusEffect takes what
  // is returned for a cleanup function.
  useFocusEffect(useCallback(() => void loadMissingFollowings(), []))

  // The list keeps its place while names are looked up again.
  const knownPlaces = places.data ?? places.lastData
  // Names under way block the screen only while none are known. With earlier names at hand the
  // list stays mounted and keeps its scroll position.
  if (load.isLoading || (places.isLoading && !knownPlaces)) return <BusyLayer isBusy />
  const hasFailed = !load.isComplete || places.hasFailed
  // Repeats only the part that failed, so names that came through aren't fetched again because a
  // list of followings is missing.
  const retry = () => {
    if (!load.isComplete) load.retry()
    if (places.hasFailed) places.retry()
  }
  const groups = followedGroups(followings, knownPlaces, countries)
  // This has to come before the empty state, which would otherwise tell the user that he follows
  // nothing when a list merely failed to load.
  if (groups.length === 0 && hasFailed) return <FailedState onRetry={retry} />
  if (groups.length === 0)
    return (
      <EmptyState
        icon="notifications-outline"
        title={t('my_notifications.no_item_message.followings')}
        action={{ title: t('commons.search_listings'), kind: 'outlined', onPress: NavigationHelpers.popToHome }}
      />
    )
  // Keys join type and id, because one place can stand in two sections, once for homes and once
  // for work.
  return (
    <SectionList
      sections={groups}
      keyExtractor={({ setting }) => `${setting.type} ${setting.id}`}
      renderItem={({ item }) => <FollowItem item={item} onChange={onChange} />}
      renderSectionHeader={({ section }) => (
        <Text role="heading" style={styles.title}>
          {section.title}
        </Text>
      )}
      stickySectionHeadersEnabled={false}
      ListFooterComponent={hasFailed ? <FailedRow onRetry={retry} style={styles.failed} /> : null}
      contentContainerStyle={{ paddingBottom: Spacings.XL + (isTopLevel ? bottom : 0) }}
      style={styles.list}
    />
  )
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: AppColors.GRAY_FOR_BACKGROUND_LIGHT },
  title: { ...TextStyles.title, paddingHorizontal: Spacings.L, paddingTop: Spacings.XL, paddingBottom: Spacings.S },
  failed: { padding: Spacings.L },
})
