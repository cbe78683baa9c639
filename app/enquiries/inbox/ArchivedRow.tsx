/*
 * Draws a pressable row with an icon, the label for archived chats and a chevron; what a press
 * does is left to the parent.
 */
import { StyleSheet, Text } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Icon } from '../../common/blocks/pictures/Icon'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

/**
 * Holds no state and doesn't know how many chats are archived, so whether the row should appear at
 * all is also for the parent to decide.
 */
export function ArchivedRow({ onPress }: { onPress: () => void }) {
  const { t } = useLocalizationContext()
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <Icon name="archive-outline" size={20} color={AppColors.NAV_BAR_COLOR} />
      <Text style={styles.label}>{t('inbox.archived')}</Text>
      <Icon name="chevron-forward" size={16} color={AppColors.GRAY_FOR_INACTIVE_COMPONENT} />
    </Touchable>
  )
}

/**
 * The label's flex takes up the free width, which pushes the chevron to the far edge.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    paddingHorizontal: Spacings.L,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.LIGHT_GRAY_SEPARATOR,
  },
  label: { ...TextStyles.body, flex: 1, color: AppColors.NAV_BAR_COLOR },
})
