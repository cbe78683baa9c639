/*
 * Draws the search field between a back button, which is there only during a search, and a reset
 * button. What it shows and calls comes from the search state that it shares with
 * `SearchViewMenu`; its own part is the motion, both of the whole bar on scrolling and of the room
 * for the back button.
 */
import { StyleSheet, View } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

import { IconButton } from '../../common/blocks/buttons/IconButton'
import { TextButton } from '../../common/blocks/buttons/TextButton'
import { SearchField } from '../../common/blocks/fields/SearchField'
import { useSlideAway } from '../../common/scrolling/useSlideAway'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import type { TransactionSearch } from './useTransactionSearch'

/**
 * The tabs also pad their content by this height and give it to the scroll clamp, so that the
 * first row starts just below the floating bar.
 */
export const TRANSACTION_FILTER_BAR_HEIGHT = 54

type Props = {
  search: TransactionSearch
  /** With it the bar floats over a list, and slides away while that scrolls down. */
  scrollClamp?: SharedValue<number>
}

/** Finds the place that the tab's figures are narrowed to. */
export function TransactionSearchBar({ search: { searchBarComponent, ...search }, scrollClamp }: Props) {
  const { t } = useLocalizationContext()
  // Hooks have to run on every render, so a bar without a list to follow gets a value that stays
  // at 0.
  const still = useSharedValue(0)
  const slide = useSlideAway(scrollClamp ?? still, TRANSACTION_FILTER_BAR_HEIGHT / 3, TRANSACTION_FILTER_BAR_HEIGHT)
  // Focus alone does not bring up the back button; it takes some text, though blanks are enough
  // here, unlike in the menu.
  const isInSearch = search.isSearching && search.transactionSearchQuery !== ''
  // The width of the room is animated, not the button, so the field beside it gives way gradually
  // from 0 to 32 within 200 ms. The hidden overflow cuts off the button while the room is still
  // too narrow.
  const room = useAnimatedStyle(() => ({ width: withTiming(isInSearch ? BACK_WIDTH : 0, { duration: 200 }) }))
  return (
    <Animated.View style={[styles.bar, scrollClamp && styles.floating, slide]}>
      <Animated.View style={[styles.back, room]}>
        {isInSearch ? (
          <IconButton icon="chevron-back" label={t('commons.back')} onPress={search.giveUp} style={styles.backButton} />
        ) : null}
      </Animated.View>
      <View style={styles.fieldRoom}>
        <SearchField
          ref={searchBarComponent}
          value={search.transactionSearchQuery}
          onChangeText={search.type}
          onFocus={search.focus}
          onBlur={search.blur}
          placeholder={t('transactions.search_bar_hint')}
        />
      </View>
      <TextButton
        title={t('commons.reset')}
        disabled={!search.hasChoice}
        onPress={search.reset}
        style={styles.reset}
        textStyle={styles.resetText}
      />
    </Animated.View>
  )
}

const BACK_WIDTH = 32

/**
 * Floating, the bar lies at 2, above the menu's panel at 1, so the field can still be used while
 * places are listed.
 */
const styles = StyleSheet.create({
  bar: {
    height: TRANSACTION_FILTER_BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: Spacings.M,
    backgroundColor: AppColors.WHITE,
  },
  floating: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 2 },
  back: { overflow: 'hidden' },
  backButton: { marginLeft: -10 },
  fieldRoom: { flex: 1 },
  reset: { alignItems: 'center', paddingHorizontal: Spacings.M },
  resetText: { color: AppColors.NAV_BAR_COLOR },
})
