/*
 * Draws one pressable row for a kind of location and exports the height of that row as a hook. The
 * row and the menu around it use the same hook, so the menu can work out its height by multiplying
 * instead of measuring.
 */
import { StyleSheet, Text, useWindowDimensions } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Icon } from '../../common/blocks/pictures/Icon'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

/**
 * Height at normal text size. A font scale of 1.5 gives 75, while 0.8 still gives 50, since the
 * factor never drops below 1.
 */
const HEIGHT = 50

/** Of a row whose menu must know its own height; it has room for two lines of any size. */
export const useLocationKindRowHeight = (): number => HEIGHT * Math.max(1, useWindowDimensions().fontScale)

export const LocationKindRow = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={[styles.row, { height: useLocationKindRowHeight() }]}>
    <Text numberOfLines={2} style={styles.label}>
      {label}
    </Text>
    <Icon name="chevron-forward" size={16} color={AppColors.GRAY_FOR_INACTIVE_COMPONENT} />
  </Touchable>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Spacings.L,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: AppColors.GRAY_FOR_BORDER,
  },
  label: { ...TextStyles.body, flex: 1 },
})
