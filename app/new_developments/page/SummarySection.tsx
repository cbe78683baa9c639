/*
 * Shows the head of a development's page: name, date of the last update, price, neighbourhood and
 * three facts with icons. The component itself only arranges; the wording comes from helpers that
 * take the building and, where numbers or dates are involved, the user's reading preferences. The
 * neighbourhood line is left out when it has no name.
 */
import { StyleSheet, Text, View } from 'react-native'

import { useReading } from '../../common/format/useReading'
import { listing_bedroom_count_short } from '../../common/listings/listingTexts'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextSizes } from '../../core/style/TextSizes'
import { TextStyles } from '../../core/style/TextStyles'
import type { SectionProps } from '../developmentPage'
import { IconFact } from '../IconFact'
import { priceText } from '../list/developmentCardTexts'
import { areaRangeText, lastUpdatedText, unitCountText } from './summaryTexts'

/** What is being built where, and for how much. */
export function SummarySection({ building, city }: SectionProps) {
  const { t } = useLocalizationContext()
  // One reading object serves the date, the price and the area, so they follow the same locale and
  // units.
  const reading = useReading()
  // The bedroom range goes to its text helper as it is, with no check here for missing ends. The
  // area and unit texts, by contrast, are known to come back as an empty string when the record
  // says nothing.
  const { minimum_bedroom_count, maximum_bedroom_count } = building
  return (
    <View style={styles.summary}>
      <View>
        <Text role="heading" aria-level={2} style={styles.name}>
          {building.name}
        </Text>
        <Text style={TextStyles.caption}>{lastUpdatedText(building, reading.locale)}</Text>
      </View>
      <View>
        <Text style={styles.price}>{priceText(building, city, reading)}</Text>
        {building.neighbourhood?.name ? <Text style={TextStyles.secondary}>{building.neighbourhood.name}</Text> : null}
      </View>
      <View style={styles.facts}>
        <IconFact isLarge icon="scan-outline" text={areaRangeText(building, reading)} />
        <IconFact
          isLarge
          icon="bed-outline"
          text={listing_bedroom_count_short(minimum_bedroom_count, maximum_bedroom_count)}
        />
        <IconFact isLarge icon="home-outline" text={unitCountText(building)} />
      </View>
      <Text style={TextStyles.note}>
        {t('singular_detail_pages.disclaimer.disclaimer_text.new_development.summary_disclaimer')}
      </Text>
    </View>
  )
}

/**
 * In name and price the shared title style is spread first, so the sizes and weights after it win;
 * moved to the end, the spread could undo them.
 */
const styles = StyleSheet.create({
  summary: { gap: Spacings.M, padding: Spacings.L, backgroundColor: AppColors.WHITE },
  name: { ...TextStyles.title, fontSize: 22, lineHeight: 30, fontWeight: '700' },
  price: {
    ...TextStyles.title,
    fontSize: TextSizes.TITLE,
    lineHeight: 28,
    fontWeight: '700',
    color: AppColors.NAV_BAR_COLOR,
  },
  facts: { gap: Spacings.S },
})
