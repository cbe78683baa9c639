/*
 * Shows a number between a minus and a plus button and keeps it within limits. The value belongs
 * to the parent; a press sends back a function that works out the new value from the previous one.
 * The same clamping serves the button's look, its label and the change itself.
 */
import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { IconButton } from '../../common/blocks/buttons/IconButton'
import { FittingText } from '../../common/blocks/texts/FittingText'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

type Props = {
  style?: StyleProp<ViewStyle>
  value: number
  setValue: (change: (previous: number) => number) => void
  minValue: number
  maxValue: number
  /** Of the text that says the value, with its `count`. */
  counterTranslationKey: 'mortgage_calculator.inputs.years' | 'mortgage_calculator.inputs.months'
}

export function Counter({ value, setValue, minValue, maxValue, counterTranslationKey, style }: Props) {
  const { t } = useLocalizationContext()
  // With limits of 1 and 30, a wanted 31 gives 30 and a wanted 0 gives 1.
  const within = (wanted: number) => Math.min(maxValue, Math.max(minValue, wanted))
  // The label announces the value a press would lead to. At a limit that equals the current value,
  // which greys the icon; the button can still be pressed, but clamping leaves the value as it is.
  const button = (icon: 'add' | 'remove', by: number) => {
    const next = within(value + by)
    return (
      <IconButton
        icon={icon}
        label={`${by < 0 ? '−' : '+'} ${t(counterTranslationKey, { count: next })}`}
        color={next === value ? AppColors.GRAY_FOR_BACKGROUND : AppColors.NAV_BAR_COLOR}
        onPress={() => {
          // What stands in a field counts from now on, too.
          Keyboard.dismiss()
          // Starts from the previous value rather than the drawn one, so a change made since the
          // last render is not lost.
          setValue((previous) => within(previous + by))
        }}
        style={styles.button}
      />
    )
  }
  return (
    <View style={[styles.box, style]}>
      {button('remove', -1)}
      <View style={styles.middle}>
        <FittingText aria-live="polite" style={TextStyles.body}>
          {t(counterTranslationKey, { count: value })}
        </FittingText>
      </View>
      {button('add', 1)}
    </View>
  )
}

/**
 * The negative margins let the buttons be taller than the room they take. One 43 high counts as
 * 35, which with two borders of 1 makes the minimum height of 37.
 */
const styles = StyleSheet.create({
  box: {
    flex: 1,
    minHeight: 37,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: Spacings.CORNER,
    borderColor: AppColors.GRAY_FOR_BORDER,
  },
  button: { marginVertical: -4 },
  middle: { flex: 1, alignItems: 'center' },
})
