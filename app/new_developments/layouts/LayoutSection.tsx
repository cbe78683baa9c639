/*
 * Shows a development's layouts and its floor plans on two sliding pages, with filters that open
 * as sheets. One `choices` object drives both pages: the filter buttons take their labels from it,
 * `LayoutList` narrows the layouts by it, and `plansOfBlocks` picks the plans for the carousel.
 * Pressing a filter button puts its name in `openFilter`, which opens the sheet of that name; the
 * sheet writes its pick back into `choices` and closes by clearing `openFilter`. `LayoutList`
 * reveals its rows in batches and hands a pressed layout on to the `LayoutDetails` screen.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { Button } from '../../common/blocks/buttons/Button'
import { FilterButton } from '../../common/blocks/buttons/FilterButton'
import { EmptyState } from '../../common/blocks/states/EmptyState'
import { noDataYet } from '../../common/format/noDataYet'
import { ChoicePill } from '../../common/market/criteria/ChoicePill'
import { Section } from '../../common/sections/Section'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { Spacings } from '../../core/style/Spacings'
import type { SectionWithUnits } from '../developmentPage'
import { isTender } from '../rules/saleStatus'
import { useDiscounts } from '../rules/useDiscounts'
import { OverScreen } from '../SheetLayer'
import { plansOfBlocks } from './floorPlans'
import { LayoutFilterSheet } from './LayoutFilterSheet'
import { LayoutRecord } from './LayoutRecord'
import { chosenLayouts, type LayoutChoices, layoutFilters } from './layouts'
import { PlanCarousel } from './PlanCarousel'
import { SlidingPages } from './SlidingPages'

/**
 * Both the first batch and the step of the button: 12 layouts show as 5, then 10, then 12, and
 * with the last step the button goes.
 */
const ROWS_AT_ONCE = 5

/** The layouts of a development with what is left of each, and the plans of its floors. */
export function LayoutSection({ building, city, units }: SectionWithUnits) {
  const { t } = useLocalizationContext()
  const [page, setPage] = useState(0)
  const [choices, setChoices] = useState<LayoutChoices>({ layout: 'all', block: 'all', planBlock: 'all' })
  // Holds a single name, so at most one sheet is open at a time; undefined means none is.
  const [openFilter, setOpenFilter] = useState<keyof LayoutChoices>()
  const filters = layoutFilters(building)

  // An id that is not among those offered, such as 'all', finds no choice, so the button falls
  // back to the general label and `isApplied` is false. With nothing to choose from there is no
  // button.
  const filterButton = (name: keyof LayoutChoices) => {
    const { all, choices: offered } = filters[name]
    const chosen = offered.find(({ id }) => id === choices[name])
    return offered.length > 0 ? (
      <FilterButton
        label={chosen?.displayText ?? all}
        isOpen={openFilter === name}
        isApplied={Boolean(chosen)}
        onPress={() => setOpenFilter(name)}
      />
    ) : null
  }
  const plans = plansOfBlocks(building, choices.planBlock)
  // The block button also depends on the layout filter: without layouts to choose from it is left
  // out, even if blocks are offered. The three sheets stay mounted whether open or not. Each pick
  // copies the other choices, so choosing a block for the plans leaves the two filters of the
  // layouts as they were.
  return (
    <Section title={t('new_development.layout.title')} hasMargins={false}>
      <View role="radiogroup" aria-label={t('new_development.layout.title')} style={styles.tabs}>
        {[t('new_development.layout.layout_and_status'), t('new_development.layout.floor_plan')].map((label, index) => (
          <ChoicePill key={index} label={label} isChosen={index === page} onPress={() => setPage(index)} />
        ))}
      </View>
      <SlidingPages
        shown={page}
        pages={[
          <>
            <View style={styles.filters}>
              {filterButton('layout')}
              {filters.layout.choices.length > 0 ? filterButton('block') : null}
            </View>
            <LayoutList building={building} city={city} units={units} choices={choices} />
          </>,
          <>
            <View style={styles.filters}>{filterButton('planBlock')}</View>
            {plans.length > 0 ? (
              <PlanCarousel
                plans={plans.map(({ thumb_image_url, name }) => ({ url: thumb_image_url, caption: name }))}
              />
            ) : (
              <EmptyState icon="document-outline" title={t('commons.coming_soon')} />
            )}
          </>,
        ]}
      />
      <OverScreen>
        {(['layout', 'block', 'planBlock'] as const).map((name) => (
          <LayoutFilterSheet
            key={name}
            {...filters[name]}
            isOpen={openFilter === name}
            close={() => setOpenFilter(undefined)}
            chosen={choices[name]}
            choose={(id) => setChoices({ ...choices, [name]: id })}
          />
        ))}
      </OverScreen>
    </Section>
  )
}

function LayoutList({ building, city, units, choices }: SectionWithUnits & { choices: LayoutChoices }) {
  const { t, locale } = useLocalizationContext()
  const { priceFactor } = useDiscounts(building)
  // Lives as long as the list is mounted, so a change of filter keeps it: after one press, ten
  // rows show under the next choice too.
  const [rows, setRows] = useState(ROWS_AT_ONCE)
  const layouts = chosenLayouts(building.real_estate_floor_plans, choices)
  const sale = { city, isTender: isTender(building.sales_state), priceFactor }
  // Has to stand below the hooks, because React needs the same hooks called on each render, also
  // when a filter leaves no layouts.
  if (layouts.length === 0) return <EmptyState icon="document-outline" title={t(noDataYet(locale))} />
  // While the units load or after they failed, the next screen gets undefined instead of a list,
  // which keeps "not known" apart from "no units".
  return (
    <View style={styles.list}>
      {layouts.slice(0, rows).map((layout) => (
        <LayoutRecord
          key={layout.id}
          layout={layout}
          sale={sale}
          onPress={() =>
            NavigationHelpers.navigate('LayoutDetails', {
              floor_plan: layout,
              building,
              city,
              units: units.isLoading || units.hasFailed ? undefined : units.list,
            })
          }
        />
      ))}
      {layouts.length > rows ? (
        <Button
          kind="outlined"
          title={t('transactions.buttons.show_more')}
          onPress={() => setRows(rows + ROWS_AT_ONCE)}
          style={styles.more}
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', gap: Spacings.S, paddingHorizontal: Spacings.L, marginBottom: Spacings.XS },
  filters: { flexDirection: 'row', gap: Spacings.S, paddingHorizontal: Spacings.L },
  list: { paddingHorizontal: Spacings.L },
  more: { marginTop: Spacings.L },
})
