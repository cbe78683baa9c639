/** A PDF that the developer has published. */
export interface DeveloperDocument {
  printed_at?: string | null
  /** The developer's own number for it. */
  custom_sequence_label?: string | null
  file_url?: string | null
  file_name?: string | null
}

export interface DevelopmentPriceList extends Omit<DeveloperDocument, 'file_name'> {
  created_at?: string | null
  unit_count?: number | null
  area_size_min?: number | null
  area_size_max?: number | null
  /** Before discounts, as the highest. */
  price_min?: number | null
  price_max?: number | null
}
