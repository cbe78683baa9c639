import type { CityContext } from '../../core/contexts/CityContext'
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
  city: City | null
  /** The link's own city, where the service knows it. */
  namedCity: City | null
}

export type TargetInCity = LinkTarget & { city: City }
