import type { UnitTransaction } from '../../core/records'

/** The service writes some prices as texts. */
export function priceOf(sale: UnitTransaction | undefined): number | undefined {
  const price = parseFloat(String(sale?.price))
  return Number.isFinite(price) ? price : undefined
}
