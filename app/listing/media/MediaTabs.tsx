/*
 * Draws the bar that switches between photos, video and panorama. It keeps no state: the parent
 * passes the current mode in and gets the wanted one back through onChange. The panorama is not a
 * mode, so its tab is never marked active and opens a web page on another screen instead.
 */
import { StyleSheet, Text, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { Listing } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

export type MediaMode = 'photos' | 'video'

type Props = { listing: Listing; mode: MediaMode; onChange: (mode: MediaMode) => void }

/**
 * True once there is something beside the pictures: a video id or at least one panorama address.
 * Boolean turns the undefined of a missing list and the 0 of an empty one into false, so callers
 * get a real boolean and can leave out a bar that would hold the photos tab alone.
 */
export const hasMediaTabs = ({ video_id, standalone_panorama_urls }: Listing) =>
  Boolean(video_id || standalone_panorama_urls?.length)

export function MediaTabs({ listing, mode, onChange }: Props) {
  const { t } = useLocalizationContext()
  // The first panorama is the one offered; a missing or empty list gives undefined, which leaves
  // the tab out.
  const panorama = listing.standalone_panorama_urls?.[0]
  const tab = (label: string, isActive: boolean, onPress: () => void) => (
    <Touchable role="tab" aria-selected={isActive} onPress={onPress} style={styles.tab}>
      <Text style={[styles.label, isActive && styles.activeLabel]}>{label}</Text>
      {isActive ? <View style={styles.mark} /> : null}
    </Touchable>
  )
  return (
    <View role="tablist" style={styles.bar}>
      {tab(t('commons.photos'), mode === 'photos', () => onChange('photos'))}
      {listing.video_id ? tab(t('commons.video'), mode === 'video', () => onChange('video')) : null}
      {panorama
        ? tab('VR 360', false, () => NavigationHelpers.navigate('WebPageViewer', { external_url: panorama }))
        : null}
    </View>
  )
}

/**
 * The tabs share the width equally through flex, whether there are two or three. The mark is
 * positioned absolutely, so a label does not move when its tab becomes active.
 */
const styles = StyleSheet.create({
  bar: { height: Spacings.TOUCH_TARGET, flexDirection: 'row', backgroundColor: AppColors.WHITE },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { ...TextStyles.strong, color: AppColors.LABEL_GRAY },
  activeLabel: { color: AppColors.CALL_TO_ACTION },
  mark: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 2, backgroundColor: AppColors.CALL_TO_ACTION },
})
