import { useState } from 'react'
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { textWidth } from '../../common/blocks/texts/textWidth'
import { areaText } from '../../common/format/areaText'
import { NumberFormat } from '../../common/format/NumberFormat'
import { useReading } from '../../common/format/useReading'
import { ChoicePill } from '../../common/market/criteria/ChoicePill'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { DevelopmentUnit } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { StatusTag } from './StatusTag'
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
  const priceTitle =
    discount === undefined
      ? t('singular_detail_pages.price_list.price')
      : t('new_development.layout.discounted', { discount: NumberFormat.number_to_rounded(discount, { precision: 3 }) })
  const reading = useReading()
  const rows = byWholeFloor(unitsOfTab(units, tab)).map((unit) => ({
    unit,
    floor: unit.floor ? `${unit.floor}/F` : '-',
    area: areaText(unit.net_area_size, reading) ?? '-',
    ...unitPriceTexts(unit, sale, reading),
  }))
  const isStacked = !useHaveRoom(rows)
  const row = [styles.row, isStacked && styles.stacked]
  const column = isStacked ? styles : columns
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
      <View style={[row, styles.header]}>
        <Text style={[styles.heading, column.floor]}>{t('new_development.layout.floor')}</Text>
        <Text style={[styles.heading, column.area]}>{t('new_development.layout.sfa')}</Text>
        <Text style={[styles.heading, column.price]}>{priceTitle}</Text>
        <Text style={[styles.heading, column.status, styles.centred]}>{t('new_development.layout.status.title')}</Text>
      </View>
      {rows.map(({ unit, floor, area, price, note }) => (
        <Touchable key={unit.id} onPress={() => onOpen(unit)} style={row}>
          <Text style={[styles.value, column.floor]}>{floor}</Text>
          <Text style={[styles.value, column.area]}>{area}</Text>
          <View style={column.price}>
            <Text style={styles.amount}>{price}</Text>
            {note ? <Text style={TextStyles.note}>{note}</Text> : null}
          </View>
          <View style={column.status}>
            <StatusTag status={unit.sale_status} />
          </View>
        </Touchable>
      ))}
      <Text style={styles.disclaimer}>{t('new_development.layout.disclaimer')}</Text>
    </View>
  )
}

const SHARES = { floor: 50, area: 62, price: 100, status: 64 }
const SHARES_IN_ALL = 276

type RowTexts = { floor: string; area: string; price: string; note?: string }

/** Whether every figure fits into its column. Words may break. */
function useHaveRoom(rows: readonly RowTexts[]): boolean {
  const { width, fontScale } = useWindowDimensions()
  const room = (width - 2 * Spacings.L - 3 * Spacings.S) / SHARES_IN_ALL
  const fits = (text: string | undefined, fontSize: number, share: number) =>
    !text || !/\d/.test(text) || textWidth(text, fontSize) * fontScale <= share * room
  return rows.every(
    ({ floor, area, price, note }) =>
      fits(floor, FIGURE, SHARES.floor) &&
      fits(area, FIGURE, SHARES.area) &&
      fits(price, FIGURE, SHARES.price) &&
      fits(note, TextStyles.note.fontSize, SHARES.price),
  )
}

const FIGURE = 14

const columns = StyleSheet.create({
  floor: { flex: SHARES.floor },
  area: { flex: SHARES.area },
  price: { flex: SHARES.price },
  status: { flex: SHARES.status },
})

const styles = StyleSheet.create({
  tabs: { gap: Spacings.S, paddingHorizontal: Spacings.L, paddingVertical: Spacings.M },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.S,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
  },
  header: { minHeight: 40, backgroundColor: AppColors.GRAY_FOR_BACKGROUND_LIGHT },
  heading: { ...TextStyles.caption, fontWeight: '600' },
  /** Two lines: where the flat is and how large, then what it costs. */
  stacked: { flexWrap: 'wrap', columnGap: Spacings.M, rowGap: Spacings.XS },
  floor: {},
  area: { minWidth: '60%', flexGrow: 1 },
  price: { minWidth: '50%', maxWidth: '100%', flexGrow: 1 },
  status: {},
  centred: { textAlign: 'center' },
  value: { ...TextStyles.body, fontSize: FIGURE },
  amount: { ...TextStyles.strong, fontSize: FIGURE, lineHeight: 20 },
  disclaimer: { ...TextStyles.caption, padding: Spacings.L, textAlign: 'center' },
})
