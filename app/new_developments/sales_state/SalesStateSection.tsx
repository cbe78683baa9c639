/*
 * Puts together the sales section of a development's page: the count of flats, the timeline, the
 * notes and, where there is a hotline, its overlay. The rules modules work out the steps, the
 * status and the button's label from the sales state; this component passes them on and holds just
 * one state, whether the overlay is open. The current step's button opens it, and the overlay
 * reports back through the same setter.
 */
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { Section } from '../../common/sections/Section'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { HotlineOverlay } from '../contact/HotlineOverlay'
import type { SectionProps } from '../developmentPage'
import { agentsOf } from '../rules/pickAgents'
import { saleStatus } from '../rules/saleStatus'
import { hotlineLabel, saleSteps } from '../rules/saleSteps'
import { OverScreen } from '../SheetLayer'
import { SaleStateComponent } from './SaleStateComponent'
import { UnitSummary } from './UnitSummary'

/** How many flats are left, and how far the sale has come. */
export function SalesStateSection(section: SectionProps) {
  const { t } = useLocalizationContext()
  // Has to stay above the early return, since React needs the same hooks in the same order on each
  // render.
  const [isHotlineOpen, setIsHotlineOpen] = useState(false)
  const { sales_state: state, unit_summary } = section.building
  // A missing sales state ends here too, because its timeline is undefined, so the code below can
  // rely on a state.
  if (state?.sale_timeline !== 'price_list' && state?.sale_timeline !== 'tender') return null

  // One value governs both the button and the overlay, so the button can't appear without
  // something to open.
  const hotline = hotlineLabel(state, agentsOf(section.building).length > 0)
  // Steps are keyed by type, so a type may occur only once in a timeline. For the last step,
  // steps[index + 1] is undefined, which ends the rail there.
  return (
    <Section title={t('new_development.sales_state.title')}>
      <UnitSummary unit_summary={unit_summary} />
      <View style={styles.steps}>
        {saleSteps(state).map((step, index, steps) => (
          <SaleStateComponent
            key={step.type}
            step={step}
            first={index === 0}
            next={steps[index + 1]}
            popUpLabel={hotline ? t(hotline) : undefined}
            onPressPopUp={() => setIsHotlineOpen(true)}
          />
        ))}
      </View>
      {saleStatus(state).code === 'registration_of_intent' ? (
        <Text style={TextStyles.caption}>{t('new_development.sales_state.remark')}</Text>
      ) : null}
      <Text style={styles.note}>{t('singular_detail_pages.disclaimer.sales_status_summaries')}</Text>
      {hotline ? (
        <OverScreen>
          <HotlineOverlay {...section} isOpen={isHotlineOpen} onOpenChange={setIsHotlineOpen} />
        </OverScreen>
      ) : null}
    </Section>
  )
}

const styles = StyleSheet.create({
  steps: { marginVertical: Spacings.S },
  note: { ...TextStyles.caption, marginTop: Spacings.S },
})
