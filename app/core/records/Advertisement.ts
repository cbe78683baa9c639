export interface Advertisement {
  /** "image_banner_with_link", "session_banner" or one of the list placements. */
  ad_type: string
  ad_position?: string | null
  link_url?: string | null
  image_url?: string | null
  image_file_name?: string | null
  title?: string | null
  subtitle?: string | null
  probability_percent?: number
  start_time?: string | null
  end_time?: string | null
  campaign_id?: string | number | null
}
