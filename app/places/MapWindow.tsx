/*
 * Shows a map around one place and leads from there to the street view. The pin starts at the
 * position found in the route's params and is the only state: the map's region and its single pin
 * both follow from it. Without a position, a failed state takes the map's place.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import type { Coordinates } from '../../map_web_view/src/messages'
import { TopBar } from '../common/blocks/screen/TopBar'
import { FailedState } from '../common/blocks/states/FailedState'
import { MapLinks } from '../common/map/MapLinks'
import { positionOf, regionAround } from '../common/map/mapRegion'
import { SmallMap } from '../common/map/SmallMap'
import { useLocalizationContext } from '../core/stores/LocalizationContext'
import type { ScreenProps } from '../core/navigation/RouteParams'
import { useBackHandler } from '../core/navigation/useBackHandler'
import { AppColors } from '../core/style/AppColors'

const openStreetView = ({ latitude, longitude }: Coordinates) => MapLinks.open_street_view(latitude, longitude)

/** A place's surroundings; its pin, or any spot that is held, opens the street view there. */
export function MapWindow({ route: { params } }: ScreenProps<'MapWindow'>) {
  const { t } = useLocalizationContext()
  const { bottom } = useSafeAreaInsets()
  // Worked out on the first render only; later the pin moves by a long press, not by new params.
  const [pin, setPin] = useState(() => positionOf(params))
  useBackHandler()

  // The pin moves as well as the street view opening, so on return the map is centred on the held
  // spot. Pressing the pin opens the view without moving anything.
  const moveTo = (spot: Coordinates) => {
    setPin(spot)
    openStreetView(spot)
  }
  return (
    <View style={[styles.screen, params.isTopLevel && { paddingBottom: bottom }]}>
      <TopBar title={t('singular_detail_pages.maps.map')} />
      {pin ? (
        <SmallMap
          region={regionAround(pin)}
          pins={[pin]}
          pinLabel={t('singular_detail_pages.maps.street_view')}
          onPressPin={openStreetView}
          onLongPress={moveTo}
          style={styles.map}
        />
      ) : (
        <FailedState style={styles.map} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  map: { flex: 1 },
})
