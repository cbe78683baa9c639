import { useDeferredValue, useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, type TextInput, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { TextButton } from '../../common/blocks/buttons/TextButton'
import { SearchField } from '../../common/blocks/fields/SearchField'
import { BusyLayer } from '../../common/blocks/states/BusyLayer'
import { EmptyState } from '../../common/blocks/states/EmptyState'
import { FailedState } from '../../common/blocks/states/FailedState'
import { useMatches } from '../../common/search/useMatches'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { usePopularSearches } from './popularSearches'
import { PropertyTypeSwitch } from './PropertyTypeSwitch'
import { SearchMatches } from './SearchMatches'
import { SearchSuggestions } from './SearchSuggestions'
import { presentPropertyType, startOver } from './startOver'
import { searchHistoryKey, useSearchHistory } from './useSearchHistory'

/** Finds neighbourhoods, buildings and new developments of the current city. */
export function SearchView({ route }: ScreenProps<'SearchView'>) {
  const { t } = useLocalizationContext()
  const { top } = useSafeAreaInsets()
  const hasTypeSwitch = route.params?.showPropertyTypeSwitcher ?? false
  const cityId = useCityContext((state) => state.currentCity?.id)
  const isRental = useCityContext((state) => state.globalFilter.is_rental)
  const [type, setType] = useState(presentPropertyType)
  const [text, setText] = useState('')
  const field = useRef<TextInput>(null)

  // Typing comes first: what was typed in between is never searched.
  const query = useDeferredValue(text)
  const { neighbourhoods, buildings, hasMatches, isSearching, hasFailed, retry } = useMatches(query, type)
  const history = useSearchHistory(searchHistoryKey(type, cityId))
  const popularSearches = usePopularSearches(type, hasTypeSwitch ? undefined : isRental)

  useBackHandler()
  useEffect(() => startOver(type), [type])

  const searchAgain = (name: string) => {
    setText(name)
    field.current?.focus()
  }

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.bar}>
        <SearchField
          ref={field}
          autoFocus
          value={text}
          onChangeText={setText}
          placeholder={t('universal_search.hint_text')}
          style={styles.field}
        />
        <TextButton title={t('commons.cancel')} onPress={() => NavigationHelpers.pop()} style={styles.cancel} />
      </View>
      {hasTypeSwitch ? <PropertyTypeSwitch type={type} onChange={setType} /> : null}
      <View style={styles.content}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          contentContainerStyle={styles.scrolled}
        >
          {query === '' ? (
            <SearchSuggestions
              type={type}
              offersOwnPosition={!hasTypeSwitch}
              history={history.searchHistoryItems ?? []}
              popularSearches={popularSearches}
              onClearHistory={history.clearSearchHistory}
              onPickRecent={searchAgain}
              onPickPopular={setText}
            />
          ) : hasFailed ? (
            <FailedState onRetry={retry} style={styles.state} />
          ) : hasMatches || isSearching ? (
            <SearchMatches
              neighbourhoods={neighbourhoods}
              buildings={buildings}
              remember={history.updateSearchHistory}
            />
          ) : (
            <EmptyState title={t('universal_search.no_match')} style={styles.state} />
          )}
        </ScrollView>
        <BusyLayer isBusy={isSearching} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  bar: { flexDirection: 'row', alignItems: 'center', paddingLeft: Spacings.L, paddingVertical: Spacings.S },
  field: { flex: 1 },
  cancel: { alignItems: 'center', paddingHorizontal: Spacings.M },
  content: { flex: 1 },
  scrolled: { flexGrow: 1, paddingBottom: Spacings.XL },
  // Above the keyboard.
  state: { justifyContent: 'flex-start', paddingTop: 72 },
})
