import { useEffect, useRef, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Icon } from '../../common/blocks/pictures/Icon'
import { tellFailure } from '../../common/feedback/tellFailure'
import { useIsThere } from '../../common/loading/useIsThere'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { playSound } from '../../platform/sounds'
import { readAttachment } from '../messages/readAttachment'

/** A voice message, played where it stands. */
export function ChatAudioMessage({ audioUrl }: { audioUrl: string }) {
  const { t } = useLocalizationContext()
  const [state, setState] = useState<'silent' | 'loading' | 'playing'>('silent')
  const stop = useRef<() => void>(undefined)
  const isThere = useIsThere()
  useEffect(() => () => stop.current?.(), [])

  const play = async () => {
    setState('loading')
    const sound = await readAttachment(audioUrl).catch(() => null)
    if (!isThere.current) return
    if (sound) stop.current = playSound(sound, () => setState('silent'))
    else tellFailure()
    setState(sound ? 'playing' : 'silent')
  }
  return (
    <View style={styles.box}>
      <Touchable
        aria-label={t('chat.voice_message')}
        aria-busy={state === 'loading'}
        disabled={state === 'loading'}
        hitSlop={6}
        onPress={() => (state === 'playing' ? stop.current?.() : void play())}
        style={styles.button}
      >
        {state === 'loading' ? (
          <ActivityIndicator color={AppColors.NAV_BAR_COLOR} />
        ) : (
          <Icon name={state === 'playing' ? 'stop' : 'play'} size={25} color={AppColors.NAV_BAR_COLOR} />
        )}
      </Touchable>
    </View>
  )
}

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
