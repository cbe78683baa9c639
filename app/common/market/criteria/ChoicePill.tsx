/*
 * Draws a pill that is filled while chosen and reports a press. It holds no state, so the parent
 * decides which pill is chosen and must pass that back after a press. Since it presents itself as
 * a radio button, it belongs inside an element with the radiogroup role, as in
 * TransactionPriceSwitch.
 */
import { StyleSheet, Text } from 'react-native'

import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { Touchable } from '../../blocks/buttons/Touchable'

type Props = { label: string; isChosen: boolean; onPress: () => void }

/** One of a few choices side by side. */
export const ChoicePill = ({ label, isChosen, onPress }: Props) => (
  <Touchable role="radio" aria-checked={isChosen} onPress={onPress} style={[styles.pill, isChosen && styles.chosen]}>
    <Text style={[styles.label, isChosen && styles.chosenLabel]}>{label}</Text>
  </Touchable>
)

const styles = StyleSheet.create({
  pill: {
    flexShrink: 1,
    minHeight: Spacings.TOUCH_TARGET,
    justifyContent: 'center',
    paddingHorizontal: Spacings.M,
    paddingVertical: Spacings.XS,
    borderWidth: 1,
    borderColor: AppColors.GRAY_FOR_BORDER,
    borderRadius: Spacings.CORNER,
  },
  chosen: { borderColor: AppColors.NAV_BAR_COLOR, backgroundColor: AppColors.NAV_BAR_COLOR },
  label: { ...TextStyles.caption, fontWeight: '600', textAlign: 'center' },
  chosenLabel: { color: AppColors.WHITE },
})
