/*
 * Draws the bar that switches a page's head between pictures and video and leads on to a panorama.
 * It holds no state: `mode` comes from the parent, a press reports the wanted mode through
 * `onChange`, and the mark moves once the parent passes the new mode back.
 */
import { StyleSheet, Text, View } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { Touchable } from '../blocks/buttons/Touchable'
import type { PageMedia } from './PageMedia'

export type MediaMode = 'photos' | 'video'

type Props = Pick<PageMedia, 'videoId' | 'panoramas'> & { mode: MediaMode; onChange: (mode: MediaMode) => void }

/** The pictures' tab with one for whatever else there is; nothing for pictures alone. */
export function MediaTabs({ videoId, panoramas, mode, onChange }: Props) {
  const { t } = useLocalizationContext()
  // Further panoramas in the list get no tab.
  const panorama = panoramas?.[0]
  // An empty `videoId` or an empty list counts as absent, so a bar that is drawn has at least two
  // tabs.
  if (!videoId && !panorama) return null
  const tab = (label: string, isActive: boolean, onPress: () => void) => (
    <Touchable role="tab" aria-selected={isActive} onPress={onPress} style={styles.tab}>
      <Text style={[styles.label, isActive && styles.activeLabel]}>{label}</Text>
      {isActive ? <View style={styles.mark} /> : null}
    </Touchable>
  )
  // The panorama's tab opens another screen and leaves `mode` alone, so it is passed `false` and
  // never carries the mark.
  return (
    <View role="tablist" style={styles.bar}>
      {tab(t('commons.photos'), mode === 'photos', () => onChange('photos'))}
      {videoId ? tab(t('commons.video'), mode === 'video', () => onChange('video')) : null}
      {panorama
        ? tab('VR 360', false, () => NavigationHelpers.navigate('WebPageViewer', { external_url: panorama }))
        : null}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { height: Spacings.TOUCH_TARGET, flexDirection: 'row', backgroundColor: AppColors.WHITE },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { ...TextStyles.strong, color: AppColors.LABEL_GRAY },
  activeLabel: { color: AppColors.CALL_TO_ACTION },
  mark: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 2, backgroundColor: AppColors.CALL_TO_ACTION },
})
