import { CurrencyConverter } from './CurrencyConverter'
import type { Rates } from './useRates'

/**
 * A price range's bound in another currency. Bounds are held in whole units, and many amounts of a smaller currency are
 * held as the same one: the roundest of them is what the user typed. Null where a currency has no rate.
 */
export function convertBound(bound: number, to: string, from: string | null | undefined, rates?: Rates): number | null {
  const amount = CurrencyConverter.convert(bound, to, from, rates)
  if (amount === null) return null
  const isHeldAlike = (other: number) => Math.round(CurrencyConverter.convert(other, from, to, rates)!) === bound
  for (let step = 10 ** Math.floor(Math.log10(amount)); step > 1; step /= 10) {
    const round = Math.round(amount / step) * step
    if (isHeldAlike(round)) return round
  }
  return Math.round(amount)
}
