import { StyleSheet, Text } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Icon } from '../../common/blocks/pictures/Icon'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

export const LOCATION_KIND_ROW_HEIGHT = 50

export const LocationKindRow = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.row}>
    <Text numberOfLines={1} style={styles.label}>
      {label}
    </Text>
    <Icon name="chevron-forward" size={16} color={AppColors.GRAY_FOR_INACTIVE_COMPONENT} />
  </Touchable>
)

const styles = StyleSheet.create({
  row: {
    height: LOCATION_KIND_ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Spacings.L,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: AppColors.GRAY_FOR_BORDER,
  },
  label: { ...TextStyles.body, flex: 1 },
})
