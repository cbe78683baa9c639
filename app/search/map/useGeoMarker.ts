/*
 * Watches the position in one effect and sends it to the map page in another. They share only the
 * position state, and the second also runs at each new start of the page.
 */
import { throttle } from 'es-toolkit'
import { useEffect, useEffectEvent, useState } from 'react'

import { useCityContext } from '../../core/stores/CityContext'
import { type Coordinates, watchPosition } from '../../platform/position'
import type { FireToWebView } from './useMapPage'

const PAUSE_MS = 5000

/** Marks where the user is, while the location switch is on. */
export function useGeoMarker(starts: number, fireToWebView: FireToWebView): void {
  const isOn = useCityContext((state) => state.geoLocate)
  // Undefined before the first position, when nothing is sent; null once watching has ended, which
  // removes the marker.
  const [position, setPosition] = useState<Coordinates | null>()

  useEffect(() => {
    if (!isOn) return
    let stop: (() => void) | undefined
    const show = throttle((coordinates: Coordinates) => setPosition(coordinates), PAUSE_MS)
    const end = () => {
      stop?.()
      // A throttled call still waiting would otherwise set a position after the null below and
      // bring the marker back.
      show.cancel()
      setPosition(null)
    }
    stop = watchPosition((coordinates) => {
      if (coordinates.latitude && coordinates.longitude) show(coordinates)
    }, end)
    return end
  }, [isOn])

  const draw = useEffectEvent(() => {
    if (position) fireToWebView({ eventType: 'setGeoMarker', coordinates: position })
    else if (position === null) fireToWebView({ eventType: 'removeGeoMarker' })
  })
  useEffect(() => {
    if (starts) draw()
  }, [starts, position])
}
