/*
 * Lists the neighbourhood first and then the estate, phase, block or building that placesOf finds
 * for the listing's building. Each row pairs a pressable name, which opens the place, with a
 * follow button for that same place. The rows of buildings are keyed by their label, so placesOf
 * must not give one label twice.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Icon } from '../../common/blocks/pictures/Icon'
import { Section } from '../../common/sections/Section'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { FollowingBuilding } from '../FollowingBuilding'
import { FollowingNeighbourhood } from '../FollowingNeighbourhood'
import { followTypeOf, type SectionProps } from '../listingPage'
import { openBuilding, openNeighbourhood, openParentBuilding } from '../openPlace'
import { placesOf } from './placesOf'

/** The places the flat lies in, each with its follow button. */
export function BuildingHierarchy(section: SectionProps) {
  const { t } = useLocalizationContext()
  const { listing, neighbourhood } = section
  // One type, derived from the listing, serves all the rows, so that following any of these places
  // from here follows it for the same kind of listing.
  const follow_type = followTypeOf(listing)
  return (
    <Section title={t('singular_detail_pages.commons.building_hierarchy_title')}>
      <PlaceRow
        label={t('neighbourhoods.neighbourhood')}
        name={neighbourhood.name}
        onPress={() => openNeighbourhood(section)}
      >
        <FollowingNeighbourhood neighbourhood={neighbourhood} follow_type={follow_type} />
      </PlaceRow>
      {placesOf(section.building).map(({ label, building }) => (
        <PlaceRow
          key={label}
          label={t(label)}
          name={building.name}
          onPress={() =>
            label === 'commons.estate' || label === 'commons.phase'
              ? openParentBuilding(building, section)
              : openBuilding(section)
          }
        >
          <FollowingBuilding building={building} follow_type={follow_type} />
        </PlaceRow>
      ))}
    </Section>
  )
}

type PlaceRowProps = { label: string; name: string; onPress: () => void; children: ReactNode }

/**
 * The follow button comes in as a child beside the Touchable, not inside it, so pressing it
 * doesn't open the place as well. The aria-label joins both texts into one phrase, such as
 * "Neighbourhood: Central".
 */
const PlaceRow = ({ label, name, onPress, children }: PlaceRowProps) => (
  <View style={styles.row}>
    <Touchable aria-label={`${label}: ${name}`} onPress={onPress} style={styles.place}>
      <Text style={TextStyles.caption}>{label}</Text>
      <View style={styles.nameLine}>
        <Text style={styles.name}>{name}</Text>
        <Icon name="chevron-forward" size={16} color={AppColors.LABEL_GRAY} />
      </View>
    </Touchable>
    {children}
  </View>
)

/**
 * The name may shrink, so a long one wraps and leaves the arrow its room.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.M, minHeight: 56, paddingVertical: Spacings.XS },
  place: { flex: 1 },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS },
  name: { ...TextStyles.strong, flexShrink: 1 },
})
