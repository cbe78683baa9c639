/*
 * Shows a month calendar on a card over a dimmed layer and reports the day pressed. It keeps no
 * choice of its own: the day comes in from the form, and the parent removes the calendar after a
 * pick or a close.
 */
import dayjs from 'dayjs'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
// The library's index brings its agendas and their date library along.
import Calendar from 'react-native-calendars/src/calendar'

import { Pressable } from '../../common/blocks/buttons/Pressable'
import { Icon } from '../../common/blocks/pictures/Icon'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { CalendarDay } from './CalendarDay'

type Props = {
  /** "2026-01-31" */
  day: string | undefined
  /**
   * Gets the day in the same form as the day above, so it can be handed straight back in.
   */
  onPick: (day: string) => void
  onClose: () => void
}

/** Lies over the form. Offers the days from today to the end of the same month next year. */
export function CheckInCalendar({ day, onPick, onClose }: Props) {
  const { t, locale } = useLocalizationContext()
  const { width } = useWindowDimensions()
  // Going back does the same as pressing the dimmed area: it closes without a pick.
  useBackHandler(onClose)
  // The card takes nine tenths of the window up to 375: a width of 360 gives 324, and 430 gives
  // 375 instead of 387. Opened on 2026-02-10, the calendar runs to 2027-02-28.
  return (
    <View role="dialog" aria-label={t('concierge.form.check_in_date')} style={styles.layer}>
      <Pressable aria-label={t('commons.cancel')} onPress={onClose} style={styles.dim} />
      <View style={[styles.card, { width: Math.min(375, Math.floor(width * 0.9)) }]}>
        <Calendar
          current={day}
          minDate={dayjs().format('YYYY-MM-DD')}
          maxDate={dayjs().add(1, 'year').endOf('month').format('YYYY-MM-DD')}
          // The blank keeps the library from adding English words.
          markedDates={day ? { [day]: { selected: true, accessibilityLabel: ' ' } } : undefined}
          dayComponent={CalendarDay}
          hideExtraDays
          enableSwipeMonths
          monthFormat={locale.startsWith('zh') ? 'yyyy年MMM' : 'MMM yyyy'}
          renderArrow={(direction) => (
            <Icon name={direction === 'left' ? 'chevron-back' : 'chevron-forward'} color={AppColors.NAV_BAR_COLOR} />
          )}
          theme={theme}
          onDayPress={({ dateString }) => onPick(dateString)}
        />
      </View>
    </View>
  )
}

/**
 * Kept outside the component so that each render passes the same object.
 */
const theme = {
  textMonthFontWeight: '600',
  monthTextColor: AppColors.GRAY_FOR_TEXT_DEFAULT,
  weekVerticalMargin: 0,
} as const

/**
 * The layer fills its parent, so it has to be placed in a view that covers the screen.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, zIndex: 2, alignItems: 'center', justifyContent: 'center' },
  dim: { position: 'absolute', inset: 0, backgroundColor: AppColors.BLACK_OPACITY_45 },
  card: {
    paddingBottom: Spacings.M,
    overflow: 'hidden',
    borderRadius: Spacings.CORNER_LARGE,
    backgroundColor: AppColors.WHITE,
  },
})
