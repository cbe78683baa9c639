/*
 * Shows the sales of one building or neighbourhood as a single scrolling list, with the charts in
 * its header and the further sections in its footer. One holder carries the chosen period: the bar
 * and the criteria sheets receive it whole, while the charts and the list of blocks read its
 * criteria. The sales themselves are requested by place alone, so another period changes the
 * charts but not the parameters of that request. The sheets and the phase menu stand beside the
 * list rather than in it, and share their state with the footer through this component.
 */
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { PlaceInCity } from '../../core/navigation/RouteParams'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { AnimatedVirtualList } from '../blocks/lists/AnimatedVirtualList'
import { BuildingsTransactionsChildrenBuildingList } from '../estates/BuildingsTransactionsChildrenBuildingList'
import { BuildingsTransactionsPopularList } from '../estates/BuildingsTransactionsPopularList'
import { PhaseBuildingMenu } from '../estates/PhaseBuildingMenu'
import { PhaseButton } from '../estates/PhaseButton'
import { Section } from '../sections/Section'
import { transactionRowOf } from '../transactions/transactionRowOf'
import { useFetchTransactions } from '../transactions/useFetchTransactions'
import { BuildingHistoricalTransactions } from '../units/BuildingHistoricalTransactions'
import { HistoricalTransactionsSheets } from '../units/HistoricalTransactionsSheets'
import { useHistoricalTransactions } from '../units/useHistoricalTransactions'
import { TransactionPieChart } from './charts/TransactionPieChart'
import { TransactionSplitChart } from './charts/TransactionSplitChart'
import { CriteriaSheets } from './criteria/CriteriaSheets'
import { DurationBar } from './criteria/DurationBar'
import { monthsText } from './criteria/periods'
import { useTransactionCriteria } from './criteria/useTransactionCriteria'
import { TransactionListEnd } from './TransactionListEnd'

/** What was sold in one place: the figures of a period, and the latest sales. */
export function BuildingOrNeighbourhoodTransaction({ building, neighbourhood, city }: PlaceInCity) {
  const { t } = useLocalizationContext()
  // Starts at 36 months. The bar, the charts and the sheets have to get this same holder, or they
  // would show different periods.
  const holder = useTransactionCriteria(
    { months: 36, comparison: { category: 'period', identifier: 'period' } },
    'HIDE_TRANSACTION_DURATION_ALL_ALERT',
  )
  // Ten sales to a page and five pages make 50, the number in the name of the text that
  // TransactionListEnd shows at the limit, so the two should change together. The id of whichever
  // place is missing goes in as undefined.
  const list = useFetchTransactions({
    page_size: 10,
    max_page_number: 5,
    building_id: building?.id,
    neighbourhood_id: neighbourhood?.id,
  })
  // Empty for a neighbourhood and for a building without phases; phases[0] is then undefined and
  // no phase button is drawn.
  const phases = building?.housing_estate_phase_level_children_buildings ?? []
  // The first phase counts as the initial value on the first render only; after that the choice
  // changes through PhaseBuildingMenu.
  const [selectedPhaseLevelBuilding, setSelectedPhaseLevelBuilding] = useState(phases[0])
  // Set by the phase button in the footer, read by the menu at the root.
  const [showPhaseMenu, setShowPhaseMenu] = useState(false)
  // Called for a neighbourhood too, with building undefined, because hooks must run in the same
  // order on every render. Its result feeds both the section in the footer and the sheets at the
  // root.
  const historical = useHistoricalTransactions(building, city)
  // Where both are given the building's name wins; it fills the heading above the sales.
  const place = (building ?? neighbourhood)?.name
  // The section of blocks is left out when the count is exactly 0; a building whose count is
  // missing still gets it. Its note has a fixed text for a duration of 12, while others, such as
  // the initial 36 months, are worded by monthsText.
  return (
    <View style={styles.tab}>
      <AnimatedVirtualList
        data={list.transactions}
        keyExtractor={({ id }) => String(id)}
        renderItem={transactionRowOf(building)}
        ListHeaderComponent={
          <>
            <DurationBar {...holder} />
            <TransactionSplitChart
              currentValues={{ building, neighbourhood }}
              transactionCriteria={holder.transactionCriteria}
            />
            <TransactionPieChart
              currentValues={{ building, neighbourhood }}
              transactionCriteria={holder.transactionCriteria}
            />
            <Text role="heading" aria-level={2} style={styles.title}>
              {t('transactions.transaction_history', { place })}
            </Text>
          </>
        }
        ListFooterComponent={
          <TransactionListEnd list={list}>
            {neighbourhood ? (
              <Section
                hasMargins={false}
                title={t('neighbourhoods.popular_building_estates.basic_title')}
                note={t('neighbourhoods.popular_building_estates.twelve_months')}
              >
                <BuildingsTransactionsPopularList neighbourhood={neighbourhood} city={city} />
              </Section>
            ) : null}
            {building ? (
              <Section title={t('transactions.historical_transactions.title')} hasMargins={false}>
                <BuildingHistoricalTransactions {...historical} />
              </Section>
            ) : null}
            {building && building.housing_estate_children_buildings_count !== 0 ? (
              <Section
                hasMargins={false}
                title={t('buildings.building_blocks.all_blocks')}
                note={
                  holder.transactionCriteria.duration === 12
                    ? t('neighbourhoods.popular_building_estates.twelve_months')
                    : monthsText(holder.transactionCriteria)
                }
              >
                {selectedPhaseLevelBuilding ? (
                  <View style={styles.phase}>
                    <PhaseButton name={selectedPhaseLevelBuilding.name} onPress={() => setShowPhaseMenu(true)} />
                  </View>
                ) : null}
                <BuildingsTransactionsChildrenBuildingList
                  building={building}
                  selectedPhaseLevelBuilding={selectedPhaseLevelBuilding}
                  city={city}
                  transactionCriteria={holder.transactionCriteria}
                />
              </Section>
            ) : null}
          </TransactionListEnd>
        }
      />
      <CriteriaSheets holder={holder} categoriesToShow={['period', 'economic_indicators']} />
      <HistoricalTransactionsSheets holder={historical} />
      <PhaseBuildingMenu
        showOverlay={showPhaseMenu}
        setShowOverlay={setShowPhaseMenu}
        phaseLevelBuildingData={phases}
        selectedPhaseLevelBuilding={selectedPhaseLevelBuilding}
        setSelectedPhaseLevelBuilding={setSelectedPhaseLevelBuilding}
      />
    </View>
  )
}

/**
 * The flex of tab gives the list a bounded height to scroll in, and paddingBottom overrides the
 * bottom side of the title's general padding.
 */
const styles = StyleSheet.create({
  tab: { flex: 1, backgroundColor: AppColors.WHITE },
  phase: { paddingHorizontal: Spacings.L, marginBottom: Spacings.M },
  title: { ...TextStyles.title, padding: Spacings.L, paddingBottom: 0 },
})
