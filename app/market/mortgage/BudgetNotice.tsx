/*
 * Draws a tinted box with an alert icon beside a translated title and text about a government
 * budget update. It takes no props and has no condition of its own, so whoever renders it decides
 * when it appears.
 */
import { StyleSheet, Text, View } from 'react-native'

import { Icon } from '../../common/blocks/pictures/Icon'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

export function BudgetNotice() {
  const { t } = useLocalizationContext()
  return (
    <View style={styles.box}>
      <Icon name="alert-circle" color={AppColors.NOTIFICATION_ORANGE} />
      <View style={styles.texts}>
        <Text style={styles.title}>{t('mortgage_calculator.govt_budget_update_title')}</Text>
        <Text style={TextStyles.caption}>{t('mortgage_calculator.govt_budget_update_text')}</Text>
      </View>
    </View>
  )
}

/**
 * The texts take the width the icon leaves, so a long translation wraps inside the box instead of
 * pushing past its edge.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: Spacings.S,
    padding: Spacings.M,
    borderRadius: Spacings.CORNER,
    backgroundColor: '#FFF8E1',
  },
  texts: { flex: 1, gap: Spacings.XXS },
  title: { ...TextStyles.strong, lineHeight: 22 },
})
