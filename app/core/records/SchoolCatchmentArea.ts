import type { Id } from './Id'

export interface SchoolCatchmentArea {
  id: Id
  /** "primary" is a primary school net, "secondary" a secondary school district. */
  education_level: string
  school_net_identifier?: number | string | null
  district_name?: string | null
  city_region_record_id: Id
}
