/*
 * Shows the chosen neighbourhoods as chips, in the order of their ids, and lets each be taken out.
 * Names are looked up in the city's list and in what is loaded for the ids missing there. As long
 * as an id has no name, a spinner or a row for another try follows the chips.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native'

import { FailedRow } from '../../../common/blocks/states/FailedRow'
import { useLoader } from '../../../common/loading/useLoader'
import { useCityContext } from '../../../core/stores/CityContext'
import { NeighbourhoodModel } from '../../../core/models/NeighbourhoodModel'
import type { Id, ListingSearchFilter } from '../../../core/records'
import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { searchingAt } from '../../../filters/location/locationRecord'
import type { FilterSetter } from '../../../filters/options/filterOptions'
import { Chip } from './Chip'

type Props = { ids: Id[]; setFilter: FilterSetter<ListingSearchFilter> }

export function ChosenAreas({ ids, setFilter }: Props) {
  const cityNeighbourhoods = useCityContext((state) => state.currentCityNeighbourhoods)
  // A district names its areas by their ids alone, and the city's list may not have come.
  const missingIds = ids.filter((id) => !cityNeighbourhoods.some((each) => each.id === id))
  const {
    lastData = [],
    isLoading,
    retry,
  } = useLoader(missingIds, () => NeighbourhoodModel.find_all_by_ids(missingIds))
  // The city's entries stand first, so they win where both lists hold an id.
  const known = [...cityNeighbourhoods, ...lastData]
  // An id without a record adds nothing: of 3, 7 and 9 with 7 unknown, two chips appear, and 2
  // against 3 shows that a name is missing.
  const named = ids.flatMap((id) => known.find((each) => each.id === id) ?? [])
  const remove = (id: Id) =>
    setFilter((previous) =>
      searchingAt(previous, { neighbourhood_ids: previous.neighbourhood_ids.filter((each) => each !== id) }),
    )
  return (
    <View style={styles.chips}>
      {named.map(({ id, name }) => (
        <Chip key={id} name={name} onRemove={() => remove(id)} />
      ))}
      {named.length === ids.length ? null : isLoading ? (
        <ActivityIndicator color={AppColors.NAV_BAR_COLOR} />
      ) : (
        <FailedRow onRetry={retry} style={styles.failed} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacings.S },
  failed: { width: '100%' },
})
