/*
 * Renders two blocks of the home page: a summary of transactions with a button to their screen,
 * and a tool that opens the mortgage calculator. The summary is built after the rest, and an empty
 * box keeps its place until then.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, Text, View } from 'react-native'

import { Button } from '../common/blocks/buttons/Button'
import { Touchable } from '../common/blocks/buttons/Touchable'
import { useBuiltParts } from '../common/blocks/lists/useBuiltParts'
import type { CriteriaHolder } from '../common/market/criteria/useTransactionCriteria'
import { TransactionsSummary } from '../common/market/TransactionsSummary'
import { openWhenReady } from '../common/opening/openWhenReady'
import { useLocalizationContext } from '../core/stores/LocalizationContext'
import { NavigationHelpers } from '../core/navigation/NavigationHelpers'
import { AppColors } from '../core/style/AppColors'
import { Spacings } from '../core/style/Spacings'
import { AnalyticsInstance } from '../platform/analytics'
import { HomeHeading } from './HomeHeading'
import { SectionIcon } from './SectionIcon'

/**
 * Comes from the screen, which gives the same holder to its criteria sheets. With one of its own,
 * the summary wouldn't follow what is picked there.
 */
type Props = { marketCriteria: CriteriaHolder }

/** Transactions and mortgages, which the app only knows for Hong Kong. */
export function HongKongTools({ marketCriteria }: Props) {
  const { t } = useLocalizationContext()
  // False at the first count of 0, so the page can appear before the summary is built.
  const hasOpened = useBuiltParts(0, 1) > 0
  const openTransactions = () => openWhenReady(() => NavigationHelpers.navigate('TransactionsMain'))
  const openMortgageCalculator = () =>
    openWhenReady(() => {
      // Logging stands inside the callback, so a press counts only when the calculator is really
      // opened.
      NavigationHelpers.navigate('MortgageCalculatorMain', {})
      AnalyticsInstance.logEvent('launchpad_mor_cal_clicked')
    })
  return (
    <>
      <View style={styles.block}>
        <HomeHeading>{t('commons.transactions')}</HomeHeading>
        <View style={[styles.summary, !hasOpened && styles.unbuilt]}>
          {hasOpened ? <TransactionsSummary isForLaunchpad holder={marketCriteria} /> : null}
        </View>
        <Button kind="outlined" title={t('transactions.get_latest_transactions')} onPress={openTransactions} />
      </View>
      <View style={styles.block}>
        <HomeHeading>{t('launchpad.useful_tools')}</HomeHeading>
        <Touchable onPress={openMortgageCalculator} style={styles.tool}>
          <LinearGradient colors={['#4FA3F0', AppColors.NAV_BAR_COLOR]} style={styles.strip} />
          <SectionIcon drawing="mortgage" />
          <Text style={styles.name}>{t('mortgage_calculator.mortgage_calculator')}</Text>
        </Touchable>
      </View>
    </>
  )
}

/**
 * The negative margin cancels the padding of the page's content. The 860 of the empty box keeps
 * what is below from jumping when the summary arrives, so it has to follow if the summary's height
 * changes. In the tool, the strip lies outside the row's flow; the left padding keeps the icon
 * clear of it, and the hidden overflow rounds its corners.
 */
const styles = StyleSheet.create({
  block: { gap: Spacings.M },
  // From edge to edge.
  summary: { marginHorizontal: -Spacings.L },
  // As high as it will be.
  unbuilt: { height: 860 },
  tool: {
    width: '49%',
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    overflow: 'hidden',
    paddingLeft: Spacings.L,
    paddingRight: Spacings.S,
    borderRadius: Spacings.CORNER,
    backgroundColor: AppColors.WHITE,
    boxShadow: '0 1px 5px #1D396029',
  },
  strip: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 5 },
  name: { flex: 1, fontSize: 13, lineHeight: 16, fontWeight: '700', color: AppColors.NAV_BAR_COLOR },
})
