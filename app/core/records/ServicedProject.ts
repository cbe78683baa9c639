import type { Id } from './Id'
import type { Listing } from './Listing'

/** A serviced apartment, co-living space, serviced office or co-working space with its rooms or offices. */
export interface ServicedProject {
  id: Id
  name?: string | null
  address?: string | null
  building?: {
    id?: Id | null
    name: string
    address?: string | null
    latitude: number
    longitude: number
    neighbourhood?: { id: Id } | null
  } | null
  /** Of an office or co-working space. */
  provider?: { id?: Id; show_provider_link?: boolean; provider_logo_url?: string | null } | null
  images?: { url?: string | null }[] | null
  video_id?: string | null
  youtube_video_id?: string | null
  is_featured?: boolean
  /** These texts are Markdown with HTML line breaks. */
  general_description?: string | null
  feature_description?: string | null
  service_description?: string | null
  unit_description?: string | null
  project_completion_description?: string | null
  /** False for a co-living project listed among the serviced apartments. */
  is_serviced_apartment?: boolean
  entry_type_identifier?: string | null
  area_size_range?: {
    min_net_area_size?: number | null
    max_net_area_size?: number | null
    min_gross_area_size?: number | null
    max_gross_area_size?: number | null
  } | null
  bedrooms_count_range?: { minimum_bedroom_count?: number | null; maximum_bedroom_count?: number | null } | null
  /** A negative price marks a price on request; areas are decimal text. */
  listings?: Listing[] | null
}
