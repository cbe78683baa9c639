import { ActivityIndicator, StyleSheet, View } from 'react-native'

import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import { AppColors } from '../../../core/style/AppColors'

/** Lies over its parent and takes every touch while something runs. Never over a top bar: the way back stays free. */
export function BusyLayer({ isBusy, isDark = false }: { isBusy: boolean; isDark?: boolean }) {
  const { t } = useLocalizationContext()
  if (!isBusy) return null
  return (
    <View role="progressbar" aria-label={t('commons.loading')} style={[styles.layer, isDark && styles.dark]}>
      <ActivityIndicator size="large" color={isDark ? AppColors.WHITE : AppColors.NAV_BAR_COLOR} />
    </View>
  )
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    inset: 0,
    zIndex: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FFFFFFB3',
  },
  dark: { backgroundColor: AppColors.BLACK_OPACITY_60 },
})
