import { StyleSheet } from 'react-native'

import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { HighlightTarget } from '../../tutorial/HighlightTarget'
import { Icon } from '../pictures/Icon'
import { FittingText } from '../texts/FittingText'
import { Pressable } from './Pressable'

export const FILTER_BUTTON_HEIGHT = 28

/** A finger needs more room than the button shows. */
export const AROUND_FILTER_BUTTON = (Spacings.TOUCH_TARGET - FILTER_BUTTON_HEIGHT) / 2

/** Two lines of larger letters would outgrow a bar. */
const MOST_SCALE = 1.5

type Props = {
  label: string
  isOpen: boolean
  /** Its part of the record is in use. */
  isApplied?: boolean
  disabled?: boolean
  onPress: () => void
  /** Takes the room its label needs, and no less than this, before the others share the rest. */
  minWidth?: number
  lines?: number
  /** Leaves the row's width to the label; the caret goes below it. */
  isTight?: boolean
  /** The tutorial step that points at this button. */
  tutorialKey?: string
}

export function FilterButton({
  label,
  isOpen,
  isApplied = false,
  disabled,
  onPress,
  minWidth,
  lines = 1,
  isTight = false,
  tutorialKey,
}: Props) {
  const isMarked = isOpen || isApplied
  const color = isMarked ? AppColors.NAV_BAR_COLOR : AppColors.GRAY
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-expanded={isOpen}
      disabled={disabled}
      onPress={onPress}
      style={[
        styles.touch,
        disabled && styles.disabled,
        minWidth === undefined ? styles.even : [styles.wide, { minWidth }],
      ]}
    >
      {({ pressed }) => (
        <HighlightTarget
          id={tutorialKey}
          padding={6}
          style={[styles.button, isTight && styles.tight, isMarked && styles.marked, pressed && styles.pressed]}
        >
          <FittingText
            numberOfLines={lines}
            minimumFontScale={0.7}
            maxFontSizeMultiplier={MOST_SCALE}
            style={[styles.label, { color }, isMarked && styles.bold, (isTight || lines > 1) && styles.small]}
          >
            {label}
          </FittingText>
          <Icon name="caret-down" size={isTight ? 6 : 8} color={color} />
        </HighlightTarget>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  touch: { paddingVertical: AROUND_FILTER_BUTTON },
  even: { flex: 1 },
  wide: { maxWidth: 80 },
  button: {
    // As high as the tallest of its row.
    flexGrow: 1,
    minHeight: FILTER_BUTTON_HEIGHT,
    paddingHorizontal: 4,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderWidth: 1,
    borderColor: AppColors.GRAY_FOR_BORDER,
    borderRadius: Spacings.CORNER_SMALL,
    backgroundColor: AppColors.WHITE,
  },
  tight: { flexDirection: 'column', gap: 0, paddingHorizontal: 1 },
  disabled: { opacity: 0.4 },
  marked: { borderColor: AppColors.NAV_BAR_COLOR },
  pressed: { backgroundColor: AppColors.GRAY_FOR_BODY_BACKGROUND },
  label: { flexShrink: 1, fontSize: 12, lineHeight: 16, textAlign: 'center' },
  bold: { fontWeight: '700' },
  // Chinese letters fill their size; two lines fill the button.
  small: { fontSize: 11, lineHeight: 13 },
})
