import { useRef, useState } from 'react'
import { Keyboard } from 'react-native'

import { AppConfig } from '../../../core/config/AppConfig'
import type { TransactionCriteria } from '../../../core/records'
import { keyValueStore, useStored } from '../../../platform/keyValueStore'
import type { BottomSheetHandle } from '../../blocks/sheets/BottomSheet'
import { lastMonths } from './periods'

type Start = Partial<Pick<TransactionCriteria, 'comparison' | 'price_per_sqft_option'>> & { months: number }

/** Where it is kept that "All" may drop a comparison unasked; some screens share one answer. */
export type HideAlertKey = 'HIDE_TRANSACTION_DURATION_ALL_ALERT' | 'HIDE_TRANSACTION_ALERT'

/**
 * The period and comparison of one view of market figures, and what opens the sheets that change them:
 * `DurationBar` stands above the figures, `CriteriaSheets` last at the screen's root.
 */
export function useTransactionCriteria({ months, ...start }: Start, hideAlertKey: HideAlertKey) {
  const [transactionCriteria, setTransactionCriteria] = useState<TransactionCriteria>(() => ({
    ...AppConfig.pristineTransactionFilters,
    ...lastMonths(months),
    ...start,
  }))
  const [showTransactionAlert, setShowTransactionAlert] = useState(false)
  const calendarMenuRef = useRef<BottomSheetHandle>(null)
  const compareMenuRef = useRef<BottomSheetHandle>(null)
  return {
    transactionCriteria,
    setTransactionCriteria,
    shouldHideTransactionAlert: useStored<boolean>(hideAlertKey, 'boolean') ?? false,
    setShouldHideTransactionAlert: (isHidden: boolean) => keyValueStore.set(hideAlertKey, isHidden),
    showTransactionAlert,
    setShowTransactionAlert,
    calendarMenuRef,
    showCalendarMenuBottomSheet(show: boolean) {
      if (show) return calendarMenuRef.current?.expand()
      Keyboard.dismiss()
      calendarMenuRef.current?.close()
    },
    compareMenuRef,
    showCompareMenuBottomSheet(show: boolean) {
      if (show) compareMenuRef.current?.expand()
      else compareMenuRef.current?.close()
    },
  }
}

export type CriteriaHolder = ReturnType<typeof useTransactionCriteria>
