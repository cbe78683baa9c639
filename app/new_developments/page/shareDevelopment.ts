import { openShareSheet } from '../../common/links/openShareSheet'
import { sharedPage } from '../../common/links/sharedPage'
import type { SectionProps } from '../developmentPage'

/** The development's page on the web site. */
export const developmentPage = ({ building: { id, neighbourhood }, city }: SectionProps): string =>
  sharedPage(`/${city.url_slug_en}/n/${neighbourhood.id}/b/${id}`)

export const shareDevelopment = (section: SectionProps) => void openShareSheet(developmentPage(section))
