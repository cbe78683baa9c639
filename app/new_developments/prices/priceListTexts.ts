/*
 * Turns the lower and upper bounds of a price list into one line of text, for areas and for
 * prices. Both functions convert the two ends first, then write a range, a single value or a dash,
 * depending on how many ends are known.
 */
import { AreaUnits } from '../../common/format/AreaUnits'
import { NumberFormat } from '../../common/format/NumberFormat'
import type { Reading } from '../../common/format/Reading'
import { t } from '../../core/i18n'
import type { City, DevelopmentPriceList } from '../../core/records'
import { priceFor } from '../rules/prices'

export function areaText({ area_size_min, area_size_max }: DevelopmentPriceList, { unit }: Reading): string {
  // A size of 0 becomes null and so counts as unknown, like a missing one.
  const [smallest, largest] = [area_size_min, area_size_max].map((size) =>
    NumberFormat.number_to_delimited(AreaUnits.changeUnitAccordingToPreference(size || null, unit)),
  )
  const unitName = t(`commons.${unit}`)
  if (smallest && largest) return t('commons.net_area_ranges', { area1: smallest, area2: largest, unit: unitName })
  const area = smallest ?? largest
  return area ? t('commons.net_area_range', { area, unit: unitName }) : '-'
}

/** From the cheapest flat to the dearest; a dash where no price is known. */
export function priceRangeText(
  { price_min, price_max }: DevelopmentPriceList,
  factor: number,
  city: Pick<City, 'currency_code'>,
  reading: Reading,
): string {
  const { currency, locale } = reading
  const [lowest, highest] = [price_min, price_max].map((price) => priceFor(reading, price, city, factor))
  const withSymbol = (price: number) => NumberFormat.number_with_locale_and_symbol(price, currency, locale)
  // The symbol stands only before the lower price, as in HK$9M - 18M.
  if (lowest && highest) return `${withSymbol(lowest)} - ${NumberFormat.number_with_locale(highest, locale)}`
  // With one end known, it is shown alone, whichever end it is.
  const price = lowest ?? highest
  return price ? withSymbol(price) : '-'
}
