/*
 * Draws an advertisement as a card among the listings: a picture with a sponsored label and a
 * shade, then a title and, if there is one, a subtitle. The whole card is one link; a tap logs an
 * event and then hands the address to the city store, which handles the link.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, Text } from 'react-native'

import { Pressable } from '../common/blocks/buttons/Pressable'
import { Picture } from '../common/blocks/pictures/Picture'
import { CardPicture } from '../common/listings/card/CardPicture'
import type { AdvertisementItem } from '../common/listings/useFetchListingsData'
import { CityContext } from '../core/stores/CityContext'
import { useLocalizationContext } from '../core/stores/LocalizationContext'
import { AppColors } from '../core/style/AppColors'
import { pressedLook } from '../core/style/pressedLook'
import { Spacings } from '../core/style/Spacings'
import { TextSizes } from '../core/style/TextSizes'
import { AnalyticsInstance } from '../platform/analytics'

type Props = {
  advertisement: AdvertisementItem
  /**
   * Chosen by the list that shows the card, so taps can be told apart by place: the rental search
   * list sends rr_listview_nativead_clicked.
   */
  trackingEventNameForAdClick: string
}

/** The sponsored card of a listing list. */
export function NativeAdItem({ advertisement, trackingEventNameForAdClick }: Props) {
  const { t } = useLocalizationContext()
  const { image_url, link_url, title, subtitle } = advertisement
  // Logged before the link is handled, so the event doesn't depend on where the link leads.
  const open = () => {
    AnalyticsInstance.logEvent(trackingEventNameForAdClick)
    // Read from the store at the tap, which spares the card a subscription and a render when the
    // store changes.
    CityContext.getState().handleLinks(link_url ?? '')
  }

  return (
    <Pressable role="link" onPress={open} style={({ pressed }) => [styles.card, pressed && pressedLook]}>
      <CardPicture labels={[{ text: t('commons.sponsored'), color: AppColors.NAV_BAR_COLOR }]}>
        <Picture uri={image_url} placeholderIcon="image-outline" style={styles.picture} />
        <LinearGradient colors={['#00000000', AppColors.BLACK_OPACITY_50]} style={styles.shade} />
      </CardPicture>
      <Text style={styles.title}>{title}</Text>
      {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
    </Pressable>
  )
}

/**
 * The picture keeps 4:3, so a width of 360 gives a height of 270. The shade is laid over its
 * lowest 80 and darkens downwards from fully transparent.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: Spacings.L, marginBottom: Spacings.XL },
  picture: { width: '100%', aspectRatio: 4 / 3 },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 80 },
  title: {
    marginTop: Spacings.M,
    fontSize: TextSizes.LARGE,
    lineHeight: 23,
    fontWeight: 'bold',
    color: AppColors.GRAY_FOR_TEXT_DEFAULT,
  },
  subtitle: { marginTop: Spacings.XXS, fontSize: TextSizes.SMALL, lineHeight: 18, color: AppColors.LABEL_GRAY },
})
