export interface LinkParams {
  id?: string
  neighbourhood_id?: string
  /** An id or a slug. */
  city_id?: string
  /** The country's English name. */
  country_id?: string
  listing_id?: string
  is_rental: boolean
  is_commercial_listing: boolean
}

/** What a link asks the app to open. */
export interface Link {
  action: string
  params: LinkParams
}
