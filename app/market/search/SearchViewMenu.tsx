/*
 * Covers the tab with the neighbourhoods and buildings that match the typed text. The text passes
 * through a delay before it is looked up, so that a fast typist does not cause a search per
 * letter. A tapped row starts a lookup of the full record by its id, and the promise goes to the
 * shared search state, which ends the search and stores the place.
 */
import { useEffect, useState } from 'react'
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native'

import { SearchViewSearchItem } from '../../common/blocks/lists/SearchViewSearchItem'
import { EmptyState } from '../../common/blocks/states/EmptyState'
import { FailedState } from '../../common/blocks/states/FailedState'
import { tellFailure } from '../../common/feedback/tellFailure'
import { SearchHeading } from '../../common/search/SearchHeading'
import { useMatches } from '../../common/search/useMatches'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { BuildingModel } from '../../core/models/BuildingModel'
import { NeighbourhoodModel } from '../../core/models/NeighbourhoodModel'
import type { Id } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import type { TransactionSearch } from './useTransactionSearch'

type Props = {
  search: TransactionSearch
  /** Kept free for the search bar that floats above. */
  filterTopOffset?: number
}

/** The places that the search finds, over what lies below the search bar. */
export function SearchViewMenu({ search, filterTopOffset = 0 }: Props) {
  const query = useSettled(search.transactionSearchQuery, 500)
  // The live text is checked beside the settled one, so that clearing the field hides the panel at
  // once and not 500 ms later. Text of blanks alone counts as empty.
  const isShown = search.isSearching && search.transactionSearchQuery.trim() !== '' && query.trim() !== ''
  // `FoundPlaces` is mounted only here, which keeps `useMatches` from running on a blank query.
  return isShown ? <FoundPlaces search={search} query={query} filterTopOffset={filterTopOffset} /> : null
}

/**
 * The matches and the state of their search come from one hook; rows, headings and the spinner are
 * drawn from them independently, so the spinner can lie over rows that are already there.
 */
function FoundPlaces({ search, query, filterTopOffset }: Required<Props> & { query: string }) {
  const { t } = useLocalizationContext()
  const { neighbourhoods, buildings, hasMatches, isSearching, hasFailed, retry } = useMatches(query)

  // The promise is handed over without waiting, so that the search state can let a later action of
  // the user win over it. A failed lookup ends up here and is told to the user.
  const chooseNeighbourhood = (id: Id) => search.chooseNeighbourhood(NeighbourhoodModel.find(id)).catch(tellFailure)
  const chooseBuilding = (id: Id) => search.chooseBuilding(BuildingModel.find(id)).catch(tellFailure)

  // Taps are handled while the keyboard is up, or the first tap on a row would merely close it.
  // "No results" waits until nothing was found, nothing is running and nothing failed.
  return (
    <View style={styles.panel}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={[styles.content, { paddingTop: filterTopOffset }]}
      >
        {hasFailed ? <FailedState onRetry={retry} style={styles.state} /> : null}
        {hasMatches || isSearching || hasFailed ? null : (
          <EmptyState title={t('commons.no_results')} style={styles.state} />
        )}
        {neighbourhoods.length ? <SearchHeading icon="map-outline" title={t('commons.neighbourhoods')} /> : null}
        {neighbourhoods.map(({ id, name }) => (
          <SearchViewSearchItem key={id} name={name} onPress={() => chooseNeighbourhood(id)} />
        ))}
        {buildings.length ? <SearchHeading icon="business-outline" title={t('commons.buildings')} /> : null}
        {buildings.map(({ id, name, address }) => (
          <SearchViewSearchItem key={id} name={name} address={address} onPress={() => chooseBuilding(id)} />
        ))}
      </ScrollView>
      {isSearching ? (
        <ActivityIndicator
          aria-label={t('commons.loading')}
          size="large"
          color={AppColors.NAV_BAR_COLOR}
          style={[styles.busy, { top: filterTopOffset + 46 }]}
        />
      ) : null}
    </View>
  )
}

/** The text once it has stayed the same for a while. */
function useSettled(text: string, time: number): string {
  // Starts with the text of the first render, so that one counts as settled without a delay.
  const [settled, setSettled] = useState(text)
  useEffect(() => {
    // Each change clears the timer before it: "a" typed at 0 ms and "ab" at 300 ms settle as "ab"
    // at 800 ms, and "a" alone is never passed on.
    const timer = setTimeout(() => setSettled(text), time)
    return () => clearTimeout(timer)
  }, [text, time])
  return settled
}

const styles = StyleSheet.create({
  panel: { position: 'absolute', inset: 0, zIndex: 1, backgroundColor: AppColors.WHITE },
  content: { flexGrow: 1, paddingBottom: Spacings.XL },
  // Above the keyboard.
  state: { justifyContent: 'flex-start', paddingTop: 72 },
  busy: { position: 'absolute', alignSelf: 'center' },
})
