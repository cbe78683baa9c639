/*
 * Turns one flat into a coloured cell of text lines for a table of units. The status gives the
 * colour and the status line, while the sale terms and the reading decide which amounts appear.
 * Lines without text drop out, so a cell is only as tall as what is known about its flat.
 */
import type { TextStyle } from 'react-native'

import { areaText } from '../../common/format/areaText'
import { NumberFormat } from '../../common/format/NumberFormat'
import type { Reading } from '../../common/format/Reading'
import { BOLD, fitted, type UnitCell } from '../../common/units/cellText'
import { t } from '../../core/i18n'
import type { DevelopmentUnit } from '../../core/records'
import type { UnitSale } from '../layouts/unitTexts'
import { priceFor } from '../rules/prices'
import { unitStatus } from '../rules/unitStatus'

const STRUCK: TextStyle = { fontSize: 11, textDecorationLine: 'line-through' }

/** What a flat costs after the discounts, or was sold for, and what it would cost without them. */
function unitPrices(unit: DevelopmentUnit, { city, isTender, priceFactor }: UnitSale, reading: Reading) {
  const isSold = unit.sale_status === 'sold'
  // Comes before the tender check, so a flat sold by tender still shows what was paid. The
  // discount factor is left out here, since the sold price is what was agreed.
  if (isSold) return { price: priceFor(reading, unit.sold_price, city), fullPrice: null }
  if (isTender) return { price: null, fullPrice: null }
  // With no conversion, a list price of 8,000,000 and a factor of 0.925 give 7,400,000 beside a
  // struck 8,000,000. At a factor of 1 both would be equal, so the full price is null and its line
  // disappears.
  return {
    price: priceFor(reading, unit.listed_price, city, priceFactor),
    fullPrice: priceFactor < 1 ? priceFor(reading, unit.listed_price, city) : null,
  }
}

export function saleCell(unit: DevelopmentUnit, terms: UnitSale, reading: Reading): UnitCell {
  const { currency, locale } = reading
  const { status, color, nameKey } = unitStatus(unit.sale_status)
  const { price, fullPrice } = unitPrices(unit, terms, reading)
  const priceText = (amount: number | null) => NumberFormat.number_with_locale_and_symbol(amount, currency, locale)
  // Gives an array of one or none, so that spreading it below adds a line or nothing.
  const line = (text: string | null | undefined, style?: TextStyle) =>
    text ? [{ text, style: fitted(text, style) }] : []
  return {
    color,
    lines: [
      ...line(unit.flat, BOLD),
      ...line(areaText(unit.net_area_size, reading)),
      ...line(t(nameKey)),
      ...line(terms.isTender && status !== 'sold' ? t('new_development.sales_status.tendering') : null, BOLD),
      ...line(priceText(price), BOLD),
      ...line(priceText(fullPrice), STRUCK),
    ],
  }
}
