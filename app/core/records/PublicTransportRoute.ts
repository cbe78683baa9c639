import type { Id } from './Id'
import type { PublicTransportStop } from './PublicTransportStop'

export interface PublicTransportRoute {
  id: Id
  name: string
  /** A number sign and six hexadecimal digits. */
  hex_color_code: string
  external_line_identifier?: string | null
  /** Operator of a bus, minibus or ferry line. */
  company_identifier?: string | null
  public_transport_stops?: PublicTransportStop[] | null
}
