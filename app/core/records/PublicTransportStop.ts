import type { Id } from './Id'
import type { PublicTransportRoute } from './PublicTransportRoute'

export interface PublicTransportStop {
  id: Id
  name: string
  /** Among a building's nearest stops only. */
  walking_time_in_seconds?: number | null
  /** In the nearby-stops reply of a building only, as are the lines. */
  distance_to_building_in_km?: number | null
  public_transport_routes?: PublicTransportRoute[] | null
}
