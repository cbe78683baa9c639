/*
 * Shows a single row, set off like a section, that opens the public transport page for a building
 * and its city.
 */
import { StyleSheet, View } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { RouteParams } from '../../core/navigation/RouteParams'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { MenuRow } from '../blocks/lists/MenuRow'

/**
 * The props are picked from the route's own parameters and passed on as they are, so a change to
 * the types of that route shows up here when compiling.
 */
export function PublicTransportLink({ building, city }: Pick<RouteParams['PublicTransport'], 'building' | 'city'>) {
  const { t } = useLocalizationContext()
  return (
    <View style={styles.block}>
      <MenuRow
        icon="train-outline"
        label={t('buildings.public_transport.public_transport')}
        onPress={() => NavigationHelpers.navigate('PublicTransport', { building, city })}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  block: {
    // The next section's edge stands for the row's own line.
    marginBottom: -StyleSheet.hairlineWidth,
    borderTopWidth: Spacings.S,
    borderTopColor: AppColors.GRAY_FOR_BODY_BACKGROUND2,
    backgroundColor: AppColors.WHITE,
  },
})
