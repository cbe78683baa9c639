/*
 * Draws one year of the calendar as a heading beside a grid of pressable months. It keeps no
 * state: monthState works out from the range how each month looks and whether it can be pressed,
 * and a press is handed up with the year and the month.
 */
import { StyleSheet, Text, View } from 'react-native'

import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { CalendarLocaleEn, CalendarLocaleZh } from '../../../translations'
import { Touchable } from '../../blocks/buttons/Touchable'
import { intervalLabel } from './intervalLabel'
import { type MonthRange, monthState } from './monthRange'

/**
 * CalendarMenu computes scroll offsets from this instead of measuring, so row 3 is taken to begin
 * at 735. Each row must really be this high, or the list opens and snaps at the wrong place.
 */
export const YEAR_HEIGHT = 245

type Props = { year: number; range: MonthRange; onPressMonth: (year: number, month: number) => void }

export function CalendarMenuYear({ year, range, onPressMonth }: Props) {
  const { locale } = useLocalizationContext()
  const { monthNamesShort } = locale.startsWith('zh') ? CalendarLocaleZh : CalendarLocaleEn
  return (
    <View style={styles.year}>
      <Text role="heading" style={styles.heading}>
        {year}
      </Text>
      <View style={styles.months}>
        {monthNamesShort.map((name, month) => {
          // The month counts from 0 here and in onPressMonth, while the label's date text needs 1
          // to 12: index 0 of 2024 becomes "2024-1".
          const state = monthState(range, year, month)
          return (
            <Touchable
              key={name}
              aria-label={intervalLabel(`${year}-${month + 1}`, 'monthly', locale)}
              aria-pressed={state === 'chosen'}
              disabled={state === 'unavailable'}
              onPress={() => onPressMonth(year, month)}
              style={[styles.month, styles[state]]}
            >
              <Text style={[styles.name, labels[state]]}>{name}</Text>
            </Touchable>
          )
        })}
      </View>
    </View>
  )
}

/**
 * Three months to a line make four lines of 44 with three gaps of 4, 188 in all, which fits within
 * YEAR_HEIGHT.
 */
const styles = StyleSheet.create({
  // Beside the months, the year is in view also where the list ends in the middle of one.
  year: {
    height: YEAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: Spacings.L,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
  },
  heading: { ...TextStyles.title, width: 76, textAlign: 'center' },
  months: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', rowGap: 4 },
  month: { width: '33.33%', height: 44, alignItems: 'center', justifyContent: 'center' },
  name: { ...TextStyles.body, color: AppColors.NAV_BAR_COLOR },
  chosen: { borderRadius: Spacings.CORNER_SMALL, backgroundColor: AppColors.NAV_BAR_COLOR },
  inside: { backgroundColor: '#EFF1F4' },
  unavailable: {},
  plain: {},
})

/**
 * Keyed by the same states as the backgrounds above, so a new state needs an entry in both; the
 * empty ones keep the lookup valid.
 */
const labels = StyleSheet.create({
  chosen: { fontWeight: '700', color: AppColors.WHITE },
  inside: {},
  unavailable: { color: AppColors.HINT_TEXT_COLOR },
  plain: {},
})
