/*
 * Lies across the lower end of the search area and offers to save the current search, with a
 * button to close it. It keeps no state: the caller decides when it shows, and both taps go back
 * through callbacks.
 */
import { StyleSheet, View } from 'react-native'

import { Button } from '../common/blocks/buttons/Button'
import { IconButton } from '../common/blocks/buttons/IconButton'
import { FittingText } from '../common/blocks/texts/FittingText'
import { HighlightTarget } from '../common/tutorial/HighlightTarget'
import { useLocalizationContext } from '../core/stores/LocalizationContext'
import { AppColors } from '../core/style/AppColors'
import { Spacings } from '../core/style/Spacings'
import { TextStyles } from '../core/style/TextStyles'

/**
 * Others reserve this room: the listing list below its last row, the search screen below the map
 * and the filter menus. The banner takes it as a minimum height, so longer text can make it taller
 * than what they reserve.
 */
export const SAVE_BANNER_HEIGHT = 58

type Props = { isSaving: boolean; onClose: () => void; onSave: () => void }

export function SaveSearchBanner({ isSaving, onClose, onSave }: Props) {
  const { t } = useLocalizationContext()
  return (
    <HighlightTarget id="save_search_1" style={styles.banner}>
      <IconButton
        icon="close"
        size={20}
        color={AppColors.LABEL_GRAY}
        label={t('functional_popups.search_saved.dismiss_popup')}
        onPress={onClose}
      />
      <View style={styles.room}>
        <FittingText numberOfLines={2} style={TextStyles.body}>
          {t('home_pages.get_search_updates')}
        </FittingText>
      </View>
      <Button isOneLine title={t('home_pages.save_search')} isBusy={isSaving} onPress={onSave} style={styles.button} />
    </HighlightTarget>
  )
}

/**
 * The button takes at most half of the width, and the text gets what is left.
 */
const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    minHeight: SAVE_BANNER_HEIGHT,
    paddingRight: Spacings.L,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: AppColors.WHITE,
    boxShadow: '0 -1px 6px #001D4824',
  },
  room: { flex: 1 },
  button: { maxWidth: '50%', minHeight: Spacings.TOUCH_TARGET, marginLeft: Spacings.S, paddingHorizontal: Spacings.M },
})
