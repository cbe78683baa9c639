/*
 * Shows the summary figures in a scrolling page, with a sheet for choosing the period.
 */
import { ScrollView, StyleSheet, View } from 'react-native'

import { CriteriaSheets } from '../../common/market/criteria/CriteriaSheets'
import { useSummaryCriteria } from '../../common/market/criteria/useSummaryCriteria'
import { TransactionsSummary } from '../../common/market/TransactionsSummary'
import { AppColors } from '../../core/style/AppColors'

/** The market at a glance. */
export function TransactionsSummaryTab() {
  // Shared by the figures and the sheet, so that a choice in one reaches the other. The sheet
  // stays outside the scroll view and doesn't move with it.
  const holder = useSummaryCriteria()
  return (
    <View style={styles.tab}>
      <ScrollView>
        <TransactionsSummary holder={holder} />
      </ScrollView>
      <CriteriaSheets holder={holder} categoriesToShow={['period']} />
    </View>
  )
}

const styles = StyleSheet.create({ tab: { flex: 1, backgroundColor: AppColors.GRAY_FOR_BODY_BACKGROUND2 } })
