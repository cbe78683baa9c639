import type { Listing, ServicedKind } from '../../core/records'

/** A serviced project or, as "ol", an overseas one. */
export type LinkedProjectKind = ServicedKind | 'ol'

/** The kind of project a listing belongs to, whose page opens in place of the listing's own. */
export function linkedProjectKind(listing: Listing): LinkedProjectKind | undefined {
  if (listing.serviced_apartment) return 'sa'
  if (listing.coliving_space) return 'cls'
  if (!listing.business_center) return listing.building_type_identifier === 'overseas_marketing' ? 'ol' : undefined
  const type = listing.commercial_type_identifier || listing.business_center.type
  return type === 'serviced_office' ? 'so' : type === 'coworking_space' ? 'cws' : undefined
}
