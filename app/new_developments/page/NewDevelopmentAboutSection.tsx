import { StyleSheet } from 'react-native'
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'

import { DeferredSection, ScrollOffsetContext } from '../../common/sections/DeferredSection'
import { MapSection } from '../../common/sections/MapSection'
import { PublicTransportLink } from '../../common/sections/PublicTransportLink'
import { AppColors } from '../../core/style/AppColors'
import { AgencyRotationPage } from '../contact/AgencyRotationPage'
import type { SectionWithUnits } from '../developmentPage'
import { LayoutSection } from '../layouts/LayoutSection'
import { DiscountSummary } from '../prices/DiscountSummary'
import { PriceLists } from '../prices/PriceLists'
import { UnitSalesStatus } from '../prices/UnitSalesStatus'
import { agentsOf } from '../rules/pickAgents'
import { isTender } from '../rules/saleStatus'
import { DevelopmentMedia } from './DevelopmentMedia'

/** All that is known of a development, section below section. */
export function NewDevelopmentAboutSection({ units, ...section }: SectionWithUnits) {
  const { building } = section
  const scrollOffset = useSharedValue(0)
  const onScroll = useAnimatedScrollHandler((event) => scrollOffset.set(event.contentOffset.y))
  const tellsOfSale = !building.visible_new_development_sections?.includes('none')
  return (
    <ScrollOffsetContext value={scrollOffset}>
      <Animated.ScrollView onScroll={onScroll} scrollEventThrottle={8} style={styles.page}>
        <DevelopmentMedia building={building} />
        {agentsOf(building).length ? <AgencyRotationPage {...section} /> : null}
        {tellsOfSale ? (
          <>
            <DiscountSummary {...section} />
            {isTender(building.sales_state) ? null : <PriceLists {...section} />}
            <LayoutSection {...section} units={units} />
            <UnitSalesStatus {...section} units={units} />
          </>
        ) : null}
        <DeferredSection>
          <MapSection building={building} />
        </DeferredSection>
        <PublicTransportLink building={building} />
      </Animated.ScrollView>
    </ScrollOffsetContext>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: AppColors.WHITE } })
