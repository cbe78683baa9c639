/*
 * Lays out the flats of one block by floor and opens the details of the one that is tapped. The
 * units are narrowed to the block, and saleCell turns each into the contents of a cell using the
 * city, the tender state and the current price factor. A tap marks the flat at once but opens its
 * overlay only after a short quiet time.
 */
import { debounce } from 'es-toolkit'
import { useState } from 'react'
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'

import { noDataYet } from '../../common/format/noDataYet'
import { useReading } from '../../common/format/useReading'
import { FloorGrid } from '../../common/units/FloorGrid'
import type { UnitOrder } from '../../common/units/layOutUnits'
import { SaleableAreaNote } from '../../common/units/SaleableAreaNote'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { DevelopmentUnit, Id } from '../../core/records'
import { TextStyles } from '../../core/style/TextStyles'
import type { SectionProps } from '../developmentPage'
import { UnitDetailOverlay } from '../layouts/UnitDetailOverlay'
import { isTender } from '../rules/saleStatus'
import { useDiscounts } from '../rules/useDiscounts'
import { OverScreen } from '../SheetLayer'
import { saleCell } from './saleCell'

type Props = SectionProps & {
  units: readonly DevelopmentUnit[]
  /**
   * Compared with each unit's building_id; for a development without blocks, firstBlock yields the
   * development's own id.
   */
  block: Id
  numberOf?: UnitOrder['numberOf']
  style?: StyleProp<ViewStyle>
}

/** The second tap of two quick ones would shut the sheet that the first has opened. */
const QUIET_TIME = 400

const compareFlats = (a: string, b: string) => a.localeCompare(b)

/** One block's flats with their prices; each opens all about it. */
export function SalesGrid({ building, city, units, block, numberOf, style }: Props) {
  const { t, locale } = useLocalizationContext()
  const reading = useReading()
  const { priceFactor } = useDiscounts(building)
  const [selectedId, setSelectedId] = useState<Id>()
  const [openUnit, setOpenUnit] = useState<DevelopmentUnit>()
  // Kept in state so that every render uses the same debounced function. One made anew per render
  // would have its own timer, and two quick taps would both get through. Taps at 0 and 200 ms lead
  // to one opening, at 600 ms, for the second flat.
  const [openSoon] = useState(() => debounce(setOpenUnit, QUIET_TIME))

  const shown = units.filter(({ building_id }) => building_id === block)
  const terms = { city, isTender: isTender(building.sales_state), priceFactor }
  const cellOf = (unit: DevelopmentUnit) => saleCell(unit, terms, reading)
  const open = (unit: DevelopmentUnit) => {
    setSelectedId(unit.id)
    openSoon(unit)
  }
  // This return must stay below the hooks, since a block without flats may follow one that has
  // some.
  if (shown.length === 0)
    return (
      <View style={[styles.empty, style]}>
        <Text style={TextStyles.secondary}>{t(noDataYet(locale))}</Text>
      </View>
    )
  // The key mounts a fresh grid for another block, so nothing the grid keeps internally carries
  // over. The selected id lives out here and does.
  return (
    <>
      <SaleableAreaNote />
      <FloorGrid
        key={block}
        units={shown}
        cellOf={cellOf}
        selectedId={selectedId}
        onPress={open}
        compareFlats={compareFlats}
        numberOf={numberOf}
        style={style}
      />
      <OverScreen>
        <UnitDetailOverlay building={building} city={city} unit={openUnit} onClose={() => setOpenUnit(undefined)} />
      </OverScreen>
    </>
  )
}

const styles = StyleSheet.create({
  empty: { minHeight: 170, alignItems: 'center', justifyContent: 'center' },
})
