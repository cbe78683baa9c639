/*
 * Adapts the range filter to prices, standing between the currency the record holds and the one
 * the user has chosen. Bounds are converted for display and back again for the record, while the
 * city's price options pass through both conversions to become the slider's stops. The exchange
 * rates are held still while the menu is open, so that both directions use the same ones.
 */
import { useState } from 'react'

import { convertBound } from '../../common/format/convertBound'
import { CurrencyConverter } from '../../common/format/CurrencyConverter'
import { NumberFormat } from '../../common/format/NumberFormat'
import { useRates } from '../../common/format/useRates'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { RangeFilter, type RangeMenuProps } from './RangeFilter'
import { rangeOptions } from './rangeRules'

type PriceRange = { price_min: number | null; price_max: number | null }

type Props<Filter> = RangeMenuProps<Filter> & {
  isRental?: boolean
  /** The record's prices are in Hong Kong dollars, not in the city's currency. */
  filterValuesInHKD?: boolean
}

const { convert } = CurrencyConverter

export function PriceFilter<Filter extends PriceRange>({
  selectedFilter,
  isRental = false,
  filterValuesInHKD = false,
  city,
  ...menu
}: Props<Filter>) {
  const { locale } = useLocalizationContext()
  const currentCurrencyCode = useCityContext((state) => state.currentCurrencyCode)
  const latestRates = useRates()
  const [rates, setRates] = useState(latestRates)
  // Other rates would change an amount under the hands of whoever has just typed it.
  if (!menu.opened && rates !== latestRates) setRates(latestRates)
  const cityCurrency = city?.currency_code || 'HKD'
  const recordCurrency = filterValuesInHKD ? 'HKD' : cityCurrency
  // Prices that can't be converted are shown in the currency they are held in.
  const hasRates = [cityCurrency, recordCurrency].every((code) => convert(1, currentCurrencyCode, code, rates) !== null)
  // One missing rate is enough to fall back, and the prefix and the bounds then change currency
  // together, so that the label fits the amount.
  const currency = hasRates ? currentCurrencyCode : recordCurrency
  const toShown = (price: number) => convertBound(price, currency, recordCurrency, rates) ?? price
  // The record holds whole amounts. Values from the fields and the slider come in the shown
  // currency, while the city's options name their own as `from`. Those options are rounded here
  // before they are shown, so that a stop equals what its stored price would show: 1250.4 is held
  // as 1250 and displayed from that.
  const toRecord = (price: number, from = currency) => Math.round(convert(price, recordCurrency, from, rates) ?? price)

  // Both lists are in the city's currency, whatever the record holds, and without a city there is
  // no list.
  const prices = isRental ? city?.rental_price_options_for_listing_search : city?.sale_price_options_for_listing_search

  return (
    <RangeFilter
      {...menu}
      bounds={[selectedFilter.price_min, selectedFilter.price_max]}
      withBounds={(filter, [price_min, price_max]) => ({ ...filter, price_min, price_max })}
      toShown={toShown}
      toRecord={toRecord}
      options={rangeOptions(prices?.map((price) => toShown(toRecord(price, cityCurrency))))}
      limit={14}
      prefix={NumberFormat.getCurrentCurrencyLabel(currency)}
      shownText={
        isRental ? undefined : (price) => NumberFormat.number_to_sometimes_shortened_with_locale(price, locale)
      }
    />
  )
}
