import { useEffect, useRef, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import type { Circle, Coordinates, Region, ShowRegionMessage } from '../../../map_web_view/src/messages'
import { AppConfig } from '../../core/config/AppConfig'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { reportError } from '../../platform/crashReporter'
import { WebView, type WebViewHandle } from '../../platform/webView'
import { MAP_GROUND, mapPage } from './mapPage'
import { readMapReport } from './readMapReport'

type Props = {
  /** What the map shows; from then on the user's own moves stand, until another region is given. */
  region: Region
  pins?: readonly Coordinates[]
  /** Closed outlines; one of a single point is left out. */
  outlines?: readonly (readonly Coordinates[])[]
  circle?: Circle
  /** Room between the region and the map's edges. */
  padding?: number
  /** A picture of the place only: touches go to what lies around the map, such as a page that scrolls or a button. */
  isFixed?: boolean
  onPressPin?: (pin: Coordinates) => void
  onLongPress?: (spot: Coordinates) => void
  /** What a screen reader calls the pins. */
  pinLabel?: string
  style?: StyleProp<ViewStyle>
}

/** A map of one place. It fills the size that `style` gives it. */
export function SmallMap({
  region,
  pins = [],
  outlines = [],
  circle,
  padding = 0,
  isFixed = false,
  onPressPin,
  onLongPress,
  pinLabel = '',
  style,
}: Props) {
  const { t } = useLocalizationContext()
  const webView = useRef<WebViewHandle>(null)
  const [loads, setLoads] = useState(0)
  const [isShown, setIsShown] = useState(false)

  const message: ShowRegionMessage = {
    eventType: 'showRegion',
    tileUrl: AppConfig.MAP_TILES_URL,
    region,
    pins,
    outlines,
    circle,
    padding,
    isFixed,
    pinLabel,
  }
  const text = JSON.stringify(message)
  useEffect(() => {
    if (loads) webView.current?.postJson(JSON.parse(text))
  }, [loads, text])

  const receive = (reported: string) => {
    const report = readMapReport(reported)
    switch (report?.eventType) {
      case 'mapInitialized':
        return setIsShown(true)
      case 'pinPressed': {
        const pin = pins[report.index]
        return pin && onPressPin?.(pin)
      }
      case 'spotHeld':
        return onLongPress?.(report.coordinates)
      case 'logWebViewError':
        return reportError(new Error(`Map page: ${report.message}`), { ...report })
    }
  }

  return (
    <View style={[styles.map, style, isFixed && styles.fixed]} aria-hidden={isFixed}>
      <WebView
        ref={webView}
        source={mapPage}
        title={t('singular_detail_pages.maps.map')}
        onLoad={() => setLoads((count) => count + 1)}
        onMessage={receive}
        keepsDrags={!isFixed}
        style={styles.page}
      />
      {isShown ? null : <View style={styles.cover} />}
    </View>
  )
}

const styles = StyleSheet.create({
  map: { overflow: 'hidden', backgroundColor: MAP_GROUND },
  fixed: { pointerEvents: 'none' },
  // Some phones draw nothing of a web view that is fully opaque and moved.
  page: { opacity: 0.99 },
  cover: { position: 'absolute', inset: 0, backgroundColor: MAP_GROUND },
})
