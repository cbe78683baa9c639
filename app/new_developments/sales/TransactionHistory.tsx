/*
 * Lists what was paid for a development's flats, a few at a time. The sales are fetched for the
 * building, put in order by newestSales and cut to the number shown, which grows with each press
 * of the button. Below the rows comes whatever the state of the fetch calls for: the button, a row
 * to try again, a spinner or a note that there is no data.
 */
import { useState } from 'react'
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native'

import { Button } from '../../common/blocks/buttons/Button'
import { FailedRow } from '../../common/blocks/states/FailedRow'
import { noDataYet } from '../../common/format/noDataYet'
import { Section } from '../../common/sections/Section'
import { useFetchTransactions } from '../../common/transactions/useFetchTransactions'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import type { SectionWithUnits } from '../developmentPage'
import { newestSales } from './developmentSales'
import { NewDevelopmentTransactionCard } from './NewDevelopmentTransactionCard'

/**
 * Both the number shown at first and what each press adds: of 12 sales, 5 show, then 10, then all,
 * and the button goes.
 */
const STEP = 5

/** What was paid for the development's flats. */
export function TransactionHistory({ building, city, units }: SectionWithUnits) {
  const { t, locale } = useLocalizationContext()
  const [shownCount, setShownCount] = useState(STEP)
  // Asks for a single page of 50. The button only uncovers sales already fetched and starts no
  // request of its own.
  const { transactions, shouldFetch, hasFailed, retry } = useFetchTransactions({
    page_size: 50,
    max_page_number: 1,
    building_id: building.id,
    allow_empty_net_area_size: true,
  })
  // A failure can appear beneath sales that did arrive. The spinner and the note need an empty
  // list without a failure, so a failed fetch isn't mistaken for a building without sales.
  return (
    <Section title={t('singular_detail_pages.transaction.title')}>
      {newestSales(transactions)
        .slice(0, shownCount)
        .map((sale) => (
          <NewDevelopmentTransactionCard key={sale.id} sale={sale} building={building} city={city} units={units} />
        ))}
      {shownCount < transactions.length ? (
        <Button
          kind="outlined"
          title={t('transactions.buttons.show_more')}
          onPress={() => setShownCount(shownCount + STEP)}
          style={styles.more}
        />
      ) : null}
      {hasFailed ? <FailedRow onRetry={retry} /> : null}
      {transactions.length || hasFailed ? null : (
        <View style={styles.empty}>
          {shouldFetch ? (
            <ActivityIndicator aria-label={t('commons.loading')} color={AppColors.NAV_BAR_COLOR} />
          ) : (
            <Text style={TextStyles.secondary}>{t(noDataYet(locale))}</Text>
          )}
        </View>
      )}
    </Section>
  )
}

/**
 * The fixed height keeps the section from jumping when the note replaces the spinner.
 */
const styles = StyleSheet.create({
  more: { marginTop: Spacings.L },
  empty: { height: 170, alignItems: 'center', justifyContent: 'center' },
})
