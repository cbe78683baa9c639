/*
 * Puts a button with the calling code at the left of a text field. It holds no state: the code
 * comes from the form, and a press only asks the form to open its picker.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, Text } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { Touchable } from '../blocks/buttons/Touchable'
import { TextField } from '../blocks/fields/TextField'
import { Icon } from '../blocks/pictures/Icon'

/**
 * The left side is taken from the caller because the calling code fills it.
 */
type Props = Omit<ComponentProps<typeof TextField>, 'left'> & {
  dialCode: string
  /** Opens the picker of calling codes. */
  onPressDialCode: () => void
}

/** A phone number beside its calling code. */
export function PhoneField({ dialCode, onPressDialCode, ...field }: Props) {
  const { t } = useLocalizationContext()
  const countryOrRegion = t('singular_detail_pages.forms.country_calling_code_selection.country_or_region')
  // The caller's props come after the two telephone settings and can replace them, but before the
  // left side, which they can't.
  return (
    <TextField
      inputMode="tel"
      autoComplete="tel"
      {...field}
      left={
        <Touchable aria-label={`${countryOrRegion} +${dialCode}`} onPress={onPressDialCode} style={styles.code}>
          <Text style={styles.digits}>+{dialCode}</Text>
          <Icon name="chevron-down" size={14} color={AppColors.LABEL_GRAY} />
        </Touchable>
      }
    />
  )
}

/**
 * Stretching lets the separator run the full height of the field, and the minimum width keeps
 * short and long codes from shifting the number much.
 */
const styles = StyleSheet.create({
  code: {
    alignSelf: 'stretch',
    minWidth: 72,
    paddingHorizontal: Spacings.M,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacings.XS,
    borderRightWidth: 1,
    borderRightColor: AppColors.LIGHT_GRAY_SEPARATOR,
  },
  digits: { fontSize: 16, color: AppColors.GRAY_FOR_TEXT_DEFAULT },
})
