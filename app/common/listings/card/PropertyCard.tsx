/*
 * Lays out the card that listings and projects share: a picture frame with facts over its corners,
 * and below it a block of texts. Both parts are pressable and run the same onPress, but just the
 * block of texts is offered to screen readers and the keyboard, so the card isn't met twice. The
 * caller passes in the finished texts, the pictures and the heart; the card itself merely decides
 * what stands where and what is left out.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { AppColors } from '../../../core/style/AppColors'
import { pressedLook } from '../../../core/style/pressedLook'
import { Spacings } from '../../../core/style/Spacings'
import { TextSizes } from '../../../core/style/TextSizes'
import { TextStyles } from '../../../core/style/TextStyles'
import { Pressable } from '../../blocks/buttons/Pressable'
import { Picture } from '../../blocks/pictures/Picture'
import { CardPicture } from './CardPicture'
import { type CardTexts, spokenText } from './cardTexts'
import { OverlayPill } from './OverlayPill'
import { RoomFacts } from './RoomFacts'

type Props = {
  texts: CardTexts
  /** Fills the frame. */
  pictures: ReactNode
  /**
   * Shown even when it is 0, unlike the other facts over the picture.
   */
  pictureCount: number
  /**
   * Shown as a camera with a fixed "1", as the card learns that there is a video but not how many.
   */
  hasVideo: boolean
  /**
   * Left out or 0 shows no pill; 3 shows "VR 3".
   */
  panoramaCount?: number
  logo?: string | null
  /**
   * Passed on to the room facts, so it has no effect together with isPlaceBesidePrice.
   */
  keepsAreaIcon?: boolean
  /** For a card without room facts: the place stands where they would. */
  isPlaceBesidePrice?: boolean
  /**
   * Laid over the corner of the texts, outside their pressable, so that a tap on it doesn't open
   * the card as well.
   */
  heart: ReactNode
  /**
   * Called from the picture frame and from the texts alike.
   */
  onPress: () => void
}

/** The full-width card of a listing or project. */
export const PropertyCard = ({
  texts,
  pictures,
  pictureCount,
  hasVideo,
  panoramaCount = 0,
  logo,
  keepsAreaIcon,
  isPlaceBesidePrice = false,
  heart,
  onPress,
}: Props) => (
  <View style={styles.card}>
    {/* The block below says all this to a screen reader. */}
    <Pressable onPress={onPress} tabIndex={-1} aria-hidden>
      <CardPicture labels={texts.labels}>
        {pictures}
        {texts.postedAge ? (
          <View style={[styles.corner, styles.topRight]}>
            <OverlayPill icon="time-outline" text={texts.postedAge} />
          </View>
        ) : null}
        {logo ? <Picture uri={logo} fit="contain" style={styles.logo} /> : null}
        <View style={[styles.corner, styles.bottomRight]}>
          {panoramaCount > 0 ? <OverlayPill text={`VR ${panoramaCount}`} /> : null}
          {hasVideo ? <OverlayPill icon="videocam" text="1" /> : null}
          <OverlayPill icon="image" text={String(pictureCount)} />
        </View>
      </CardPicture>
    </Pressable>
    <View>
      <Pressable
        role="button"
        aria-label={spokenText(texts)}
        onPress={onPress}
        style={({ pressed }) => [styles.texts, pressed && pressedLook]}
      >
        <Text numberOfLines={2} style={styles.title}>
          {texts.title}
        </Text>
        {isPlaceBesidePrice ? null : (
          <Text numberOfLines={1} style={styles.place}>
            {texts.place}
          </Text>
        )}
        <View style={styles.facts}>
          {isPlaceBesidePrice ? (
            <Text style={styles.district}>{texts.place}</Text>
          ) : (
            <RoomFacts {...texts} keepsAreaIcon={keepsAreaIcon} />
          )}
          <Text style={styles.price}>{texts.price}</Text>
        </View>
        {texts.description ? (
          <Text numberOfLines={2} style={styles.description}>
            {texts.description}
          </Text>
        ) : null}
      </Pressable>
      <View style={styles.heart}>{heart}</View>
    </View>
  </View>
)

/**
 * Kept free at the right of the title and the place, so that long ones end before the heart. It is
 * less than a full touch target because the heart reaches 10 past the card's edge.
 */
const HEART_ROOM = Spacings.TOUCH_TARGET - Spacings.S

/**
 * The corner pills and the logo let touches through, so a tap on them reaches the pictures
 * beneath. In the facts, the automatic left margin pushes the price to the right edge, both beside
 * the room facts and on a line of its own. The heart is placed against the view around the texts,
 * so it stays beside the title whatever the height of the picture.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: Spacings.L, marginBottom: Spacings.XL },
  corner: { position: 'absolute', right: Spacings.M, alignItems: 'flex-end', gap: Spacings.XS, pointerEvents: 'none' },
  topRight: { top: Spacings.M },
  bottomRight: { bottom: Spacings.M },
  logo: {
    position: 'absolute',
    left: Spacings.M,
    bottom: Spacings.M,
    width: 60,
    height: 40,
    borderRadius: Spacings.CORNER_SMALL,
    pointerEvents: 'none',
  },
  texts: { paddingTop: Spacings.M },
  title: {
    paddingRight: HEART_ROOM,
    fontSize: TextSizes.LARGE,
    lineHeight: 23,
    fontWeight: '600',
    color: AppColors.GRAY_FOR_TEXT_DEFAULT,
  },
  place: {
    paddingRight: HEART_ROOM,
    marginTop: Spacings.XXS,
    fontSize: TextSizes.SMALL,
    lineHeight: 18,
    color: AppColors.LABEL_GRAY,
  },
  district: TextStyles.secondary,
  description: { ...TextStyles.secondary, marginTop: Spacings.XS },
  // A long price goes to a line of its own.
  facts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: Spacings.M,
    marginTop: Spacings.S,
  },
  price: {
    marginLeft: 'auto',
    fontSize: TextSizes.TITLE,
    lineHeight: 26,
    fontWeight: 'bold',
    color: AppColors.NAV_BAR_COLOR,
  },
  heart: { position: 'absolute', top: 2, right: -10 },
})
