/*
 * Shows a listing as one pressable row, with a small picture at the left and its texts beside it,
 * and opens the listing or its project on a tap. The texts are worked out once and serve both the
 * visible lines and the sentence for screen readers. The heart lies over the row as a separate
 * button, so the two presses don't mix.
 */
import { StyleSheet, Text, View } from 'react-native'

import type { Building, City, Listing, Neighbourhood } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { pressedLook } from '../../core/style/pressedLook'
import { Spacings } from '../../core/style/Spacings'
import { TextSizes } from '../../core/style/TextSizes'
import { useIsTextStacked } from '../../core/style/useTextRoom'
import { Pressable } from '../blocks/buttons/Pressable'
import { Picture } from '../blocks/pictures/Picture'
import { useReading } from '../format/useReading'
import { MapLinks } from '../map/MapLinks'
import { ListingHeart } from '../shortlists/ShortlistHeart'
import { CardLabels } from './card/CardLabels'
import { listingRowTexts, spokenText } from './card/cardTexts'
import { RoomFacts } from './card/RoomFacts'
import { ListingHelpers } from './ListingHelpers'

type Props = {
  listing: Listing
  /**
   * Besides its part in the texts, it gives the position for the map that stands in for a missing
   * photo.
   */
  building?: Building | null
  neighbourhood?: Neighbourhood | null
  city?: City | null
  /**
   * When false, the title and place also take back the room kept free for the heart.
   */
  showShortlistButton?: boolean
}

/**
 * Serves as both sides of the requested map too, so the map is a square of 104 by 104 while the
 * picture's frame is 104 by 78.
 */
const PICTURE_WIDTH = 104

/**
 * Takes a partial building because a listing without one passes an empty object, which leaves both
 * coordinates undefined.
 */
const mapOf = ({ latitude, longitude }: Partial<Building>) =>
  MapLinks.generate_static_map_url({ latitude, longitude, width: PICTURE_WIDTH, height: PICTURE_WIDTH })

/** The compact row of a listing. */
export function SelectedSliderListItem({ listing, building, neighbourhood, city, showShortlistButton = true }: Props) {
  const reading = useReading()
  // The title gets a second line when texts are stacked; the place and the price keep to one.
  const titleLines = useIsTextStacked() ? 2 : 1
  const texts = listingRowTexts(listing, { building, neighbourhood, city }, reading)
  const open = () => ListingHelpers.open_listing_or_project_page({ listing, building, neighbourhood, city })

  // The map's address is built just when the first image is missing or its url is empty. The
  // labels are placed against the row rather than the picture, which works because the picture
  // begins at the row's left edge. In the last line a project's text takes the place of the posted
  // age, and the style changes with it.
  return (
    <View>
      <Pressable
        role="button"
        aria-label={spokenText(texts)}
        onPress={open}
        style={({ pressed }) => [styles.row, pressed && pressedLook]}
      >
        <Picture uri={listing.property_images?.[0]?.url || mapOf(building ?? {})} style={styles.picture} />
        <CardLabels labels={texts.labels} isSmall />
        <View style={styles.texts}>
          <Text numberOfLines={titleLines} style={[styles.title, showShortlistButton && styles.besideHeart]}>
            {texts.title}
          </Text>
          <Text numberOfLines={1} style={[styles.place, showShortlistButton && styles.besideHeart]}>
            {texts.place}
          </Text>
          <RoomFacts {...texts} />
          <View style={styles.lastLine}>
            <Text numberOfLines={1} style={styles.price}>
              {texts.price}
            </Text>
            <Text numberOfLines={1} style={texts.project ? styles.project : styles.age}>
              {texts.project ?? texts.postedAge}
            </Text>
          </View>
        </View>
      </Pressable>
      {showShortlistButton ? <ListingHeart listing={listing} style={styles.heart} /> : null}
    </View>
  )
}

/**
 * Heights of the row and its texts are minimums, so larger text makes the row grow instead of
 * being cut. The texts start at 78, the picture's height, which spreads their lines from its top
 * to its bottom. The 36 of besideHeart keeps the upper two lines clear of the heart, which reaches
 * 10 past the row's right edge and 8 above it.
 */
const styles = StyleSheet.create({
  row: { minHeight: 82, flexDirection: 'row', alignItems: 'center' },
  picture: { width: PICTURE_WIDTH, height: 78, borderRadius: Spacings.CORNER },
  texts: { flex: 1, minHeight: 78, marginLeft: 10, justifyContent: 'space-between' },
  besideHeart: { paddingRight: 36 },
  title: { fontSize: TextSizes.BODY, lineHeight: 20, fontWeight: '600', color: AppColors.GRAY_FOR_TEXT_DEFAULT },
  place: { fontSize: TextSizes.SMALL, lineHeight: 17, color: AppColors.LABEL_GRAY },
  lastLine: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: Spacings.S,
  },
  price: {
    flexShrink: 1,
    fontSize: TextSizes.BODY,
    lineHeight: 20,
    fontWeight: 'bold',
    color: AppColors.NAV_BAR_COLOR,
  },
  age: { fontSize: 12, lineHeight: 18, color: AppColors.LABEL_GRAY },
  project: {
    paddingHorizontal: 6,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: TextSizes.TINY,
    lineHeight: 18,
    color: AppColors.LABEL_GRAY,
    backgroundColor: AppColors.GRAY_FOR_BODY_BACKGROUND,
  },
  heart: { position: 'absolute', top: -8, right: -10 },
})
