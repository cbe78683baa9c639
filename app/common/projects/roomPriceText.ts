import { t } from '../../core/i18n'
import type { City, Listing } from '../../core/records'
import { convertedPrice } from '../format/convertedPrice'
import { NumberFormat } from '../format/NumberFormat'
import type { Reading } from '../format/Reading'

/**
 * In the user's currency; empty without a price.
 * @param place whose currency the price is in
 */
export function roomPriceText(
  { price, is_rental }: Pick<Listing, 'price' | 'is_rental'>,
  place: Pick<Partial<City>, 'currency_code'> | null | undefined,
  reading: Reading,
): string {
  if (!price) return ''
  if (price < 0) return t('singular_detail_pages.commons.available_upon_request')
  const [amount, currency] = convertedPrice(price, place, reading)
  return NumberFormat.number_with_locale_and_symbol(amount, currency, reading.locale, is_rental, { precision: 0 })
}
