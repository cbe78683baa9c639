import { useState } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { FittingText } from '../../common/blocks/texts/FittingText'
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
        <Text style={[styles.heading, styles.floor]}>{t('new_development.layout.floor')}</Text>
        <Text style={[styles.heading, styles.area]}>{t('new_development.layout.sfa')}</Text>
        <Text style={[styles.heading, styles.price]}>{priceTitle}</Text>
        <Text style={[styles.heading, styles.status, styles.centred]}>{t('new_development.layout.status.title')}</Text>
      </View>
      {byWholeFloor(unitsOfTab(units, tab)).map((unit) => (
        <UnitDetailItem key={unit.id} unit={unit} sale={sale} onOpen={onOpen} />
      ))}
      <Text style={styles.disclaimer}>{t('new_development.layout.disclaimer')}</Text>
    </View>
  )
}

type ItemProps = Pick<Props, 'sale' | 'onOpen'> & { unit: DevelopmentUnit }

function UnitDetailItem({ unit, sale, onOpen }: ItemProps) {
  const reading = useReading()
  const { price, note } = unitPriceTexts(unit, sale, reading)
  return (
    <Touchable onPress={() => onOpen(unit)} style={styles.row}>
      <FittingText style={[styles.value, styles.floor]}>{unit.floor ? `${unit.floor}/F` : '-'}</FittingText>
      <FittingText style={[styles.value, styles.area]}>{areaText(unit.net_area_size, reading) ?? '-'}</FittingText>
      <View style={styles.price}>
        <Text style={styles.amount}>{price}</Text>
        {note ? <FittingText style={TextStyles.note}>{note}</FittingText> : null}
      </View>
      <View style={styles.status}>
        <StatusTag status={unit.sale_status} />
      </View>
    </Touchable>
  )
}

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
  floor: { flex: 50 },
  area: { flex: 62 },
  price: { flex: 100 },
  status: { flex: 64 },
  centred: { textAlign: 'center' },
  value: { ...TextStyles.body, fontSize: 14 },
  amount: { ...TextStyles.strong, fontSize: 14, lineHeight: 20 },
  disclaimer: { ...TextStyles.caption, padding: Spacings.L, textAlign: 'center' },
})
