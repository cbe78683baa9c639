/*
 * Puts the price at the top, then the building and neighbourhood, then one line for each known
 * fact: areas, rooms, age and commercial type. The price comes from useListingPrice and is passed
 * on to areaFacts, so the price per area rests on the same amount that is shown. Facts without a
 * text leave no line behind.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { Icon, type IconName } from '../../common/blocks/pictures/Icon'
import { handoverText } from '../../common/facts/buildingFacts'
import { TextHelpers } from '../../common/format/TextHelpers'
import { useReading } from '../../common/format/useReading'
import { BathIcon } from '../../common/listings/card/BathIcon'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { hasText } from '../../core/i18n'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { type SectionProps, useListingPrice } from '../listingPage'
import { areaFacts } from './priceFacts'

/** What the reader decides by: the price, the place, the size. */
export function PriceBlock({ listing, building, neighbourhood, city }: SectionProps) {
  const { t } = useLocalizationContext()
  const reading = useReading()
  const price = useListingPrice(listing, city)
  // The key is built from data, so it may name a text the app lacks; a missing status makes one
  // ending in "null" or "undefined". hasText is therefore asked before the tag is drawn.
  const premium = `singular_detail_pages.commons.premium.${listing.special_payment_status}`
  const texts = TextHelpers.text_components_for_listing_details_screen(
    listing,
    building,
    neighbourhood,
    city,
    reading.unit,
    reading.locale,
  )
  // Empty texts count as unknown: each room line needs its own text, and the row around them needs
  // at least one of the two, or it would add an empty gap.
  const { label_text_bedrooms_count: bedrooms, label_text_bathrooms_count: bathrooms } = texts
  // Undefined when the building has no handover dates, which leaves the line out.
  const age = handoverText(building, reading.locale, 'singular_detail_pages.key_details.building_age')

  return (
    <View style={styles.block}>
      <View>
        <Text style={styles.type}>{t(listing.is_rental ? 'commons.for_rent' : 'commons.for_sale')}</Text>
        <View style={styles.priceLine}>
          {/* Twice as large it would break inside the number. */}
          <Text maxFontSizeMultiplier={1.5} style={styles.price}>
            {price.text}
            {listing.is_rental && !price.isNegotiable ? (
              <Text style={styles.month}>{t('singular_detail_pages.commons.month')}</Text>
            ) : null}
          </Text>
          {hasText(premium) ? <Text style={styles.premium}>{t(premium)}</Text> : null}
        </View>
      </View>
      <View>
        <Text style={styles.building}>{building.name}</Text>
        <Text style={TextStyles.secondary}>{neighbourhood.name}</Text>
      </View>
      <View style={styles.facts}>
        {areaFacts(listing, price, reading).map(({ text, pricePerArea }) => (
          <FactLine key={text} icon="scan-outline" text={text}>
            {pricePerArea ? <Text style={styles.pricePerArea}>{pricePerArea}</Text> : null}
          </FactLine>
        ))}
        {bedrooms || bathrooms ? (
          <View style={styles.rooms}>
            {bedrooms ? (
              <FactLine icon="bed-outline" text={bedrooms} spoken={`${t('filters.bedrooms.bedroom')} ${bedrooms}`} />
            ) : null}
            {bathrooms ? (
              <FactLine text={bathrooms} spoken={`${t('filters.bathrooms.bathroom')} ${bathrooms}`} />
            ) : null}
          </View>
        ) : null}
        {age ? <FactLine icon="time-outline" text={age} /> : null}
        {texts.label_text_commercial_listing_type ? (
          <FactLine icon="briefcase-outline" text={texts.label_text_commercial_listing_type} />
        ) : null}
      </View>
    </View>
  )
}

/**
 * Shared by Icon and BathIcon, so that the texts beside them start at the same distance.
 */
const SIGN = { size: 20, color: AppColors.LABEL_GRAY }

type FactLineProps = {
  /** The bath has its own drawing. */
  icon?: IconName
  /**
   * For the areas it also serves as the React key, so two areas of one listing must not read the
   * same.
   */
  text: string
  /** Where the text says nothing without its sign. */
  spoken?: string
  children?: ReactNode
}

/**
 * A line without an icon gets the bath drawing, so a new kind of fact has to name its icon. Where
 * spoken is given, screen readers read it instead of the text: a bare "2" beside a bed becomes the
 * word for bedroom followed by "2".
 */
const FactLine = ({ icon, text, spoken, children }: FactLineProps) => (
  <View style={styles.fact}>
    {icon ? <Icon name={icon} {...SIGN} /> : <BathIcon {...SIGN} />}
    <Text aria-label={spoken} style={styles.factText}>
      {text}
    </Text>
    {children}
  </View>
)

/**
 * The price's size of 28 grows to at most 42, as its multiplier is capped at 1.5. The automatic
 * left margin pushes the price per area to the right edge of its line.
 */
const styles = StyleSheet.create({
  block: { gap: Spacings.M },
  type: { ...TextStyles.caption, fontWeight: '600' },
  priceLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: Spacings.M },
  price: { ...TextStyles.heading, fontSize: 28, lineHeight: 38 },
  month: { ...TextStyles.secondary, fontWeight: '400' },
  premium: {
    ...TextStyles.caption,
    paddingHorizontal: Spacings.S,
    paddingVertical: Spacings.XXS,
    borderRadius: Spacings.CORNER_SMALL,
    backgroundColor: AppColors.GRAY_FOR_BODY_BACKGROUND2,
  },
  building: { ...TextStyles.title, fontWeight: '700' },
  facts: { gap: Spacings.S },
  fact: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  factText: { ...TextStyles.body, flexShrink: 1 },
  pricePerArea: { ...TextStyles.secondary, marginLeft: 'auto' },
  rooms: { flexDirection: 'row', gap: Spacings.XL },
})
