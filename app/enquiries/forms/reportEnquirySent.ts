/*
 * Logs that an enquiry went out, under an event name built from the current search section and
 * whether that section deals in listings or projects; the section 'nd' logs nothing.
 */
import { isListingSection } from '../../common/criteria/searchSections'
import { CityContext } from '../../core/stores/CityContext'
import { AnalyticsInstance } from '../../platform/analytics'

export function reportEnquirySent(): void {
  const { currentSearchSection: section } = CityContext.getState()
  if (section === 'nd') return
  AnalyticsInstance.logEvent(`${section}_${isListingSection(section) ? 'listing' : 'project'}_contact_contacted`)
}
