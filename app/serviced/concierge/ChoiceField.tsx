/*
 * Draws a label above a box with the current value or a placeholder, and calls back when the box
 * is pressed. It neither holds nor changes the value; the parent opens the choice and passes the
 * result in again.
 */
import { Keyboard, StyleSheet, Text, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Icon, type IconName } from '../../common/blocks/pictures/Icon'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

type Props = {
  label: string
  /**
   * Pass undefined, not an empty string, when nothing is picked: only a missing value gives way to
   * the placeholder, and an empty one would leave the box blank.
   */
  value: string | undefined
  placeholder?: string
  icon?: IconName
  onPress: () => void
}

/** Looks like a text field, and opens the choice of its value. */
export const ChoiceField = ({ label, value, placeholder, icon = 'chevron-down', onPress }: Props) => {
  const open = () => {
    // What opens has no room above it on a small phone.
    Keyboard.dismiss()
    onPress()
  }
  // The spoken name joins label and value, such as "Check-in, 31 January", because the label
  // itself lies outside the button.
  return (
    <View style={styles.field}>
      <Text style={styles.label}>{label}</Text>
      <Touchable aria-label={`${label}, ${value ?? placeholder}`} onPress={open} style={styles.box}>
        <Text numberOfLines={1} style={[styles.value, !value && styles.placeholder]}>
          {value ?? placeholder}
        </Text>
        <Icon name={icon} size={18} color={AppColors.LABEL_GRAY} />
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
  field: { gap: 6 },
  label: { ...TextStyles.caption, fontWeight: '500', color: AppColors.ENQUIRIES_GRAY },
  box: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Spacings.M,
    borderWidth: 1,
    borderRadius: Spacings.CORNER,
    borderColor: AppColors.GRAY_FOR_BORDER,
  },
  value: { flex: 1, fontSize: 16, color: AppColors.GRAY_FOR_TEXT_DEFAULT },
  placeholder: { color: AppColors.GRAY_FOR_TEXT_LIGHT },
})
