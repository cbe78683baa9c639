import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet } from 'react-native'
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'

type Props = {
  opened: boolean
  /** Where the open panel begins: the line under the host's bar. */
  customFilterTopOffset?: number
  customFilterHeight?: number
  customFilterHeightExpanded?: number
  expanded?: boolean
  /** Called once the panel has slid away. */
  onCloseCallback?: () => void
  /** How far the host's bar is scrolled away. */
  scrollClamp?: SharedValue<number>
  children: ReactNode
}

// Without overshoot: there is nothing to show above the panel.
const SPRING = { duration: 350, dampingRatio: 1, overshootClamping: true }

/**
 * A panel that drops down from under a bar. Its content lives from an opening to the end of the closing that follows.
 * The host clips it and closes it.
 */
export function AnimatedMenu({
  opened,
  customFilterTopOffset = 0,
  customFilterHeight = 500,
  customFilterHeightExpanded = 500,
  expanded = false,
  onCloseCallback,
  scrollClamp,
  children,
}: Props) {
  const height = expanded ? customFilterHeightExpanded : customFilterHeight
  const [renderFilter, setRenderFilter] = useState(false)
  if (opened && !renderFilter) setRenderFilter(true)

  const menuYPosition = useSharedValue(customFilterHeight)
  const menuHeight = useSharedValue(customFilterHeight)
  const isClosed = useSharedValue(true)

  const endClosing = useEffectEvent(() => {
    if (opened || !renderFilter) return
    onCloseCallback?.()
    setRenderFilter(false)
  })

  useEffect(() => {
    menuHeight.set(withSpring(height, SPRING))
  }, [height, menuHeight])

  useEffect(() => {
    isClosed.set(!renderFilter)
    if (!renderFilter) return
    if (opened) {
      menuYPosition.set(withSpring(0, SPRING))
      return
    }
    const onClosed = () => endClosing()
    menuYPosition.set(
      withSpring(height, SPRING, (finished) => {
        if (finished) scheduleOnRN(onClosed)
      }),
    )
  }, [opened, renderFilter, height, menuYPosition, isClosed])

  // All of the panel has to slide in: it waits above the line, and above the host while the bar is scrolled away.
  // A closing slide runs to its end first: cut short, it would never report, and the panel would stay.
  useAnimatedReaction(
    () => (isClosed.get() ? height + (scrollClamp?.get() ? customFilterTopOffset : 0) : null),
    (waitingPosition) => {
      if (waitingPosition !== null) menuYPosition.set(waitingPosition)
    },
    [isClosed, height, scrollClamp, customFilterTopOffset],
  )

  const place = useAnimatedStyle(() => ({
    height: menuHeight.get(),
    transform: [{ translateY: -menuYPosition.get() }],
  }))

  if (!renderFilter) return null
  return (
    <Animated.View style={[styles.panel, !opened && styles.closing, { top: customFilterTopOffset }, place]}>
      {children}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 1,
    overflow: 'hidden',
    borderBottomLeftRadius: Spacings.CORNER,
    borderBottomRightRadius: Spacings.CORNER,
    backgroundColor: AppColors.WHITE,
  },
  // Takes the touches, which would land on what lies behind, but does nothing with them.
  closing: { pointerEvents: 'box-only' },
})
