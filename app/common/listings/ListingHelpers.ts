import { BuildingModel } from '../../core/models/BuildingModel'
import { findSurroundings } from '../../core/models/findSurroundings'
import { OverseasProjectModel } from '../../core/models/OverseasProjectModel'
import { CoworkingSpaceModel, ServicedOfficeModel } from '../../core/models/servicedProjectModels'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { RouteParams } from '../../core/navigation/RouteParams'
import type { Building, City, Id, Listing, Neighbourhood, ServicedKind, ServicedProject } from '../../core/records'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import { serviceAddress } from '../../core/web/serviceAddress'
import { openOnce } from '../loading/openOnce'
import { fetchLinkedProject } from './fetchLinkedProject'
import { linkedProjectKind } from './linkedProjectKind'
import * as listingTexts from './listingTexts'

const trackingUrl = (event: string) => serviceAddress(['listings', 'tracking', 'events', event, 'increment'])

function track_listing_impressions(listing_ids: Id[]) {
  if (listing_ids.length === 0) return
  ajax_with_promise({ url: trackingUrl('impression'), method: 'POST', data: { listing_ids } }).catch(() => undefined)
}

function track_listing_page_view(listing_id: Id) {
  AuthenticationUtils.ajax_with_optional_auth_promise({
    url: trackingUrl('page_view'),
    method: 'POST',
    data: { listing_ids: [listing_id] },
  }).catch(() => undefined)
}

interface Place {
  building?: Building | null
  neighbourhood?: Neighbourhood | null
  city?: City | null
}

function showListing(page: RouteParams['ListingDetails']) {
  track_listing_page_view(page.listing.id)
  NavigationHelpers.push('ListingDetails', page)
}

const open_listing_page = (listing: Listing) =>
  openOnce(async () => {
    const building = await BuildingModel.find(listing.building_id)
    if (!building.neighbourhood_id) return undefined
    const place = await findSurroundings(building)
    return () => showListing({ listing, building, ...place })
  })

/** The lists of offices and co-working spaces lack what the project page shows. */
const projectForPage = (kind: ServicedKind, project: ServicedProject) =>
  kind === 'so' ? ServicedOfficeModel.find(project.id) : kind === 'cws' ? CoworkingSpaceModel.find(project.id) : project

const open_listing_or_project_page = ({
  listing,
  building,
  neighbourhood,
  city,
  setShowActivityIndicator,
}: Place & { listing?: Listing | null; setShowActivityIndicator?: (shown: boolean) => void }) =>
  openOnce(async () => {
    if (!listing) return undefined
    const kind = linkedProjectKind(listing)
    if (kind && setShowActivityIndicator) {
      const endIndicator = () => setShowActivityIndicator(false)
      setShowActivityIndicator(true)
      if (kind === 'ol') {
        const project = await OverseasProjectModel.find_by_building_id(listing.building_id).finally(endIndicator)
        if (project) return () => NavigationHelpers.push('OverseasPropertiesDetails', { project })
      } else {
        const listed = await fetchLinkedProject(listing, kind).finally(endIndicator)
        const project = listed && (await projectForPage(kind, listed))
        const page = { neighbourhood, city, propertyType: kind }
        if (project) return () => NavigationHelpers.push('ServicedApartmentDetails', { project, ...page })
      }
    }
    return building && neighbourhood && city ? () => showListing({ listing, building, neighbourhood, city }) : undefined
  })

export const ListingHelpers = {
  ...listingTexts,
  track_listing_impressions,
  track_listing_page_view,
  open_listing_page,
  open_listing_or_project_page,
}
