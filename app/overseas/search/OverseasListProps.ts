/*
 * Declares the props of a list of overseas results, and its page size of 20.
 */
import type { ScrollHandlerProcessed } from 'react-native-reanimated'

import type { OverseasFilter } from '../../core/records'

export type OverseasListProps = {
  search_criteria_set: OverseasFilter
  onScroll: ScrollHandlerProcessed
  /** Kept free above the first card. */
  filterBarOffset: number
}

export const PAGE_SIZE = 20
