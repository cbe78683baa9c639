/*
 * Offers a sheet with two pages: the kinds of comparison, then the comparisons of the kind that
 * was opened. The category state alone decides which page shows, along with its title, back button
 * and height. A choice on the second page, or a reset on either, goes through choose, which writes
 * the criteria and closes the sheet.
 */
import { type Dispatch, type Ref, type SetStateAction, useState } from 'react'
import { StyleSheet } from 'react-native'

import { AppConfig } from '../../../core/config/AppConfig'
import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import type { TransactionComparison, TransactionCriteria } from '../../../core/records'
import { Spacings } from '../../../core/style/Spacings'
import { TextButton } from '../../blocks/buttons/TextButton'
import { TopBar } from '../../blocks/screen/TopBar'
import { BottomSheet, type BottomSheetHandle, SheetScrollView } from '../../blocks/sheets/BottomSheet'
import { CompareMenuMain } from './CompareMenuMain'
import { CompareMenuType } from './CompareMenuType'

export type ComparisonCategory = TransactionComparison['category']

type Props = {
  compareMenuRef: Ref<BottomSheetHandle>
  showCompareMenuBottomSheet: (show: boolean) => void
  transactionCriteria: TransactionCriteria
  setTransactionCriteria: Dispatch<SetStateAction<TransactionCriteria>>
  categoriesToShow: readonly ComparisonCategory[]
}

const { COMPARISON_PERIODS, ECONOMIC_INDICATORS } = AppConfig.transactions
/**
 * Periods are listed by their configured values but indicators by their keys, and these strings
 * end up in the criteria and in translation keys. The periods bring their own `none`; the
 * indicators need it added so that a choice can be undone there too.
 */
const IDENTIFIERS: Record<ComparisonCategory, string[]> = {
  period: Object.values(COMPARISON_PERIODS),
  economic_indicators: [...Object.keys(ECONOMIC_INDICATORS), COMPARISON_PERIODS.none],
}
/**
 * Height of the first page. The second grows with its list: five identifiers give 5 * 40 + 200 =
 * 400.
 */
const MAIN_HEIGHT = 300

/** What the chosen period is set against. It stands last at the root of the screen that holds the criteria. */
export function CompareMenu({
  compareMenuRef,
  showCompareMenuBottomSheet,
  transactionCriteria,
  setTransactionCriteria,
  categoriesToShow,
}: Props) {
  const { t } = useLocalizationContext()
  const [category, setCategory] = useState<ComparisonCategory | null>(null)
  // Null as long as no kind is opened, which selects the first page below.
  const identifiers = category && IDENTIFIERS[category]

  // Null stands for no comparison. The `none` entry is turned into null before it gets here, so it
  // is never stored as an identifier by this menu.
  const choose = (comparison: TransactionComparison | null) => {
    setTransactionCriteria((criteria) => ({ ...criteria, comparison }))
    showCompareMenuBottomSheet(false)
  }

  // Closing the sheet clears the category, so the next opening starts with the kinds again.
  return (
    <BottomSheet
      ref={compareMenuRef}
      stops={[identifiers ? identifiers.length * 40 + 200 : MAIN_HEIGHT]}
      onOpenChange={(isOpen) => !isOpen && setCategory(null)}
    >
      <TopBar
        isTopLevel={false}
        title={t(category ? `transactions.comparison.${category}.title` : 'filters.compare')}
        onBack={category && (() => setCategory(null))}
        right={
          <TextButton
            title={t('commons.reset')}
            disabled={!transactionCriteria.comparison}
            onPress={() => choose(null)}
            style={styles.reset}
          />
        }
      />
      <SheetScrollView contentContainerStyle={styles.content}>
        {category && identifiers ? (
          <CompareMenuType
            category={category}
            identifiers={identifiers}
            transactionCriteria={transactionCriteria}
            onBack={() => setCategory(null)}
            onChoose={(identifier) => choose(identifier === COMPARISON_PERIODS.none ? null : { category, identifier })}
          />
        ) : (
          <CompareMenuMain
            categoriesToShow={categoriesToShow}
            transactionCriteria={transactionCriteria}
            onOpen={setCategory}
          />
        )}
      </SheetScrollView>
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  reset: { paddingHorizontal: Spacings.L },
  content: { flexGrow: 1 },
})
