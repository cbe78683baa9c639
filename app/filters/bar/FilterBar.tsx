import { type ReactNode, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { FadeIn, FadeOut, type SharedValue } from 'react-native-reanimated'

import { AROUND_FILTER_BUTTON, FILTER_BUTTON_HEIGHT } from '../../common/blocks/buttons/FilterButton'
import { Pressable } from '../../common/blocks/buttons/Pressable'
import { HighlightTarget } from '../../common/tutorial/HighlightTarget'
import { AppColors } from '../../core/style/AppColors'
import { useSlidingBar } from './useSlidingBar'

export const FILTER_BAR_HEIGHT = 60

/** On narrower screens every button gets the same share of the row. */
export const ROOM_FOR_WIDE_BUTTONS = 343

type Props = {
  /** The buttons, from left to right. */
  children: ReactNode
  menus: ReactNode
  isMenuOpen: boolean
  closeCurrentFilter: () => void
  filterBarOffset: number
  scrollClamp: SharedValue<number>
  /** How far the list is scrolled when the bar slides away; most of the bar's height when left out. */
  hidesFrom?: number
  /** The host shows its map, not its list. */
  isMapShown?: boolean
  /** Switches the swiping between the host's pages. */
  setIsSwipeable?: (isSwipeable: boolean) => void
  /** The tutorial step that points at the buttons. */
  tutorialKey?: string
}

/** The buttons over the top of the host's area, their menus below, and the dimmed rest that closes the open one. */
export function FilterBar({
  children,
  menus,
  isMenuOpen,
  closeCurrentFilter,
  filterBarOffset,
  scrollClamp,
  hidesFrom,
  isMapShown = false,
  setIsSwipeable,
  tutorialKey,
}: Props) {
  const [buttonHeight, setButtonHeight] = useState(FILTER_BUTTON_HEIGHT)
  const buttonsEnd = (FILTER_BAR_HEIGHT + buttonHeight) / 2
  // The list may still be gliding when a menu opens.
  const from = isMenuOpen ? Infinity : (hidesFrom ?? filterBarOffset * 0.75)
  const slide = useSlidingBar(scrollClamp, from, buttonsEnd + 1, isMapShown)
  useEffect(() => setIsSwipeable?.(!isMenuOpen), [isMenuOpen, setIsSwipeable])
  return (
    <View style={styles.area}>
      {isMenuOpen ? (
        <>
          <Animated.View
            entering={FadeIn.duration(250)}
            exiting={FadeOut.duration(250)}
            style={[styles.dim, { top: filterBarOffset }]}
          >
            <Pressable aria-hidden tabIndex={-1} onPress={closeCurrentFilter} style={styles.fill} />
          </Animated.View>
          <Pressable aria-hidden tabIndex={-1} onPress={closeCurrentFilter} style={styles.tapStrip} />
        </>
      ) : null}
      {menus}
      <Animated.View style={[styles.bar, { top: filterBarOffset - FILTER_BAR_HEIGHT }, slide]}>
        {isMenuOpen ? <Pressable aria-hidden tabIndex={-1} onPress={closeCurrentFilter} style={styles.behind} /> : null}
        <HighlightTarget id={tutorialKey} padding={6} style={styles.highlight} />
        <View
          onLayout={({ nativeEvent }) => setButtonHeight(nativeEvent.layout.height - 2 * AROUND_FILTER_BUTTON)}
          style={styles.buttons}
        >
          {children}
        </View>
      </Animated.View>
    </View>
  )
}

const MARGIN = 17

const styles = StyleSheet.create({
  area: { position: 'absolute', inset: 0, overflow: 'hidden', pointerEvents: 'box-none' },
  fill: { flex: 1 },
  dim: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: AppColors.BLACK_OPACITY_20 },
  tapStrip: { position: 'absolute', top: 0, left: 0, right: 0, height: 44 },
  // Above the menus, which slide out from under it.
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 2,
    height: FILTER_BAR_HEIGHT,
    paddingHorizontal: MARGIN,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: AppColors.WHITE,
  },
  buttons: { flex: 1, flexDirection: 'row', gap: 8, pointerEvents: 'box-none' },
  highlight: {
    position: 'absolute',
    left: MARGIN,
    right: MARGIN,
    top: (FILTER_BAR_HEIGHT - FILTER_BUTTON_HEIGHT) / 2,
    height: FILTER_BUTTON_HEIGHT,
    pointerEvents: 'none',
  },
  behind: { position: 'absolute', inset: 0 },
})
