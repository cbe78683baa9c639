/*
 * Lets the user pick a city from a loaded list and hands the confirmed one to the caller. The
 * loader's result becomes the options of a choice screen, the picked id marks one of them, and
 * confirming returns to the home screen. While there is no option to show, a spinner or a retry
 * view takes the list's place.
 */
import { sortBy } from 'es-toolkit'
import { useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'

import { FailedState } from '../../common/blocks/states/FailedState'
import { useLoader } from '../../common/loading/useLoader'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { CityModel } from '../../core/models/CityModel'
import { DeviceLocationUtils } from '../../core/models/deviceLocation'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { City, Id } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { ChoiceScreen } from './ChoiceScreen'

export function ChangeCity({ cityChange }: { cityChange: (city: City) => void }) {
  const { t } = useLocalizationContext()
  const currentCity = useCityContext((state) => state.currentCity)
  // Held from the first render, so the welcome look stays the same even if the store gains a city
  // while this screen is open.
  const [isFirstChoice] = useState(!currentCity)
  const { data, isLoading, hasFailed, retry } = useLoader('cities', loadCities)
  const cities = isLoading || hasFailed ? [] : citiesToShow(data, currentCity)
  const [pickedId, setPickedId] = useState<Id | undefined>(currentCity?.id)
  // A picked id that isn't in the list falls back to the first city: with ids 1, 2 and 3 and a
  // pick of 7, city 1 is marked and would be confirmed.
  const chosen = cities.find((city) => city.id === pickedId) ?? cities[0]

  const confirm = () => {
    // Confirming the present city reports no change but still leads home.
    if (chosen && chosen.id !== currentCity?.id) cityChange(chosen)
    NavigationHelpers.popToHome()
  }

  return (
    <ChoiceScreen
      title={t('home_pages.select_your_city')}
      options={cities}
      isChosen={(id) => id === chosen?.id}
      onChoose={setPickedId}
      confirm={{ title: t('commons.confirm'), onPress: confirm }}
      isWelcome={isFirstChoice}
      instead={cities.length ? undefined : isLoading ? <Loading /> : <FailedState onRetry={retry} />}
    />
  )
}

const Loading = () => (
  <View style={styles.loading}>
    <ActivityIndicator size="large" color={AppColors.NAV_BAR_COLOR} />
  </View>
)

function loadCities() {
  // Refreshed beside the list, which doesn't need it: the look-up may be slow.
  void DeviceLocationUtils.detect_and_set_device_info_and_location()
  return CityModel.fetch_all_from_server()
}

/** In the order of their ids; at least the present one. */
function citiesToShow(found: City[] | undefined, current: City | null): City[] {
  // An empty answer is treated like a missing one.
  if (Array.isArray(found) && found.length) return sortBy(found, ['id'])
  return current ? [current] : []
}

const styles = StyleSheet.create({
  loading: { flex: 1, justifyContent: 'center', backgroundColor: AppColors.GRAY_FOR_BACKGROUND_LIGHT },
})
