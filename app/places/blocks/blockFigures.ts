/*
 * Turns a block's prices into the texts of its card, converted for the reader. convertedPrice
 * gives a pair: blockFigures takes the amount from it, currencyLabel the currency.
 */
import { convertedPrice } from '../../common/format/convertedPrice'
import { NumberFormat } from '../../common/format/NumberFormat'
import type { Reading } from '../../common/format/Reading'
import { listing_area_range } from '../../common/listings/listingTexts'
import type { Building, City } from '../../core/records'

/** Of a block's prices, where there is a sign for it. */
export const currencyLabel = (city: Pick<City, 'currency_code'>, reading: Reading) =>
  NumberFormat.getCurrentCurrencyLabel(convertedPrice(0, city, reading)[1].toUpperCase())

type Price = number | null | undefined

/** A block's prices in the words of the reader; those that aren't known are "-". */
export function blockFigures(block: Building, city: Pick<City, 'currency_code'>, reading: Reading) {
  // Every amount goes through here before it is formatted, so rounding and shortening act on the
  // converted price.
  const converted = (price: number) => convertedPrice(price, city, reading)[0]
  const whole = (price: number) => NumberFormat.number_to_rounded(converted(price), { precision: 0 })
  const short = (price: number) => NumberFormat.number_to_shortened_with_locale(converted(price), reading.locale)
  // Both ends must be known and not 0: 6.5 million with no highest price gives "-". Equal ends
  // give "6.5M", while 6.5 and 8 million give "6.5M -", a line break and "8M".
  const range = (lowest: Price, highest: Price, textOf: (price: number) => string) =>
    lowest && highest ? listing_area_range(textOf(lowest), textOf(highest), true) : '-'
  return {
    pricePerArea: block.price_per_net_area ? whole(block.price_per_net_area) : '-',
    sale: range(block.minimum_sale_listing_price, block.maximum_sale_listing_price, short),
    rent: range(block.minimum_rental_listing_price, block.maximum_rental_listing_price, whole),
  }
}
