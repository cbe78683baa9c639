/*
 * Turns a project's listings into table rows, one for each and in the order given, with type, area
 * and rent already written out. Rents go through `rentText`, which converts a price before it
 * formats it.
 */
import { convertedPrice } from '../../common/format/convertedPrice'
import { NumberFormat } from '../../common/format/NumberFormat'
import type { Reading } from '../../common/format/Reading'
import { overseas_listing_type } from '../../common/listings/listingTexts'
import { roomAreaText } from '../../common/projects/roomAreaText'
import type { Room } from '../../common/projects/useRoomColumns'
import { t } from '../../core/i18n'
import type { City, Listing, ServicedKind, ServicedProject } from '../../core/records'

/** The lines of the project's table. */
export function roomsForRent(
  { listings }: ServicedProject,
  kind: ServicedKind,
  city: City | null | undefined,
  reading: Reading,
): Room[] {
  // A project without listings gives an empty table.
  return (listings ?? []).map((listing) => ({
    id: listing.id,
    type: overseas_listing_type(listing),
    area: roomAreaText(listing, reading.unit, kind),
    price: rentText(listing.price, city, reading),
  }))
}

function rentText(price: Listing['price'] | null | undefined, city: City | null | undefined, reading: Reading) {
  // Zero counts as a price here: 0 is written as "From HK$0", while -1, null and undefined become
  // the text for rents on request.
  if (price == null || price < 0) return t('singular_detail_pages.commons.available_upon_request')
  const [amount, currency] = convertedPrice(price, city, reading)
  return t('commons.from', {
    price_value: NumberFormat.number_to_currency_w_symbol(amount, currency, { precision: 0 }),
  })
}
