/*
 * Shows a building's place as a still map in a section, with the map buttons laid over its lower
 * end. The building is turned into one position, which then serves the region, the pin, the full
 * map and the buttons.
 */
import { StyleSheet } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { Building } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { Touchable } from '../blocks/buttons/Touchable'
import { positionOf, regionAround } from '../map/mapRegion'
import { SmallMap } from '../map/SmallMap'
import { MapButtons } from './MapButtons'
import { Section } from './Section'

const HEIGHT = 400

/** Where the building stands. The map itself leaves all touches to the page; a tap opens it in full. */
export function MapSection({ building }: { building: Omit<Building, 'name'> }) {
  const { t } = useLocalizationContext()
  const place = positionOf(building)
  // Without a position the whole section goes, title and buttons included. The hook stands above
  // this return because React needs the same hooks in each render.
  if (!place) return null
  return (
    <Section title={t('singular_detail_pages.maps.map')} hasMargins={false}>
      <Touchable
        aria-label={t('singular_detail_pages.maps.map')}
        onPress={() => NavigationHelpers.push('MapWindow', place)}
      >
        <SmallMap isFixed region={regionAround(place)} pins={[place]} style={styles.map} />
      </Touchable>
      <MapButtons place={place} style={styles.bar} />
    </Section>
  )
}

/**
 * The map's negative margin leaves the box around it XL shorter than the picture, so the bar's
 * bottom of L - XL puts it L above the picture's lower edge. The two values have to change
 * together.
 */
const styles = StyleSheet.create({
  // Down to the section's edge.
  map: { width: '100%', height: HEIGHT, marginBottom: -Spacings.XL },
  bar: {
    position: 'absolute',
    left: Spacings.L,
    right: Spacings.L,
    bottom: Spacings.L - Spacings.XL,
    borderRadius: Spacings.CORNER,
    backgroundColor: AppColors.WHITE,
    boxShadow: '0 2px 8px #00000033',
  },
})
