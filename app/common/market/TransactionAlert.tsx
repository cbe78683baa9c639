/*
 * Asks in a bottom sheet for a confirmation before the criteria change to all time. The caller
 * owns whether the sheet is open, while the tick is held here and handed on by confirm alone.
 * Going back or closing the sheet leaves the criteria as they were.
 */
import { useState } from 'react'
import { StyleSheet, Text } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { CheckRow } from '../blocks/fields/CheckRow'
import { BottomSheet, SheetScrollView } from '../blocks/sheets/BottomSheet'
import { SheetBar } from '../blocks/sheets/SheetBar'
import { withAllTime } from './criteria/periods'
import type { CriteriaHolder } from './criteria/useTransactionCriteria'

type Props = Pick<CriteriaHolder, 'setTransactionCriteria' | 'setShouldHideTransactionAlert'> & {
  showOverlay: boolean
  setShowOverlay: (isShown: boolean) => void
}

/** Asks before "All" drops the period that the figures are compared with. */
export function TransactionAlert({
  showOverlay,
  setShowOverlay,
  setTransactionCriteria,
  setShouldHideTransactionAlert,
}: Props) {
  const { t } = useLocalizationContext()
  // Belongs to this component, not to the opened sheet: a tick set before going back is still
  // there at the next opening while the component stays mounted.
  const [isIgnored, setIsIgnored] = useState(false)
  const confirm = () => {
    // Passed on ticked or not, so confirming with the box clear sets false.
    setShouldHideTransactionAlert(isIgnored)
    // The function itself is handed over, not its result, so that it can be applied to the
    // holder's own criteria.
    setTransactionCriteria(withAllTime)
    setShowOverlay(false)
  }
  // Only closing is acted on, since opening is up to the caller through showOverlay.
  return (
    <BottomSheet stops={[300]} isOpen={showOverlay} onOpenChange={(isOpen) => !isOpen && setShowOverlay(false)}>
      <SheetBar
        title={t('transactions.alert.title')}
        left={{ title: t('commons.back'), onPress: () => setShowOverlay(false) }}
        right={{ title: t('commons.confirm'), onPress: confirm }}
      />
      <SheetScrollView contentContainerStyle={styles.body}>
        <Text style={styles.text}>{t('transactions.alert.body')}</Text>
        <CheckRow
          boxSize={28}
          label={t('transactions.alert.ignore')}
          isChecked={isIgnored}
          onPress={() => setIsIgnored(!isIgnored)}
        />
      </SheetScrollView>
    </BottomSheet>
  )
}

/**
 * flexGrow lets a short text fill the sheet, which gives justifyContent room to centre it; a
 * longer one can still grow and scroll.
 */
const styles = StyleSheet.create({
  body: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: Spacings.L,
    paddingHorizontal: Spacings.XL,
    paddingBottom: Spacings.L,
  },
  text: { ...TextStyles.body, textAlign: 'center' },
})
