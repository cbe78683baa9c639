import type { ReactNode } from 'react'
import { ActivityIndicator, Pressable as PlainPressable, type PressableProps, StyleSheet, View } from 'react-native'

import { AppColors } from '../../../core/style/AppColors'
import { pressOf, usePresses } from './presses'

export type PressProps = PressableProps & {
  /** Stands in place of the children while that page is on its way, for a control with a busy look of its own. */
  busyChildren?: ReactNode
}

/**
 * What all presses go through. It leaves out those that were meant for something else, and shows that a page it leads to
 * is on its way.
 */
export function Pressable({ onPress, children, busyChildren, ...props }: PressProps) {
  const presses = usePresses()
  return (
    <PlainPressable
      {...props}
      aria-busy={presses.isBusy || props['aria-busy']}
      onPress={onPress && ((event) => presses.onPress(pressOf(event), () => onPress(event)))}
    >
      {presses.isBusy
        ? (state) =>
            busyChildren ?? (
              <>
                {typeof children === 'function' ? children(state) : children}
                <View style={styles.busy}>
                  <View style={styles.disc}>
                    <ActivityIndicator size={18} color={AppColors.NAV_BAR_COLOR} />
                  </View>
                </View>
              </>
            )
        : children}
    </PlainPressable>
  )
}

const styles = StyleSheet.create({
  busy: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  /** Can be seen on every colour and picture, and suits a control of any shape. */
  disc: { padding: 5, borderRadius: 14, backgroundColor: AppColors.WHITE, boxShadow: '0 1px 6px #00000040' },
})
