/*
 * Draws a checkbox and its label as one row that can be tapped anywhere. It keeps no state: a tap
 * only calls `onPress`, and the mark changes once the caller passes another `isChecked`.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native'

import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { Touchable } from '../buttons/Touchable'
import { Icon } from '../pictures/Icon'

type Props = {
  /** The row's text; more than plain text needs `name` besides. */
  label: ReactNode
  /**
   * Read out in place of the label. A plain text label serves by itself; for any other node
   * without `name`, the accessible name stays undefined.
   */
  name?: string
  isChecked: boolean
  onPress: () => void
  boxSize?: number
  style?: StyleProp<ViewStyle>
}

export function CheckRow({ label, name, isChecked, onPress, boxSize = 24, style }: Props) {
  // A string gets the row's own text style, while any other node is drawn as it comes and so has
  // to bring its own `Text` and width.
  return (
    <Touchable
      role="checkbox"
      aria-checked={isChecked}
      aria-label={name ?? (typeof label === 'string' ? label : undefined)}
      onPress={onPress}
      style={[styles.row, style]}
    >
      <Icon
        name={isChecked ? 'checkbox' : 'square-outline'}
        size={boxSize}
        color={isChecked ? AppColors.NAV_BAR_COLOR : AppColors.GRAY_FOR_INACTIVE_COMPONENT}
      />
      {typeof label === 'string' ? <Text style={styles.label}>{label}</Text> : label}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: { minHeight: Spacings.TOUCH_TARGET, flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  // Keeps the lines of neighbouring rows apart.
  label: { ...TextStyles.body, flex: 1, paddingVertical: Spacings.S },
})
