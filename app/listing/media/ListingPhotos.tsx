/*
 * Shows a listing's pictures in a carousel, or a static map built from the building's coordinates
 * when no usable picture address remains. The window's width sets the size of the map, and a
 * gradient darkens its lower edge. A featured listing also gets a label in the lower left corner,
 * over whichever of the two is shown.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'

import { Picture } from '../../common/blocks/pictures/Picture'
import { pictureAddress } from '../../common/format/pictureAddress'
import { ImageCarousel } from '../../common/listings/ImageCarousel'
import { featuredLabel } from '../../common/listings/card/cardTexts'
import { MapLinks } from '../../common/listings/MapLinks'
import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextSizes } from '../../core/style/TextSizes'
import type { SectionProps } from '../listingPage'

const MAP_ZOOM = 14

/** The listing's pictures, or a map of the place when it has none. */
export function ListingPhotos({ listing, building }: Pick<SectionProps, 'listing' | 'building'>) {
  const { t } = useLocalizationContext()
  const { width } = useWindowDimensions()
  // Three quarters of the width, in whole units: a width of 390 gives 292.5, which is rounded to
  // 293.
  const height = Math.round(width * 0.75)
  // An entry without a url becomes an empty array, which flatMap flattens away, and a missing list
  // counts as empty. The map therefore also appears when there are entries but none has an
  // address.
  const images = (listing.property_images ?? []).flatMap(({ url }) => (url ? [pictureAddress(url)] : []))
  const { latitude, longitude } = building
  return (
    <View>
      {images.length ? (
        <ImageCarousel images={images} bulletOffset={20} showIntervals />
      ) : (
        <View>
          <Picture
            uri={MapLinks.generate_static_map_url({ latitude, longitude, width, height, zoom: MAP_ZOOM })}
            label={t('singular_detail_pages.maps.map')}
            style={{ width, height }}
          />
          <LinearGradient colors={['#00000000', AppColors.BLACK_OPACITY_30]} style={styles.shade} />
        </View>
      )}
      {listing.is_featured ? <Text style={styles.label}>{featuredLabel(listing).text}</Text> : null}
    </View>
  )
}

/**
 * Both overlays are positioned absolutely, so they take no room in the layout, and they let
 * touches through to what lies beneath them.
 */
const styles = StyleSheet.create({
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 80, pointerEvents: 'none' },
  label: {
    position: 'absolute',
    left: Spacings.L,
    bottom: Spacings.M,
    paddingHorizontal: Spacings.S,
    borderRadius: Spacings.CORNER_SMALL,
    overflow: 'hidden',
    fontSize: TextSizes.SMALL,
    lineHeight: 24,
    fontWeight: '600',
    color: AppColors.WHITE,
    backgroundColor: AppColors.NAV_BAR_COLOR,
    pointerEvents: 'none',
  },
})
