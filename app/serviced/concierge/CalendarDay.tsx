/*
 * Draws one day of the check-in calendar as a round button that hands its date back to the
 * library. The library's state and marking decide whether it can be pressed and how it looks.
 */
import { StyleSheet, Text } from 'react-native'
import type { DateData } from 'react-native-calendars'
import type { DayProps } from 'react-native-calendars/src/calendar/day'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'

/** In place of the library's own days, which are too small for a finger and take the rest of a double tap. */
export function CalendarDay({ date, state, marking, accessibilityLabel, onPress }: DayProps & { date?: DateData }) {
  // The state is a single word, so a day is either disabled or today here, while the selection
  // comes separately through the marking.
  const isDisabled = state === 'disabled'
  const isSelected = Boolean(marking?.selected)
  // Later styles win: today is blue, but white once selected. Without a date the number stays
  // blank.
  return (
    <Touchable
      aria-label={accessibilityLabel?.trim()}
      aria-selected={isSelected}
      disabled={isDisabled}
      onPress={() => onPress?.(date)}
      style={[styles.day, isSelected && styles.selected]}
    >
      <Text
        maxFontSizeMultiplier={1.3}
        style={[
          styles.number,
          state === 'today' && styles.today,
          isDisabled && styles.disabled,
          isSelected && styles.selectedNumber,
        ]}
      >
        {date?.day}
      </Text>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  day: {
    width: Spacings.TOUCH_TARGET,
    height: Spacings.TOUCH_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Spacings.TOUCH_TARGET / 2,
  },
  selected: { backgroundColor: AppColors.NAV_BAR_COLOR },
  number: { fontSize: 16, color: AppColors.GRAY_FOR_TEXT_DEFAULT },
  today: { color: AppColors.DOMIVERA_BLUE },
  disabled: { color: AppColors.GRAY_FOR_BORDER },
  selectedNumber: { color: AppColors.WHITE },
})
