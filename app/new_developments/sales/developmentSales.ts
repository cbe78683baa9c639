/*
 * Turns the recorded sales of a development into what the reader sees: a sorted list, the texts of
 * one line, and the parameters of the sold flat's page. A sale is tied to the rest by its unit
 * record id, which leads to the layout holding that id and to the unit itself. Either may be
 * missing, and then the sale's own labels stand in and the plan list shrinks. Amounts are
 * converted from the sale's currency to the reader's on the way out; the records stay unchanged.
 */
import { orderBy } from 'es-toolkit'

import { AreaUnits } from '../../common/format/AreaUnits'
import { convertedPrice } from '../../common/format/convertedPrice'
import { NumberFormat } from '../../common/format/NumberFormat'
import { pricePerAreaUnit } from '../../common/format/pricePerAreaUnit'
import type { Reading } from '../../common/format/Reading'
import { TextHelpers } from '../../common/format/TextHelpers'
import { t } from '../../core/i18n'
import type { PlanEntry, RouteParams } from '../../core/navigation/RouteParams'
import {
  type DevelopmentUnit,
  type LayoutPlan,
  type NewPropertyDevelopment,
  type TransactionRecord,
  timeOf,
} from '../../core/records'
import { priceFor } from '../rules/prices'

type Plans = Pick<NewPropertyDevelopment, 'real_estate_floor_plans' | 'building_floor_plans'>

/** The newest first; of one day the dearest first, and last those without a price. */
export const newestSales = (sales: readonly TransactionRecord[]): TransactionRecord[] =>
  orderBy(
    sales,
    [({ registered_at }) => timeOf(registered_at), ({ price }) => Number.parseInt(String(price), 10) || -Infinity],
    ['desc', 'desc'],
  )

/**
 * The first layout whose unit_records hold the sale's unit wins. A sale without a unit, or a
 * development without layouts, gives undefined.
 */
export const layoutOfSale = ({ real_estate_unit_record_id: unit }: TransactionRecord, plans: Plans) =>
  unit == null ? undefined : plans.real_estate_floor_plans?.find(({ unit_records }) => unit_records?.includes(unit))

const inReadersCurrency = (amount: number, { price_currency_identifier }: TransactionRecord, reading: Reading) =>
  convertedPrice(amount, { currency_code: price_currency_identifier ?? undefined }, reading)

export function saleTexts(sale: TransactionRecord, reading: Reading) {
  const { price, price_per_net_area_unit: perSqft, net_area_size, floor_label, flat_label, registered_at } = sale
  const { locale, unit } = reading
  // Called just for a price that is a number other than 0, so Number(price) can't be NaN here,
  // though the record may hold a string.
  const priceText = () => {
    const [amount, currency] = inReadersCurrency(Number(price), sale, reading)
    return NumberFormat.number_with_locale_and_symbol(amount, currency, locale)
  }
  // Rounding comes last, after the change of area unit and of currency; rounding earlier would let
  // both factors enlarge the error.
  const pricePerAreaText = (amountPerSqft: number) => {
    const [amount, currency] = inReadersCurrency(pricePerAreaUnit(amountPerSqft, unit), sale, reading)
    return `@${NumberFormat.number_to_currency_w_symbol(Math.round(amount), currency)}`
  }
  // A missing value and 0 are treated alike: the price becomes an empty text, the two area figures
  // a dash.
  return {
    block: sale.building?.name ?? '',
    price: Number(price) ? priceText() : '',
    pricePerArea: perSqft ? pricePerAreaText(perSqft) : '-',
    area: net_area_size
      ? t('commons.net_area_range', {
          area: NumberFormat.number_to_delimited(AreaUnits.changeUnitAccordingToPreference(net_area_size, unit)),
          unit: t(`commons.${unit}`),
        })
      : '-',
    floor: `${t('transactions.floor')}: ${floor_label || '-'}`,
    flat: `${t('commons.flat')}: ${flat_label || '-'}`,
    date: TextHelpers.standard_date_format(registered_at, locale),
  }
}

/** The layout's own plan, then the other plans that show the flat: those of layouts, then those of whole floors. */
function plansOfSale(layout: LayoutPlan | undefined, unit: DevelopmentUnit | undefined, plans: Plans) {
  // The ids still to be placed. Each plan taken is removed, which is what keeps a plan from being
  // listed twice.
  const ids = new Set(unit?.floor_plans)
  if (layout) ids.delete(layout.id)
  // Set.delete returns true only for an id still in the set, so the filter picks and uses up ids
  // in one go. It also yields a new array, so sorting leaves the development's own list alone.
  // Plans without a name sort as an empty text.
  const take = (kind: PlanEntry['identifier'], list: Plans['building_floor_plans']): PlanEntry[] =>
    (list ?? [])
      .filter(({ id }) => ids.delete(id))
      .sort((a, b) => (a.name ?? '').localeCompare(b.name ?? ''))
      .map(({ id, name, url }) => ({ id, name, url, identifier: kind }))
  // The order of these lines decides who gets a shared id. With plans 10 to 41 and layout 10, the
  // layouts take 20 and 30, and the floors are left with 40 and 41, even if they list 10 too.
  return [
    ...(layout ? [{ id: layout.id, name: layout.name, url: layout.url, identifier: 'unit' as const }] : []),
    ...take('unit', plans.real_estate_floor_plans),
    ...take('building', plans.building_floor_plans),
  ]
}

/** What the flat's page opens with; nothing where the sale names no flat. */
export function pageOfSale(
  sale: TransactionRecord,
  plans: Plans,
  units: readonly DevelopmentUnit[],
  reading: Reading,
): RouteParams['UnitDetails'] | null {
  const { real_estate_unit_record_id, price, registered_at, net_area_size, price_per_net_area_unit } = sale
  if (!real_estate_unit_record_id) return null
  const layout = layoutOfSale(sale, plans)
  // Number() makes 0 of null and NaN of undefined, and priceFor receives them like that.
  const converted = (amount: number | string | null | undefined) =>
    priceFor(reading, Number(amount), { currency_code: sale.price_currency_identifier ?? undefined })
  const unit = units.find(({ id }) => id === real_estate_unit_record_id)
  // Flats that haven't come yet are named by their sale.
  const asSold = {
    building_name: sale.building?.name,
    floor: sale.floor_label ?? undefined,
    flat: sale.flat_label ?? undefined,
    sale_status: 'sold' as const,
  }
  // The sale's figures follow the spread, so they replace fields of the same name in the unit,
  // such as net_area_size. The price per area changes currency only and stays per square foot,
  // unlike the text in saleTexts.
  return {
    layout_identifier: layout?.layout_identifier,
    item: {
      ...(unit ?? asSold),
      sold_price: converted(price),
      sold_date: registered_at,
      is_transaction: true,
      net_area_size,
      price_per_net_area_unit: converted(price_per_net_area_unit),
    },
    unitLevelFloorPlans: plansOfSale(layout, unit, plans),
  }
}
