import { CurrencyConverter } from '../../common/format/CurrencyConverter'
import type { City, Decimal, NewPropertyDevelopment } from '../../core/records'

/** Missing counts as 0. */
export const percentage = (value: Decimal | undefined): number => Number.parseFloat(String(value)) || 0

/** In the user's currency, after discounts; null where there is no price, which the web service may write as 0. */
export function priceFor(
  userCurrency: string,
  price: number | null | undefined,
  /** The development's own. */
  city: Pick<City, 'currency_code'> | null | undefined,
  factor = 1,
): number | null {
  const converted = CurrencyConverter.convert(price || null, userCurrency, city?.currency_code)
  return converted === null ? null : converted * factor
}

type Prices = Pick<
  NewPropertyDevelopment,
  'minimum_unit_price' | 'maximum_unit_price' | 'total_max_discount' | 'min_discount'
>

/** From the cheapest flat with every discount to the dearest with the least. */
export const summaryPrices = (
  userCurrency: string,
  development: Prices,
  city: Pick<City, 'currency_code'> | null | undefined,
) => ({
  lowest: priceFor(
    userCurrency,
    development.minimum_unit_price,
    city,
    1 - percentage(development.total_max_discount) / 100,
  ),
  highest: priceFor(userCurrency, development.maximum_unit_price, city, 1 - percentage(development.min_discount) / 100),
})
