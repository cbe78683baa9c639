/*
 * Shows three counts from the user store side by side, each a button to the screen that goes with
 * it. Every counter is also a highlight target of the tutorial, known by its id, so these ids have
 * to match those the tutorial uses.
 */
import { StyleSheet, Text, View } from 'react-native'

import { Touchable } from '../common/blocks/buttons/Touchable'
import { FittingText } from '../common/blocks/texts/FittingText'
import { HighlightTarget } from '../common/tutorial/HighlightTarget'
import { useLocalizationContext } from '../core/stores/LocalizationContext'
import { useUserContext } from '../core/stores/UserContext'
import { NavigationHelpers } from '../core/navigation/NavigationHelpers'
import type { PlainRoute } from '../core/navigation/RouteParams'
import { AppColors } from '../core/style/AppColors'
import { Spacings } from '../core/style/Spacings'
import { TextSizes } from '../core/style/TextSizes'
import { TextStyles } from '../core/style/TextStyles'
import { followCount, savedSearchCount, shortlistCount } from './counters'

/**
 * The store hooks stand inside the markup, which works because they run unconditionally and in the
 * same order at each render. Making one of the counters conditional would break that, unless its
 * hook moves out first.
 */
export function Counters() {
  const { t } = useLocalizationContext()
  return (
    <View style={styles.box}>
      <Counter
        label={t('shortlist.shortlist')}
        count={useUserContext(shortlistCount)}
        route="ShortlistStack"
        id="launchpad_4"
      />
      <View style={styles.bar} />
      <Counter
        label={t('launchpad.follow')}
        count={useUserContext(followCount)}
        route="ManageFollowings"
        id="launchpad_5"
      />
      <View style={styles.bar} />
      <Counter
        label={t('launchpad.saved_search')}
        count={useUserContext(savedSearchCount)}
        route="SavedSearch"
        id="launchpad_6"
      />
    </View>
  )
}

type CounterProps = { id: string; label: string; count: number | undefined; route: PlainRoute }

/**
 * An undefined count differs from 0: it shows as a dash and is left out of the spoken label. With
 * the label "Follow", a count of 3 is read as "Follow 3", 0 as "Follow 0" and undefined as
 * "Follow".
 */
const Counter = ({ id, label, count, route }: CounterProps) => (
  <HighlightTarget id={id} style={styles.share}>
    <Touchable
      aria-label={count === undefined ? label : `${label} ${count}`}
      onPress={() => NavigationHelpers.navigate(route)}
      style={styles.counter}
    >
      <Text style={styles.count}>{count ?? '–'}</Text>
      <FittingText style={styles.label}>{label}</FittingText>
    </Touchable>
  </HighlightTarget>
)

/**
 * With flex 1 the counters get equal widths however long their labels are, a third each of what
 * the two bars leave.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: Spacings.CORNER_LARGE,
    backgroundColor: AppColors.WHITE,
    boxShadow: '0 4px 16px #1D396033',
  },
  bar: { width: 1, height: 32, backgroundColor: AppColors.LIGHT_GRAY_SEPARATOR },
  share: { flex: 1 },
  counter: { alignItems: 'center', gap: Spacings.XXS, paddingVertical: Spacings.M },
  count: { fontSize: TextSizes.TITLE, lineHeight: 24, fontWeight: '700', color: AppColors.NAV_BAR_COLOR },
  label: { ...TextStyles.caption, color: AppColors.TEXT_COUNTERBOX },
})
