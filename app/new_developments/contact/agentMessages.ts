import { AppConfig } from '../../core/config/AppConfig'
import { t } from '../../core/i18n'
import type { AgentContact } from '../../core/records'
import { developmentPath, type SectionProps } from '../developmentPage'
import type { AgencyKey } from './IndividualAgencies'

/** Agents get the English page, whatever the user reads. */
const pageOf = (section: SectionProps) => `https://${AppConfig.DOMIVERA_HOST}/en${developmentPath(section)}`

/** What the user's message to an agent begins with. */
export function readyMessage(kind: 'whatsapp' | 'sms', { full_name }: AgentContact, section: SectionProps): string {
  const names = { agent_name: full_name ?? '', listing_name: section.building.name }
  return `${t(`individual_agency_section.${kind}_preloaded_message`, names)}: ${pageOf(section)} \n\n`
}

/** Agents' own texts come encoded; one that is not, or wrongly, can't be told from a damaged one. */
function ownMessage({ custom_whatsapp_message }: AgentContact): string | null {
  try {
    return decodeURIComponent(custom_whatsapp_message ?? '')
  } catch {
    return null
  }
}

export const whatsAppMessage = (agency: AgencyKey, agent: AgentContact, section: SectionProps): string =>
  (agency === 'centaline' && ownMessage(agent)) || readyMessage('whatsapp', agent, section)

export const smsMessage = (agency: AgencyKey, agent: AgentContact, section: SectionProps): string =>
  readyMessage(agency === 'centaline' ? 'sms' : 'whatsapp', agent, section)
