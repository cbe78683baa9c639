import type { Reading } from '../../common/format/Reading'
import { overseas_listing_type } from '../../common/listings/listingTexts'
import { roomAreaText } from '../../common/projects/roomAreaText'
import { roomPriceText } from '../../common/projects/roomPriceText'
import type { Room } from '../../common/projects/useRoomColumns'
import type { OverseasProject } from '../../core/records'

/** The lines of the project's unit table. */
export const unitsOnOffer = ({ listings, country }: OverseasProject, reading: Reading): Room[] =>
  (listings ?? []).map((listing) => ({
    id: listing.id,
    type: overseas_listing_type(listing),
    area: roomAreaText(listing, reading.unit),
    price: roomPriceText({ ...listing, is_rental: false }, country, reading),
  }))
