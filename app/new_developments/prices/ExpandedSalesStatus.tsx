/*
 * Shows the flats of one block at a time on a full screen, below a legend that also carries the
 * button for another block. The flats and the starting block arrive as route params rather than
 * being loaded here. A pick in the selection sheet changes the local block, and both the name in
 * the legend and the grid follow from it.
 */
import { sortBy } from 'es-toolkit'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { TopBar } from '../../common/blocks/screen/TopBar'
import { RadioSelectionFilter } from '../../common/blocks/sheets/RadioSelectionFilter'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { SheetLayer } from '../SheetLayer'
import { blockChoices, blockName } from './blocks'
import { SalesGrid } from './SalesGrid'
import { SalesLegend } from './SalesLegend'

/** The flats of a development on the whole screen. */
export function ExpandedSalesStatus({ route }: ScreenProps<'ExpandedSalesStatus'>) {
  const { t } = useLocalizationContext()
  // The units may belong to several blocks; SalesGrid narrows them down to the chosen one, so a
  // change of block needs no new data.
  const { building, city, unit_data, buildingName, selectedBlock } = route.params
  // The param only seeds the state. A block picked here is not handed back to the screen that
  // opened this one.
  const [block, setBlock] = useState(selectedBlock)
  const [isChoosing, setIsChoosing] = useState(false)
  useBackHandler()
  // The choices are sorted by id for the sheet alone; the starting block does not depend on that
  // order.
  return (
    <SheetLayer>
      <View style={styles.screen}>
        <TopBar title={t('new_development.sales_status.title')} />
        <View style={styles.controls}>
          <SalesLegend
            blockName={building.is_housing_estate_parent ? blockName(building, block) : undefined}
            isChoosing={isChoosing}
            onChooseBlock={() => setIsChoosing(true)}
          />
        </View>
        <SalesGrid building={building} city={city} units={unit_data} block={block} style={styles.grid} />
      </View>
      <RadioSelectionFilter
        showOverlay={isChoosing}
        setShowOverlay={setIsChoosing}
        headingText={buildingName}
        data={sortBy(blockChoices(building), ['id'])}
        selectedItem={block}
        setSelectedItem={setBlock}
      />
    </SheetLayer>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  controls: { paddingVertical: Spacings.XS, paddingHorizontal: Spacings.L },
  grid: { flex: 1 },
})
