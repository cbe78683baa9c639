/*
 * Hosts the map page in a web view and carries messages both ways. What the page sends goes
 * through readMapReport into receive, which keeps the position, passes picked listings to the
 * parent, offers street view or reports an error. What the app sends goes through
 * page.fireToWebView, which the location marker, the overlay hook and the settings sheet share.
 * Two corner buttons open that sheet and switch the user's location on or off.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { LocationPermissions } from '../../common/map/LocationPermissions'
import { MapLinks } from '../../common/map/MapLinks'
import { MAP_GROUND, mapPage } from '../../common/map/mapPage'
import { readMapReport } from '../../common/map/readMapReport'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { Id } from '../../core/records'
import { showAlert } from '../../platform/alerts'
import { reportError } from '../../platform/crashReporter'
import { WebView, type WebViewHandle } from '../../platform/webView'
import { CornerButton } from './CornerButton'
import { MapOverlay } from './MapOverlay'
import { useGeoMarker } from './useGeoMarker'
import { useMapOverlay } from './useMapOverlay'
import { useMapPage } from './useMapPage'

type Props = {
  /** Told the listings that the user picked. */
  setSelectedListingIds: (ids: Id[]) => void
  filterBarOffset?: number
}

/** The search's results on the map, which is a page of our own. */
export function MapView({ setSelectedListingIds, filterBarOffset = 44 }: Props) {
  const { t } = useLocalizationContext()
  // Only the presence of a city matters here: without one the sheet is not mounted, though the
  // corner buttons remain.
  const hasCity = useCityContext((state) => state.currentCity !== null)
  const geoLocate = useCityContext((state) => state.geoLocate)
  const setGeoLocate = useCityContext((state) => state.setGeoLocate)
  const [showMapOverlay, setShowMapOverlay] = useState(false)

  const webView = useRef<WebViewHandle>(null)
  // Has to come before the next two hooks, which take its starts and fireToWebView. The ref is
  // still null on the first render and is filled once the web view mounts.
  const page = useMapPage(webView)
  useGeoMarker(page.starts, page.fireToWebView)
  const choice = useMapOverlay(page.starts, page.fireToWebView)

  // Text that readMapReport does not accept gives null, matches no case and is dropped.
  const receive = (text: string) => {
    const report = readMapReport(text)
    switch (report?.eventType) {
      case 'mapInitialized':
        return page.onInitialized()
      case 'showListOfListings':
        // Comes before the look at the ids, as a plain move must be kept too. An empty list then
        // leaves the parent's selection as it was.
        page.keepPosition(report.mapState)
        // Without listings it only tells of a move.
        if (report.listingIds.length) setSelectedListingIds(report.listingIds)
        return
      case 'showStreetView': {
        // Kept before the question is asked, so the position holds whatever the user answers.
        page.keepPosition(report.mapState)
        const { latitude, longitude } = report.mapState.coordinates
        const open = () => MapLinks.open_street_view(latitude, longitude)
        // The first button has no handler and merely dismisses the alert; only the second opens
        // street view.
        const buttons = [
          { text: t('commons.not_now'), style: 'cancel' as const },
          { text: t('commons.yes'), onPress: open },
        ]
        return showAlert(null, t('maps.open_street_view'), buttons, { cancelable: true })
      }
      case 'logWebViewError':
        // The message goes into the error's text, and a copy of the whole report goes along as
        // details.
        return reportError(new Error(`Map page: ${report.message}`), { ...report })
    }
  }

  // Switching off is immediate. Switching on happens in the callback of the permission request, so
  // the press itself does not yet make the button active.
  const toggleLocation = () => {
    if (geoLocate) setGeoLocate(false)
    else void LocationPermissions.executeWithLocationPermissions(() => setGeoLocate(true))
  }

  // The layers button looks active while the sheet is open and also afterwards, as long as some
  // overlay category is active.
  return (
    <View style={[styles.view, { top: filterBarOffset }]}>
      <WebView
        ref={webView}
        source={mapPage}
        title={t('singular_detail_pages.maps.map')}
        onLoad={page.onLoad}
        onMessage={receive}
        style={styles.page}
      />
      <View style={styles.corner}>
        <CornerButton
          icon="layers"
          isActive={showMapOverlay || choice.activeCode !== null}
          label={t('map_overlay.map_overlay')}
          onPress={() => setShowMapOverlay(true)}
        />
        <CornerButton
          icon="locate"
          isActive={geoLocate}
          label={t('universal_search.use_current_location')}
          onPress={toggleLocation}
        />
      </View>
      {hasCity ? (
        <MapOverlay
          choice={choice}
          fireToWebView={page.fireToWebView}
          showMapOverlay={showMapOverlay}
          setShowMapOverlay={setShowMapOverlay}
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  view: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: MAP_GROUND },
  // Some phones draw nothing of a web view that is fully opaque and moved.
  page: { opacity: 0.99 },
  corner: { position: 'absolute', top: 10, right: 10, gap: 10 },
})
