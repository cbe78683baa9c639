/*
 * Fills the head of a page with a carousel of pictures, or with a static map if no picture has an
 * address. Addresses are worked out first, and that list decides which of the two is drawn; the
 * label lies over either one.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextSizes } from '../../core/style/TextSizes'
import { Pressable } from '../blocks/buttons/Pressable'
import { Picture } from '../blocks/pictures/Picture'
import { pictureAddress } from '../format/pictureAddress'
import { MapLinks } from '../map/MapLinks'
import { ImageCarousel } from './ImageCarousel'
import type { PageMedia } from './PageMedia'

const MAP_ZOOM = 14

/** The pictures, or a map of the place without any; nothing where that isn't known either. */
export function PagePhotos({ images, position, label, onPressPictures }: PageMedia) {
  const { t } = useLocalizationContext()
  const { width } = useWindowDimensions()
  // The same 4:3 shape as the carousel's, so a map takes as much room as pictures would: a window
  // 390 wide gives 293.
  const height = Math.round(width * 0.75)
  // Entries without a `url` drop out here, so a list of nothing but such entries leads to the map
  // just as a missing list does.
  const addresses = (images ?? []).flatMap(({ url }) => (url ? [pictureAddress(url)] : []))
  // Past this line a missing picture implies a known position, which the map's address relies on.
  if (!addresses.length && !position) return null
  return (
    <View>
      {addresses.length ? (
        <Pictures addresses={addresses} onPress={onPressPictures} />
      ) : (
        <View>
          <Picture
            uri={MapLinks.generate_static_map_url({ ...position, width, height, zoom: MAP_ZOOM })}
            label={t('singular_detail_pages.maps.map')}
            style={{ width, height }}
          />
          <LinearGradient colors={['#00000000', AppColors.BLACK_OPACITY_30]} style={styles.shade} />
        </View>
      )}
      {label ? <Text style={styles.label}>{label}</Text> : null}
    </View>
  )
}

/**
 * With `onPress` the carousel hides itself from screen readers, so the wrapper stands in as a
 * single labelled button. The carousel still needs the handler, because its own pages take the
 * touches and would otherwise open the full-screen photos.
 */
function Pictures({ addresses, onPress }: { addresses: string[]; onPress?: () => void }) {
  const { t } = useLocalizationContext()
  const carousel = <ImageCarousel images={addresses} bulletOffset={20} showIntervals onPress={onPress} />
  if (!onPress) return carousel
  return (
    <Pressable role="button" aria-label={t('commons.photos')} onPress={onPress}>
      {carousel}
    </Pressable>
  )
}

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
