/*
 * Sums up one price list in a row: number of units, range of areas, date, and range of prices
 * after discounts. The caller supplies the label and the price factor, while the reader's units,
 * currency and locale come from useReading and shape the texts built in priceListTexts. With a
 * discount in force the same range is worked out a second time at full price and shown below. A
 * tap passes the file and a title to openDocument.
 */
import { StyleSheet, Text, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Icon } from '../../common/blocks/pictures/Icon'
import { NumberFormat } from '../../common/format/NumberFormat'
import { TextHelpers } from '../../common/format/TextHelpers'
import { useReading } from '../../common/format/useReading'
import { webAddress } from '../../common/links/webAddress'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { City, DevelopmentPriceList } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { openDocument } from '../documents/openDocument'
import { IconFact } from '../IconFact'
import { areaText, priceRangeText } from './priceListTexts'

const TEXTS = 'singular_detail_pages.price_list'

/**
 * The factor multiplies the prices: 1 leaves them as they are, 0.9 takes ten percent off. The city
 * is needed for the currency its prices are in.
 */
type Props = { priceList: DevelopmentPriceList; label: string; priceFactor: number; city: City }

/** What a price list holds; a tap opens it, if the developer has put it on the web. */
export function PriceListRow({ priceList, label, priceFactor, city }: Props) {
  const { t, locale } = useLocalizationContext()
  const reading = useReading()
  // A missing unit count shows a dash, but a count of 0 is still written as a number, because the
  // check is for null and undefined only.
  const { unit_count, printed_at, file_url } = priceList
  // Without a web address the row cannot be pressed and the download icon goes, so the icon marks
  // exactly the rows that open something.
  const isOnWeb = webAddress(file_url) !== null
  // Decides both the wording above the price and whether the original price is shown at all.
  const isDiscounted = priceFactor !== 1
  // Both ranges come from the same record, so they differ by the factor alone: 10M to 20M reads
  // HK$9M - 18M at 0.9 for a reader in English and HKD.
  const priceAt = (factor: number) => priceRangeText(priceList, factor, city, reading)
  return (
    <Touchable
      disabled={!isOnWeb}
      onPress={() => openDocument(file_url, `${t(`${TEXTS}.title`)}(${label})`)}
      style={styles.row}
    >
      <View style={styles.head}>
        <Text style={TextStyles.strong}>{t(`${TEXTS}.display_name`, { label })}</Text>
        {isOnWeb ? <Icon name="download-outline" size={18} color={AppColors.HYPERLINK_BLUE} /> : null}
      </View>
      <View style={styles.columns}>
        <View style={styles.facts}>
          <IconFact
            icon="home-outline"
            text={unit_count == null ? '-' : NumberFormat.number_to_delimited(unit_count)}
          />
          <IconFact icon="expand-outline" text={areaText(priceList, reading)} />
          <IconFact
            icon="calendar-outline"
            text={(printed_at && TextHelpers.standard_date_format(printed_at, locale)) || '-'}
          />
        </View>
        <View style={styles.prices}>
          <Text style={styles.label}>{t(isDiscounted ? `${TEXTS}.discounted` : `${TEXTS}.price`)}</Text>
          <Text style={styles.price}>{priceAt(priceFactor)}</Text>
          {isDiscounted ? (
            <>
              <Text style={styles.original}>{t(`${TEXTS}.original`)}</Text>
              <Text style={styles.original}>{priceAt(1)}</Text>
            </>
          ) : null}
        </View>
      </View>
    </Touchable>
  )
}

/**
 * The automatic left margin keeps the prices at the right edge, both beside the facts and on a
 * line of their own after wrapping.
 */
const styles = StyleSheet.create({
  row: {
    gap: Spacings.S,
    paddingVertical: Spacings.M,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: AppColors.GRAY_FOR_BORDER,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  columns: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacings.M, rowGap: Spacings.XS },
  facts: { flexGrow: 1, flexBasis: '42%', gap: Spacings.XS },
  // A long price goes below the facts.
  prices: { maxWidth: '100%', marginLeft: 'auto', alignItems: 'flex-end' },
  label: { ...TextStyles.caption, color: AppColors.CALL_TO_ACTION },
  price: { ...TextStyles.strong, color: AppColors.CALL_TO_ACTION },
  original: TextStyles.caption,
})
