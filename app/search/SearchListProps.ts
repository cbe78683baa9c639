import type { ScrollHandlerProcessed } from 'react-native-reanimated'

export type SearchListProps = {
  /** Runs apart from the logic thread, for every scroll event. */
  onScroll?: ScrollHandlerProcessed
  sortValue: string
  /** Kept free above the first row for the floating filter bar. */
  filterBarOffset: number
  setShowFullScreenActivityIndicator: (isShown: boolean) => void
}
