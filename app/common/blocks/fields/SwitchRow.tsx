/*
 * Draws a setting as a row with its label at the left and a switch at the right. The switch shows
 * `isOn` and hands the wished value to `onChange`; the caller has to pass it back for the switch
 * to stay there.
 */
import { StyleSheet, Switch, Text, View } from 'react-native'

import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'

type Props = { label: string; isOn: boolean; onChange: (isOn: boolean) => void }

/**
 * `browserColors` and `styles` are declared further down, which works because they are read on
 * drawing, after the module has run.
 */
export const SwitchRow = ({ label, isOn, onChange }: Props) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Switch
      aria-label={label}
      value={isOn}
      onValueChange={onChange}
      trackColor={{ true: AppColors.CALL_TO_ACTION, false: AppColors.GRAY_FOR_BORDER }}
      thumbColor={AppColors.WHITE}
      {...browserColors}
    />
  </View>
)

/** Browsers colour the thumb of a switch that is on apart. */
const browserColors = { activeThumbColor: AppColors.WHITE }

/**
 * The label takes all the spare width, which keeps the switch at the right edge.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    paddingVertical: Spacings.S,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: AppColors.GRAY_FOR_BORDER,
  },
  label: { ...TextStyles.body, flex: 1 },
})
