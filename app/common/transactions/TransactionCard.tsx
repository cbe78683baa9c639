/*
 * Draws one sale as an entry with two lines: building and neighbourhood beside the price, then
 * area, floor, flat and date. transactionTexts turns the record into finished strings for the
 * reader's language, currency and unit, and the card only places them, leaving out the optional
 * ones that come back undefined. A press on the building's name goes through openSales, which
 * looks up the city before it opens the list of that building's sales.
 */
import { StyleSheet, Text, View } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { findSurroundings } from '../../core/models/findSurroundings'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { Building, TransactionRecord } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { openPage } from '../opening/openPage'
import { Touchable } from '../blocks/buttons/Touchable'
import { Icon } from '../blocks/pictures/Icon'
import { useReading } from '../format/useReading'
import { transactionTexts } from './transactionTexts'

type Props = {
  transaction: TransactionRecord
  /** Whether the building's name leads to all its transactions. */
  showLink?: boolean
}

/**
 * The target page needs the city as well as the building, so the push has to wait for
 * findSurroundings. The async function returns the push as a callback instead of calling it, which
 * leaves the moment of navigating to openPage. With void the press handler gets no promise back.
 */
const openSales = (building: Building) =>
  void openPage(async () => {
    const { city } = await findSurroundings(building)
    return () => NavigationHelpers.push('TransactionsArea', { building, city })
  })

/** One registered sale as an entry of a list. */
export function TransactionCard({ transaction, showLink = true }: Props) {
  const { t } = useLocalizationContext()
  const texts = transactionTexts(transaction, useReading())
  // May be missing: transactionTexts then gives an empty name, and no link is drawn whatever
  // showLink says.
  const { building } = transaction

  // Built once for both branches below. Its style tests the same condition as they do, so the name
  // looks like a link exactly when it can be pressed; change the two together.
  const name = <Text style={showLink && building ? TextStyles.link : TextStyles.strong}>{texts.building}</Text>
  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <View style={styles.place}>
          {showLink && building ? (
            <Touchable
              aria-label={t('transactions.title_with_area', { area_name: texts.building })}
              hitSlop={Spacings.M}
              onPress={() => openSales(building)}
            >
              {name}
            </Touchable>
          ) : (
            name
          )}
          <Text style={TextStyles.caption}>{texts.neighbourhood}</Text>
        </View>
        <View style={styles.prices}>
          <Text style={styles.price}>{texts.price}</Text>
          {texts.pricePerArea ? <Text style={TextStyles.caption}>{texts.pricePerArea}</Text> : null}
        </View>
      </View>
      <View style={styles.lowerLine}>
        <View style={styles.details}>
          <View style={styles.area}>
            <Icon name="scan-outline" size={16} color={AppColors.LABEL_GRAY} />
            {texts.area ? <Text style={TextStyles.caption}>{texts.area}</Text> : null}
          </View>
          {texts.floor ? <Text style={TextStyles.caption}>{texts.floor}</Text> : null}
          {texts.flat ? <Text style={TextStyles.caption}>{texts.flat}</Text> : null}
        </View>
        <Text style={styles.date}>{texts.date}</Text>
      </View>
    </View>
  )
}

/**
 * The place starts from half the width and may grow or shrink from there. The automatic left
 * margins keep the prices and the date at the right edge, also once they have wrapped onto a line
 * of their own.
 */
const styles = StyleSheet.create({
  card: {
    gap: Spacings.S,
    padding: Spacings.L,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
    backgroundColor: AppColors.WHITE,
  },
  // A long price goes below the name, as the date does below many details.
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacings.M },
  place: { flexGrow: 1, flexShrink: 1, flexBasis: '50%', alignItems: 'flex-start' },
  prices: { marginLeft: 'auto', alignItems: 'flex-end' },
  price: { ...TextStyles.strong, fontWeight: '700', color: AppColors.NAV_BAR_COLOR },
  lowerLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', columnGap: Spacings.M },
  details: { maxWidth: '100%', flexGrow: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacings.M },
  date: { ...TextStyles.caption, marginLeft: 'auto' },
  area: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS },
})
