import type { SectionProps } from '../developmentPage'

/** The agencies and their agents. */
export function AgencyRotationPage(_props: SectionProps) {
  return null
}
