/*
 * Shows a property's photos in a carousel, or a static map of its position when the image list is
 * empty or missing. The map is sized from the window width, less a margin on both sides, so it
 * follows a rotation or a resized window.
 */
import { useWindowDimensions } from 'react-native'

import type { Id } from '../../../core/records'
import { Spacings } from '../../../core/style/Spacings'
import { Picture } from '../../blocks/pictures/Picture'
import { pictureAddress } from '../../format/pictureAddress'
import { MapLinks, type StaticMapOptions } from '../../map/MapLinks'
import { CardImageCarousel } from '../../media/ImageCarousel'

type Props = {
  /** Whose pictures these are. */
  id: Id
  images: { url?: string | null }[] | null | undefined
  position: Pick<StaticMapOptions, 'latitude' | 'longitude'> | null | undefined
  mapZoom?: number
}

/** A property's pictures, or a map of the place when it has none. */
export function PropertyPictures({ id, images, position, mapZoom = 13 }: Props) {
  const { width: windowWidth } = useWindowDimensions()
  if (images?.length) {
    // Entries without an address are dropped here, so the carousel gets plain strings only.
    const addresses = images.flatMap(({ url }) => (url ? [pictureAddress(url)] : []))
    return <CardImageCarousel images={addresses} horizontalOffset={Spacings.L} recyclingKey={id} />
  }
  const width = windowWidth - 2 * Spacings.L
  // Keeps the map at 16 to 9 in whole pixels: a width of 375 gives 210.9, rounded to 211.
  const height = Math.round((width * 9) / 16)
  // Null can't be destructured, so a missing position becomes an empty object and both coordinates
  // undefined.
  const { latitude, longitude } = position ?? {}
  return (
    <Picture
      uri={MapLinks.generate_static_map_url({ latitude, longitude, width, height, zoom: mapZoom })}
      style={{ width, height }}
    />
  )
}
