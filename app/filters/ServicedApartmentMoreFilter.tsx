/*
 * Renders a sliding menu that shows both kinds of serviced apartment or narrows them to one. The
 * outer component measures its content and passes that height to the animated panel, while the
 * inner one deals with the choice. A pressed option goes through choose into the pending
 * selection, and the confirm button runs the confirm that comes from the same hook.
 */
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { useLocalizationContext } from '../core/stores/LocalizationContext'
import type { ServicedApartmentFilter } from '../core/records'
import { Spacings } from '../core/style/Spacings'
import { TextStyles } from '../core/style/TextStyles'
import type { FilterMenuProps } from './FilterMenuProps'
import { AnimatedMenu } from './menu/AnimatedMenu'
import { MenuButtons } from './menu/MenuButtons'
import { ButtonList } from './options/ButtonList'
import type { FilterOption } from './options/filterOptions'
import { useMenuSelection } from './useMenuSelection'

type Kinds = Pick<ServicedApartmentFilter, 'include_serviced_apartment' | 'include_coliving_space'>

/**
 * Stands for no narrowing: the first option and the reset button both use it, and the other two
 * options are made from it by turning one flag off.
 */
const BOTH: Kinds = { include_serviced_apartment: true, include_coliving_space: true }

/** Narrows serviced apartments to one of their two kinds. */
export function ServicedApartmentMoreFilter({
  scrollClamp,
  customFilterTopOffset,
  ...menu
}: FilterMenuProps<ServicedApartmentFilter>) {
  const [height, setHeight] = useState(200)
  return (
    <AnimatedMenu
      opened={menu.opened}
      scrollClamp={scrollClamp}
      customFilterTopOffset={customFilterTopOffset}
      customFilterHeight={height}
    >
      <View
        style={styles.content}
        onLayout={({ nativeEvent }) => {
          // A height of 0 is ignored, so the panel keeps its last usable height, which is 200
          // until the first real measurement.
          if (nativeEvent.layout.height) setHeight(nativeEvent.layout.height)
        }}
      >
        <KindMenu {...menu} />
      </View>
    </AnimatedMenu>
  )
}

function KindMenu(menu: FilterMenuProps<ServicedApartmentFilter>) {
  const { t } = useLocalizationContext()
  const { pending, choose, confirm } = useMenuSelection(menu, ['include_serviced_apartment', 'include_coliving_space'])

  // Each option sets both flags, so a new choice fully replaces the old one: co-living spaces
  // gives include_serviced_apartment false and include_coliving_space true. No option turns both
  // off.
  const options: FilterOption<Kinds>[] = [
    { displayText: t('filters.property_types.any'), api: BOTH },
    { displayText: t('launchpad.serviced_apartments'), api: { ...BOTH, include_coliving_space: false } },
    { displayText: t('launchpad.coliving_spaces'), api: { ...BOTH, include_serviced_apartment: false } },
  ]
  return (
    <>
      <Text role="heading" style={styles.heading}>
        {t('filters.property_types.category')}
      </Text>
      <ButtonList options={options} filterObj={pending} setFilterObj={choose} style={styles.options} />
      <MenuButtons
        showResultLabel
        resultCount={menu.resultCount}
        resultCountLoading={menu.resultCountLoading ?? false}
        onReset={() => choose(() => BOTH)}
        onPressCallback={confirm}
      />
    </>
  )
}

/**
 * With no bottom set, the absolutely placed content takes its height from what it holds, not from
 * the panel, whose height is derived from this very measurement.
 */
const styles = StyleSheet.create({
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
  heading: { ...TextStyles.strong, marginTop: Spacings.XL, marginBottom: Spacings.S, marginHorizontal: Spacings.L },
  options: { marginHorizontal: Spacings.L },
})
