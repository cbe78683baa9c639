import { Keyboard, StyleSheet, Text, useWindowDimensions } from 'react-native'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'

import { Pressable } from '../../common/blocks/buttons/Pressable'
import type { PropertyType } from '../../common/search/findMatches'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

type Props = { type: PropertyType; onChange: (type: PropertyType) => void }

const INSET = 3

/** One pill: a tap anywhere on it turns to the other kind. */
export function PropertyTypeSwitch({ type, onChange }: Props) {
  const { t } = useLocalizationContext()
  const half = (useWindowDimensions().width - 2 * Spacings.L) / 2 - INSET
  const isCommercial = type === 'commercial'
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: withTiming(isCommercial ? half : 0, { duration: 300 }) }],
  }))
  return (
    <Pressable
      role="switch"
      aria-checked={isCommercial}
      aria-label={t('universal_search.commercial')}
      onPressIn={() => Keyboard.dismiss()}
      onPress={() => onChange(isCommercial ? 'residential' : 'commercial')}
      style={styles.pill}
    >
      <Animated.View style={[styles.thumb, { width: half }, slide]} />
      <Text style={[styles.label, !isCommercial && styles.chosen]}>{t('universal_search.residential')}</Text>
      <Text style={[styles.label, isCommercial && styles.chosen]}>{t('universal_search.commercial')}</Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  pill: {
    height: Spacings.TOUCH_TARGET,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: Spacings.L,
    marginBottom: Spacings.S,
    borderRadius: 22,
    backgroundColor: '#E6ECF3',
  },
  thumb: {
    position: 'absolute',
    top: INSET,
    bottom: INSET,
    left: INSET,
    borderRadius: 19,
    backgroundColor: AppColors.WHITE,
    boxShadow: '0 1px 4px #1D396033',
  },
  label: { ...TextStyles.secondary, flex: 1, textAlign: 'center' },
  chosen: { fontWeight: '600', color: AppColors.NAV_BAR_COLOR },
})
