import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { AnalyticsInstance } from '../../platform/analytics'
import { nameOf, type Project } from './Project'

/** Opens the enquiry for the project's only room, or the choice among several. Without any there is nothing to ask for. */
export function contactProject(project: Project, event: string, displayWhatsAppIfAvailable: boolean) {
  const { listings = [] } = project
  const [listing] = listings
  if (!listing) return
  if (listings.length > 1) {
    NavigationHelpers.navigate('ListingContactRequestListingSelection', {
      project: { ...project, listings },
      displayWhatsAppIfAvailable,
    })
  } else {
    NavigationHelpers.navigate('ListingContactRequest', {
      serviced_resource_name: nameOf(project),
      listing,
      displayWhatsAppIfAvailable,
    })
  }
  AnalyticsInstance.logEvent(event)
}
