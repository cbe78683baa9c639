/*
 * Puts the place of sale and the agencies' agents into one bottom sheet. Either part can be
 * absent, and the sheet's height, its title and the inner headings follow from which of them there
 * are. The agents themselves are drawn by `AgencyRotationPage`.
 */
import { StyleSheet, Text, View } from 'react-native'

import { BottomSheet, SheetScrollView } from '../../common/blocks/sheets/BottomSheet'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import type { SectionProps } from '../developmentPage'
import { agentsOf } from '../rules/pickAgents'
import { hotlineLabel, saleLocation } from '../rules/saleSteps'
import { AgencyRotationPage } from './AgencyRotationPage'

/**
 * The parent owns the open state; this component only passes changes on through `onOpenChange`.
 */
type Props = SectionProps & { isOpen: boolean; onOpenChange: (isOpen: boolean) => void }

/** The sheet with the sales office and the agencies' hotlines. */
export function HotlineOverlay({ isOpen, onOpenChange, ...section }: Props) {
  const { t } = useLocalizationContext()
  // The empty object lets the rules below run for a development without a sales state.
  const state = section.building.sales_state ?? {}
  const hasAgents = agentsOf(section.building).length > 0
  const location = saleLocation(state)
  // The title depends on the agents as well as on the state. It is a translation key, so it is
  // translated only if there is one.
  const title = hotlineLabel(state, hasAgents)
  // The headings and the dividing line only serve to tell two parts apart, so they are left out
  // when one part stands alone.
  const hasBoth = hasAgents && location !== null
  // The sheet has a single stop: 85% of the height when agents are listed, 40% when there is at
  // most a location to read.
  return (
    <BottomSheet
      isOpen={isOpen}
      onOpenChange={onOpenChange}
      stops={[hasAgents ? '85%' : '40%']}
      title={title ? t(title) : undefined}
    >
      <SheetScrollView>
        {location ? (
          <View style={styles.location}>
            {hasBoth ? <Text style={styles.label}>{t('new_development.sales_state.hotline.location')}</Text> : null}
            <Text selectable style={TextStyles.body}>
              {location}
            </Text>
          </View>
        ) : null}
        {hasBoth ? (
          <>
            <View style={styles.line} />
            <Text style={[styles.label, styles.hotline]}>{t('new_development.sales_state.hotline.contact')}</Text>
          </>
        ) : null}
        {hasAgents ? <AgencyRotationPage {...section} /> : null}
      </SheetScrollView>
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  location: { gap: Spacings.XS, padding: Spacings.L },
  label: { ...TextStyles.strong, color: AppColors.CALL_TO_ACTION },
  line: { height: 1, marginHorizontal: Spacings.L, backgroundColor: AppColors.LIGHT_GRAY_SEPARATOR },
  hotline: { paddingHorizontal: Spacings.L, paddingTop: Spacings.L },
})
