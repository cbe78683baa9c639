/*
 * Covers the results with a dimmed layer that fades in and out, and places a small box on it with
 * a close button, a text and a button to apply the last search. It holds no state of its own: the
 * caller decides whether it is mounted and learns of the user's choice through two callbacks.
 */
import { StyleSheet, Text, View } from 'react-native'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { device } from '../../platform/device'
import { IconButton } from '../blocks/buttons/IconButton'
import { Pressable } from '../blocks/buttons/Pressable'
import { Touchable } from '../blocks/buttons/Touchable'
import { FittingText } from '../blocks/texts/FittingText'

type Props = {
  /**
   * Called by the close button and by a press on the dimmed area around the box.
   */
  onDismiss: () => void
  /**
   * Called by the action button alone; the overlay does not close itself, so the caller must take
   * it away.
   */
  onApply: () => void
  /** How far below the top of the covered area it begins. */
  filterBarOffset?: number
}

/** Offers to go on with the last search, over the results of the present one. */
export function ResumeLastSearchOverlay({ onDismiss, onApply, filterBarOffset = 0 }: Props) {
  const { t } = useLocalizationContext()
  // The pressable that fills the layer comes first, so the box is drawn over it and a press on the
  // box's text does not dismiss. It is hidden from screen readers and the tab order, where the
  // close button does the same job.
  return (
    <Animated.View
      entering={FadeIn.duration(200)}
      exiting={FadeOut.duration(150)}
      style={[styles.layer, { top: filterBarOffset }]}
    >
      <Pressable aria-hidden tabIndex={-1} onPress={onDismiss} style={StyleSheet.absoluteFill} />
      <View style={styles.pointer} />
      <View style={styles.box}>
        <IconButton
          icon="close"
          size={20}
          color={AppColors.LABEL_GRAY}
          label={t('functional_popups.search_saved.dismiss_popup')}
          onPress={onDismiss}
        />
        <Text style={styles.text}>{t('home_pages.resume_last_search.main_text')}</Text>
        <Touchable onPress={onApply} hitSlop={Spacings.S} style={styles.button}>
          <FittingText style={styles.label}>{t('home_pages.resume_last_search.action_button')}</FittingText>
        </Touchable>
      </View>
    </Animated.View>
  )
}

/**
 * The pointer is a box without size whose borders form a triangle, 16 wide and 12 high, pointing
 * up: the side borders are transparent and the bottom one is white like the box. The layer centres
 * its children, so on a tablet the box is 288 wide in the middle, while elsewhere it stretches to
 * the margins.
 */
const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    backgroundColor: AppColors.BLACK_OPACITY_20,
  },
  pointer: {
    width: 0,
    height: 0,
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderBottomWidth: 12,
    borderLeftColor: AppColors.TRANSPARENT,
    borderRightColor: AppColors.TRANSPARENT,
    borderBottomColor: AppColors.WHITE,
  },
  box: {
    minHeight: 64,
    ...(device.isTablet ? { width: 288 } : { alignSelf: 'stretch', marginHorizontal: Spacings.L }),
    paddingRight: Spacings.M,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: Spacings.CORNER_SMALL,
    backgroundColor: AppColors.WHITE,
  },
  text: { ...TextStyles.body, flex: 1 },
  button: {
    width: 120,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Spacings.CORNER_SMALL,
    backgroundColor: AppColors.CALL_TO_ACTION,
  },
  label: { ...TextStyles.strong, color: AppColors.WHITE },
})
