/*
 * Draws a white bar with the price and building name on the left and, while the listing takes
 * enquiries, a contact button on the right. The price text is measured first, and its width
 * decides by way of flex wrapping whether the button fits beside it or drops to a line of its own.
 * Pressing the button opens the contact request for this listing and logs the click.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Button } from '../common/blocks/buttons/Button'
import { FittingText } from '../common/blocks/texts/FittingText'
import { textWidth } from '../common/blocks/texts/textWidth'
import { isClosedForEnquiries } from '../common/listings/isClosedForEnquiries'
import { CityContext } from '../core/stores/CityContext'
import { useLocalizationContext } from '../core/stores/LocalizationContext'
import { NavigationHelpers } from '../core/navigation/NavigationHelpers'
import { AppColors } from '../core/style/AppColors'
import { Spacings } from '../core/style/Spacings'
import { TextStyles } from '../core/style/TextStyles'
import { AnalyticsInstance } from '../platform/analytics'
import { type SectionProps, useListingPrice } from './listingPage'

/** Stays below the page: the price, and the way to the lister while he takes enquiries. */
export function ContactBar({ listing, building, city, isTopLevel }: SectionProps & { isTopLevel?: boolean }) {
  const { t } = useLocalizationContext()
  const { bottom } = useSafeAreaInsets()
  const { text } = useListingPrice(listing, city)

  // The spare "0" leaves one digit of slack, and the font scale is multiplied in because Text
  // grows with the system's setting: a measured 100 becomes a basis of 150 at a scale of 1.5.
  const priceWidth = textWidth(`${text}0`, TextStyles.title.fontSize) * useWindowDimensions().fontScale

  const contact = () => {
    NavigationHelpers.push('ListingContactRequest', { listing, displayWhatsAppIfAvailable: false })
    // The section is read from the store at the moment of the press, so the bar needn't render
    // again when it changes.
    AnalyticsInstance.logEvent(`${CityContext.getState().currentSearchSection}_listing_contact_clicked`)
  }
  return (
    <View style={[styles.bar, isTopLevel && { paddingBottom: bottom }]}>
      <View style={styles.row}>
        <View style={[styles.texts, { flexBasis: priceWidth }]}>
          <Text style={styles.price}>{text}</Text>
          <FittingText minimumFontScale={0.8} style={TextStyles.caption}>
            {building.name}
          </FittingText>
        </View>
        {isClosedForEnquiries(listing) ? null : (
          <Button
            isOneLine
            title={t('singular_detail_pages.commons.contact')}
            onPress={contact}
            style={styles.contact}
          />
        )}
      </View>
    </View>
  )
}

/**
 * With grow factors of 100 and 1 the texts take nearly all spare width on a shared line, while a
 * wrapped button fills its own.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: AppColors.WHITE, boxShadow: '0 -2px 8px #0000001A' },
  row: {
    minHeight: 60,
    flexDirection: 'row',
    // A price that is too long for it pushes the button below.
    flexWrap: 'wrap',
    alignItems: 'center',
    paddingVertical: Spacings.XS,
    columnGap: Spacings.M,
    paddingHorizontal: Spacings.L,
  },
  texts: { flexGrow: 100, flexShrink: 1 },
  price: { ...TextStyles.title, fontWeight: '700' },
  contact: { minWidth: 138, flexGrow: 1, minHeight: 40, paddingVertical: 0 },
})
