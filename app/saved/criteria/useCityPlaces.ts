/*
 * Picks four lists of places of the current city from the store, compared shallowly because the
 * selector builds a new object at each run.
 */
import { useShallow } from 'zustand/react/shallow'

import { useCityContext } from '../../core/stores/CityContext'
import type { CityPlaces } from './searchLocation'

export const useCityPlaces = (): CityPlaces =>
  useCityContext(
    useShallow((city) => ({
      neighbourhoods: city.currentCityNeighbourhoods,
      routes: city.currentCityPublicTransportRoutes,
      primaryAreas: city.currentCityPrimarySchoolCatchmentAreas,
      secondaryAreas: city.currentCitySecondarySchoolCatchmentAreas,
    })),
  )
