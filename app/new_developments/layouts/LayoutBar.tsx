/*
 * Draws a row of equally wide buttons in which an unavailable one answers a tap with a short
 * notice instead of its action. Each button counts its own taps, so the notices come and go
 * independently of each other. The caller decides what is available and supplies both the action
 * and the text of the notice.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Button, type ButtonKind } from '../../common/blocks/buttons/Button'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

interface Action {
  /**
   * Also the key of the button in the bar, so no two actions may share a title.
   */
  title: string
  kind?: ButtonKind
  isAvailable: boolean
  /** Says so when it is tapped all the same. */
  unavailableText: string
  onPress: () => void
}

/** Stays below a layout's page. */
export function LayoutBar({ actions }: { actions: readonly Action[] }) {
  // Added to the padding, not to a margin, so that the white background reaches the edge of the
  // screen while the buttons stay clear of the system's area.
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={[styles.bar, { paddingBottom: bottom + Spacings.S }]}>
      {actions.map((action) => (
        <BarButton key={action.title} {...action} />
      ))}
    </View>
  )
}

/**
 * In milliseconds, counted from the latest tap.
 */
const NOTICE_TIME = 2000

/**
 * An unavailable button is only faded, not disabled: it still has to receive the tap that brings
 * up the notice.
 */
function BarButton({ title, kind, isAvailable, unavailableText, onPress }: Action) {
  // A count, not a flag, because each further tap must change the state to restart the timer.
  // After taps at 0 and 1.5 seconds the notice goes at 3.5 seconds, not at 2.
  const [taps, setTaps] = useState(0)
  useEffect(() => {
    // Zero means that no notice is showing, at the start as well as after the timer has run.
    // Otherwise the cleanup cancels the pending timer on the next tap or on unmounting.
    if (!taps) return
    const timer = setTimeout(() => setTaps(0), NOTICE_TIME)
    return () => clearTimeout(timer)
  }, [taps])
  return (
    <View style={styles.place}>
      {taps > 0 ? (
        <Animated.View entering={FadeIn} exiting={FadeOut} aria-live="polite" style={styles.notice}>
          <Text style={styles.noticeText}>{unavailableText}</Text>
        </Animated.View>
      ) : null}
      <Button
        isOneLine
        kind={kind}
        title={title}
        onPress={isAvailable ? onPress : () => setTaps(taps + 1)}
        style={[styles.button, !isAvailable && styles.unavailable]}
      />
    </View>
  )
}

/**
 * The notice is placed above its button without taking room in the bar, and lets touches through
 * to the page it covers.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: Spacings.M,
    paddingTop: Spacings.S,
    paddingHorizontal: Spacings.L,
    backgroundColor: AppColors.WHITE,
    boxShadow: '0 -2px 8px #0000001A',
  },
  place: { flex: 1 },
  button: { paddingHorizontal: Spacings.S },
  unavailable: { opacity: 0.4 },
  notice: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: '100%',
    marginBottom: Spacings.M,
    padding: Spacings.S,
    borderRadius: Spacings.CORNER_SMALL,
    backgroundColor: '#1F2937F2',
    pointerEvents: 'none',
  },
  noticeText: { ...TextStyles.caption, textAlign: 'center', color: AppColors.WHITE },
})
