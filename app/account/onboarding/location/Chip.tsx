/*
 * Draws a name as a rounded pill with a cross and holds no state: the cross calls onRemove, and
 * the chip goes once its owner no longer renders it.
 */
import { StyleSheet, Text, View } from 'react-native'

import { IconButton } from '../../../common/blocks/buttons/IconButton'
import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'

/** Something chosen, which its cross takes back. */
export function Chip({ name, onRemove }: { name: string; onRemove: () => void }) {
  const { t } = useLocalizationContext()
  // The name is part of the cross's label, as several chips side by side would otherwise have
  // buttons that sound the same.
  return (
    <View style={styles.chip}>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <IconButton
        icon="close-circle"
        size={20}
        color={AppColors.NAV_BAR_COLOR}
        label={`${t('chat.delete')} ${name}`}
        onPress={onRemove}
      />
    </View>
  )
}

/**
 * A long name shrinks and is cut off, so the cross stays inside the chip.
 */
const styles = StyleSheet.create({
  chip: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: Spacings.M,
    borderRadius: Spacings.TOUCH_TARGET / 2,
    backgroundColor: AppColors.BACKGROUND_LIGHT_BLUE,
  },
  name: { ...TextStyles.body, flexShrink: 1 },
})
