/*
 * Frames the sales figures of the listing's building and leads on to the full list of its
 * transactions. The chart loads its own data; this section only tells it the place.
 */
import { StyleSheet } from 'react-native'

import { Button } from '../../common/blocks/buttons/Button'
import { Section } from '../../common/sections/Section'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { Building } from '../../core/records'
import { Spacings } from '../../core/style/Spacings'
import type { SectionProps } from '../listingPage'
import { TransactionChart } from './TransactionChart'

/**
 * The whole building record travels as a route parameter, along with the key of the route to start
 * on.
 */
const openSales = (building: Building) =>
  NavigationHelpers.push('TransactionsMain', { building, initial_route_key: 'list' })

/** What was paid in the building lately. */
export function TransactionSection({ building }: SectionProps) {
  const { t } = useLocalizationContext()
  // Only the building is given to the chart, so the neighbourhood's id is undefined there and the
  // figures are the building's own.
  return (
    <Section title={t('transactions.transaction_history', { place: building.name })}>
      <TransactionChart currentValues={{ building }} />
      <Button
        kind="outlined"
        title={t('transactions.buttons.see_all_transaction_details')}
        onPress={() => openSales(building)}
        style={styles.more}
      />
    </Section>
  )
}

const styles = StyleSheet.create({ more: { marginTop: Spacings.L } })
