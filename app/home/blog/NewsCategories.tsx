/*
 * Lists the blog's categories as menu rows, loaded for the current locale through useLoader.
 * Pressing a row opens the News screen with that category's id as its route parameter, which is
 * what News filters its posts by.
 */
import { ScrollView, StyleSheet, View } from 'react-native'

import { MenuRow } from '../../common/blocks/lists/MenuRow'
import { TopBar } from '../../common/blocks/screen/TopBar'
import { BusyLayer } from '../../common/blocks/states/BusyLayer'
import { FailedState } from '../../common/blocks/states/FailedState'
import { useLoader } from '../../common/loading/useLoader'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'
import { fetchNewsCategories } from './blogFeed'

export function NewsCategories() {
  const { t, locale } = useLocalizationContext()
  // Until there is data the list falls back to an empty array, so the map below needs no check of
  // its own.
  const { data: categories = [], isLoading, hasFailed, retry } = useLoader('news', () => fetchNewsCategories(locale))
  useBackHandler()
  // BusyLayer comes last among its siblings and is therefore drawn over the list, while
  // FailedState takes its place above the list.
  return (
    <View style={styles.screen}>
      <TopBar title={t('commons.news')} />
      <View style={styles.screen}>
        {hasFailed ? <FailedState onRetry={retry} /> : null}
        <ScrollView>
          {categories.map(({ id, name }) => (
            <MenuRow key={id} label={name} onPress={() => NavigationHelpers.navigate('News', { category_id: id })} />
          ))}
        </ScrollView>
        <BusyLayer isBusy={isLoading} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppColors.WHITE } })
