import { ListingCardItem } from '../common/listings/ListingCardItem'
import { isAdvertisementItem, type ListingListItem } from '../common/listings/useFetchListingsData'
import { NativeAdItem } from './NativeAdItem'

type Props = {
  item: ListingListItem
  /** Reported when an advertisement is tapped. */
  adClickEvent: string
}

/** A listing, or an advertisement among them. */
export const ListingRow = ({ item, adClickEvent }: Props) =>
  isAdvertisementItem(item) ? (
    <NativeAdItem advertisement={item} trackingEventNameForAdClick={adClickEvent} />
  ) : (
    <ListingCardItem
      listing={item.listing}
      building={item.building}
      neighbourhood={item.neighbourhood}
      city={item.city}
    />
  )

/** Rows are recycled among those of one kind. */
export const rowKind = (item: ListingListItem) => (isAdvertisementItem(item) ? 1 : 2)
