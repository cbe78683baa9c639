import type { Id } from './Id'

/** An agent who sells flats of a new development. */
export interface AgentContact {
  id: Id
  full_name?: string | null
  agent_license_number?: string | null
  /** Only in lists of developments. */
  agency_identifier?: string | null
  contact_phone?: string | null
  whatsapp_contact_phone?: string | null
  sms_contact_phone?: string | null
  /** URI-encoded. */
  custom_whatsapp_message?: string | null
  web_url?: string | null
  avatar_image?: { url?: string | null } | null
  /** What is reported when the agent is shown or contacted. */
  agent_building_relationship_id?: Id | null
}
