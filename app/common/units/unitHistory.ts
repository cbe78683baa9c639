/*
 * Puts a unit's name, areas and sales into the reader's language, currency and area unit. Sales
 * are converted once into a list parallel to the records, from which the rows, their changes and
 * the trend are all worked out. Rows keep the newest first, while the trend is turned round for a
 * chart that runs forward in time.
 */
import { t } from '../../core/i18n'
import type { City, RealEstateUnit } from '../../core/records'
import { AreaUnits } from '../format/AreaUnits'
import { convertedPrice } from '../format/convertedPrice'
import { NumberFormat } from '../format/NumberFormat'
import type { Reading } from '../format/Reading'
import { TextHelpers } from '../format/TextHelpers'
import { priceOf } from './priceOf'

export interface SaleRow {
  date: string
  price: string
  /** Per net and per gross area. */
  pricePerArea: string
  /**
   * `value` is missing where there is nothing to compare with; `text` is then a dash.
   */
  change: { value?: number; text: string }
}

type Named = Pick<RealEstateUnit, 'floor' | 'flat'> & { building_name?: string | null }

/** A house has no floor, and a home that fills its floor no flat: what isn't known isn't named. */
export function unitName({ building_name, floor, flat }: Named, { locale }: Reading): string {
  const building = building_name ?? ''
  // Tested against null and the empty text rather than for truth, so that floor 0 is still named.
  const hasFloor = floor != null && floor !== ''
  if (locale.startsWith('zh')) {
    const floorText = hasFloor && `${floor} ${t('commons.floor')}`
    return [building, floorText, flat && `${flat} ${t('commons.flat')}`].filter(Boolean).join(' ')
  }
  // English goes from the flat outwards, with the building on a line of its own; the Chinese above
  // goes from the building inwards, parted by spaces.
  const place = [flat && `${t('commons.flat')} ${flat}`, hasFloor && `${floor}/F`].filter(Boolean)
  return [place.join(', '), building].filter(Boolean).join(',\n')
}

type Sized = Pick<RealEstateUnit, 'net_area_size' | 'gross_area_size'>

export function unitAreas({ net_area_size, gross_area_size }: Sized, { unit }: Reading): string {
  const text = (key: 'commons.net_area_only' | 'commons.gross_area_only', size: number | null | undefined) => {
    const area = NumberFormat.number_to_delimited(AreaUnits.changeUnitAccordingToPreference(size, unit))
    // A size of null or zero gives no text, and with neither size known the result is a dash.
    return size ? t(key, { area, unit: t(`commons.${unit}`) }) : undefined
  }
  const areas = [text('commons.net_area_only', net_area_size), text('commons.gross_area_only', gross_area_size)]
  return areas.filter(Boolean).join(' / ') || '-'
}

/** A flat's sales in the words of the reader, the newest first. */
export function unitHistory(
  { net_area_size, gross_area_size, real_estate_transactions }: RealEstateUnit,
  city: Pick<City, 'currency_code'>,
  reading: Reading,
) {
  const { locale, unit } = reading
  const sales = real_estate_transactions ?? []
  // The amount doesn't matter here: only the currency is wanted, and this way it is known even
  // without sales.
  const [, currency] = convertedPrice(0, city, reading)
  // Unreadable prices stay in the list as undefined, so that an index means the same sale here and
  // in `sales`.
  const turnovers = sales.map((sale) => {
    const price = priceOf(sale)
    return price === undefined ? undefined : convertedPrice(price, city, reading)[0]
  })
  const perArea = (turnover: number | undefined, size: number | null | undefined) => {
    const area = AreaUnits.changeUnitAccordingToPreference(size, unit)
    // 9,000,000 over 450 gives 20,000. Zero stands for unknown, which `perAreaText` turns into an
    // empty text.
    return turnover && area ? Math.round(turnover / area) : 0
  }
  const perAreaText = (price: number) => (price ? NumberFormat.number_to_currency_w_symbol(price, currency) : '')

  const rows = sales.map(({ registered_at }, index): SaleRow => {
    const turnover = turnovers[index]
    // The next index is the sale before in time. The oldest row has none, so its change is
    // unknown.
    const change = NumberFormat.getRelativeChange(turnovers[index + 1], turnover)
    const prices = [net_area_size, gross_area_size].map((size) => perAreaText(perArea(turnover, size)))
    return {
      date: TextHelpers.standard_date_format(registered_at, locale),
      price: turnover === undefined ? '' : NumberFormat.number_with_locale_and_symbol(turnover, currency, locale),
      pricePerArea: prices.join(' | '),
      change: { value: change, text: NumberFormat.compareText(change) || '-' },
    }
  })
  /** Per net area, the oldest first. */
  const trend = turnovers.map((turnover) => perArea(turnover, net_area_size)).reverse()
  return { rows, trend, currency }
}
