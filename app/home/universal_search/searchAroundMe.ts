import { LocationPermissions } from '../../common/map/LocationPermissions'
import { CityContext } from '../../core/stores/CityContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'

/** Turns the search to the map and the map to the user's own position, before either is seen. */
export const searchAroundMe = () =>
  LocationPermissions.executeWithLocationPermissions(() => {
    const { currentSearchSection, setShowMapView, setShowMapViewAlternative, setGeoLocate } = CityContext.getState()
    const isResidential = currentSearchSection === 'rr' || currentSearchSection === 'rs'
    const turnToMap = isResidential ? setShowMapView : setShowMapViewAlternative
    turnToMap(true)
    setGeoLocate(true)
    NavigationHelpers.navigate('Search')
  })
