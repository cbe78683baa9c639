import { StyleSheet, View } from 'react-native'

import { TextButton } from '../../common/blocks/buttons/TextButton'
import { MenuRow } from '../../common/blocks/lists/MenuRow'
import type { PropertyType } from '../../common/search/findMatches'
import { SearchHeading } from '../../common/search/SearchHeading'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { Spacings } from '../../core/style/Spacings'
import { Chips } from './Chips'
import { searchAroundMe } from './searchAroundMe'
import { SearchViewPopularNewDevelopmentItems } from './SearchViewPopularNewDevelopmentItems'

type Props = {
  type: PropertyType
  /** Only where a search lies below. */
  offersOwnPosition: boolean
  history: readonly string[]
  popularSearches: readonly string[]
  onClearHistory: () => void
  onPickRecent: (name: string) => void
  onPickPopular: (name: string) => void
}

/** What can be searched for before anything is typed. */
export function SearchSuggestions({
  type,
  offersOwnPosition,
  history,
  popularSearches,
  onClearHistory,
  onPickRecent,
  onPickPopular,
}: Props) {
  const { t } = useLocalizationContext()
  return (
    <>
      {offersOwnPosition ? (
        <MenuRow
          icon="locate"
          label={t('universal_search.use_current_location')}
          onPress={() => void searchAroundMe()}
        />
      ) : null}
      {history.length ? (
        <View style={styles.block}>
          <SearchHeading
            icon="time-outline"
            title={t('universal_search.recent_searches')}
            right={<TextButton title={t('filters.defaults.clear')} onPress={onClearHistory} style={styles.clear} />}
          />
          <Chips names={history} onPress={(index) => onPickRecent(history[index]!)} />
        </View>
      ) : null}
      {type === 'residential' ? (
        <View style={styles.block}>
          <SearchViewPopularNewDevelopmentItems />
        </View>
      ) : null}
      {popularSearches.length ? (
        <View style={styles.block}>
          <SearchHeading icon="trending-up" title={t('universal_search.popular_searches')} />
          <Chips names={popularSearches} onPress={(index) => onPickPopular(popularSearches[index]!)} />
        </View>
      ) : null}
    </>
  )
}

const styles = StyleSheet.create({
  block: { marginBottom: Spacings.M },
  clear: { alignItems: 'flex-end' },
})
