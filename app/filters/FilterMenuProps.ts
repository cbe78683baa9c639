import type { SharedValue } from 'react-native-reanimated'

import type { City } from '../core/records'
import type { FilterSetter } from './options/filterOptions'

/** What a filter bar hands to each of its menus. */
export type FilterMenuProps<Filter> = {
  opened: boolean
  /** Where the filter searches: its currency and its steps of prices and sizes hold. */
  city: City | null
  closeCallback: () => void
  selectedFilter: Filter
  setSelectedFilter: FilterSetter<Filter>
  /** Changes the working copy, which the live count follows; the bar puts it back when a menu opens or closes. */
  setTempFilter?: FilterSetter<Filter>
  /** Left out when the count is unknown. */
  resultCount?: number
  resultCountLoading?: boolean
  customFilterTopOffset?: number
  scrollClamp?: SharedValue<number>
}
