import { CurrencyConverter } from '../../common/format/CurrencyConverter'
import { NumberFormat } from '../../common/format/NumberFormat'
import type { Reading } from '../../common/format/Reading'
import { t } from '../../core/i18n'
import type { Listing } from '../../core/records'

/** In the user's currency; empty without a price. */
export function roomPriceText(
  { price, is_rental }: Pick<Listing, 'price' | 'is_rental'>,
  projectCurrency = 'HKD',
  { currency, locale }: Reading,
): string {
  if (!price) return ''
  if (price < 0) return t('singular_detail_pages.commons.available_upon_request')
  // Where the user's currency has no rate, the project's own.
  const converted = CurrencyConverter.convert(price, currency, projectCurrency)
  const [amount, code] = converted === null ? [price, projectCurrency] : [converted, currency]
  return NumberFormat.number_with_locale_and_symbol(amount, code, locale, is_rental, { precision: 0 })
}
