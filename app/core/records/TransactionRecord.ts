import type { Building } from './Building'
import type { Id } from './Id'

/** One registered sale of a unit. */
export interface TransactionRecord {
  id: Id
  building?: Building | null
  /** A decimal number may come as text. */
  price?: number | string | null
  /** Of both prices; Hong Kong dollars when missing. */
  price_currency_identifier?: string | null
  /** Per square foot. */
  price_per_net_area_unit?: number | null
  /** In square feet. */
  net_area_size?: number | null
  floor_label?: string | null
  flat_label?: string | null
  registered_at?: string | null
  real_estate_unit_record_id?: Id | null
}
