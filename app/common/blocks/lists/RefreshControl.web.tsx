/*
 * Wraps a scrolling list in a frame that listens for touches and wheel turns, and asks for a
 * refresh when one of them pulls past the top. Both gestures first check that nothing between the
 * touched element and the frame is scrolled down. They end in `refresh`, which does nothing while
 * a refresh is running. A button over the list serves the keyboard and doubles as the loading
 * mark.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react'
import { ActivityIndicator, Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'

import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import { AppColors } from '../../../core/style/AppColors'

/**
 * How far, in pixels, a finger has to move down.
 */
const PULL = 90
/** Less than one notch of a mouse wheel. */
const WHEEL_TURN = 60

type Props = {
  refreshing: boolean
  onRefresh?: () => void
  /** Handed over by the list around which this is drawn. */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/**
 * Climbs from the touched element to `end`, which is itself left out, and returns the first scroll
 * offset above 0. A result of 0 means that all on the way stand at their top.
 */
const scrollTopAt = (target: EventTarget | null, end: Element): number => {
  for (let one = target as Element | null; one && one !== end; one = one.parentElement)
    if (one.scrollTop > 0) return one.scrollTop
  return 0
}

/** The browser's pull to refresh: a finger that pulls down, a wheel turned on past the top, or the keyboard. */
export function RefreshControl({ refreshing, onRefresh, children, style }: Props) {
  const { t } = useLocalizationContext()
  const frame = useRef<View>(null)
  const [isFocused, setIsFocused] = useState(false)
  // As an effect event, it sees the latest `refreshing` and `onRefresh`, though the listeners are
  // added only once.
  const refresh = useEffectEvent(() => {
    if (!refreshing) onRefresh?.()
  })

  useEffect(() => {
    // In a browser, the ref of a `View` holds its DOM element.
    const element = frame.current as unknown as HTMLElement
    let startY: number | null = null
    let turned = 0
    let lastTurn = 0
    const touchStart = (event: TouchEvent) => {
      // Null marks a touch that can't refresh, because it began in a list that was scrolled down.
      startY = scrollTopAt(event.target, element) === 0 ? event.touches[0]!.clientY : null
    }
    const touchMove = (event: TouchEvent) => {
      // From a start at 200, a move to 289 does nothing and one to 290 refreshes. Clearing
      // `startY` then keeps the same touch from refreshing again.
      if (startY === null || event.touches[0]!.clientY - startY < PULL) return
      startY = null
      refresh()
    }
    const wheel = (event: WheelEvent) => {
      // Only a new turn at the top counts, not the end of one that scrolled there.
      const isNewTurn = event.timeStamp - lastTurn > 400
      lastTurn = event.timeStamp
      // Minus infinity blocks the rest of this turn, as no amount added lifts it; only a pause of
      // more than 400 ms resets it to 0. After that, three upward events of -20 at the top add up
      // to 60 and refresh.
      if (event.deltaY >= 0 || scrollTopAt(event.target, element) > 0) turned = -Infinity
      else if (isNewTurn) turned = 0
      turned -= event.deltaY
      if (turned < WHEEL_TURN) return
      turned = -Infinity
      refresh()
    }
    element.addEventListener('touchstart', touchStart, { passive: true })
    element.addEventListener('touchmove', touchMove, { passive: true })
    element.addEventListener('wheel', wheel, { passive: true })
    return () => {
      element.removeEventListener('touchstart', touchStart)
      element.removeEventListener('touchmove', touchMove)
      element.removeEventListener('wheel', wheel)
    }
  }, [])

  return (
    <View ref={frame} style={[style, styles.frame]}>
      {children}
      <Pressable
        role="button"
        aria-label={t('inbox.refresh')}
        onPress={onRefresh}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={[styles.mark, !refreshing && !isFocused && styles.hidden]}
      >
        {refreshing ? (
          <ActivityIndicator size="small" color={AppColors.NAV_BAR_COLOR} />
        ) : (
          <Text>{t('inbox.refresh')}</Text>
        )}
      </Pressable>
    </View>
  )
}

/**
 * `hidden` uses opacity, so the button can still get the keyboard's focus, which then shows it;
 * without pointer events, it doesn't take clicks from the list beneath.
 */
const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  mark: {
    position: 'absolute',
    top: 12,
    alignSelf: 'center',
    padding: 10,
    borderRadius: 24,
    backgroundColor: AppColors.WHITE,
    boxShadow: '0 1px 6px #00000033',
  },
  hidden: { opacity: 0, pointerEvents: 'none' },
})
