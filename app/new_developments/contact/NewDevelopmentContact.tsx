/*
 * Runs the contact sheet in two steps: a choice between agencies, then the chosen agency with its
 * agents. The step is not stored but follows from `chosen` and from how many agencies have agents.
 * Showing an agency also reports its agents as seen.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, Text } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { BottomSheet, SheetScrollView } from '../../common/blocks/sheets/BottomSheet'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { useIsTextStacked } from '../../core/style/useTextRoom'
import type { SectionProps } from '../developmentPage'
import { relationshipIds } from '../rules/pickAgents'
import { AgencyLogo } from './AgencyLogo'
import { AgentContactTracking } from './AgentContactTracking'
import { agenciesOf, type AgencyKey, agentsOfAgency } from './IndividualAgencies'
import { IndividualAgencySection } from './IndividualAgencySection'

type Props = SectionProps & { isOpen: boolean; onOpenChange: (isOpen: boolean) => void }

/** The sheet in which the user chooses an agency and calls an agent. */
export function NewDevelopmentContact({ isOpen, onOpenChange, ...section }: Props) {
  const { t } = useLocalizationContext()
  // Null means that the user has not chosen, which is not the same as no agency being shown: a
  // single one is shown without asking.
  const [chosen, setChosen] = useState<AgencyKey | null>(null)
  // Drawn by lot so that neither agency is always first. Being state, the order stays put across
  // renders and does not change under the user's finger.
  const [order] = useState<AgencyKey[]>(() =>
    Math.random() < 0.5 ? ['midland', 'hk_property'] : ['hk_property', 'midland'],
  )
  const isStacked = useIsTextStacked()
  const agencies = agenciesOf(section.building)
  // With one agency there is nothing to choose, so the first step is skipped. With none, the
  // result is null and the choice stays empty.
  const agency = chosen ?? (agencies.length === 1 ? agencies[0]! : null)
  return (
    <BottomSheet
      isOpen={isOpen}
      onOpenChange={(isNowOpen) => {
        // Closing forgets the choice, so the next opening starts from the first step again. The
        // parent is told of both opening and closing.
        if (!isNowOpen) setChosen(null)
        onOpenChange(isNowOpen)
      }}
      stops={[agency ? 600 : 417]}
      title={agency ? undefined : t('commons.contact')}
    >
      {agency ? (
        <ShownAgency {...section} agency={agency} />
      ) : (
        <SheetScrollView contentContainerStyle={[styles.choice, isStacked && styles.stacked]}>
          {order
            .filter((key) => agencies.includes(key))
            .map((key) => (
              <Touchable key={key} onPress={() => setChosen(key)} style={[styles.agency, isStacked && styles.wide]}>
                <AgencyLogo agency={key} />
                <Text style={styles.name}>{t(`individual_agency_section.agencies_short.${key}`)}</Text>
              </Touchable>
            ))}
        </SheetScrollView>
      )}
    </BottomSheet>
  )
}

/**
 * A component of its own so that its effect runs when an agency comes into view, not while the
 * user is still choosing.
 */
function ShownAgency(props: SectionProps & { agency: AgencyKey }) {
  const ids = relationshipIds(agentsOfAgency(props.building, props.agency))
  // Effects compare dependencies by identity, and an array built during rendering would count as
  // new each time. As a string, equal ids compare as equal, so a mere re-render reports no second
  // impression.
  const content = JSON.stringify(ids)
  useEffect(() => AgentContactTracking.track_impression(JSON.parse(content)), [content])
  return (
    <SheetScrollView>
      <IndividualAgencySection {...props} />
    </SheetScrollView>
  )
}

/**
 * `wide` undoes the equal sharing of `agency`: in a column each tile takes the height of its
 * content instead of a share of the sheet.
 */
const styles = StyleSheet.create({
  choice: { flexDirection: 'row', gap: Spacings.M, padding: Spacings.L },
  stacked: { flexDirection: 'column' },
  agency: {
    flex: 1,
    minHeight: 168,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.M,
    padding: Spacings.M,
    borderWidth: 1,
    borderColor: AppColors.GRAY_FOR_BORDER,
    borderRadius: Spacings.CORNER,
  },
  wide: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', minHeight: 0 },
  name: { ...TextStyles.strong, textAlign: 'center' },
})
