/*
 * Lays a notice over what its parent has drawn, without taking up room in the layout.
 */
import { StyleSheet, Text, View } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

/** Over an empty chart. */
export function NoRecord() {
  const { t } = useLocalizationContext()
  return (
    <View style={styles.place}>
      <Text style={styles.notice}>{t('transactions.no_history')}</Text>
    </View>
  )
}

/**
 * The place is reckoned from the parent, 64 below its top; left and right at 0 give it the full
 * width in which to centre the notice. With pointerEvents none, touches reach what lies beneath.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', top: 64, left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
  notice: {
    ...TextStyles.strong,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.S,
    borderRadius: Spacings.CORNER_SMALL,
    color: AppColors.LABEL_GRAY,
    backgroundColor: AppColors.WHITE,
    boxShadow: '0 1px 8px #1D396040',
  },
})
