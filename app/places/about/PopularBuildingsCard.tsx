/*
 * Draws one popular building as a card with its figures, its address as a link to the map, and
 * boxes counting what is for sale and for rent. A press on the card or on a box opens the
 * building's page at the matching tab. A press on the address first loads the building again to
 * learn its position, and only then opens the map.
 */
import { StyleSheet, Text } from 'react-native'

import type { ColumnRow } from '../../common/blocks/columns/figureColumns'
import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Icon } from '../../common/blocks/pictures/Icon'
import { BuildingCard } from '../../common/estates/BuildingCard'
import { ListingCountBox } from '../../common/estates/ListingCountBox'
import { openBuildingPage } from '../../common/opening/openBuildingPage'
import { BuildingTextHelpers } from '../../common/format/BuildingTextHelpers'
import { openPage } from '../../common/opening/openPage'
import { MapLinks } from '../../common/map/MapLinks'
import { positionOf } from '../../common/map/mapRegion'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { BuildingModel } from '../../core/models/BuildingModel'
import type { Building, City, Neighbourhood } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

/**
 * What openMap needs to write the full address. The card's props add only the figures, so the rest
 * of the props after taking those out is a complete Place.
 */
type Place = { building: Building; neighbourhood: Neighbourhood; city: City }
type Props = Place & { figures: ColumnRow }

/**
 * The work is given to openPage as an async function that ends in either a function that opens the
 * map or undefined when there is nothing to open. The promise isn't awaited, hence the void.
 */
const openMap = ({ building, neighbourhood, city }: Place) =>
  void openPage(async () => {
    // The position is read from the record found by id, not from the building that the list handed
    // in.
    const position = positionOf(await BuildingModel.find(building.id))
    // Where no full address can be put together, the building's name labels the spot on the map.
    const address = BuildingTextHelpers.building_address_for_building(building, neighbourhood, city) ?? building.name
    return position ? () => MapLinks.open_map_view(address, position.latitude, position.longitude) : undefined
  })

/** An estate that many ask for: how large and old it is, and what is on offer. */
export function PopularBuildingsCard({ figures, ...place }: Props) {
  const { building, city } = place
  const { t } = useLocalizationContext()
  // Takes the tab and returns the press handler, so open('sale') in the markup opens nothing by
  // itself until the box is pressed.
  const open = (tab: 'about' | 'sale' | 'rental') => () => openBuildingPage(building.id, tab, city)
  return (
    <BuildingCard
      name={building.name}
      onPress={open('about')}
      figures={figures}
      subtitle={
        building.address ? (
          <Touchable role="link" hitSlop={Spacings.S} onPress={() => openMap(place)} style={styles.address}>
            <Icon name="location-outline" size={14} color={AppColors.LABEL_GRAY} />
            <Text numberOfLines={2} style={styles.street}>
              {building.address}
            </Text>
          </Touchable>
        ) : null
      }
      side={
        <>
          <ListingCountBox
            title={t('neighbourhoods.popular_building_estates.sale_listings')}
            count={building.sale_listings_count}
            onPress={open('sale')}
          />
          <ListingCountBox
            title={t('neighbourhoods.popular_building_estates.rental_listings')}
            count={building.rental_listings_count}
            onPress={open('rental')}
          />
        </>
      }
    />
  )
}

const styles = StyleSheet.create({
  address: { alignSelf: 'flex-start', maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: Spacings.XS },
  street: { ...TextStyles.caption, flexShrink: 1, textDecorationLine: 'underline' },
})
