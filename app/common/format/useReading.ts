/*
 * Bundles locale, currency, area unit and rates for functions such as `convertedPrice`;
 * subscribing to the rates store draws the caller again when they change.
 */
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { Reading } from './Reading'
import { useRates } from './useRates'

export function useReading(): Reading {
  const { locale } = useLocalizationContext()
  const currency = useCityContext((state) => state.currentCurrencyCode)
  const unit = useCityContext((state) => state.currentAreaSizeUnit)
  const rates = useRates()
  return { locale, currency, unit, rates }
}
