import type { Building } from './Building'
import type { City } from './City'
import type { EmailNotificationFrequency, MobileNotificationFrequency } from './Following'
import type { Id } from './Id'
import type { ListingSearchFilter, LocationRange } from './ListingSearchFilter'
import type { Neighbourhood } from './Neighbourhood'
import type { RealEstateDeveloperEntity } from './RealEstateDeveloperEntity'
import type { SchoolCatchmentArea } from './SchoolCatchmentArea'

/** A saved search: its criteria, its places as records, and how the user hears of new listings. */
export interface ListingSearch extends Partial<ListingSearchFilter> {
  id: Id
  city_id: Id
  created_at: string
  /** Of searches from before there could be several. */
  neighbourhood_id?: Id | null
  neighbourhoods?: { id: Id; name?: string }[] | null
  public_transport_stops?: { id: Id; name: string }[] | null
  city_school_catchment_areas?: (Pick<SchoolCatchmentArea, 'id'> & Partial<SchoolCatchmentArea>)[] | null
  location_ranges?: Partial<LocationRange>[] | null
  real_estate_developer_entities?: RealEstateDeveloperEntity[] | null
  new_listing_count?: number | null
  last_seen_listings_logical_posted_at?: string | null
  mobile_notification_frequency_identifier?: MobileNotificationFrequency | null
  email_notification_frequency_identifier?: EmailNotificationFrequency | null
}

/** A saved search with its places looked up. */
export interface ListingSearchItem {
  id: Id
  listing_search: ListingSearch
  building?: Building | null
  neighbourhoods: Neighbourhood[]
  city?: City | null
}
