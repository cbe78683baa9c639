/*
 * Shows a static map picture across the screen with a pin drawn over it, and map buttons below.
 * The picture is requested without markers, as the pin is a view of its own; a press hands the
 * same coordinates to the map window.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'

import type { Coordinates } from '../../../map_web_view/src/messages'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { Touchable } from '../blocks/buttons/Touchable'
import { Icon } from '../blocks/pictures/Icon'
import { Picture } from '../blocks/pictures/Picture'
import { MapLinks } from '../map/MapLinks'
import { MapButtons } from '../sections/MapButtons'
import { Section } from '../sections/Section'

/**
 * With the pin's 32 the pin starts at 100 / 2 - 32 = 18, so its lower edge lies at 50, the
 * picture's middle.
 */
const HEIGHT = 100
const PIN_SIZE = 32

/** A picture of the place, which opens the map. */
export function ProjectMap({ place }: { place: Coordinates }) {
  const { t } = useLocalizationContext()
  const { width } = useWindowDimensions()
  // Serves both the requested picture and its style, so the two agree: a window 390 wide gives 370
  // by 100. Turning the device changes the width and so the address of the picture.
  const size = { width: width - 2 * MARGIN, height: HEIGHT }
  return (
    <Section title={t('singular_detail_pages.maps.map')} hasMargins={false}>
      <Touchable
        aria-label={t('singular_detail_pages.maps.map')}
        onPress={() => NavigationHelpers.push('MapWindow', place)}
        style={styles.map}
      >
        <Picture
          uri={MapLinks.generate_static_map_url({ ...place, ...size, zoom: 14, no_markers: true })}
          style={[size, styles.picture]}
        />
        <View style={styles.pin}>
          <Icon name="location" size={PIN_SIZE} color={AppColors.BUTTON_RED} />
        </View>
      </Touchable>
      <MapButtons place={place} style={styles.buttons} />
    </Section>
  )
}

/**
 * Read by the component above only while it renders, when the module has long been evaluated.
 */
const MARGIN = 10

const styles = StyleSheet.create({
  map: { marginHorizontal: MARGIN },
  picture: { borderRadius: Spacings.CORNER },
  // Its tip stands on the place.
  pin: { position: 'absolute', left: 0, right: 0, top: HEIGHT / 2 - PIN_SIZE, alignItems: 'center' },
  buttons: { marginTop: Spacings.S, marginHorizontal: MARGIN },
})
