import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { City, ServicedKind } from '../../core/records'
import { AnalyticsInstance } from '../../platform/analytics'
import { nameOf, type Project } from './Project'

/** Opens the enquiry for the project's only room, or the choice among several. Without any there is nothing to ask for. */
export function contactProject(
  project: Project,
  event: string,
  displayWhatsAppIfAvailable: boolean,
  serviced: { propertyType?: ServicedKind; city?: City | null } = {},
) {
  const listings = project.listings ?? []
  const [listing] = listings
  if (!listing) return
  if (listings.length > 1) {
    NavigationHelpers.push('ListingContactRequestListingSelection', {
      project: { ...project, listings },
      displayWhatsAppIfAvailable,
      ...serviced,
    })
  } else {
    NavigationHelpers.push('ListingContactRequest', {
      serviced_resource_name: nameOf(project),
      listing,
      displayWhatsAppIfAvailable,
    })
  }
  AnalyticsInstance.logEvent(event)
}
