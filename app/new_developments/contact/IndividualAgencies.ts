/*
 * Holds the fixed facts about each agency and finds an agency's agents in a development. The order
 * of the keys matters, because `agenciesOf` returns agencies in that order.
 */
import type { NewPropertyDevelopment } from '../../core/records'

/** The agencies that sell flats of new developments. */
export const IndividualAgencies = {
  midland: {
    agency_license_number: 'C-000982',
    logo: require('../../assets/images/individual_agencies/midland.png'),
  },
  centaline: {
    agency_license_number: 'C-000227',
    logo: require('../../assets/images/individual_agencies/centaline.png'),
  },
  hk_property: {
    agency_license_number: 'C-018893',
    logo: require('../../assets/images/individual_agencies/hk_property.png'),
  },
} as const

/**
 * A new key here also needs its `_agent_users` list on the development's record.
 */
export type AgencyKey = keyof typeof IndividualAgencies

/**
 * The key forms the field's name, so 'midland' reads `midland_agent_users`. A null or missing list
 * counts as empty.
 */
export const agentsOfAgency = (building: NewPropertyDevelopment, agency: AgencyKey) =>
  building[`${agency}_agent_users`] ?? []

/** Those with agents. */
export const agenciesOf = (building: NewPropertyDevelopment): AgencyKey[] =>
  (Object.keys(IndividualAgencies) as AgencyKey[]).filter((agency) => agentsOfAgency(building, agency).length > 0)
