/*
 * Turns the record of a sale into the strings that a card shows. Amounts are first converted to
 * the reader's currency and then formatted. Unknown details become undefined, so that the caller
 * can leave them out, while names, date and price fall back to an empty string.
 */
import { t } from '../../core/i18n'
import type { TransactionRecord } from '../../core/records'
import { AreaUnits } from '../format/AreaUnits'
import { convertedPrice } from '../format/convertedPrice'
import { NumberFormat } from '../format/NumberFormat'
import { pricePerAreaUnit } from '../format/pricePerAreaUnit'
import type { Reading } from '../format/Reading'
import { TextHelpers } from '../format/TextHelpers'

const labelled = (label: string, value: string | null | undefined) => (value ? `${label}: ${value}` : undefined)

export function transactionTexts(transaction: TransactionRecord, reading: Reading) {
  const { price, price_per_net_area_unit, net_area_size, floor_label, flat_label, registered_at } = transaction
  const { locale, unit } = reading
  const converted = (amount: number) =>
    convertedPrice(amount, { currency_code: transaction.price_currency_identifier ?? undefined }, reading)

  const priceText = () => {
    // Number reads the decimal string, so '15000000.0' ends up as HK$15M. It would turn '' or null
    // into 0, hence the check before priceText is called.
    const [amount, currency] = converted(Number(price))
    return NumberFormat.number_with_locale_and_symbol(amount, currency, locale)
  }
  const pricePerAreaText = (perSqft: number) => {
    // The unit is changed before the currency, and rounding to whole amounts waits until both are
    // done.
    const [amount, currency] = converted(pricePerAreaUnit(perSqft, unit))
    return `@ ${NumberFormat.number_to_currency_w_symbol(Math.round(amount), currency)}`
  }
  // An area or a price per area of zero counts as unknown, but a price of zero is still written
  // out.
  return {
    building: transaction.building?.name ?? '',
    neighbourhood: transaction.building?.neighbourhood?.name ?? '',
    area: net_area_size
      ? t('commons.net_area_range', {
          area: AreaUnits.changeUnitAccordingToPreference(net_area_size, unit),
          unit: t(`commons.${unit}`),
        })
      : undefined,
    floor: labelled(t('transactions.floor'), floor_label),
    flat: labelled(t('transactions.flat'), flat_label),
    date: TextHelpers.standard_date_format(registered_at, locale),
    price: price == null || price === '' ? '' : priceText(),
    pricePerArea: price_per_net_area_unit ? pricePerAreaText(price_per_net_area_unit) : undefined,
  }
}
