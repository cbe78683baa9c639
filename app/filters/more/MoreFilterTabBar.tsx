/*
 * Draws one tab for each section and a line that slides under the selected one. The bar keeps no
 * selection of its own: a press only reports its key, and the line moves once the caller passes
 * that key back as `selectedKey`.
 */
import { useEffect } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

import { Pressable } from '../../common/blocks/buttons/Pressable'
import { FittingText } from '../../common/blocks/texts/FittingText'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import type { MoreSectionKey } from './moreSections'

type Props = {
  /**
   * Must not be empty, as the width is divided by its length; its order is the order of the tabs.
   */
  sectionKeys: MoreSectionKey[]
  /**
   * Has to be one of `sectionKeys`: for a missing key the index is -1, which puts the line one tab
   * to the left of the bar.
   */
  selectedKey: MoreSectionKey
  onSelect: (key: MoreSectionKey) => void
}

export function MoreFilterTabBar({ sectionKeys, selectedKey, onSelect }: Props) {
  const { t } = useLocalizationContext()
  const { width } = useWindowDimensions()
  // The tabs share the bar by flex, so this matches their real width only while the bar spans the
  // window.
  const tabWidth = width / sectionKeys.length

  // Starts under the first tab, so a bar that appears with another one selected slides its line
  // there.
  const indicatorX = useSharedValue(0)
  // In a 375 wide window with three tabs each is 125 wide, and the line rests at 0, 125 or 250.
  const selectedX = tabWidth * sectionKeys.indexOf(selectedKey)
  // A turned screen changes `selectedX` as well, so the line also moves to its new place without a
  // press.
  useEffect(() => {
    indicatorX.set(withTiming(selectedX, { duration: 200, easing: Easing.out(Easing.exp) }))
  }, [selectedX, indicatorX])
  const indicatorPlace = useAnimatedStyle(() => ({ transform: [{ translateX: indicatorX.get() }] }))

  return (
    <View role="tablist" style={styles.bar}>
      {sectionKeys.map((key) => (
        <Pressable
          key={key}
          role="tab"
          aria-selected={key === selectedKey}
          onPress={() => onSelect(key)}
          style={styles.tab}
        >
          <FittingText numberOfLines={2} style={[styles.label, key === selectedKey && styles.selected]}>
            {t(`more.sections.${key}`)}
          </FittingText>
        </Pressable>
      ))}
      <Animated.View style={[styles.indicator, { width: tabWidth }, indicatorPlace]} />
    </View>
  )
}

/**
 * The indicator is placed absolutely, so it takes no share of the row from the tabs.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: 46,
    flexDirection: 'row',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: Spacings.XS },
  label: { ...TextStyles.body, fontSize: 14, textAlign: 'center', color: AppColors.GRAY_FOR_INACTIVE_COMPONENT },
  selected: { color: AppColors.NAV_BAR_COLOR },
  indicator: { position: 'absolute', left: 0, bottom: 0, height: 2, backgroundColor: AppColors.NAV_BAR_COLOR },
})
