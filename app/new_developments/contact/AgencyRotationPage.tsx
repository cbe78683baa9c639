/*
 * Decides which agencies a development's page shows and in what order. If two particular agencies
 * both have agents, they are stacked and swap places on a timer; otherwise a single agency is
 * shown, or nothing when there is none.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'

import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import type { SectionProps } from '../developmentPage'
import { agenciesOf, type AgencyKey } from './IndividualAgencies'
import { IndividualAgencySection } from './IndividualAgencySection'

/**
 * In milliseconds, so the two swap every ten seconds.
 */
const TURN_TIME = 10_000

/** The agencies and their agents; where two sell the development, they take turns at being the first. */
export function AgencyRotationPage(section: SectionProps) {
  const agencies = agenciesOf(section.building)
  if (agencies.includes('midland') && agencies.includes('hk_property')) return <TakingTurns {...section} />
  // 'centaline' is passed over while another agency has agents, and `agencies[0]` brings it back
  // when it is the only one. An empty list gives undefined and nothing is drawn.
  const agency = agencies.find((key) => key !== 'centaline') ?? agencies[0]
  return agency ? <IndividualAgencySection {...section} agency={agency} /> : null
}

function TakingTurns(section: SectionProps) {
  // The initializer runs once per mount, so re-rendering does not draw lots again.
  const [first, setFirst] = useState<AgencyKey>(() => (Math.random() < 0.5 ? 'midland' : 'hk_property'))
  const second = first === 'midland' ? 'hk_property' : 'midland'
  // A swap changes `second`, which clears the old timer and starts the next one. Unmounting clears
  // it too.
  useEffect(() => {
    const timer = setTimeout(() => setFirst(second), TURN_TIME)
    return () => clearTimeout(timer)
  }, [second])
  // The key changes with each swap, so the view is mounted anew and the fade plays again.
  return (
    <Animated.View key={first} entering={FadeIn.duration(400)}>
      <IndividualAgencySection {...section} agency={first} />
      <View style={styles.gap} />
      <IndividualAgencySection {...section} agency={second} />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  gap: { height: Spacings.S, backgroundColor: AppColors.GRAY_FOR_BODY_BACKGROUND2 },
})
