/*
 * Turns the filter's location into what SmallMap draws. A place goes before neighbourhoods, and
 * without a region to show there is no map.
 */
import type { StyleProp, ViewStyle } from 'react-native'

import { boundaryPoints, regionOf } from '../../../common/map/mapRegion'
import { SmallMap } from '../../../common/map/SmallMap'
import { useCityContext } from '../../../core/stores/CityContext'
import type { ListingSearchFilter } from '../../../core/records'
import { Spacings } from '../../../core/style/Spacings'

/**
 * In degrees: 0.05 of latitude is about 5.5 km, whatever radius is chosen.
 */
const PLACE_SPAN = { latitudeDelta: 0.05, longitudeDelta: 0.05 }

type Props = { filter: ListingSearchFilter; style: StyleProp<ViewStyle> }

/** The place with the circle around it, or the outlines of the neighbourhoods. */
export function LocationMap({ filter, style }: Props) {
  const neighbourhoods = useCityContext((state) => state.currentCityNeighbourhoods)
  const { latitude, longitude, radius_in_meter } = filter.location_range
  // Both coordinates must be there. LocationStep stores them as text, hence the Number calls.
  if (latitude !== null && longitude !== null) {
    const place = { latitude: Number(latitude), longitude: Number(longitude) }
    const circle = { ...place, radius: radius_in_meter ?? 0 }
    return <SmallMap region={{ ...place, ...PLACE_SPAN }} pins={[place]} circle={circle} style={style} />
  }
  // Outlines come from the city's list alone; a chosen id that is not in it is not drawn.
  const outlines = neighbourhoods
    .filter(({ id }) => filter.neighbourhood_ids.includes(id))
    .map(({ coordinates }) => boundaryPoints(coordinates))
  const region = regionOf(outlines.flat())
  return region ? <SmallMap region={region} outlines={outlines} padding={Spacings.L} style={style} /> : null
}
