import { CityContext } from '../core/stores/CityContext'
import { keyValueStore } from '../platform/keyValueStore'

/** Shows the map or the list; the residential sections remember which. */
export function turnTo(isMap: boolean): void {
  const { currentSearchSection, setShowMapView, setShowMapViewAlternative } = CityContext.getState()
  if (currentSearchSection === 'rr' || currentSearchSection === 'rs') {
    setShowMapView(isMap)
    keyValueStore.set('is_map_view_preferred', isMap)
  } else {
    setShowMapViewAlternative(isMap)
  }
}
