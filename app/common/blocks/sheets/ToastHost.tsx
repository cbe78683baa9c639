/*
 * Draws the toast held in the store of `./toast` and takes it away when its time is up. A new
 * `shown` starts a timer, and `hideToasts` then sets it back to null, which fades the toast out.
 * Touches pass through the host to what lies below.
 */
import { useEffect } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'

import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { Icon } from '../pictures/Icon'
import { hideToasts, useToast } from './toast'

/** Mounted once, over the navigation. */
export function ToastHost() {
  const shown = useToast((state) => state.shown)
  useEffect(() => {
    if (!shown) return
    const timer = setTimeout(hideToasts, shown.duration)
    // Runs before the next toast's timer starts, and on unmounting. Without it, a toast that
    // replaces a 1500 ms one after 1000 ms would vanish after 500.
    return () => clearTimeout(timer)
  }, [shown])

  // The host stays mounted without a toast, so the live region is already there when a text
  // arrives.
  return (
    <View style={styles.host} aria-live="polite">
      {shown ? (
        <Animated.View
          key={shown.id}
          entering={FadeIn.duration(150)}
          exiting={FadeOut.duration(150)}
          style={styles.toast}
        >
          {shown.icon ? <Icon name={shown.icon} size={20} color={AppColors.WHITE} /> : null}
          <Text style={styles.text}>{shown.text}</Text>
        </Animated.View>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  host: {
    position: 'absolute',
    inset: 0,
    zIndex: 100,
    alignItems: 'center',
    justifyContent: 'center',
    padding: Spacings.XL,
    pointerEvents: 'none',
  },
  toast: {
    position: 'absolute',
    maxWidth: 320,
    marginHorizontal: Spacings.L,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.M,
    borderRadius: Spacings.CORNER,
    backgroundColor: '#1F2937F2',
  },
  text: { ...TextStyles.body, flexShrink: 1, textAlign: 'center', color: AppColors.WHITE },
})
