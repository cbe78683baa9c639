/*
 * Closes a list of sales according to how its fetching stands: a note at the limit, a button for
 * more, or ListEnd for loading, failure and emptiness. Exactly one of these shows at a time. The
 * children and the disclaimer follow in every state.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { Button } from '../blocks/buttons/Button'
import { ListEnd } from '../blocks/lists/ListEnd'
import type { useFetchTransactions } from '../transactions/useFetchTransactions'
import { DataDisclaimer } from './DataDisclaimer'

type Props = {
  /**
   * Derived from the hook, so a change in what it returns surfaces here when types are checked.
   */
  list: ReturnType<typeof useFetchTransactions>
  /** Stands between the sales and the disclaimer. */
  children?: ReactNode
}

/** What stands below the registered sales: more of them, or that these are the latest. */
export function TransactionListEnd({ list, children }: Props) {
  const { t } = useLocalizationContext()
  const hasItems = list.transactions.length > 0
  // True when there are sales, none are being fetched and nothing failed. With ten sales and a
  // failed fetch it is false, so ListEnd offers a retry in place of the button.
  const isResting = hasItems && !list.shouldFetch && !list.hasFailed
  return (
    <View>
      {isResting && list.limitReached ? <Text style={styles.latest}>{t('transactions.fifty_latest')}</Text> : null}
      {isResting && !list.limitReached ? (
        <Button
          kind="outlined"
          title={t('transactions.buttons.show_more')}
          onPress={list.fetchMore}
          style={styles.more}
        />
      ) : null}
      {isResting ? null : (
        <ListEnd
          hasItems={hasItems}
          isLoading={list.shouldFetch}
          hasFailed={list.hasFailed}
          onRetry={list.retry}
          emptyTitle={t('transactions.no_history')}
        />
      )}
      {children}
      <View style={styles.end}>
        <DataDisclaimer />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  latest: { ...TextStyles.secondary, padding: Spacings.L, textAlign: 'center' },
  more: { margin: Spacings.L },
  end: { borderTopWidth: Spacings.S, borderTopColor: AppColors.GRAY_FOR_BODY_BACKGROUND2 },
})
