/*
 * Draws a row of tabs that scrolls sideways and brings the selected one towards the middle of the
 * window. Each tab reports its middle once it is laid out, and an effect scrolls the bar when the
 * selected tab's middle or the window's width changes. The selection belongs to the parent: a tap
 * only reports an index, and the mark moves when `selected` comes back changed.
 */
import { useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, Text, useWindowDimensions } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

type Props = {
  /**
   * Keys must be unique, since the measured middles are stored under them. `selected` is such a
   * key, whereas `onSelect` gives the position in this array.
   */
  tabs: readonly { key: string; title: string }[]
  selected: string | undefined
  onSelect: (index: number) => void
}

/** The categories; the selected one stands in the middle, as far as the bar can scroll. */
export function ImageTabBar({ tabs, selected, onSelect }: Props) {
  const { width } = useWindowDimensions()
  const bar = useRef<ScrollView>(null)
  // Filled by `onLayout`, by key. Several tabs can report before the next render, so the setter
  // builds on the latest record; spreading the rendered one would lose some of them.
  const [middles, setMiddles] = useState<Record<string, number>>({})
  // Undefined until the selected tab has been measured; the effect then waits and runs again once
  // the value is there.
  const middle = selected === undefined ? undefined : middles[selected]
  useEffect(() => {
    // In a window 400 wide, a tab with its middle at 500 scrolls the bar to 300. One at 120 would
    // give -80, which becomes 0, the start of the bar.
    if (middle !== undefined) bar.current?.scrollTo({ x: Math.max(middle - width / 2, 0), animated: true })
  }, [middle, width])
  return (
    <ScrollView ref={bar} horizontal role="tablist" showsHorizontalScrollIndicator={false} style={styles.bar}>
      {tabs.map(({ key, title }, index) => (
        <Touchable
          key={key}
          role="tab"
          aria-selected={key === selected}
          onPress={() => onSelect(index)}
          onLayout={({ nativeEvent: { layout } }) =>
            setMiddles((known) => ({ ...known, [key]: layout.x + layout.width / 2 }))
          }
          style={[styles.tab, key === selected && styles.selectedTab]}
        >
          <Text style={[styles.title, key === selected && styles.selectedTitle]}>{title}</Text>
        </Touchable>
      ))}
    </ScrollView>
  )
}

/**
 * Every tab has the 3 px border, transparent unless selected, so titles do not shift when the
 * selection moves. NewDevelopmentImageGallery counts on the height of 56 when it sizes its footer.
 */
const styles = StyleSheet.create({
  bar: {
    height: 56,
    flexGrow: 0,
    flexShrink: 0,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
  },
  tab: {
    justifyContent: 'center',
    paddingHorizontal: Spacings.L,
    borderBottomWidth: 3,
    borderBottomColor: AppColors.TRANSPARENT,
  },
  selectedTab: { borderBottomColor: AppColors.NAV_BAR_COLOR },
  title: { ...TextStyles.strong, fontWeight: 'bold', color: AppColors.LABEL_GRAY },
  selectedTitle: { color: AppColors.NAV_BAR_COLOR },
})
