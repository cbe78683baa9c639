import type { NewPropertyDevelopment } from '../../core/records'

/** A list names all agents at once, and offers those of two agencies. */
export function withListedAgents(development: NewPropertyDevelopment): NewPropertyDevelopment {
  const agentsOf = (agency: string) =>
    development.all_agent_contact_users?.filter(({ agency_identifier }) => agency_identifier === agency)
  return {
    ...development,
    midland_agent_users: agentsOf('midland_realty_international_limited'),
    hk_property_agent_users: agentsOf('hong_kong_property'),
    centaline_agent_users: [],
  }
}
