/*
 * Builds the short texts that recall earlier onboarding answers: bedrooms, then price, then area.
 * The step decides which of them may appear, and a price or area without bounds is left out.
 * Prices and areas are turned into the user's units before they go into a translated range text,
 * two-sided or one-sided.
 */
import { FilterConstants } from '../../common/criteria/FilterConstants'
import { AreaUnits } from '../../common/format/AreaUnits'
import { convertBound } from '../../common/format/convertBound'
import { NumberFormat } from '../../common/format/NumberFormat'
import type { Rates } from '../../common/format/useRates'
import { t } from '../../core/i18n'
import type { AreaSizeUnit, ListingSearchFilter } from '../../core/records'

interface Units {
  /** The one that the record's prices are in. */
  cityCurrency: string
  /**
   * The one the user wants to see prices in.
   */
  currency: string
  areaUnit: AreaSizeUnit
  rates?: Rates
}

const RANGES = 'mobile_on_boarding.filter_summary_text.attributes.ranges'

/** The answers to the questions before this step, each in a few words. */
export function summaryItems(filter: ListingSearchFilter, step: number, units: Units): string[] {
  const { bedrooms_count_min, price_min, price_max, gross_min, gross_max } = filter
  const items: string[] = []
  const bedrooms = FilterConstants.bedroom_type(bedrooms_count_min)
  // Each answer appears only once its step is past: at step 2 the bedrooms show, but a price_min
  // that is already set does not.
  if (step > 1 && bedrooms) items.push(t(`filters.bedroom_count_range.${bedrooms}`))
  // A bound of 0 counts as none, just like null.
  if (step > 2 && (price_min || price_max)) items.push(priceText(price_min, price_max, units))
  if (step > 3 && (gross_min || gross_max)) items.push(areaText(gross_min, gross_max, units.areaUnit))
  return items
}

function priceText(least: number | null, most: number | null, { cityCurrency, currency, rates }: Units): string {
  const text = (price: number) => {
    // Null means that no conversion was possible; number and label must then both fall back, or a
    // price would stand beside the wrong currency.
    const converted = convertBound(price, currency, cityCurrency, rates)
    // Without a rate the price stays in the currency it is held in, as where it was entered.
    const shown = converted === null ? cityCurrency : currency
    return `${NumberFormat.getCurrentCurrencyLabel(shown)}${converted ?? price}`
  }
  if (least && most) return t(`${RANGES}.between`, { x: text(least), y: text(most) })
  return oneSided(least, most, text)
}

function areaText(least: number | null, most: number | null, areaUnit: AreaSizeUnit): string {
  const unit = t(`commons.${areaUnit}`)
  const inUnit = (area: number) => AreaUnits.changeUnitAccordingToPreference(area, areaUnit)
  if (least && most) return t(`${RANGES}.between_with_unit`, { x: inUnit(least), y: inUnit(most), unit })
  return oneSided(least, most, (area) => `${inUnit(area)} ${unit}`)
}

/**
 * Callers make sure that one bound is set, which is what the assertion on most relies on. No
 * minimum and a maximum of 20000 HKD give "< HK$20000".
 */
const oneSided = (least: number | null, most: number | null, text: (value: number) => string) =>
  least ? t(`${RANGES}.greater_than`, { x: text(least) }) : t(`${RANGES}.less_than`, { x: text(most!) })
