/*
 * Draws one past sale as a card, with the flat on the left and the money on the right. The sale's
 * texts are prepared for the user's reading settings, while the bedroom count comes from the
 * layout matched to the sale in the building. A tap looks up the flat among the development's
 * units and goes to its page.
 */
import { StyleSheet, Text, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { useReading } from '../../common/format/useReading'
import { RoomFacts } from '../../common/listings/card/RoomFacts'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { TransactionRecord } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import type { SectionWithUnits } from '../developmentPage'
import { layoutOfSale, pageOfSale, saleTexts } from './developmentSales'

type Props = SectionWithUnits & { sale: TransactionRecord }

/** What was paid for a flat; a tap opens the flat. */
export function NewDevelopmentTransactionCard({ sale, building, city, units }: Props) {
  const reading = useReading()
  const texts = saleTexts(sale, reading)
  // No layout, no count and a count of 0 all end as undefined below, so a 0 is never passed on.
  const bedrooms = layoutOfSale(sale, building)?.bedroom_count
  const open = () => {
    // Looked up on the tap and not while rendering, so a long history doesn't search the units for
    // each card.
    const page = pageOfSale(sale, building, units.list, reading)
    // An id on the sale enables the card, but the lookup may still find no page, and then the tap
    // does nothing. The city is added last and so takes precedence over one in the page.
    if (page) NavigationHelpers.navigate('UnitDetails', { ...page, city })
  }
  return (
    <Touchable disabled={!sale.real_estate_unit_record_id} onPress={open} style={styles.card}>
      <View style={styles.flat}>
        <Text numberOfLines={2} style={TextStyles.strong}>
          {texts.block}
        </Text>
        <RoomFacts area={texts.area} bedrooms={bedrooms ? String(bedrooms) : undefined} />
        <Text style={TextStyles.caption}>{`${texts.floor}   ${texts.flat}`}</Text>
      </View>
      <View style={styles.prices}>
        <Text style={styles.price}>{texts.price}</Text>
        <Text style={TextStyles.caption}>{texts.pricePerArea}</Text>
        <Text style={TextStyles.caption}>{texts.date}</Text>
      </View>
    </Touchable>
  )
}

/**
 * The card wraps, so a long block name can push the prices onto a line of their own. The automatic
 * left margin keeps them at the right edge there too.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: Spacings.M,
    paddingVertical: Spacings.M,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
  },
  flat: { maxWidth: '100%', flexGrow: 1, gap: 2 },
  // Below the flat where there is no room beside it.
  prices: { marginLeft: 'auto', alignItems: 'flex-end', gap: 2 },
  price: { ...TextStyles.strong, fontWeight: '700', color: AppColors.NAV_BAR_COLOR },
})
