import { mapPageHtml } from '../../../map_web_view/map.generated'
import { AppConfig } from '../../core/config/AppConfig'

/** The map page. With the web service's address as its own, it may ask that like any page of the service's. */
export const mapPage = { html: mapPageHtml, baseUrl: AppConfig.DOMIVERA_API_URL }

/** What shows until there are map pictures. */
export const MAP_GROUND = '#DFE7EC'
