import type { City } from '../../core/records'
import { CurrencyConverter } from './CurrencyConverter'
import type { Reading } from './Reading'

/** The amount and its currency: the reader's, or the city's own where the reader's has no rate. */
export function convertedPrice(
  price: number,
  city: Pick<City, 'currency_code'> | null | undefined,
  { currency, rates }: Reading,
): [number, string] {
  const own = city?.currency_code || 'HKD'
  const amount = CurrencyConverter.convert(price, currency, own, rates)
  return amount === null ? [price, own] : [amount, currency]
}
