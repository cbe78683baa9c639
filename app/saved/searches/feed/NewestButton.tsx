import { StyleSheet, Text } from 'react-native'
import Animated, { FadeInUp, FadeOutUp, type SharedValue, useAnimatedStyle, withTiming } from 'react-native-reanimated'

import { Touchable } from '../../../common/blocks/buttons/Touchable'
import { Icon } from '../../../common/blocks/pictures/Icon'
import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'

type Props = {
  isShown: boolean
  hasReachedNewest: boolean
  top: number
  scrollClamp: SharedValue<number>
  onPress: () => void
}

/** Floats below the header and leads to the newest listings, or back to the top once they have been seen. */
export function NewestButton({ isShown, hasReachedNewest, top, scrollClamp, onPress }: Props) {
  const { t } = useLocalizationContext()
  const position = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming(top, { duration: 300 }) }, { translateY: -scrollClamp.get() }],
  }))
  const color = hasReachedNewest ? AppColors.WHITE : AppColors.NAV_BAR_COLOR
  return (
    <Animated.View style={[styles.place, position]}>
      {isShown ? (
        <Animated.View entering={FadeInUp.duration(200)} exiting={FadeOutUp.duration(150)}>
          <Touchable onPress={onPress} style={[styles.button, hasReachedNewest && styles.backToTop]}>
            <Icon name="arrow-up" size={18} color={color} />
            <Text style={[styles.text, { color }]}>
              {t(hasReachedNewest ? 'commons.back_to_top' : 'my_saved_search.new_listing')}
            </Text>
          </Touchable>
        </Animated.View>
      ) : null}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', zIndex: 5, top: 0, alignSelf: 'center', pointerEvents: 'box-none' },
  button: {
    height: Spacings.TOUCH_TARGET,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.XS,
    paddingHorizontal: Spacings.L,
    borderRadius: Spacings.TOUCH_TARGET / 2,
    backgroundColor: '#FFF6D6',
    boxShadow: '0 2px 8px #0D1F3833',
  },
  backToTop: { backgroundColor: '#5B6470' },
  text: { ...TextStyles.body, fontWeight: '600' },
})
