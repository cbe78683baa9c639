/*
 * Mounts the month sheet, the comparison sheet and the all-time alert together and ties them to
 * one holder. DurationBar opens them through the same holder, so both must be given the same one,
 * or a press there would open nothing here. All three write to the same criteria, which is how a
 * choice made in a sheet reaches the bar.
 */
import { TransactionAlert } from '../TransactionAlert'
import { CalendarMenu } from './CalendarMenu'
import { CompareMenu, type ComparisonCategory } from './CompareMenu'
import type { CriteriaHolder } from './useTransactionCriteria'

type Props = {
  holder: CriteriaHolder
  categoriesToShow: readonly ComparisonCategory[]
  /** The height of the sheet with the months. */
  customSnapPoint?: string
}

/** What the duration bar opens. Stands last at the root of the screen that holds the criteria. */
export const CriteriaSheets = ({ holder, categoriesToShow, customSnapPoint }: Props) => (
  <>
    <CalendarMenu
      calendarMenuRef={holder.calendarMenuRef}
      showCalendarMenuBottomSheet={holder.showCalendarMenuBottomSheet}
      transactionCriteria={holder.transactionCriteria}
      setTransactionCriteria={holder.setTransactionCriteria}
      customSnapPoint={customSnapPoint}
    />
    <CompareMenu
      compareMenuRef={holder.compareMenuRef}
      showCompareMenuBottomSheet={holder.showCompareMenuBottomSheet}
      transactionCriteria={holder.transactionCriteria}
      setTransactionCriteria={holder.setTransactionCriteria}
      categoriesToShow={categoriesToShow}
    />
    <TransactionAlert
      showOverlay={holder.showTransactionAlert}
      setShowOverlay={holder.setShowTransactionAlert}
      setTransactionCriteria={holder.setTransactionCriteria}
      setShouldHideTransactionAlert={holder.setShouldHideTransactionAlert}
    />
  </>
)
