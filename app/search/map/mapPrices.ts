import { CurrencyConverter } from '../../common/format/CurrencyConverter'
import type { Rates } from '../../common/format/useRates'

/** How the map page turns prices into the user's currency; where that has no rate they stay in the city's own. */
export function mapPrices(userCurrency: string, cityCurrency: string | null | undefined, rates: Rates) {
  const own = cityCurrency || 'HKD'
  const rate = CurrencyConverter.convert(1, userCurrency, own, rates)
  return rate === null ? { currency: own, rate: 1 } : { currency: userCurrency, rate }
}
