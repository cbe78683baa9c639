/*
 * Turns a development into the short texts and labels its card shows. The functions keep no state:
 * each takes the record and, where needed, the city and the reader's locale, currency and unit.
 * Prices come from the shared price rules, and a tender is checked for first, so that no figure is
 * shown for one. Missing data ends in a placeholder or an empty result that the card can show or
 * leave out.
 */
import { AreaUnits } from '../../common/format/AreaUnits'
import { NumberFormat } from '../../common/format/NumberFormat'
import type { Reading } from '../../common/format/Reading'
import type { Label } from '../../common/listings/card/cardTexts'
import { listing_area_range } from '../../common/listings/listingTexts'
import { t } from '../../core/i18n'
import type { City, NewPropertyDevelopment } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import type { TranslationKey } from '../../translations'
import { percentage, priceFor, summaryPrices } from '../rules/prices'
import { isTender, type SaleStatusCode, saleStatus } from '../rules/saleStatus'

/** Whose currency the prices are in. */
type OwnCity = Pick<City, 'currency_code'> | null | undefined

/**
 * Partial on purpose of the type: a status without an entry, such as sold_out, gets no label at
 * all.
 */
const LABELS: { [Code in SaleStatusCode]?: [TranslationKey, color: string] } = {
  coming_soon: ['new_development.sales_state.coming_soon', AppColors.NAV_BAR_COLOR],
  registration_of_intent: ['new_development.sales_state.registration_of_intent', AppColors.NAV_BAR_COLOR],
  sales_in_progress: ['new_development.sales_state.on_sale', '#FF8700'],
  sales_suspended: ['new_development.sales_state.sales_suspended', AppColors.GRAY_FOR_TEXT2],
}

export function saleLabels({ sales_state }: NewPropertyDevelopment): Label[] {
  const { code, isOffPlan } = saleStatus(sales_state)
  // The empty array covers both a missing code and a code without an entry, leaving text and color
  // undefined for the check below.
  const [text, color] = (code && LABELS[code]) ?? []
  if (!text || !color) return []
  // A status of sales_in_progress_off_plan takes the text for sales in progress plus the suffix,
  // giving "On Sale (Off Plan)" in English.
  return [{ text: isOffPlan ? `${t(text)} ${t('new_development.sales_state.off_plan')}` : t(text), color }]
}

/** From the cheapest flat to the dearest, after discounts. */
export function priceText(development: NewPropertyDevelopment, city: OwnCity, reading: Reading): string {
  const { currency, locale } = reading
  if (isTender(development.sales_state)) return t('commons.by_tender')
  const { lowest, highest } = summaryPrices(reading, development, city)
  // A highest price alone is not enough: a minimum of 0 with a maximum of 8,000,000 still reads as
  // to be announced.
  if (lowest === null) return t('commons.tbc')

  const from = NumberFormat.number_with_locale_and_symbol(lowest, currency, locale, false)
  // Whether there is a range is decided in the city's own currency, so the answer does not change
  // with the currency the user reads in.
  const inOwnCurrency = summaryPrices({ currency: city?.currency_code ?? 'HKD' }, development, city)
  const short = (price: number | null) => NumberFormat.number_with_locale(price, locale, false)
  // The ends are compared as shortened texts, not as numbers: 5,000,000 and 5,001,000 both shorten
  // to 5M, so a single price is shown.
  const isRange = highest !== null && short(inOwnCurrency.lowest) !== short(inOwnCurrency.highest)
  // Only the first end carries the currency symbol. With 10% off 5,000,000 and 5% off 8,000,000
  // the result is "HK$4.5M - 7.6M".
  return isRange ? `${from} - ${short(highest)}` : from
}

/** By the square foot, whatever the user's unit. */
export function pricePerAreaText(development: NewPropertyDevelopment, city: OwnCity, reading: Reading): string {
  const price = isTender(development.sales_state)
    ? null
    : priceFor(reading, development.minimum_unit_price_per_area, city)
  if (price === null) return ''
  // Rounded before the discount and not after it, so the result can have decimals: 15,001 less 10%
  // is 13,500.9.
  const discounted = Math.round(price) * (1 - percentage(development.total_max_discount) / 100)
  return t('commons.price_min', { price: `@${NumberFormat.number_to_currency_w_symbol(discounted, reading.currency)}` })
}

export function areaText(development: NewPropertyDevelopment, { unit }: Reading): string {
  const { minimum_property_area_size: smallest, maximum_property_area_size: largest } = development
  // Both ends are needed; if either is missing or 0 the whole range becomes a dash.
  if (!smallest || !largest) return '-'
  // Converts to the user's unit first and then adds separators, so the range is put together from
  // finished texts, as in "300 - 1,200 ft²".
  const shown = (area: number) =>
    NumberFormat.number_to_delimited(AreaUnits.changeUnitAccordingToPreference(area, unit))
  return t('commons.area_only_range', {
    area: listing_area_range(shown(smallest), shown(largest)),
    unit: t(`commons.${unit}`),
  })
}

/** A number of units, or the developer's own words. */
export function unitsText({ details }: NewPropertyDevelopment): string {
  const text = details?.unit_description?.trim() ?? ''
  // Only digits and commas count as a number. The commas must go first, since Number('1,234') is
  // NaN; "12 houses" fails the pattern and is returned as written, trimmed.
  return /^\d[\d,]*$/.test(text) ? NumberFormat.number_to_delimited(Number(text.replaceAll(',', ''))) : text
}

/**
 * Chinese locales join the names with their own enumeration comma. Without developers the result
 * is empty.
 */
export const developersText = ({ details }: NewPropertyDevelopment, { locale }: Reading): string =>
  (details?.developer_entities ?? []).map(({ name }) => name).join(locale.startsWith('zh') ? '、' : ', ')
