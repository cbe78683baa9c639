/*
 * Lays out the two buttons at equal width and passes the count and loading state through to the
 * confirm button untouched. It holds no state: both presses go straight to the caller's callbacks.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { ConfirmationButton, type ConfirmationButtonProps } from './ConfirmationButton'

/**
 * The width is left out because it is worked out here, for both buttons alike.
 */
type Props = Omit<ConfirmationButtonProps, 'buttonsWidth'> & { onReset: () => void }

/** The foot of a filter menu: Reset at the left, the confirm button with the live count at the right. */
export function MenuButtons({ onReset, ...confirmation }: Props) {
  const { t } = useLocalizationContext()
  const { width } = useWindowDimensions()
  // Takes off a margin at each side and the gap between the buttons, then halves the rest. If L
  // were 16 and M 12, a 375 wide window would give 331 / 2, rounded down to 165, so the pair never
  // outgrows its room. It relies on the row spanning the window.
  const buttonsWidth = Math.floor((width - 2 * Spacings.L - Spacings.M) / 2)
  return (
    <View style={styles.row}>
      <Touchable onPress={onReset} style={[styles.reset, { width: buttonsWidth }]}>
        <Text style={styles.label}>{t('commons.reset')}</Text>
      </Touchable>
      <ConfirmationButton {...confirmation} buttonsWidth={buttonsWidth} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { height: 74, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacings.M },
  reset: {
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: AppColors.CALL_TO_ACTION,
    borderRadius: Spacings.CORNER_SMALL,
    backgroundColor: AppColors.WHITE,
  },
  label: { ...TextStyles.strong, color: AppColors.CALL_TO_ACTION },
})
