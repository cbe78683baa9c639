/*
 * Shows the sales of the place given by the route, under a title with its name.
 */
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { TopBar } from '../../common/blocks/screen/TopBar'
import { BuildingOrNeighbourhoodTransaction } from '../../common/market/BuildingOrNeighbourhoodTransaction'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'

/** The transactions of one building or neighbourhood. */
export function TransactionsArea({ route: { params } }: ScreenProps<'TransactionsArea'>) {
  const { t } = useLocalizationContext()
  const { bottom } = useSafeAreaInsets()
  // Only the place is passed on below; the flag merely decides whether the screen itself keeps
  // clear of the bottom inset.
  const { isTopLevel, ...place } = params
  const { building, neighbourhood } = place
  // A building goes before a neighbourhood if the route has both.
  const area_name = (building ?? neighbourhood)?.name ?? ''
  useBackHandler()
  // The key holds both ids in fixed places: building 12 gives "12 undefined" and neighbourhood 12
  // "undefined 12", so equal ids of the two kinds still start afresh.
  return (
    <View style={[styles.screen, isTopLevel && { paddingBottom: bottom }]}>
      <TopBar title={t('transactions.title_with_area', { area_name })} titleLines={2} />
      {/* A link may open another place on the same screen. */}
      <BuildingOrNeighbourhoodTransaction key={`${building?.id} ${neighbourhood?.id}`} {...place} />
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppColors.WHITE } })
