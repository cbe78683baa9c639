/*
 * Turns the floor plans of one development into what a screen can show: the choices of its
 * filters, the plans that match them, and the area, price and count texts of a plan. The ids that
 * layoutFilters offers are the values that chosenLayouts compares with, and 'all' switches a
 * comparison off. Prices pass through priceFor and areas through AreaUnits, so both follow the
 * Reading that the caller hands in. Nothing here keeps state or changes its input; lists come back
 * as new arrays.
 */
import { orderBy, sortBy, uniqBy } from 'es-toolkit'

import { AreaUnits } from '../../common/format/AreaUnits'
import { NumberFormat } from '../../common/format/NumberFormat'
import type { Reading } from '../../common/format/Reading'
import { t } from '../../core/i18n'
import type { DevelopmentUnit, Id, LayoutPlan, NewPropertyDevelopment } from '../../core/records'
import { blockChoices } from '../prices/blocks'
import { priceFor } from '../rules/prices'
import { missingPriceText, money, type UnitSale } from './unitTexts'

/** `all`, or the one that is shown. */
export interface LayoutChoices {
  layout: string
  block: Id | 'all'
  /** Of the floor plans. */
  planBlock: Id | 'all'
}

/**
 * The position in this list is the sort key: for_sale gives 0, not_for_sale_yet 1 and sold 2. A
 * status that is not listed gives -1 and lands before these. Typed as unknown[] so that indexOf
 * takes a status of whatever type, null included.
 */
const STATUS_ORDER: unknown[] = ['for_sale', 'not_for_sale_yet', 'sold']

/** What can still be bought comes first. */
export const chosenLayouts = (
  layouts: readonly LayoutPlan[] | null | undefined,
  { layout, block }: Pick<LayoutChoices, 'layout' | 'block'>,
): LayoutPlan[] =>
  sortBy(
    (layouts ?? []).filter(
      ({ layout_identifier, building_id }) =>
        (layout === 'all' || layout_identifier === layout) && (block === 'all' || building_id === block),
    ),
    [({ floor_plan_card_sale_status }) => STATUS_ORDER.indexOf(floor_plan_card_sale_status)],
  )

interface Choice {
  id: Id | string
  displayText: string
}

export interface LayoutFilter {
  title: string
  /** The choice that leaves nothing out. */
  all: string
  choices: Choice[]
}

/** What each filter of a development offers; blocks only where there are several. */
export function layoutFilters(building: NewPropertyDevelopment): Record<keyof LayoutChoices, LayoutFilter> {
  // Both block filters share these texts; they differ only in where their choices come from.
  const byBlock = {
    title: t('new_development.layout.filter.block.title'),
    all: t('new_development.layout.filter.block.all'),
  }
  return {
    layout: {
      title: t('new_development.layout.filter.layout.title'),
      all: t('new_development.layout.filter.layout.all'),
      choices: layoutChoices(building),
    },
    block: { ...byBlock, choices: blockChoices(building) },
    planBlock: { ...byBlock, choices: building.is_housing_estate_parent ? planBlockChoices(building) : [] },
  }
}

/** From the fewest bedrooms up. */
const layoutChoices = ({ real_estate_floor_plans }: NewPropertyDevelopment): Choice[] =>
  orderBy(
    uniqBy(real_estate_floor_plans ?? [], ({ layout_identifier }) => layout_identifier),
    [({ bedroom_count }) => bedroom_count ?? Infinity, ({ layout_identifier }) => layout_identifier],
    ['asc', 'asc'],
  ).map(({ layout_identifier }) => ({ id: layout_identifier, displayText: layout_identifier }))

/** The plans of the development as a whole are offered last. */
function planBlockChoices({ id, building_floor_plans }: NewPropertyDevelopment): Choice[] {
  // Compared as numbers because an id may come as text in one place and as a number in another:
  // '12' and 12 are the same block here.
  const isWhole = (block: Id | string) => Number(block) === Number(id)
  // The first plan of a block supplies its name. Plans without a building_id are dropped, since
  // there would be no id to filter by.
  const choices = uniqBy(building_floor_plans ?? [], ({ building_id }) => building_id).flatMap(
    ({ building_id: block, building_name }) =>
      block == null
        ? []
        : { id: block, displayText: isWhole(block) ? t('my_notifications.other') : (building_name ?? '') },
  )
  // The key is 0 for a block and 1 for the whole development. sortBy is stable, so the blocks keep
  // the order in which their plans came.
  return sortBy(choices, [(choice) => Number(isWhole(choice.id))])
}

/**
 * Keeps the order of units, not that of unit_records. A layout without records makes an empty set
 * and so gets no units.
 */
export const unitsOfLayout = ({ unit_records }: LayoutPlan, units: readonly DevelopmentUnit[]): DevelopmentUnit[] => {
  const ids = new Set(unit_records)
  return units.filter(({ id }) => ids.has(id))
}

export function layoutAreaText({ net_area_size_min, net_area_size_max }: LayoutPlan, reading: Reading): string {
  const unit = t(`commons.${reading.unit}`)
  const shown = (size: number) =>
    NumberFormat.number_to_delimited(AreaUnits.changeUnitAccordingToPreference(size, reading.unit))
  // Uses || and not ??, so a size of 0 counts as missing and the other bound stands in: a minimum
  // of 0 with a maximum of 450 makes both 450, shown as a single area. Only when both are missing
  // does the text become a dash.
  const least = net_area_size_min || net_area_size_max
  const most = net_area_size_max || net_area_size_min
  if (!least || !most) return '-'
  return least === most
    ? t('commons.net_area_range', { area: shown(least), unit })
    : t('commons.net_area_ranges', { area1: shown(least), area2: shown(most), unit })
}

/** From the cheapest flat of the layout to the dearest. */
export function layoutPriceText(layout: LayoutPlan, { city, isTender, priceFactor }: UnitSale, reading: Reading) {
  const status = layout.floor_plan_card_sale_status
  const isSold = status === 'sold'
  if (isTender && !isSold) return t('new_development.sales_status.tendering')
  // A sold layout reads its sold prices with a factor of 1, because a discount on offer has no
  // bearing on what was already paid. Other layouts read the sale prices with priceFactor.
  const [low, high] = (
    isSold ? [layout.sold_price_min, layout.sold_price_max] : [layout.sale_price_min, layout.sale_price_max]
  ).map((price) => priceFor(reading, price, city, isSold ? 1 : priceFactor))
  // With only the upper price known, that one is shown alone; a text for a missing price needs
  // both to be absent.
  const lowest = low ?? high
  if (lowest == null) return missingPriceText(status)
  if (high == null || high === lowest) return money(lowest, reading)
  // Only the lower price goes through money with its currency; the upper one is formatted by
  // locale alone, so the symbol is not repeated.
  return `${money(lowest, reading)} - ${NumberFormat.number_with_locale(high, reading.locale, false)}`
}

export function layoutCountTexts({ total_count, for_sale_count, sold_count }: LayoutPlan): string[] {
  const shown = (key: 'unit' | 'on_sale' | 'sold', count: number | null | undefined) =>
    count == null
      ? []
      : t(`new_development.layout.status.card.${key}`, { count: NumberFormat.number_to_delimited(count) })
  // A count that is null gives an empty array, which flat removes; a count of 0 is kept and shown.
  return [shown('unit', total_count), shown('on_sale', for_sale_count), shown('sold', sold_count)].flat()
}
