/*
 * Shows either a list of location kinds or the menu of one kind, inside a single AnimatedMenu. The
 * parent owns currentFilter: pressing a row only calls setCurrentFilter, and the new value comes
 * back as a prop. A local copy, shownFilter, decides what is drawn, so the content can outlast a
 * change of the prop while the menu closes. KindMenu then maps the kind to its component and hands
 * over the remaining filter props.
 */
import { useState } from 'react'
import { ScrollView, View } from 'react-native'

import { withCount } from '../../common/format/withCount'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { ListingSearchFilter } from '../../core/records'
import type { FilterMenuProps } from '../FilterMenuProps'
import { AnimatedMenu } from '../menu/AnimatedMenu'
import { ChosenPlaceRow } from './ChosenPlaceRow'
import { useLocationCounts } from './locationCounts'
import { LocationKindRow, useLocationKindRowHeight } from './LocationKindRow'
import { chosenPlace, withoutPlace } from './locationRecord'
import { isLocationSubcategory, LOCATION_SUBCATEGORIES, type LocationSubcategory } from './LocationSubcategories'
import { NeighbourhoodFilter } from './NeighbourhoodFilter'
import { PublicTransportRoutesFilter } from './PublicTransportRoutesFilter'
import { SchoolCatchmentAreasFilter } from './SchoolCatchmentAreasFilter'

type Props = FilterMenuProps<ListingSearchFilter> & {
  /** "location" for the list of kinds, a kind's code for its menu. */
  currentFilter: string | null
  setCurrentFilter: (code: LocationSubcategory) => void
  customFilterHeight?: number
}

const ALL_KINDS = Object.values(LOCATION_SUBCATEGORIES)

/** Offers the kinds of location, and puts the chosen one's menu in their place. */
export function LocationFilter({
  currentFilter,
  setCurrentFilter,
  scrollClamp,
  customFilterTopOffset,
  customFilterHeight = 500,
  ...menu
}: Props) {
  const { t } = useLocalizationContext()
  const counts = useLocationCounts(menu.selectedFilter)
  const place = chosenPlace(menu.selectedFilter)
  const rowHeight = useLocationKindRowHeight()

  // Stays as it is while the menu slides away.
  const [shownFilter, setShownFilter] = useState(currentFilter)
  // Setting state during render makes React render again at once, before the old content is
  // painted. The comparison ends the loop after one pass, and the opened check keeps a closing
  // menu on its last content until onCloseCallback clears it.
  if (menu.opened && shownFilter !== currentFilter) setShownFilter(currentFilter)

  // Commercial listings lose both school kinds, so four rows become two.
  const kinds = menu.selectedFilter.is_commercial_listing
    ? ALL_KINDS.filter((kind) => !kind.includes('school'))
    : ALL_KINDS
  // A value such as "location" is no kind and gives null, which shows the list. So does a school
  // kind that is still current when the search turns commercial.
  const openKind = isLocationSubcategory(shownFilter) && kinds.includes(shownFilter) ? shownFilter : null

  // The list is as tall as its rows, up to customFilterHeight: four kinds and a chosen place at
  // row height 50 give 250, while at row height 120 the 600 is cut to 500 and the list scrolls.
  return (
    <AnimatedMenu
      opened={menu.opened}
      scrollClamp={scrollClamp}
      customFilterTopOffset={customFilterTopOffset}
      customFilterHeight={Math.min(rowHeight * (kinds.length + (place ? 1 : 0)), customFilterHeight)}
      customFilterHeightExpanded={customFilterHeight}
      expanded={openKind !== null}
      onCloseCallback={() => setShownFilter(null)}
    >
      {openKind ? (
        // At its full height from the start, so that the growing menu only uncovers it.
        <View style={{ height: customFilterHeight }}>
          <KindMenu key={openKind} kind={openKind} {...menu} />
        </View>
      ) : (
        <ScrollView>
          {place ? <ChosenPlaceRow place={place} onRemove={() => menu.setSelectedFilter(withoutPlace)} /> : null}
          {kinds.map((kind) => (
            <LocationKindRow
              key={kind}
              label={withCount(t(`commons.${kind}`), counts[kind])}
              onPress={() => setCurrentFilter(kind)}
            />
          ))}
        </ScrollView>
      )}
    </AnimatedMenu>
  )
}

function KindMenu({ kind, ...menu }: FilterMenuProps<ListingSearchFilter> & { kind: LocationSubcategory }) {
  // Both lists are read before the switch because hooks must run in the same order on each render,
  // whatever the kind.
  const primaryAreas = useCityContext((city) => city.currentCityPrimarySchoolCatchmentAreas)
  const secondaryAreas = useCityContext((city) => city.currentCitySecondarySchoolCatchmentAreas)
  switch (kind) {
    case 'neighbourhoods':
      return <NeighbourhoodFilter {...menu} isPartOfLocationFilter />
    case 'public_transport_route':
      return <PublicTransportRoutesFilter {...menu} />
    case 'city_primary_school_catchment_area':
      return <SchoolCatchmentAreasFilter {...menu} applicableCitySchoolCatchmentAreas={primaryAreas} />
    case 'city_secondary_school_catchment_area':
      return <SchoolCatchmentAreasFilter {...menu} applicableCitySchoolCatchmentAreas={secondaryAreas} />
  }
}
