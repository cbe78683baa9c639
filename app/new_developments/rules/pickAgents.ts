import { sampleSize } from 'es-toolkit'

import type { AgentContact, Id, NewPropertyDevelopment } from '../../core/records'

const SHOWN = 3

type Agents = readonly AgentContact[] | null | undefined

const anyThree = (agents: Agents): AgentContact[] => sampleSize(agents ?? [], Math.min(SHOWN, agents?.length ?? 0))

/** The development with at most three agents of each agency, drawn by lot where the agency doesn't order them. */
export const withPickedAgents = (development: NewPropertyDevelopment): NewPropertyDevelopment => ({
  ...development,
  midland_agent_users: anyThree(development.midland_agent_users),
  hk_property_agent_users: anyThree(development.hk_property_agent_users),
  centaline_agent_users: (development.centaline_agent_users ?? []).slice(0, SHOWN),
})

export const agentsOf = (development: NewPropertyDevelopment): AgentContact[] => [
  ...(development.midland_agent_users ?? []),
  ...(development.centaline_agent_users ?? []),
  ...(development.hk_property_agent_users ?? []),
]

/** What is reported when the agents are shown or contacted. */
export const relationshipIds = (agents: readonly AgentContact[]): Id[] =>
  agents.flatMap(({ agent_building_relationship_id: id }) => id ?? [])
