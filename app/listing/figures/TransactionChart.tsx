/*
 * Loads a year of sales statistics for a place and shows the market price and the latest monthly
 * change. The loader supplies data, busy and failed states, and the helpers in
 * `transactionStatistics` turn the data into text or undefined.
 */
import { StyleSheet, Text, View } from 'react-native'

import { BusyLayer } from '../../common/blocks/states/BusyLayer'
import { FailedRow } from '../../common/blocks/states/FailedRow'
import { FigureRow } from '../../common/blocks/texts/FigureRow'
import { useReading } from '../../common/format/useReading'
import { useLoader } from '../../common/loading/useLoader'
import type { TransactionPlace } from '../../common/market/TransactionStatistics'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { fetchLastYear, marketPriceText, priceChange } from './transactionStatistics'

/** What was paid in a place during the last 12 months. */
export function TransactionChart({ currentValues }: { currentValues: TransactionPlace }) {
  const { t } = useLocalizationContext()
  const reading = useReading()
  // The ids stand for the place because `TransactionSection` builds a new `currentValues` object
  // on each render, though the place stays the same.
  const ids = [currentValues.building?.id, currentValues.neighbourhood?.id]
  const { data, isLoading, hasFailed, retry } = useLoader(ids, () => fetchLastYear(currentValues))

  const price = data && marketPriceText(data, reading)
  const change = data && priceChange(data)
  // A missing figure shows as '-', also while loading. The text about no history waits for data
  // and needs both figures to be missing; one alone leaves just its dash.
  return (
    <View>
      <FigureRow label={t('transactions.market_price')} value={price ?? '-'} />
      <FigureRow label={t('transactions.price_change_last_month')} value={change?.text ?? '-'} color={change?.color} />
      {data && !price && !change ? <Text style={styles.none}>{t('transactions.no_history')}</Text> : null}
      {hasFailed ? <FailedRow onRetry={retry} style={styles.failed} /> : null}
      <BusyLayer isBusy={isLoading} isDark />
    </View>
  )
}

const styles = StyleSheet.create({
  none: { ...TextStyles.caption, marginTop: Spacings.M, textAlign: 'center' },
  failed: { marginTop: Spacings.M },
})
