import { isAdvertisementItem, type ListingListItem } from '../../common/listings/useFetchListingsData'
import type { Building, Listing, Neighbourhood } from '../../core/records'

const SHOWN = 3
/** One more than is shown, as the listing itself may be among them. */
export const PAGE_SIZE = SHOWN + 1

const kindOf = ({ is_rental, is_commercial_listing }: Listing) => ({ is_rental, is_commercial_listing })

const around = (value: number | null | undefined) =>
  value && value > 0 ? { min: value * 0.8, max: value * 1.2 } : { min: null, max: null }

export const inBuilding = (listing: Listing, { id }: Building) => ({ ...kindOf(listing), building_id: id })

/** What costs and measures about the same, or anything of the kind. */
export function inNeighbourhood(listing: Listing, { id }: Neighbourhood, isSimilar: boolean) {
  const area = listing.is_commercial_listing ? listing.gross_area : listing.net_area
  const price = around(isSimilar ? listing.price : null)
  const size = around(isSimilar ? area : null)
  return {
    ...kindOf(listing),
    neighbourhood_id: id,
    price_min: price.min,
    price_max: price.max,
    gross_min: size.min,
    gross_max: size.max,
  }
}

export const othersThan = ({ id }: Listing, items: ListingListItem[]) =>
  items
    .filter((item) => !isAdvertisementItem(item))
    .filter((item) => item.id !== id)
    .slice(0, SHOWN)
