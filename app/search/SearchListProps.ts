import type { ScrollHandlerProcessed } from 'react-native-reanimated'

import type { ListingSortValue } from '../core/records'

export type SearchListProps = {
  /** Runs apart from the logic thread, for every scroll event. */
  onScroll?: ScrollHandlerProcessed
  sortValue: ListingSortValue
  /** Kept free above the first row for the floating filter bar. */
  filterBarOffset: number
}
