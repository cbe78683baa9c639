/*
 * Shows the sales state of a development's flats as a page section, one block at a time, with a
 * button to see them on the whole screen. The units and their loading state come in as props, and
 * the chosen block is local state shared by legend, grid, selection sheet and the expanded screen.
 * Failure, first loading and the grid exclude one another, while a busy layer lies over the
 * section during any loading.
 */
import { useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'

import { Button } from '../../common/blocks/buttons/Button'
import { RadioSelectionFilter } from '../../common/blocks/sheets/RadioSelectionFilter'
import { BusyLayer } from '../../common/blocks/states/BusyLayer'
import { FailedRow } from '../../common/blocks/states/FailedRow'
import { Section } from '../../common/sections/Section'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { Spacings } from '../../core/style/Spacings'
import type { SectionWithUnits } from '../developmentPage'
import { OverScreen } from '../SheetLayer'
import { blockChoices, blockName, firstBlock } from './blocks'
import { DiscountButton } from './DiscountButton'
import { SalesGrid } from './SalesGrid'
import { SalesLegend } from './SalesLegend'
import { wholeFloor } from './wholeFloor'

/** Every flat of a block by floor: whether it is sold, and for how much. */
export function UnitSalesStatus({ building, city, units: { list, isLoading, hasFailed, retry } }: SectionWithUnits) {
  const { t } = useLocalizationContext()
  // The grid may take up to 45 percent of the window, for instance 360 of 800, and the limit
  // follows a rotation of the device.
  const { height } = useWindowDimensions()
  const [block, setBlock] = useState(() => firstBlock(building))
  const [isChoosing, setIsChoosing] = useState(false)
  // Empty when the block is not among the development's blocks, as when it has none; the expanded
  // screen then gets the general block title as its heading.
  const name = blockName(building, block)
  // Hands over the whole list, not just this block's flats, because the other screen can switch
  // blocks too.
  const expand = () =>
    NavigationHelpers.push('ExpandedSalesStatus', {
      building,
      city,
      unit_data: list,
      buildingName: name || t('new_development.layout.filter.block.title'),
      selectedBlock: block,
    })
  // Failure is checked first, so a retry is offered even if older units are at hand. The blank
  // placeholder is for loading with an empty list only; a reload keeps the flats already there in
  // view. The button to expand needs at least one flat in the chosen block.
  return (
    <Section
      title={t('new_development.sales_status.title')}
      action={<DiscountButton building={building} isSmall />}
      hasMargins={false}
    >
      <View style={styles.controls}>
        <SalesLegend
          blockName={building.is_housing_estate_parent ? name : undefined}
          isChoosing={isChoosing}
          onChooseBlock={() => setIsChoosing(true)}
        />
      </View>
      {hasFailed ? (
        <FailedRow onRetry={retry} style={styles.failed} />
      ) : isLoading && list.length === 0 ? (
        <View style={styles.loading} />
      ) : (
        <SalesGrid
          building={building}
          city={city}
          units={list}
          block={block}
          numberOf={wholeFloor}
          style={{ maxHeight: height * 0.45 }}
        />
      )}
      {!hasFailed && list.some(({ building_id }) => building_id === block) ? (
        <Button kind="outlined" title={t('commons.expand')} onPress={expand} style={styles.expand} />
      ) : null}
      <BusyLayer isBusy={isLoading} />
      <OverScreen>
        <RadioSelectionFilter
          showOverlay={isChoosing}
          setShowOverlay={setIsChoosing}
          headingText={building.name ?? ''}
          data={blockChoices(building)}
          selectedItem={block}
          setSelectedItem={setBlock}
        />
      </OverScreen>
    </Section>
  )
}

/**
 * The placeholder is as high as the minimum of the grid's message for an empty block, so going
 * from one to the other hardly moves the page.
 */
const styles = StyleSheet.create({
  controls: { paddingHorizontal: Spacings.L },
  failed: { padding: Spacings.L },
  loading: { height: 170 },
  expand: { marginTop: Spacings.M, marginHorizontal: Spacings.L },
})
