import type { ListingSearchFilter } from '../../core/records'

type Props = {
  filter: ListingSearchFilter
  isOpen: boolean
  onOpenChange: (isOpen: boolean) => void
}

/** The sheet with all listings that the filter finds. */
export function ListingsOverlay(_props: Props) {
  return null
}
