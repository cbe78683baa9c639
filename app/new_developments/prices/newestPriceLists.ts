import type { DevelopmentPriceList } from '../../core/records'

export const priceListDate = ({ printed_at, created_at }: DevelopmentPriceList) => printed_at || created_at || null

/** The newest first; then those without any date, by their number as a text, from the highest. */
export function newestPriceLists(priceLists: readonly DevelopmentPriceList[] | null | undefined) {
  const timeOf = (priceList: DevelopmentPriceList) => Date.parse(priceListDate(priceList) ?? '') || -Infinity
  return [...(priceLists ?? [])].sort((a, b) => {
    const [timeOfA, timeOfB] = [timeOf(a), timeOf(b)]
    if (timeOfA !== timeOfB) return timeOfB > timeOfA ? 1 : -1
    if (timeOfA !== -Infinity) return 0
    return (b.custom_sequence_label ?? '').localeCompare(a.custom_sequence_label ?? '')
  })
}
