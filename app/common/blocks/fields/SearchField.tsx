/*
 * Wraps `TextField` with a magnifier at the left and, while there is text, a button at the right
 * that empties it. The text is held by the caller, and both typing and the button report through
 * `onChangeText`, so clearing arrives there as an ordinary change to an empty string.
 */
import type { Ref } from 'react'
import { type StyleProp, StyleSheet, type TextInput, type TextInputProps, type ViewStyle } from 'react-native'

import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { IconButton } from '../buttons/IconButton'
import { Icon } from '../pictures/Icon'
import { TextField } from './TextField'

/**
 * The few input props a caller may set; they are spread before the fixed ones below, which
 * therefore win.
 */
type Props = Pick<TextInputProps, 'placeholder' | 'autoFocus' | 'onFocus' | 'onBlur'> & {
  ref?: Ref<TextInput>
  value: string
  onChangeText: (text: string) => void
  style?: StyleProp<ViewStyle>
}

/** A field to search by, which can be emptied with one tap. */
export function SearchField({ value, onChangeText, ...field }: Props) {
  const { t } = useLocalizationContext()
  return (
    <TextField
      {...field}
      value={value}
      onChangeText={onChangeText}
      autoCorrect={false}
      returnKeyType="search"
      textStyle={styles.text}
      left={<Icon name="search" size={18} color={AppColors.LABEL_GRAY} style={styles.icon} />}
      right={
        value ? (
          <IconButton
            icon="close-circle"
            size={18}
            color={AppColors.GRAY_FOR_INACTIVE_COMPONENT}
            label={t('filters.defaults.clear')}
            onPress={() => onChangeText('')}
          />
        ) : null
      }
    />
  )
}

/**
 * `TextField` puts `textStyle` after its own text style, for the typed text and the hint alike, so
 * these values replace its padding and its size of 16.
 */
const styles = StyleSheet.create({
  icon: { marginLeft: Spacings.M },
  // Hints tell what can be searched for, and beside a button there is little room for them.
  text: { paddingHorizontal: Spacings.S, fontSize: 14 },
})
