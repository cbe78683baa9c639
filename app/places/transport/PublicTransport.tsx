/*
 * Shows the public transport near a building as one section for each kind. The groups are loaded
 * by the building's id and arrive ready for drawing, so the screen only chooses between the list
 * and the failed state. The busy layer comes last in the same container, so that it lies over
 * either of them while loading.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { TopBar } from '../../common/blocks/screen/TopBar'
import { BusyLayer } from '../../common/blocks/states/BusyLayer'
import { FailedState } from '../../common/blocks/states/FailedState'
import { useLoader } from '../../common/loading/useLoader'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { fetchNearbyTransport } from './nearbyTransport'
import { TransportSection } from './TransportSection'

/** The railways, buses and ferries near a building. */
export function PublicTransport({ route: { params } }: ScreenProps<'PublicTransport'>) {
  const { building, city, isTopLevel } = params
  const { t } = useLocalizationContext()
  // The sides keep clear of the insets in any case, the bottom only when the screen is top level.
  const { left, right, bottom } = useSafeAreaInsets()
  // Until the data is there, the optional call on it below draws an empty list. After a failure,
  // retry is what the button of the failed state calls.
  const { data, isLoading, hasFailed, retry } = useLoader(building.id, () => fetchNearbyTransport(building.id))
  useBackHandler()
  return (
    <View style={[styles.screen, { paddingLeft: left, paddingRight: right, paddingBottom: isTopLevel ? bottom : 0 }]}>
      <TopBar title={t('buildings.public_transport.public_transport')} />
      <View style={styles.page}>
        {hasFailed ? (
          <FailedState onRetry={retry} />
        ) : (
          <ScrollView contentContainerStyle={styles.groups}>
            {data?.map((group) => (
              <TransportSection key={group.type} {...group} isInTaipei={city.name_en === 'Taipei'} />
            ))}
          </ScrollView>
        )}
        <BusyLayer isBusy={isLoading} isDark />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  page: { flex: 1 },
  groups: { paddingBottom: Spacings.XL },
})
