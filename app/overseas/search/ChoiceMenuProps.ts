import type { SharedValue } from 'react-native-reanimated'

import type { FilterSetter } from '../../filters/options/filterOptions'
import type { OverseasChoice } from './OverseasChoice'

/** What the filter bar hands to the menus of places and of other criteria. */
export type ChoiceMenuProps = {
  opened: boolean
  /** Edited by the open menu; it returns to what is applied with every menu. */
  choice: OverseasChoice
  setChoice: FilterSetter<OverseasChoice>
  /** Searches by the choice, and closes the menu. */
  apply: (choice: OverseasChoice) => void
  resultCount?: number
  resultCountLoading: boolean
  scrollClamp: SharedValue<number>
  customFilterTopOffset: number
  customFilterHeight: number
}
