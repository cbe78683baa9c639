/*
 * Lets the user put together a span of months in a sheet and writes it to the criteria on
 * confirmation. MonthRangeChoice holds a draft that both the typed fields and the tapped months
 * alter through functions of monthRange, so the two ways of entry stay in step. Each render
 * derives the finished range from that draft, and the confirm button is disabled while there is
 * none.
 */
import { type ComponentRef, type Ref, useRef, useState } from 'react'
import { Keyboard, Platform } from 'react-native'

import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import { BottomSheet, type BottomSheetHandle, SheetFlatList } from '../../blocks/sheets/BottomSheet'
import { SheetBar } from '../../blocks/sheets/SheetBar'
import { CalendarMenuInputs } from './CalendarMenuInputs'
import { CalendarMenuYear, YEAR_HEIGHT } from './CalendarMenuYear'
import { draftOf, finishedRange, FIRST_YEAR, withMonthTapped, YEARS } from './monthRange'
import type { CriteriaHolder } from './useTransactionCriteria'

type Props = Pick<CriteriaHolder, 'transactionCriteria' | 'setTransactionCriteria' | 'showCalendarMenuBottomSheet'> & {
  calendarMenuRef: Ref<BottomSheetHandle>
  /** The height of the sheet. */
  customSnapPoint?: string
}

/** Any run of whole months as the period; closed without a confirmation, it changes nothing. */
export const CalendarMenu = ({ calendarMenuRef, customSnapPoint = '90%', ...choice }: Props) => (
  // On a phone, a list that could drag the sheet goes back to its top while the sheet rises.
  <BottomSheet ref={calendarMenuRef} stops={[customSnapPoint]} isDraggedByHandle>
    <MonthRangeChoice {...choice} />
  </BottomSheet>
)

function MonthRangeChoice({
  transactionCriteria,
  setTransactionCriteria,
  showCalendarMenuBottomSheet,
}: Omit<Props, 'calendarMenuRef' | 'customSnapPoint'>) {
  const { t } = useLocalizationContext()
  // The criteria are read only on the first render; after that the draft lives apart from them
  // until confirm copies it back.
  const [draft, setDraft] = useState(() => draftOf(transactionCriteria))
  const range = finishedRange(draft)
  const list = useRef<ComponentRef<typeof SheetFlatList>>(null)
  // Index of the year to open at: a start three years after FIRST_YEAR gives 3, no start gives 0,
  // and a start beyond the list stops at its last row.
  const [shownFirst] = useState(() =>
    Math.min(YEARS.length - 1, (transactionCriteria.start_date?.getFullYear() ?? FIRST_YEAR) - FIRST_YEAR),
  )

  const confirm = () => {
    // Spreading over the latest criteria keeps the comparison and price option; 'custom' makes
    // DurationBar show the months themselves.
    setTransactionCriteria((criteria) => ({ ...criteria, ...range, duration: 'custom' }))
    showCalendarMenuBottomSheet(false)
  }
  const tapMonth = (year: number, month: number) => {
    // A tap on a month ends typing, since the fields show texts from the same draft.
    Keyboard.dismiss()
    setDraft((present) => withMonthTapped(present, year, month))
  }
  return (
    <>
      <SheetBar
        title={t('filters.calendar_menu.custom')}
        left={{ title: t('commons.cancel'), onPress: () => showCalendarMenuBottomSheet(false) }}
        right={{ title: t('commons.confirm'), onPress: confirm, disabled: !range }}
      />
      <CalendarMenuInputs draft={draft} setDraft={setDraft} />
      <SheetFlatList
        data={YEARS}
        extraData={draft.range}
        keyExtractor={String}
        renderItem={({ item }: { item: number }) => (
          <CalendarMenuYear year={item} range={draft.range} onPressMonth={tapMonth} />
        )}
        getItemLayout={(_: unknown, index: number) => ({ length: YEAR_HEIGHT, offset: index * YEAR_HEIGHT, index })}
        initialScrollIndex={shownFirst}
        ref={list}
        // A browser's list doesn't start there by itself. A phone's is laid out anew with every keyboard.
        onLayout={() => {
          if (Platform.OS !== 'web') return
          list.current?.scrollToOffset({ offset: shownFirst * YEAR_HEIGHT, animated: false })
        }}
        initialNumToRender={4}
        snapToInterval={YEAR_HEIGHT}
        keyboardShouldPersistTaps="handled"
      />
    </>
  )
}
