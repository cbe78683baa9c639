/*
 * Describes a neighbourhood of a city: its names, position and boundary, and flags for what can be
 * found there.
 */
import type { Id } from './Id'

export interface Neighbourhood {
  id: Id
  city_id: Id
  name: string
  name_en?: string | null
  name_zh_tw?: string | null
  name_zh_cn?: string | null
  /**
   * May come as text, and as text "10" sorts before "9", so convert before comparing.
   */
  display_order_indicator_zh?: number | string | null
  latitude?: number | null
  longitude?: number | null
  /** The boundary as [latitude, longitude] pairs. */
  coordinates?: [number, number][] | null
  /** Markdown. */
  general_description?: string | null
  has_serviced_apartments?: boolean
  has_coliving_spaces?: boolean
  has_rental_commercial_listings?: boolean
  has_sale_commercial_listings?: boolean
  has_new_property_developments?: boolean
  has_coworking_spaces?: boolean
  has_serviced_offices?: boolean
}
