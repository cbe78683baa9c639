/*
 * Shows the durations as a scrolling row of tabs, with a button for the comparison beside it. A
 * fixed duration is written to the criteria at once, while the custom tab and the comparison
 * button only open sheets that write later. All time may first raise an alert, because it can't go
 * with a comparison of periods. The bar keeps no choice of its own; what looks active follows from
 * the criteria.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { useRef } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'

import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { Touchable } from '../../blocks/buttons/Touchable'
import { Icon } from '../../blocks/pictures/Icon'
import { lastMonths, monthsText, withAllTime } from './periods'
import type { CriteriaHolder } from './useTransactionCriteria'

/**
 * These values are compared with the criteria's duration and also complete the translation keys,
 * so a new one needs a text as well. 'custom' is left out because it gets its own tab, which opens
 * a menu.
 */
const DURATIONS = [6, 12, 36, 60, 'all'] as const

type Props = Pick<
  CriteriaHolder,
  | 'transactionCriteria'
  | 'setTransactionCriteria'
  | 'shouldHideTransactionAlert'
  | 'setShowTransactionAlert'
  | 'showCalendarMenuBottomSheet'
  | 'showCompareMenuBottomSheet'
>

/** The period of the figures below, and what it is compared with. */
export function DurationBar({
  transactionCriteria,
  setTransactionCriteria,
  shouldHideTransactionAlert,
  setShowTransactionAlert,
  showCalendarMenuBottomSheet,
  showCompareMenuBottomSheet,
}: Props) {
  const { t } = useLocalizationContext()
  const tabs = useRef<ScrollView>(null)
  const { duration, comparison, price_per_sqft_option } = transactionCriteria

  // A number sets the last so many months straight away. 'all' stops at the alert if a period
  // comparison is active and the alert isn't hidden; the criteria then stay as they are until the
  // alert is answered. Otherwise withAllTime is applied directly.
  const choose = (chosen: (typeof DURATIONS)[number]) => {
    if (chosen !== 'all') setTransactionCriteria((criteria) => ({ ...criteria, ...lastMonths(chosen) }))
    else if (comparison?.category === 'period' && !shouldHideTransactionAlert) setShowTransactionAlert(true)
    else setTransactionCriteria(withAllTime)
  }
  // Returns the press handler rather than running it. After opening the sheet it scrolls the tabs
  // to their end, where the custom tab stands, so the tab is in view when the chosen months appear
  // in it.
  const openThen = (open: (show: boolean) => void) => () => {
    open(true)
    tabs.current?.scrollToEnd()
  }
  const isCustom = duration === 'custom'

  // With the price option 'first_and_last_month' the comparison button is left out altogether.
  return (
    <View style={styles.bar}>
      <View style={styles.room}>
        <ScrollView
          ref={tabs}
          horizontal
          showsHorizontalScrollIndicator={false}
          // The chosen months take more room than the word in their place.
          onContentSizeChange={() => isCustom && tabs.current?.scrollToEnd()}
          contentContainerStyle={styles.tabs}
        >
          {DURATIONS.map((value) => (
            <Tab
              key={value}
              label={t(`transactions.durations.${value}`)}
              isActive={value === duration}
              onPress={() => choose(value)}
            />
          ))}
          <Tab
            label={(isCustom && monthsText(transactionCriteria)) || t('filters.calendar_menu.custom')}
            isActive={isCustom}
            hasMenu
            onPress={openThen(showCalendarMenuBottomSheet)}
          />
        </ScrollView>
        <LinearGradient
          colors={['#FFFFFF00', AppColors.WHITE]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.fade}
        />
      </View>
      {price_per_sqft_option === 'first_and_last_month' ? null : (
        <Touchable
          hitSlop={{ top: 6, bottom: 6 }}
          onPress={openThen(showCompareMenuBottomSheet)}
          style={[styles.compare, comparison && styles.comparing]}
        >
          <Text style={[styles.label, comparison && styles.activeLabel]}>{t('filters.compare')}</Text>
          <Caret isActive={comparison !== null} />
        </Touchable>
      )}
    </View>
  )
}

type TabProps = { label: string; isActive: boolean; hasMenu?: boolean; onPress: () => void }

/**
 * A tab with a menu shows a caret. The hitSlop of 6 above and below brings the 32 high chip to a
 * touch height of 44.
 */
const Tab = ({ label, isActive, hasMenu, onPress }: TabProps) => (
  <Touchable
    aria-pressed={isActive}
    hitSlop={{ top: 6, bottom: 6 }}
    onPress={onPress}
    style={[styles.tab, isActive && styles.activeTab]}
  >
    <Text style={[styles.label, isActive && styles.activeLabel]}>{label}</Text>
    {hasMenu ? <Caret isActive={isActive} /> : null}
  </Touchable>
)

const Caret = ({ isActive }: { isActive: boolean }) => (
  <Icon name="chevron-down" size={12} color={isActive ? AppColors.NAV_BAR_COLOR : AppColors.LABEL_GRAY} />
)

/**
 * Used for both the gradient and the padding at the end of the row, so that the last tab can be
 * scrolled out from under the fade.
 */
const FADE_WIDTH = 16
/**
 * Shared by the tabs and the comparison button to keep them equally high. `as const` keeps 'row'
 * and 'center' as literal types, which the style sheet needs when this is spread into it.
 */
const chip = {
  height: 32,
  flexDirection: 'row',
  alignItems: 'center',
  gap: Spacings.XS,
  borderRadius: Spacings.CORNER_SMALL,
} as const

/**
 * The vertical padding of 6 in the row of tabs makes room for their hitSlop: 6 + 32 + 6 = 44,
 * within the bar's 52.
 */
const styles = StyleSheet.create({
  bar: {
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: Spacings.M,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
    backgroundColor: AppColors.WHITE,
  },
  room: { flex: 1 },
  // A row that scrolls takes no touches beyond its edges.
  tabs: { flexGrow: 1, alignItems: 'center', paddingVertical: 6, paddingLeft: Spacings.M, paddingRight: FADE_WIDTH },
  tab: { ...chip, minWidth: 40, justifyContent: 'center', paddingHorizontal: Spacings.S },
  activeTab: { backgroundColor: '#EEF2F7' },
  label: { ...TextStyles.caption, fontWeight: '600' },
  activeLabel: { color: AppColors.NAV_BAR_COLOR },
  fade: { position: 'absolute', right: 0, top: 0, bottom: 0, width: FADE_WIDTH, pointerEvents: 'none' },
  compare: { ...chip, paddingHorizontal: Spacings.S, borderWidth: 1, borderColor: AppColors.GRAY_FOR_BORDER },
  comparing: { borderColor: AppColors.NAV_BAR_COLOR },
})
