import { CurrencyConverter } from '../../common/format/CurrencyConverter'
import type { Reading } from '../../common/format/Reading'
import type { City, Decimal, NewPropertyDevelopment } from '../../core/records'

type InCurrency = Pick<Reading, 'currency' | 'rates'>

/** Missing counts as 0. */
export const percentage = (value: Decimal | undefined): number => Number.parseFloat(String(value)) || 0

/** In the user's currency, after discounts; null where there is no price, which the web service may write as 0. */
export function priceFor(
  { currency, rates }: InCurrency,
  price: number | null | undefined,
  /** The development's own. */
  city: Pick<City, 'currency_code'> | null | undefined,
  factor = 1,
): number | null {
  const converted = CurrencyConverter.convert(price || null, currency, city?.currency_code, rates)
  return converted === null ? null : converted * factor
}

type Prices = Pick<
  NewPropertyDevelopment,
  'minimum_unit_price' | 'maximum_unit_price' | 'total_max_discount' | 'min_discount'
>

/** From the cheapest flat with every discount to the dearest with the least. */
export const summaryPrices = (
  reading: InCurrency,
  development: Prices,
  city: Pick<City, 'currency_code'> | null | undefined,
) => ({
  lowest: priceFor(reading, development.minimum_unit_price, city, 1 - percentage(development.total_max_discount) / 100),
  highest: priceFor(reading, development.maximum_unit_price, city, 1 - percentage(development.min_discount) / 100),
})
