/*
 * Takes the map web view from loading to searching: onLoad counts the loads, an effect answers
 * with invokeMapInitialize, and onInitialized counts the starts, after which filter changes are
 * sent. The caller has to connect onLoad, onInitialized and keepPosition to the page's events.
 * Both counters are numbers, not flags, so that a further load or start runs the effects again;
 * useGeoMarker and useMapOverlay take starts for the same reason.
 */
import { type RefObject, useEffect, useEffectEvent, useState } from 'react'

import type { AppMessage, StartMessage } from '../../../map_web_view/src/messages'
import { useRates } from '../../common/format/useRates'
import { AppConfig } from '../../core/config/AppConfig'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { translations } from '../../core/i18n'
import { device } from '../../platform/device'
import { keyValueStore } from '../../platform/keyValueStore'
import type { WebViewHandle } from '../../platform/webView'
import { mapFilterRecord } from './mapFilterRecord'
import { MapPositions } from './MapPositions'
import { mapPrices } from './mapPrices'

export type FireToWebView = (message: AppMessage) => void

export const LAST_LAYER = 'lastLayer'
/**
 * Anything other than satellite_view, including nothing stored, gives road_view.
 */
const storedLayer = () => (keyValueStore.getString(LAST_LAYER) === 'satellite_view' ? 'satellite_view' : 'road_view')

/** Starts the map page, anew whenever it was loaded or what it stands on has changed, and keeps its search in step. */
export function useMapPage(webView: RefObject<WebViewHandle | null>) {
  const { t, locale } = useLocalizationContext()
  const isShown = useCityContext((state) => state.showMapViewConsolidated)
  const section = useCityContext((state) => state.currentSearchSection)
  const city = useCityContext((state) => state.currentCity)
  const currency = useCityContext((state) => state.currentCurrencyCode)
  const prices = mapPrices(currency, city?.currency_code, useRates())
  const neighbourhoods = useCityContext((state) => state.currentCityNeighbourhoods)
  const territories = useCityContext((state) => state.currentCityTerritories)
  const globalFilter = useCityContext((state) => state.globalFilter)
  const servicedFilter = useCityContext((state) => state.servicedApartmentFilter)
  const filter = mapFilterRecord(section, city?.id, globalFilter, servicedFilter)

  // Created once by the state initialiser, so the same object serves through all renders and
  // restarts.
  const [positions] = useState(() => new MapPositions())
  const [loads, setLoads] = useState(0)
  const [starts, setStarts] = useState(0)
  // Once started it goes on behind the list.
  const [isWanted, setIsWanted] = useState(isShown)
  // Setting state during render is fine here, as the condition turns false at once. It never goes
  // back to false, and until the map is first shown no start is sent.
  if (isShown && !isWanted) setIsWanted(true)

  // Without a mounted web view the message is dropped, not queued.
  const fireToWebView: FireToWebView = (message) => webView.current?.postJson(message)

  // As an effect event it reads the latest filter and the stored layer without making a change of
  // them a reason to start again.
  const start = useEffectEvent(() => {
    if (!city) return
    const { lastZoom, coordinates } = positions.startingAt(city, section)
    fireToWebView({
      eventType: 'invokeMapInitialize',
      filters: filter,
      mapSessionData: {
        lastZoom,
        lastLayer: storedLayer(),
        lastLatitude: coordinates.latitude,
        lastLongitude: coordinates.longitude,
      },
      DOMIVERA_API_URL: AppConfig.DOMIVERA_API_URL,
      tileUrl: AppConfig.MAP_TILES_URL,
      platformConstants: { IS_TABLET: device.isTablet },
      translations: {
        ...(translations[locale].maps as Record<string, string>),
        try_again: t('commons.errors.try_again'),
        retry: t('commons.errors.retry'),
      },
      locale,
      prices,
      deviceLocationCountryCode: AppConfig.vars.deviceLocationCountryCode,
      currentCity: city,
      cityNeighbourhoods: neighbourhoods as StartMessage['cityNeighbourhoods'],
      cityTerritories: territories,
      showRegionsLayer: territories.some((territory) => territory.parent_city_region_id),
    })
  })
  // prices is a new object on each render, so its two fields are listed instead. The filter is
  // left out on purpose: changeFilter brings it to a running page without a restart.
  useEffect(() => {
    if (loads && isWanted) start()
  }, [loads, isWanted, city, section, neighbourhoods, territories, locale, prices.currency, prices.rate])

  const filterText = JSON.stringify(filter)
  const search = useEffectEvent(() => fireToWebView({ eventType: 'changeFilter', listings_search: filter }))
  // Runs after each start too, so a filter that changed while the page was still starting reaches
  // it all the same.
  useEffect(() => {
    if (starts) search()
  }, [starts, filterText])

  useEffect(() => () => positions.end(), [positions])

  return {
    fireToWebView,
    /** How often the page has started; 0 before it has. What lies on the map has to be sent again after each. */
    starts,
    onLoad: () => setLoads((count) => count + 1),
    onInitialized: () => {
      positions.started()
      setStarts((count) => count + 1)
    },
    keepPosition: (state: Parameters<MapPositions['keep']>[0]) => positions.keep(state),
  }
}
