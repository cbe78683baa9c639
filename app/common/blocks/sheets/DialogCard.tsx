import type { ReactNode } from 'react'
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { Pressable } from '../buttons/Pressable'

type Props = {
  /** What a screen reader calls it. */
  label: string
  /** A bar that stays while the rest scrolls. */
  head?: ReactNode
  /** Below the card. */
  footer?: ReactNode
  /** A tap beside the card; it does nothing when not given. */
  onDismiss?: () => void
  /** For a card with a field, which the keyboard would else push up from the middle. */
  isHighUp?: boolean
  /** Of what lies behind. */
  dim?: string
  contentStyle?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A card over the dimmed screen. It is never higher than the screen: what has no room scrolls. */
export function DialogCard({
  label,
  head,
  footer,
  onDismiss,
  isHighUp = false,
  dim = AppColors.BLACK_OPACITY_60,
  contentStyle,
  children,
}: Props) {
  const { top, bottom } = useSafeAreaInsets()
  const room = { paddingTop: top + Spacings.L, paddingBottom: bottom + Spacings.L, backgroundColor: dim }
  return (
    <View style={[styles.layer, room]}>
      <Pressable style={StyleSheet.absoluteFill} aria-hidden tabIndex={-1} onPress={onDismiss} />
      {isHighUp ? <View style={styles.above} /> : null}
      <View style={styles.card} role="dialog" aria-label={label}>
        {head}
        <ScrollView style={styles.rest} contentContainerStyle={contentStyle} keyboardShouldPersistTaps="handled">
          {children}
        </ScrollView>
      </View>
      {footer}
      {isHighUp ? <View style={styles.below} /> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.M,
    paddingHorizontal: Spacings.XL,
  },
  card: {
    width: '100%',
    maxWidth: 400,
    flexShrink: 1,
    borderRadius: Spacings.CORNER_LARGE,
    overflow: 'hidden',
    backgroundColor: AppColors.WHITE,
  },
  rest: { flexGrow: 0 },
  // Gives way before the card has to scroll.
  above: { height: 80, flexShrink: 1000, pointerEvents: 'none' },
  below: { flexGrow: 1, pointerEvents: 'none' },
})
