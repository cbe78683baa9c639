import type { CityContext } from '../../core/stores/CityContext'
import type { City } from '../../core/records'
import type { Link, LinkParams } from './Link'

export type LinkSetters = Pick<
  ReturnType<typeof CityContext.getState>,
  | 'setCurrentSearchSection'
  | 'setGlobalFilter'
  | 'setServicedApartmentFilter'
  | 'setNewDevelopmentFilter'
  | 'setOverseasFilter'
  | 'setShowMapView'
>

export interface LinkTarget extends LinkParams, LinkSetters {
  action: Link['action']
  url: string
  /** Whether the user has a city, if only by this link. */
  hasCity: boolean
  /** The link's own city, where the service knows it. */
  namedCity: City | null
}
