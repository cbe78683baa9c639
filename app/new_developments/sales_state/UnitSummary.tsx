/*
 * Shows the division of a development's flats as a bar of three coloured parts with a legend
 * below. Bar and legend are drawn from the same list, so their order and colours can't drift
 * apart. The compact form changes sizes and the colour of the last part, not the content.
 */
import { StyleSheet, Text, View } from 'react-native'

import { NumberFormat } from '../../common/format/NumberFormat'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { UnitSummary as Summary } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextSizes } from '../../core/style/TextSizes'
import { unitTotal } from '../rules/units'

type Props = {
  unit_summary: Summary | null | undefined
  /** The compact form of a card. */
  cardGenerated?: boolean
}

/** How many flats are sold, for sale and still to come; nothing unless all three are known. */
export function UnitSummary({ unit_summary, cardGenerated = false }: Props) {
  const { t } = useLocalizationContext()
  // A total of 0 ends here as well, so there is never a bar without any width to divide. The
  // non-null assertions on the counts below rest on this check.
  if (!unit_summary || !unitTotal(unit_summary)) return null

  const { sold, for_sale, not_for_sale_yet } = unit_summary
  // The second colour is the first one with an alpha of 59 in hex, 89 of 255, so about 35 percent
  // opaque.
  const parts = [
    { text: 'new_development.unit.sold', count: sold!, color: '#3A7DC0' },
    { text: 'new_development.unit.for_sale', count: for_sale!, color: '#3A7DC059' },
    {
      text: 'new_development.unit.pending',
      count: not_for_sale_yet!,
      color: cardGenerated ? AppColors.WHITE : '#F0F3F6',
    },
  ] as const
  // With a basis of 0 the counts alone share out the width: 60 sold, 30 for sale and 10 pending
  // fill 60, 30 and 10 percent. A count of 0 takes no width but keeps its legend entry.
  return (
    <View style={styles.summary}>
      <View style={[styles.bar, cardGenerated && styles.smallBar]}>
        {parts.map(({ text, count, color }) => (
          <View key={text} style={{ flexGrow: count, flexBasis: 0, backgroundColor: color }} />
        ))}
      </View>
      <View style={styles.legend}>
        {parts.map(({ text, count, color }) => (
          <View key={text} style={styles.item}>
            <View style={[styles.dot, { backgroundColor: color }]} />
            <Text style={[styles.text, cardGenerated && styles.smallText]}>
              {t(text, { unit: NumberFormat.number_to_delimited(count) })}
            </Text>
          </View>
        ))}
      </View>
    </View>
  )
}

/**
 * The bar clips its square parts to its rounded corners. The hairline around the dots keeps the
 * pale last colour visible on a light ground.
 */
const styles = StyleSheet.create({
  summary: { gap: Spacings.S },
  bar: { height: 24, flexDirection: 'row', borderRadius: Spacings.CORNER_SMALL, overflow: 'hidden' },
  smallBar: { height: 16, borderRadius: Spacings.XS },
  legend: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacings.M, rowGap: Spacings.XS },
  item: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS },
  dot: {
    width: 8,
    height: 8,
    borderRadius: 4,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: AppColors.GRAY_FOR_BORDER,
  },
  text: { fontSize: 12, lineHeight: 16, color: AppColors.LABEL_GRAY },
  smallText: { fontSize: TextSizes.TINY, lineHeight: 14 },
})
