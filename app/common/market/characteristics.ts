/*
 * Loads how sales divide by a characteristic and turns the reply into named shares for a chart.
 * `fetchCharacteristics` asks the service and, for a division by building, then looks up the names
 * of the buildings. Its result goes as it is into `sharesOf`, which loads nothing and formats for
 * the reader's locale, currency and unit. Ranges arrive as upper bounds, so a lower bound is
 * worked out from the entry before.
 */
import { t } from '../../core/i18n'
import { BuildingModel } from '../../core/models/BuildingModel'
import type { TransactionCriteria } from '../../core/records'
import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import type { Reply } from '../../core/web/Reply'
import { serviceAddress } from '../../core/web/serviceAddress'
import { AreaUnits } from '../format/AreaUnits'
import { convertedPrice } from '../format/convertedPrice'
import { NumberFormat } from '../format/NumberFormat'
import type { Reading } from '../format/Reading'
import type { TransactionPlace } from './TransactionStatistics'

export type Characteristic = 'distribution' | 'area' | 'age' | 'price' | 'price_per_net_area'

export interface Characteristics {
  /** None without sales. */
  actual_category?: Characteristic | null
  category_list?: Characteristic[]
  /** Shares in per cent, by building or by the upper bound of a range; "other" and "max" come last. */
  chart_data?: Record<string, number> | null
  /** From the upper bound of a range to the lower one of the next. */
  round_amount?: number | null
}

export interface Share {
  key: string
  name: string
  value: number
}

/** How a place's sales divide by one characteristic; the service picks it unless the reader has. */
export async function fetchCharacteristics(
  { building, neighbourhood }: TransactionPlace,
  { start_date, end_date }: TransactionCriteria,
  category: Characteristic | undefined,
) {
  // A building outranks the neighbourhood: its id is sent alone when both are given.
  const reply: Reply<Characteristics> = await ajax_with_promise({
    url: serviceAddress(['real_estate', 'transaction', 'statistics', 'characteristics'], {
      category,
      ...(building ? { building_id: building.id } : { neighbourhood_id: neighbourhood?.id }),
      start_date,
      end_date,
    }),
  })
  const data = reply?.data ?? {}
  // Without an `actual_category` the list is emptied too, so a caller can tell from
  // `category_list` alone that there is nothing to choose.
  const record = { ...data, category_list: (data.actual_category && data.category_list) || [] }
  const ids = Object.keys(record.chart_data ?? {}).filter((key) => key !== 'other')
  const isByBuilding = record.actual_category === 'distribution' && ids.length > 0
  // The keys of `chart_data` are strings but the lookup gets numbers; the map goes back to strings
  // so that `sharesOf` can find a name by key.
  const buildings = isByBuilding ? await BuildingModel.find_all_by_ids(ids.map(Number)) : []
  return { record, buildingNames: new Map(buildings.map(({ id, name }) => [String(id), name])) }
}

export function sharesOf(
  { record, buildingNames }: { record: Characteristics; buildingNames: Map<string, string> },
  reading: Reading,
): Share[] {
  const { actual_category: category, round_amount } = record
  const chart_data = record.chart_data ?? {}
  // Whole numbers come first and in order, as in every object.
  const entries = Object.entries(chart_data)
  if (!category) return []
  if (category === 'distribution') {
    // Buildings are ordered by size, since the object's own order is by id. `other` is taken out
    // first and put back last, however large it is.
    const buildings = entries.filter(([key]) => key !== 'other').sort(([, a], [, b]) => b - a)
    return [...buildings, ...entries.filter(([key]) => key === 'other')].map(([key, value]) => ({
      key,
      value,
      name: key === 'other' ? t('transactions.pie_chart.other') : (buildingNames.get(key) ?? '-'),
    }))
  }
  // Without a `max` entry the keys are single values, not bounds: `{ '9500': 100 }` becomes one
  // price, "HK$9,500".
  const hasRanges = 'max' in chart_data
  return entries.map(([key, value], index) => {
    // 0 stands for an open end, which `rangeName` tests for.
    const upper = key === 'max' ? 0 : Number(key)
    // With the keys 300, 500 and `max` and a `round_amount` of 1, the lower bounds are 0, 301 and
    // 501.
    const lower = hasRanges && index > 0 ? Number(entries[index - 1]![0]) + (round_amount ?? 0) : 0
    return {
      key,
      value,
      name: hasRanges ? rangeName(category, lower, upper, reading) : withUnit(category, upper, reading),
    }
  })
}

type Measured = Exclude<Characteristic, 'distribution'>

function boundText(category: Measured, bound: number, reading: Reading): string {
  if (category === 'age') return String(bound)
  if (category === 'area') {
    return NumberFormat.number_to_delimited(AreaUnits.changeUnitAccordingToPreference(bound, reading.unit))
  }
  const isPerArea = category === 'price_per_net_area'
  const [amount, currency] = convertedPrice(bound, null, reading)
  return NumberFormat.number_with_locale_and_symbol(amount, currency, reading.locale, isPerArea, { precision: 2 })
}

function withUnit(category: Measured, text: string | number, reading: Reading): string {
  // A string is text that `rangeName` has already formatted, so "301 - 500" gets its unit just
  // once.
  const value = typeof text === 'number' ? boundText(category, text, reading) : text
  if (category === 'area') return `${value} ${t(`commons.${reading.unit}`)}`
  return category === 'age' ? `${value} ${t('transactions.pie_chart.year')}` : value
}

function rangeName(category: Measured, lower: number, upper: number, reading: Reading): string {
  const texts = category === 'area' || category === 'age' ? 'text1' : 'text3'
  // All sales are in one range without ends.
  if (!lower && !upper) return t('commons.all')
  // The upper bound of an age is exclusive: the bounds 5 and 10 read "5 - 9 years". An open end
  // stays 0.
  const last = upper && category === 'age' ? upper - 1 : upper
  if (lower && upper) {
    const [from, to] = [lower, last].map((bound) => boundText(category, bound, reading))
    return withUnit(category, `${from} - ${to}`, reading)
  }
  return t(`transactions.pie_chart.range.${texts}.${lower ? 'above' : 'below'}`, {
    value_text: withUnit(category, lower || last, reading),
  })
}
