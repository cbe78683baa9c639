/*
 * Leads from a listing to a page: its own, or that of the project it belongs to. The lookups run
 * inside openPage, which receives a function and calls it only while the request is still the
 * current one, so nothing navigates during a lookup. That function usually ends in openListing,
 * which needs a complete place and works without waiting.
 */
import { BuildingModel } from '../../core/models/BuildingModel'
import { findSurroundings } from '../../core/models/findSurroundings'
import { OverseasProjectModel } from '../../core/models/OverseasProjectModel'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { Building, City, Listing, Neighbourhood } from '../../core/records'
import { linkedProjectKind } from '../listings/linkedProjectKind'
import { track_listing_page_view } from '../listings/listingTracking'
import { fetchLinkedProject } from './fetchLinkedProject'
import { openPage } from './openPage'
import { findServicedPage } from './openServicedProject'

export interface PlacedListing {
  listing?: Listing | null
  building?: Building | null
  neighbourhood?: Neighbourhood | null
  city?: City | null
}

/** Opens the listing's own page; nothing where its place isn't known. */
export function openListing({ listing, building, neighbourhood, city }: PlacedListing): void {
  if (!listing || !building || !neighbourhood || !city) return
  // Comes after the check above, so a listing that can't be opened isn't tracked as viewed.
  track_listing_page_view(listing.id)
  NavigationHelpers.push('ListingDetails', { listing, building, neighbourhood, city })
}

/** For a listing of which the place isn't at hand. */
export async function findListingPage(listing: Listing) {
  const building = await BuildingModel.find(listing.building_id)
  // Without a neighbourhood id there are no surroundings to look up; openPage then opens nothing
  // and shows no message.
  if (!building.neighbourhood_id) return undefined
  const place = await findSurroundings(building)
  return () => openListing({ listing, building, ...place })
}

export const open_listing_page = (listing: Listing): Promise<void> => openPage(() => findListingPage(listing))

async function findProjectPage(listing: Listing, { neighbourhood, city }: PlacedListing) {
  const kind = linkedProjectKind(listing)
  // These projects are found by the listing's building, the other kinds by the project record that
  // the listing carries.
  if (kind === 'ol') {
    const project = await OverseasProjectModel.find_by_building_id(listing.building_id)
    return project && (() => NavigationHelpers.push('OverseasPropertiesDetails', { project }))
  }
  const project = kind && (await fetchLinkedProject(listing, kind))
  return project && findServicedPage({ project, neighbourhood, city, property_type: kind })
}

/** A listing that belongs to a project leads to the project's page. */
export const open_listing_or_project_page = (place: PlacedListing): Promise<void> =>
  openPage(async () => {
    const { listing } = place
    if (!listing) return undefined
    // Falls back to the listing's own page when it has no project or the project isn't found. A
    // lookup that throws doesn't fall back; openPage reports it.
    return (await findProjectPage(listing, place)) ?? (() => openListing(place))
  })
