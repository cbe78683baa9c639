/*
 * Lists the flats of a layout in a table of floor, area, price and status, under tabs that narrow
 * it by sale status. The chosen tab decides which flats are shown, `byWholeFloor` orders them, and
 * `useFigureColumns` turns their texts into columns and rows. Titles and figures are drawn from
 * that one result, which keeps them aligned. A pressed row passes its flat to `onOpen`.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { ColumnFigures } from '../../common/blocks/columns/ColumnFigures'
import { ColumnTitles } from '../../common/blocks/columns/ColumnTitles'
import { useFigureColumns } from '../../common/blocks/columns/useFigureColumns'
import { areaText } from '../../common/format/areaText'
import { NumberFormat } from '../../common/format/NumberFormat'
import { useReading } from '../../common/format/useReading'
import { ChoicePill } from '../../common/market/criteria/ChoicePill'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { DevelopmentUnit } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { statusTag } from './StatusTag'
import { byWholeFloor, UNIT_TABS, unitsOfTab } from './unitTabs'
import { unitPriceTexts, type UnitSale } from './unitTexts'

type Props = {
  units: readonly DevelopmentUnit[]
  sale: UnitSale
  /** In percent; none where there are no discounts to choose from. */
  discount?: number
  onOpen: (unit: DevelopmentUnit) => void
}

/** The flats of a layout, by whether they are sold. */
export function UnitTable({ units, sale, discount, onOpen }: Props) {
  const { t } = useLocalizationContext()
  const [tab, setTab] = useState<(typeof UNIT_TABS)[number]>('all')
  // Only undefined gives the plain title. A discount of 0 still names the column as discounted, so
  // callers have to leave the prop out where there is nothing to choose.
  const priceTitle =
    discount === undefined
      ? t('singular_detail_pages.price_list.price')
      : t('new_development.layout.discounted', { discount: NumberFormat.number_to_rounded(discount, { precision: 3 }) })
  const reading = useReading()
  // Filtered and ordered once, for both the figures and the pressable rows below.
  const shown = byWholeFloor(unitsOfTab(units, tab))
  // The last argument is the row's left and right padding together, which the columns cannot use;
  // it has to change along with `paddingHorizontal` in `styles.row`.
  const { columns, rows } = useFigureColumns(
    {
      titles: [
        { text: t('new_development.layout.floor') },
        { text: t('new_development.layout.sfa') },
        { text: priceTitle },
        { text: t('new_development.layout.status.title') },
      ],
      rows: shown.map((unit) => {
        // The note goes with the price in the same cell: the price per area for a flat on sale, or
        // a remark that this is the sold price.
        const { price, note } = unitPriceTexts(unit, sale, reading)
        // The cells have to follow the order of the titles above. A floor of '15' reads 15/F,
        // while a missing floor or area gives a dash. `statusTag` is used here because a hook
        // could not be called in this loop.
        return [
          { text: unit.floor ? `${unit.floor}/F` : '-' },
          { text: areaText(unit.net_area_size, reading) ?? '-' },
          { text: price, note, style: STRONG },
          statusTag(unit.sale_status),
        ]
      }),
    },
    2 * Spacings.L,
  )
  // Each tab counts over all `units`, not over those shown, so the numbers stay put when another
  // tab is chosen. `rows` is built from `shown` one to one, which is why `rows[index]!` always
  // finds its row.
  return (
    <View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tabs}>
        {UNIT_TABS.map((name) => (
          <ChoicePill
            key={name}
            label={t(`new_development.layout.status.${name}.other`, { count: unitsOfTab(units, name).length })}
            isChosen={name === tab}
            onPress={() => setTab(name)}
          />
        ))}
      </ScrollView>
      <View style={[styles.row, styles.header]}>
        <ColumnTitles columns={columns} />
      </View>
      {shown.map((unit, index) => (
        <Touchable key={unit.id} onPress={() => onOpen(unit)} style={styles.row}>
          <ColumnFigures row={rows[index]!} />
        </Touchable>
      ))}
      <Text style={styles.disclaimer}>{t('new_development.layout.disclaimer')}</Text>
    </View>
  )
}

const STRONG = { fontWeight: '600' } as const

/**
 * `header` is listed after `row` where both are applied, so its lower minimum of 40 replaces the
 * 56 of an ordinary row.
 */
const styles = StyleSheet.create({
  tabs: { gap: Spacings.S, paddingHorizontal: Spacings.L, paddingVertical: Spacings.M },
  row: {
    minHeight: 56,
    justifyContent: 'center',
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.S,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
  },
  header: { minHeight: 40, backgroundColor: AppColors.GRAY_FOR_BACKGROUND_LIGHT },
  disclaimer: { ...TextStyles.caption, padding: Spacings.L, textAlign: 'center' },
})
