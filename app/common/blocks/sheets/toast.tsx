/*
 * Keeps at most one toast in a module-wide store and draws it. `showToast` can be called from
 * anywhere, as it needs no hook; `ToastHost` reads the store, times the toast and empties the
 * store again through `hideToasts`.
 */
import { useEffect } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'
import { create } from 'zustand'

import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { Icon, type IconName } from '../pictures/Icon'

type ToastKind = 'plain' | 'success' | 'warning' | 'error'
export type ToastOptions = { kind?: ToastKind; icon?: IconName; duration?: number }
type Toast = { id: number; text: string; icon?: IconName; duration: number }

/**
 * The record needs an entry for each kind, so a new kind doesn't compile until it has one, even if
 * that is undefined for no icon.
 */
const ICONS: Record<ToastKind, IconName | undefined> = {
  plain: undefined,
  success: 'checkmark-circle',
  warning: 'alert-circle',
  error: 'close-circle',
}

const useToast = create<{ shown: Toast | null }>()(() => ({ shown: null }))
let lastId = 0

/** Takes the place of whatever toast is on the screen. */
export function showToast(
  text: string,
  { kind = 'plain', icon = ICONS[kind], duration = 1500 }: ToastOptions = {},
): void {
  // With `kind: 'success'` alone this stores `checkmark-circle` and 1500 ms; an `icon` that is
  // given wins over the kind's. Each call makes a new object, so repeating a text starts its time
  // again.
  useToast.setState({ shown: { id: ++lastId, text, icon, duration } })
}

export const hideToasts = (): void => useToast.setState({ shown: null })

/** Mounted once, over the navigation. */
export function ToastHost() {
  const shown = useToast((state) => state.shown)
  useEffect(() => {
    if (!shown) return
    const timer = setTimeout(hideToasts, shown.duration)
    return () => clearTimeout(timer)
  }, [shown])

  // Keyed by id, a new toast is mounted afresh and fades in while the old one fades out. Both are
  // positioned absolutely, so they overlap for those 150 ms in place of pushing each other aside.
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
