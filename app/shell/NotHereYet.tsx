/*
 * Shows an otherwise empty page titled after its route, with a back button if there is somewhere
 * to go back to.
 */
import { useNavigation, useRoute } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'

import { TopBar } from '../common/blocks/screen/TopBar'
import { AppColors } from '../core/style/AppColors'

/** Stands in for a screen that is still to be built. */
export function NotHereYet() {
  const { name } = useRoute()
  const navigation = useNavigation()
  // `FollowStack` becomes "Follow" and `SavedSearch` becomes "Saved Search". A run of capitals
  // isn't split, so `PDFViewer` stays as it is.
  const title = name.replace(/Stack$/, '').replace(/([a-z])([A-Z])/g, '$1 $2')
  return (
    <View style={styles.screen}>
      <TopBar title={title} onBack={navigation.canGoBack() ? () => navigation.goBack() : null} />
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppColors.WHITE } })
