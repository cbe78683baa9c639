/*
 * Builds the shareable address from a development's path and opens the share sheet with it,
 * without waiting for the sheet's outcome.
 */
import { openShareSheet } from '../../common/links/openShareSheet'
import { sharedPage } from '../../common/links/sharedPage'
import { developmentPath, type SectionProps } from '../developmentPage'

/** The development's page on the web site. */
export const developmentPage = (section: SectionProps): string => sharedPage(developmentPath(section))

export const shareDevelopment = (section: SectionProps) => void openShareSheet(developmentPage(section))
