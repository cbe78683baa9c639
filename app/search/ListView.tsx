import { StyleSheet, View } from 'react-native'

import { isServicedSection } from '../common/criteria/searchSections'
import { useCityContext } from '../core/stores/CityContext'
import { AppColors } from '../core/style/AppColors'
import { ListingList } from './ListingList'
import type { SearchListProps } from './SearchListProps'
import { ServicedApartmentListView } from './ServicedApartmentListView'

/** The search screen's results as a list. It stays in place, with its rows and position, behind the map. */
export function ListView(props: SearchListProps) {
  const isServiced = useCityContext((state) => isServicedSection(state.currentSearchSection))
  const isBehindMap = useCityContext((state) => state.showMapViewConsolidated)
  const List = isServiced ? ServicedApartmentListView : ListingList

  return (
    <View style={styles.page} aria-hidden={isBehindMap}>
      <List {...props} />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.WHITE },
})
