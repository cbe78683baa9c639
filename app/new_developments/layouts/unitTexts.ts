/*
 * Writes the texts for a single flat: its areas, its price in a table row, and the labelled facts
 * about its sale. unitPriceTexts and saleFacts both branch on sale_status first, since a sold flat
 * shows what was paid even in a tender, while an unsold one in a tender shows no price. Amounts
 * are converted before they are formatted, so money and perAreaText expect a price that is already
 * in the reader's currency. A price that is not known travels as null up to the last step, where
 * it becomes a text.
 */
import { areaText } from '../../common/format/areaText'
import { AreaUnits } from '../../common/format/AreaUnits'
import { NumberFormat } from '../../common/format/NumberFormat'
import { pricePerAreaUnit } from '../../common/format/pricePerAreaUnit'
import type { Reading } from '../../common/format/Reading'
import { TextHelpers } from '../../common/format/TextHelpers'
import { mortgageEstimate } from '../../common/mortgage/mortgageEstimate'
import { t } from '../../core/i18n'
import type { City, TradedUnit, UnitSaleStatus } from '../../core/records'
import { priceFor } from '../rules/prices'

/** How a flat is sold. */
export interface UnitSale {
  /** Prices are in its currency. */
  city: Pick<City, 'currency_code'> | null | undefined
  isTender: boolean
  /** After discounts. */
  priceFactor: number
  /** Leaves a price per area its decimals. */
  isExact?: boolean
}

/**
 * One labelled line of details. isMain marks the price line among the facts of a sale.
 */
export interface UnitFact {
  label: string
  value: string
  isMain?: boolean
  /** How the value was worked out. */
  notice?: string
}

const AREAS = {
  saleable: 'net_area_size',
  balcony: 'balcony_area_size',
  utility_platform: 'utility_platform_area_size',
  verandah: 'verandah_area_size',
  air_conditioning_plant_room: 'air_conditioning_plant_room_area_size',
  bay_window: 'bay_window_area_size',
  cockloft: 'cockloft_area_size',
  flat_roof: 'flat_roof_area_size',
  garden: 'garden_area_size',
  parking_space: 'parking_space_area_size',
  roof: 'roof_area_size',
  stairhood: 'stairhood_area_size',
  terrace: 'terrace_area_size',
  yard: 'yard_area_size',
} as const

/**
 * Object.keys returns text keys in the order they were written, so the order of AREAS is the order
 * in which the areas are listed. The same names complete the translation keys, so a new entry
 * needs a text of its own.
 */
const namesOfAreas = Object.keys(AREAS) as (keyof typeof AREAS)[]

export const areaFacts = (unit: TradedUnit, reading: Reading): UnitFact[] =>
  namesOfAreas.flatMap((name) => {
    // An empty text leaves the area out altogether, so a flat without a garden has no line for it.
    const value = areaText(unit[AREAS[name]], reading)
    return value ? { label: t(`new_development.unit.details.${name}`), value } : []
  })

export const money = (amount: number, { currency, locale }: Reading): string =>
  NumberFormat.number_with_locale_and_symbol(amount, currency, locale, false)

/** In full, as a rent: in Chinese the short form of a price knows nothing below ten thousand. */
const monthlyMoney = (amount: number, { currency, locale }: Reading): string =>
  NumberFormat.number_with_locale_and_symbol(amount, currency, locale, true, { precision: 0 })

export const missingPriceText = (status: UnitSaleStatus | null | undefined): string =>
  t(status === 'not_for_sale_yet' ? 'commons.tbc' : 'commons.tbu')

/** In the user's currency, as every price here. */
const soldPriceOf = (unit: TradedUnit, { city }: UnitSale, reading: Reading) =>
  unit.is_transaction ? unit.sold_price || null : priceFor(reading, unit.sold_price, city)

/** "@HK$18,250", for the area unit that the user reads. */
function perAreaText(price: number, unit: TradedUnit, { isExact }: UnitSale, { currency, unit: areaUnit }: Reading) {
  // The net area in the reader's unit, the divisor for a price per area.
  const area = AreaUnits.changeUnitAccordingToPreference(unit.net_area_size, areaUnit)
  // A transaction brings its own price per area, which only needs converting to the unit. For
  // other flats it is worked out: 9,000,000 for an area of 500 gives 18,000. Without an area the
  // result is 0, which avoids a division by zero.
  const perArea = unit.is_transaction
    ? pricePerAreaUnit(unit.price_per_net_area_unit ?? 0, areaUnit)
    : area
      ? price / area
      : 0
  // Callers rely on the empty text: saleFacts filters it out before joining, so no stray space is
  // left behind the price.
  if (!perArea) return ''
  return `@${NumberFormat.number_to_currency_w_symbol(isExact ? perArea : Math.round(perArea), currency)}`
}

/** The price of a flat in a row of a table, with what stands below it. */
export function unitPriceTexts(unit: TradedUnit, sale: UnitSale, reading: Reading): { price: string; note?: string } {
  // Stays null for a flat that is not sold, and also for a sold one whose price is unknown. The
  // second case falls through to the text for a missing price below.
  const sold = unit.sale_status === 'sold' ? soldPriceOf(unit, sale, reading) : null
  // A tender shows no note, and neither does a flat without a net area.
  const hasNote = !sale.isTender && Boolean(unit.net_area_size)
  if (sold !== null) {
    return { price: money(sold, reading), note: hasNote ? t('new_development.unit.sold_price') : undefined }
  }
  if (unit.sale_status !== 'sold' && sale.isTender) return { price: t('new_development.sales_status.tendering') }
  // Discounts are already included here through priceFactor, unlike in saleFacts, which needs the
  // price before and after. A sold flat never falls back to its listed price.
  const listed = unit.sale_status === 'sold' ? null : priceFor(reading, unit.listed_price, sale.city, sale.priceFactor)
  if (listed === null) return { price: missingPriceText(unit.sale_status) }
  return { price: money(listed, reading), note: hasNote ? perAreaText(listed, unit, sale, reading) : undefined }
}

/** What a flat costs or was sold for, and when. */
export function saleFacts(unit: TradedUnit, sale: UnitSale, reading: Reading): UnitFact[] {
  const { city, isTender, priceFactor } = sale
  // Passes null on as undefined so that each caller can choose its own replacement with ??.
  const priceText = (price: number | null) =>
    price === null
      ? undefined
      : [money(price, reading), perAreaText(price, unit, sale, reading)].filter(Boolean).join(' ')
  // A missing date and one that formats to an empty text both end as a dash.
  const dateText = (date: string | null | undefined) =>
    (date && TextHelpers.standard_date_format(date, reading.locale)) || '-'

  if (unit.sale_status === 'sold') {
    const sold = priceText(soldPriceOf(unit, sale, reading)) ?? t('commons.tbu')
    return [
      { label: t('new_development.unit.details.sold_price'), value: sold, isMain: true },
      { label: t('new_development.unit.details.sold_date'), value: dateText(unit.sold_date) },
    ]
  }
  const released = { label: t('new_development.unit.details.release_date'), value: dateText(unit.release_date) }
  // An unsold flat in a tender has no price to show, and so no repayment to estimate either.
  if (isTender) return [released]

  // Converted without the factor, because the price list and the discounted price may both be
  // shown. With a listed price of 10,000,000 and a factor of 0.95, discounted is 9,500,000 and two
  // lines appear, the discounted one as the main. With a factor of 1 both are equal and one line
  // is enough.
  const listed = priceFor(reading, unit.listed_price, city)
  const discounted = listed === null ? null : listed * priceFactor
  const textOf = (price: number | null) => priceText(price) ?? missingPriceText(unit.sale_status)
  const prices: UnitFact[] =
    priceFactor < 1
      ? [
          { label: t('new_development.unit.details.discount'), value: textOf(discounted), isMain: true },
          { label: t('new_development.unit.details.price'), value: textOf(listed) },
        ]
      : [{ label: t('singular_detail_pages.price_list.price'), value: textOf(listed), isMain: true }]
  // The estimate starts from the discounted price, and the notice names that same amount, so the
  // two have to change together.
  const repayment = t('new_development.unit.details.monthly_repayment')
  return [
    ...prices,
    released,
    discounted === null
      ? { label: repayment, value: '-' }
      : {
          label: repayment,
          value: monthlyMoney(mortgageEstimate(discounted).monthlyPayment, reading),
          notice: t('new_development.unit.repayment_notice', { price: money(discounted, reading) }),
        },
  ]
}
