import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { FailedRow } from '../../common/blocks/states/FailedRow'
import type { Place } from '../../common/followings/Followable'
import { useLoader } from '../../common/loading/useLoader'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useUserContext } from '../../core/stores/UserContext'
import { BuildingModel } from '../../core/models/BuildingModel'
import { NeighbourhoodModel } from '../../core/models/NeighbourhoodModel'
import type { Id } from '../../core/records'
import { AppInitializers } from '../../core/start/AppInitializers'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { SuggestedPlace } from './SuggestedPlace'

const GROUPS = [
  { type: 'neighbourhood', title: 'follows.suggested_neighbourhoods' },
  { type: 'building', title: 'follows.suggested_buildings' },
] as const

async function fetchPlaces(neighbourhoodIds: Id[] | null, buildingIds: Id[] | null) {
  if (!neighbourhoodIds?.length && !buildingIds?.length) return { neighbourhood: [], building: [] }
  await AppInitializers.run_initializers_promise()
  const [neighbourhood, building] = await Promise.all([
    NeighbourhoodModel.find_all_by_ids(neighbourhoodIds),
    BuildingModel.find_all_by_ids(buildingIds),
  ])
  return { neighbourhood, building }
}

/** The places of the listings that the user opened last, to follow for their homes. */
export function FollowsSuggested({ onFollow }: { onFollow: () => void }) {
  const { t } = useLocalizationContext()
  const neighbourhoodIds = useUserContext((user) => user.lastVisitedNeighbourhoodIds)
  const buildingIds = useUserContext((user) => user.lastVisitedBuildingIds)
  const { data, hasFailed, retry } = useLoader([neighbourhoodIds, buildingIds], () =>
    fetchPlaces(neighbourhoodIds, buildingIds),
  )
  const followsNothing = useUserContext(
    (user) => !user.neighbourhoodFollowings?.length && !user.buildingFollowings?.length,
  )
  const [explained, setExplained] = useState<Place>()

  const ask = (place: Place, isFollowing: boolean) => {
    if (isFollowing) onFollow()
    if (!isFollowing) setExplained(undefined)
    else if (followsNothing) setExplained(place)
  }
  if (hasFailed) return <FailedRow onRetry={retry} style={styles.failed} />
  return GROUPS.filter(({ type }) => data?.[type].length).map(({ type, title }) => (
    <View key={type} style={styles.group}>
      <Text role="heading" style={styles.title}>
        {t(title)}
      </Text>
      {data?.[type].map(({ id, name }) => (
        <SuggestedPlace
          key={id}
          place={{ type, id, name, follow_type: 'residential' }}
          isExplained={explained?.type === type && explained.id === id}
          onAsk={ask}
        />
      ))}
    </View>
  ))
}

const styles = StyleSheet.create({
  failed: { padding: Spacings.L },
  group: { paddingHorizontal: Spacings.L, paddingBottom: Spacings.XL },
  title: { ...TextStyles.title, paddingBottom: Spacings.S },
})
