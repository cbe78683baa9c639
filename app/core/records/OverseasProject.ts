import type { Id } from './Id'
import type { Listing } from './Listing'

/** A development project abroad. Its id is also that of its building. */
export interface OverseasProject {
  id: Id
  name: string
  address?: string | null
  building?: {
    id: Id
    name?: string | null
    address?: string | null
    latitude?: number | string | null
    longitude?: number | string | null
  } | null
  latitude?: number | string | null
  longitude?: number | string | null
  images?: { url?: string | null }[] | null
  video_id?: string | null
  standalone_panorama_urls?: string[] | null
  is_featured?: boolean
  country?: { name?: string | null; currency_code?: string } | null
  city?: { name?: string | null } | null
  min_price_in_hkd?: number | null
  /** In square feet. */
  area_size_range?: { min_net_area_size?: number | null; max_net_area_size?: number | null } | null
  bedrooms_count_range?: { minimum_bedroom_count?: number | null; maximum_bedroom_count?: number | null } | null
  /** In Markdown, with HTML line breaks, as are the four below. */
  general_description?: string | null
  feature_description?: string | null
  service_description?: string | null
  unit_description?: string | null
  project_completion_description?: string | null
  /** The kinds of unit on offer; prices are in the country's currency. */
  listings?: Listing[] | null
}
