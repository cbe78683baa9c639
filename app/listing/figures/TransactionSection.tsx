import { StyleSheet } from 'react-native'

import { Button } from '../../common/blocks/buttons/Button'
import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { Spacings } from '../../core/style/Spacings'
import type { SectionProps } from '../listingPage'
import { Section } from '../../common/sections/Section'
import { TransactionChart } from './TransactionChart'

/** What was paid in the building lately. */
export function TransactionSection({ building }: SectionProps) {
  const { t } = useLocalizationContext()
  return (
    <Section title={t('transactions.transaction_history', { place: building.name })}>
      <TransactionChart currentValues={{ building }} />
      <Button
        kind="outlined"
        title={t('transactions.buttons.see_all_transaction_details')}
        onPress={() => NavigationHelpers.navigate('TransactionsMain', { building, initial_route_key: 'list' })}
        style={styles.more}
      />
    </Section>
  )
}

const styles = StyleSheet.create({ more: { marginTop: Spacings.L } })
