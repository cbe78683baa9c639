import { ScrollView, StyleSheet } from 'react-native'

import { Pressable } from '../../../common/blocks/buttons/Pressable'
import { useCityContext } from '../../../core/contexts/CityContext'
import type { Id, ListingSearchFilter } from '../../../core/records'
import { Spacings } from '../../../core/style/Spacings'
import { searchingAt } from '../../../filters/location/locationRecord'
import type { FilterSetter } from '../../../filters/options/filterOptions'
import { Chip } from './Chip'

type Props = { ids: Id[]; setFilter: FilterSetter<ListingSearchFilter>; onPress: () => void }

export function ChosenAreas({ ids, setFilter, onPress }: Props) {
  const neighbourhoods = useCityContext((state) => state.currentCityNeighbourhoods)
  const remove = (id: Id) =>
    setFilter((previous) =>
      searchingAt(previous, { neighbourhood_ids: previous.neighbourhood_ids.filter((each) => each !== id) }),
    )
  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={styles.chips}>
        {ids.map((id) => (
          <Chip key={id} name={neighbourhoods.find((each) => each.id === id)?.name ?? ''} onRemove={() => remove(id)} />
        ))}
      </Pressable>
    </ScrollView>
  )
}

const styles = StyleSheet.create({ chips: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacings.S, cursor: 'auto' } })
