/*
 * Shows one flag or list entry of the filter record as a check row, reading its state from the
 * record at each render and toggling it on the setter's previous record, so that no state is kept
 * here.
 */
import type { StyleProp, ViewStyle } from 'react-native'

import { CheckRow } from '../../common/blocks/fields/CheckRow'
import { type BooleanFilter, type FilterSetter, isFilterOn, toggleFilter } from './filterOptions'

type Props<Filter> = {
  filter: BooleanFilter<Filter>
  filterObj: Filter
  setFilterObj: FilterSetter<Filter>
  style?: StyleProp<ViewStyle>
}

export const BooleanFilterItem = <Filter extends object>({ filter, filterObj, setFilterObj, style }: Props<Filter>) => (
  <CheckRow
    label={filter.displayText}
    isChecked={isFilterOn(filter, filterObj)}
    onPress={() => setFilterObj((previous) => toggleFilter(filter, previous))}
    boxSize={28}
    style={style}
  />
)
