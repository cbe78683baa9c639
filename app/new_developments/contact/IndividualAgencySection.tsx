/*
 * Lays out one agency from top to bottom: its name, licence number and logo, the button for the
 * agency as a whole, a row for each agent, and a disclaimer. The remaining section props go on
 * unchanged to the button and the rows, which need the development and its city for their
 * messages.
 */
import { StyleSheet, Text, View } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import type { SectionProps } from '../developmentPage'
import { AdvertiserButton } from './AdvertiserButton'
import { AgencyLogo } from './AgencyLogo'
import { AgentRow } from './AgentRow'
import { type AgencyKey, agentsOfAgency, IndividualAgencies } from './IndividualAgencies'

/** An agency with its agents. */
export function IndividualAgencySection({ agency, ...section }: SectionProps & { agency: AgencyKey }) {
  const { t } = useLocalizationContext()
  // Read once and given to both the button and the rows, so both work from the same agents in the
  // same order. With an empty list the button draws nothing and no rows follow, but the head and
  // the disclaimer stay.
  const agents = agentsOfAgency(section.building, agency)
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <View style={styles.names}>
          <Text role="heading" aria-level={2} style={TextStyles.title}>
            {t(`individual_agency_section.agencies.${agency}`)}
          </Text>
          <Text style={TextStyles.caption}>{IndividualAgencies[agency].agency_license_number}</Text>
        </View>
        <AgencyLogo agency={agency} />
      </View>
      <AdvertiserButton {...section} agency={agency} agents={agents} />
      {agents.map((agent) => (
        <AgentRow key={agent.id} {...section} agency={agency} agent={agent} />
      ))}
      <Text style={TextStyles.caption}>
        {t('singular_detail_pages.disclaimer.disclaimer_text.new_development.contact_details')}
      </Text>
    </View>
  )
}

/**
 * `names` takes the free width, which keeps the logo at the right edge and lets a long agency name
 * wrap beside it.
 */
const styles = StyleSheet.create({
  section: { gap: Spacings.L, padding: Spacings.L },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacings.M },
  names: { flex: 1 },
})
