/*
 * Draws the top of the home page: a picture with the search box, a tag line and the counters in
 * front of it. The height follows from the window's width. One shared scroll offset drives both
 * the zoom of the picture and the status bar, without rendering this component at each scroll
 * step.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Touchable } from '../common/blocks/buttons/Touchable'
import { CoverPicture } from '../common/blocks/pictures/CoverPicture'
import { Icon } from '../common/blocks/pictures/Icon'
import { FittingText } from '../common/blocks/texts/FittingText'
import { HighlightTarget } from '../common/tutorial/HighlightTarget'
import { useLocalizationContext } from '../core/stores/LocalizationContext'
import { AppColors } from '../core/style/AppColors'
import { Spacings } from '../core/style/Spacings'
import { TextSizes } from '../core/style/TextSizes'
import { Counters } from './Counters'
import { coverHeightFor } from './coverHeightFor'
import { CoverStatusBar } from './CoverStatusBar'
import { openUniversalSearch } from './openSearch'

/** The city behind the search box and the counters; it grows as the page is pulled down. */
export function Cover({ scrollOffset }: { scrollOffset: SharedValue<number> }) {
  const { t } = useLocalizationContext()
  const { width } = useWindowDimensions()
  // Added only to the padding of the front, so the picture itself also fills the room behind the
  // status bar.
  const { top } = useSafeAreaInsets()
  const height = coverHeightFor(width)
  // The offset is negative while the page is pulled down past its top. With a height of 300, a
  // pull to -150 lies halfway and gives a scale of 2. As a view scales about its centre by
  // default, a picture 300 high then grows 150 upwards, just what the pull has uncovered. Clamping
  // holds the scale at 1 once the page is scrolled up.
  const zoom = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(scrollOffset.get(), [-height, 0], [3, 1], Extrapolation.CLAMP) }],
  }))
  return (
    <View style={{ height }}>
      <CoverStatusBar scrollOffset={scrollOffset} />
      <CoverPicture height={height} pictureStyle={zoom} />
      <View style={[styles.front, { paddingTop: top + Spacings.M }]}>
        <HighlightTarget id="launchpad_3" padding={6}>
          <SearchBox />
        </HighlightTarget>
        <Text allowFontScaling={false} numberOfLines={1} style={[styles.tagLine, { fontSize: width * 0.06 }]}>
          {t('launchpad.best_app')}
        </Text>
        <View style={styles.counters}>
          <Counters />
        </View>
      </View>
    </View>
  )
}

/**
 * Looks like an input but is a button: typing happens in the search that it opens.
 */
function SearchBox() {
  const { t } = useLocalizationContext()
  return (
    <Touchable onPress={openUniversalSearch} style={styles.search}>
      <Icon name="search" size={20} color={AppColors.NAV_BAR_COLOR} />
      <FittingText minimumFontScale={0.8} style={styles.hint}>
        {t('universal_search.hint_text')}
      </FittingText>
    </Touchable>
  )
}

/**
 * The automatic top margin pushes the counters to the lower edge of the cover, whatever height the
 * search box and tag line need.
 */
const styles = StyleSheet.create({
  front: {
    flex: 1,
    gap: Spacings.M,
    paddingHorizontal: Spacings.L,
    paddingBottom: Spacings.S,
  },
  search: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    paddingHorizontal: Spacings.L,
    borderRadius: Spacings.CORNER_LARGE,
    backgroundColor: AppColors.WHITE,
    boxShadow: '0 2px 10px #0D1F3833',
  },
  counters: { marginTop: 'auto' },
  hint: { flexShrink: 1, fontSize: TextSizes.BODY, color: AppColors.LABEL_GRAY },
  tagLine: {
    textAlign: 'center',
    fontWeight: '800',
    color: AppColors.WHITE,
    textShadowColor: '#0D1F38B3',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 6,
  },
})
