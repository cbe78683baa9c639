/*
 * Shows a voice message as a single play button. Nothing is played here: a press opens the audio's
 * address in the app's web page viewer, so no state of playing or loading is kept.
 */
import { StyleSheet, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Icon } from '../../common/blocks/pictures/Icon'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { AppColors } from '../../core/style/AppColors'

/** A voice message, which the web page viewer plays. */
export function ChatAudioMessage({ audioUrl }: { audioUrl: string }) {
  const { t } = useLocalizationContext()
  return (
    <View style={styles.box}>
      <Touchable
        aria-label={t('chat.voice_message')}
        hitSlop={6}
        onPress={() => NavigationHelpers.navigate('WebPageViewer', { external_url: audioUrl })}
        style={styles.button}
      >
        <Icon name="play" size={25} color={AppColors.NAV_BAR_COLOR} />
      </Touchable>
    </View>
  )
}

/**
 * The padding of 10 on each side leaves 40 of the box's 60 for the button. With its hitSlop of 6
 * the button answers to touches over 52, still within the box.
 */
const styles = StyleSheet.create({
  box: { width: 60, height: 60, padding: 10 },
  button: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
})
