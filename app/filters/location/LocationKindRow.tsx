import { Pressable, StyleSheet, Text } from 'react-native'

import { Icon } from '../../common/blocks/pictures/Icon'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextSizes } from '../../core/style/TextSizes'

export const LOCATION_KIND_ROW_HEIGHT = 50

export const LocationKindRow = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
    <Text numberOfLines={1} style={styles.label}>
      {label}
    </Text>
    <Icon name="chevron-forward" size={16} color={AppColors.GRAY_FOR_INACTIVE_COMPONENT} />
  </Pressable>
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
  pressed: { backgroundColor: AppColors.GRAY_FOR_BACKGROUND_LIGHT },
  label: { flex: 1, fontSize: TextSizes.BODY, color: AppColors.GRAY_FOR_TEXT_DEFAULT },
})
