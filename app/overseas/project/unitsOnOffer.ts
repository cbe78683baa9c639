import { convertedPrice } from '../../common/format/convertedPrice'
import { NumberFormat } from '../../common/format/NumberFormat'
import type { Reading } from '../../common/format/Reading'
import { overseas_listing_type } from '../../common/listings/listingTexts'
import { roomAreaText } from '../../common/projects/roomAreaText'
import type { Room } from '../../common/projects/RoomTable'
import { t } from '../../core/i18n'
import type { Listing, OverseasProject } from '../../core/records'

/** The lines of the project's unit table. */
export const unitsOnOffer = ({ listings = [], country }: OverseasProject, reading: Reading): Room[] =>
  listings.map((listing) => ({
    id: listing.id,
    type: overseas_listing_type(listing),
    area: roomAreaText(listing, reading.unit),
    price: priceText(listing, country, reading),
  }))

function priceText({ price }: Listing, country: OverseasProject['country'], reading: Reading): string {
  if (!price) return ''
  if (price < 0) return t('singular_detail_pages.commons.available_upon_request')
  const [amount, currency] = convertedPrice(price, country, reading)
  return NumberFormat.number_with_locale_and_symbol(amount, currency, reading.locale, false, { precision: 1 })
}
