/*
 * Shows the listing a chat is about as a compact card: picture, price, age, building name and room
 * facts, with labels below. The texts are worked out once by listingRowTexts and used twice, for
 * the visible lines and for the one label that a screen reader speaks. Pressing the card or the
 * building's name opens the same page.
 */
import { StyleSheet, Text, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Picture } from '../../common/blocks/pictures/Picture'
import { TextHelpers } from '../../common/format/TextHelpers'
import { useReading } from '../../common/format/useReading'
import { CardLabels } from '../../common/listings/card/CardLabels'
import { listingRowTexts, spokenText } from '../../common/listings/card/cardTexts'
import { RoomFacts } from '../../common/listings/card/RoomFacts'
import { ListingHelpers } from '../../common/listings/ListingHelpers'
import { isLongPosted } from '../../common/listings/postedAge'
import { MapLinks } from '../../common/map/MapLinks'
import { t } from '../../core/i18n'
import type { Building, City, InterfaceLocale, Listing, Neighbourhood } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { useIsTextStacked } from '../../core/style/useTextRoom'
import { UnfoldingName } from './UnfoldingName'

type Props = { listing: Listing; building: Building; neighbourhood: Neighbourhood; city: City }

/**
 * Shared by the style and the map's request, so that both follow a change of size.
 */
const PICTURE = { width: 54, height: 40 }

/**
 * The width is given for the height, too: the map is requested as a square of 54 by 54, though its
 * frame is only 40 high.
 */
const mapOf = ({ latitude, longitude }: Building) =>
  MapLinks.generate_static_map_url({ latitude, longitude, width: PICTURE.width, height: PICTURE.width })

/**
 * A serviced apartment gets an empty text, whatever its posted_at. For others a long-posted
 * listing gets one fixed phrase, and only a more recent one a formatted time.
 */
const postedText = ({ serviced_apartment, posted_at }: Listing, locale: InterfaceLocale) =>
  serviced_apartment
    ? ''
    : isLongPosted(posted_at)
      ? t('commons.one_month_plus_ago')
      : TextHelpers.chat_friendly_formatted_time(posted_at, locale)

/** What the chat is about. */
export function ChatListItem({ listing, building, neighbourhood, city }: Props) {
  const reading = useReading()
  const isStacked = useIsTextStacked()
  const texts = listingRowTexts(listing, { building, neighbourhood, city }, reading)
  // Takes the locale from the same reading as the other texts, so that the card doesn't mix
  // languages.
  const posted = postedText(listing, reading.locale)
  // UnfoldingName gets this as well as the card, since it takes a press handler of its own.
  const open = () => void ListingHelpers.open_listing_or_project_page({ listing, building, neighbourhood, city })
  // The picture falls back to the map with || and not ??, so an empty url counts as missing, too.
  // The room facts are rendered in just one of two places: within UnfoldingName, or on a line of
  // their own when text is stacked.
  return (
    <View style={styles.card}>
      <Touchable
        aria-label={spokenText({ ...texts, postedAge: posted })}
        onPress={open}
        onLongPress={() => {}}
        style={styles.content}
      >
        <Picture uri={listing.property_images?.[0]?.url || mapOf(building)} style={styles.picture} />
        <View style={styles.texts}>
          <View style={styles.line}>
            <Text style={styles.price}>{texts.price}</Text>
            <Text style={TextStyles.note}>{posted}</Text>
          </View>
          <UnfoldingName name={building.name} onPress={open}>
            {isStacked ? null : <RoomFacts {...texts} />}
          </UnfoldingName>
          {isStacked ? <RoomFacts {...texts} /> : null}
        </View>
      </Touchable>
      <CardLabels labels={texts.labels} isSmall />
    </View>
  )
}

/**
 * The zIndex lifts the card above the messages that come after it in the chat, which would
 * otherwise be drawn over anything that reaches past its lower edge. The price line wraps, so that
 * the age moves below a price that leaves it no room.
 */
const styles = StyleSheet.create({
  card: {
    zIndex: 1,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
    backgroundColor: AppColors.WHITE,
  },
  content: { flexDirection: 'row', gap: Spacings.S, paddingHorizontal: Spacings.M, paddingVertical: Spacings.S },
  picture: { ...PICTURE, borderRadius: Spacings.CORNER_SMALL },
  texts: { flex: 1, gap: Spacings.XXS },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: Spacings.S,
  },
  price: { ...TextStyles.strong, lineHeight: 20, color: AppColors.NAV_BAR_COLOR },
})
