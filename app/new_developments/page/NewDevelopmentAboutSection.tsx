/*
 * Lays out the scrolling body of a development's page and decides which sections a given record
 * gets. The building's own visibility list switches the sales sections as a group, while mortgage,
 * transactions, map and transport stand outside that switch. One shared scroll offset is written
 * by the scroll view and offered to everything below it through a context. Units come in from the
 * parent as one object and are passed on only to the sections that take them.
 */
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'

import { ListingDetailsCollapsibleText } from '../../common/facts/ListingDetailsCollapsibleText'
import { DeferredSection, ScrollOffsetContext } from '../../common/sections/DeferredSection'
import { MapSection } from '../../common/sections/MapSection'
import { PublicTransportLink } from '../../common/sections/PublicTransportLink'
import { Section } from '../../common/sections/Section'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { AgencyRotationPage } from '../contact/AgencyRotationPage'
import type { SectionWithUnits } from '../developmentPage'
import { OtherFiles } from '../documents/OtherFiles'
import { SalesArrangements } from '../documents/SalesArrangements'
import { LayoutSection } from '../layouts/LayoutSection'
import { DiscountSummary } from '../prices/DiscountSummary'
import { PriceLists } from '../prices/PriceLists'
import { UnitSalesStatus } from '../prices/UnitSalesStatus'
import { agentsOf } from '../rules/pickAgents'
import { isTender } from '../rules/saleStatus'
import { NewDevelopmentListings } from '../sales/NewDevelopmentListings'
import { TransactionHistory } from '../sales/TransactionHistory'
import { SalesStateSection } from '../sales_state/SalesStateSection'
import { DevelopmentMedia } from './DevelopmentMedia'
import { DevelopmentMortgage } from './DevelopmentMortgage'
import { FactsSection } from './FactsSection'
import { LayoutSummary } from './LayoutSummary'
import { PageDisclaimer } from './PageDisclaimer'
import { SummarySection } from './SummarySection'

/** All that is known of a development, section below section. */
export function NewDevelopmentAboutSection({ units, isBuilt, ...section }: SectionWithUnits & { isBuilt: boolean }) {
  const { t } = useLocalizationContext()
  // Units and isBuilt were taken out of the props before, so spreading section below does not
  // carry them; a section that needs the units must be given them by name.
  const { building, city } = section
  const { visible_new_development_sections: visible, general_description: description, sales_state } = building
  // A missing list counts as visible, since negating undefined gives true; only a list that
  // contains 'none' hides the sales sections. Both groups that read this flag must agree, as they
  // stand apart in the page.
  const tellsOfSale = !visible?.includes('none')

  // Being a shared value, the offset can change on every scroll event without rendering this
  // component again. The context hands down the same object throughout, so whoever reads it has to
  // watch the value inside.
  const scrollOffset = useSharedValue(0)
  const onScroll = useAnimatedScrollHandler((event) => scrollOffset.set(event.contentOffset.y))
  return (
    <ScrollOffsetContext value={scrollOffset}>
      <Animated.ScrollView onScroll={onScroll} scrollEventThrottle={8} style={styles.page}>
        <DevelopmentMedia building={building} />
        <SummarySection {...section} />
        {tellsOfSale ? <SalesStateSection {...section} /> : null}
        <FactsSection building={building} />
        {description ? (
          <Section title={t('singular_detail_pages.commons.description')}>
            <ListingDetailsCollapsibleText label_text={description} />
          </Section>
        ) : null}
        {agentsOf(building).length ? (
          <View style={styles.agents}>
            <AgencyRotationPage {...section} />
          </View>
        ) : null}
        {tellsOfSale ? (
          <>
            <DiscountSummary {...section} />
            <DeferredSection>
              {isTender(sales_state) ? null : <PriceLists {...section} />}
              <SalesArrangements building={building} />
              <OtherFiles building={building} />
              <LayoutSummary building={building} units={units} />
            </DeferredSection>
            <DeferredSection>
              <LayoutSection {...section} units={units} />
            </DeferredSection>
            <DeferredSection>
              <UnitSalesStatus {...section} units={units} />
            </DeferredSection>
          </>
        ) : null}
        <DeferredSection>
          <DevelopmentMortgage {...section} />
        </DeferredSection>
        <DeferredSection>
          <TransactionHistory {...section} units={units} />
        </DeferredSection>
        <DeferredSection>
          <MapSection building={building} />
        </DeferredSection>
        <PublicTransportLink building={building} city={city} />
        {isBuilt ? null : (
          <DeferredSection>
            <NewDevelopmentListings building={building} />
          </DeferredSection>
        )}
        <PageDisclaimer />
      </Animated.ScrollView>
    </ScrollOffsetContext>
  )
}

/**
 * The agents' border sits on a wrapper here, which is why the page leaves the whole wrapper out
 * when there are no agents: otherwise a bare strip would remain.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.WHITE },
  // As any other section.
  agents: { borderTopWidth: Spacings.S, borderTopColor: AppColors.GRAY_FOR_BODY_BACKGROUND2 },
})
