/*
 * Draws one choice of a radio group as a row, with a round mark before its text. The selection
 * lives with the caller: a tap just calls `onPress`, even on the row that is already selected, and
 * the mark follows `isSelected`.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native'

import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { Touchable } from '../buttons/Touchable'
import { Icon } from '../pictures/Icon'

const MARK_SIZE = 20

type Props = {
  displayText: string
  isSelected: boolean
  onPress: () => void
  container_style?: StyleProp<ViewStyle>
  /** How far the mark stands from the row's left edge. */
  left_offset?: number
  customTextStyle?: StyleProp<TextStyle>
  /**
   * Of the mark while it is selected; otherwise the mark has a fixed grey.
   */
  color?: string
}

export function RadioButtonItem({
  displayText,
  isSelected,
  onPress,
  container_style,
  left_offset = 30,
  customTextStyle,
  color = AppColors.NAV_BAR_COLOR,
}: Props) {
  // The caller's styles come after the row's own, so they override single values such as
  // `minHeight` and keep the rest.
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      aria-label={displayText}
      onPress={onPress}
      style={[styles.row, container_style]}
    >
      <View style={{ marginLeft: left_offset }}>
        <Icon
          name={isSelected ? 'radio-button-on' : 'radio-button-off'}
          size={MARK_SIZE}
          color={isSelected ? color : '#CCCCCC'}
        />
      </View>
      <Text style={[styles.text, customTextStyle]}>{displayText}</Text>
    </Touchable>
  )
}

/**
 * The row's height is a minimum, so that it can grow when a long or enlarged text wraps.
 */
const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center' },
  // Keeps the lines of neighbouring rows apart.
  text: { ...TextStyles.body, flex: 1, paddingHorizontal: 10, paddingVertical: Spacings.S },
})
