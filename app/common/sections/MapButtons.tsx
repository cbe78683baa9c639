/*
 * Offers two plain buttons for one pair of coordinates, directions and street view, and hands
 * either tap to MapLinks. They share a row in halves with a thin line between them, or stand one
 * above the other when text is stacked.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import type { Coordinates } from '../../../map_web_view/src/messages'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { useIsTextStacked } from '../../core/style/useTextRoom'
import { Button } from '../blocks/buttons/Button'
import { MapLinks } from '../map/MapLinks'

type Props = { place: Coordinates; style?: StyleProp<ViewStyle> }

/** The way there, and a look around. */
export function MapButtons({ place: { latitude, longitude }, style }: Props) {
  const { t } = useLocalizationContext()
  const isStacked = useIsTextStacked()
  // Stacked, the bar's row style is left out too, so the container falls back to React Native's
  // column. A button with flex: 1 would share out height there instead of width, which is why the
  // stacked style carries padding alone.
  const button = isStacked ? styles.whole : styles.button
  return (
    <View style={[!isStacked && styles.bar, style]}>
      <Button
        isOneLine
        kind="plain"
        icon="navigate-outline"
        title={t('singular_detail_pages.maps.direction')}
        onPress={() => MapLinks.open_directions(latitude, longitude)}
        style={button}
      />
      {isStacked ? null : <View style={styles.divider} />}
      <Button
        isOneLine
        kind="plain"
        icon="walk-outline"
        title={t('singular_detail_pages.maps.street_view')}
        onPress={() => MapLinks.open_street_view(latitude, longitude)}
        style={button}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center' },
  button: { flex: 1, paddingHorizontal: Spacings.S },
  whole: { paddingHorizontal: Spacings.S },
  divider: { width: StyleSheet.hairlineWidth, height: 24, backgroundColor: AppColors.GRAY_FOR_BORDER },
})
