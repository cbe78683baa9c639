import { StyleSheet, Text, View } from 'react-native'

import { Section } from '../../common/sections/Section'
import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import type { AgentContact, NewPropertyDevelopment } from '../../core/records'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { hotlineLabel, saleSteps } from '../rules/saleSteps'
import { saleStatus } from '../rules/saleStatus'
import { SaleStateComponent } from './SaleStateComponent'
import { UnitSummary } from './UnitSummary'

type Props = {
  building: NewPropertyDevelopment
  showHotlineOverlay: (isShown: boolean) => void
  threeMidlandAgentContacts: readonly AgentContact[]
  threeCentalineAgentContacts: readonly AgentContact[]
  threeHKPropertyAgentContacts: readonly AgentContact[]
}

/** How many flats are left, and how far the sale has come. */
export function SalesStateSection({ building, showHotlineOverlay, ...agents }: Props) {
  const { t } = useLocalizationContext()
  const { sales_state: state, unit_summary } = building
  if (!state) return null

  const hasAgents = Object.values(agents).some(({ length }) => length > 0)
  const hotline = hotlineLabel(state, hasAgents)
  return (
    <Section title={t('new_development.sales_state.title')}>
      <UnitSummary unit_summary={unit_summary} />
      <View style={styles.steps}>
        {saleSteps(state).map((step, index) => (
          <SaleStateComponent
            key={step.type}
            step={step}
            first={index === 0}
            popUpLabel={hotline ? t(hotline) : undefined}
            showHotlineOverlay={showHotlineOverlay}
          />
        ))}
      </View>
      {saleStatus(state).code === 'registration_of_intent' ? (
        <Text style={TextStyles.caption}>{t('new_development.sales_state.remark')}</Text>
      ) : null}
    </Section>
  )
}

const styles = StyleSheet.create({ steps: { marginVertical: Spacings.S } })
