/*
 * Feeds one list of images to both the media header and the full gallery, and holds the flag that
 * opens the gallery. The header sets the flag, and the gallery reports its changes back through
 * the same setter.
 */
import { useState } from 'react'

import { positionOf } from '../../common/map/mapRegion'
import { MediaHeader } from '../../common/media/MediaHeader'
import type { SectionProps } from '../developmentPage'
import { NewDevelopmentImageGallery } from '../gallery/NewDevelopmentImageGallery'
import { buildingImages } from '../rules/buildingImages'
import { OverScreen } from '../SheetLayer'

/** The pictures or the video; a tap on a picture opens them all. */
export function DevelopmentMedia({ building }: Pick<SectionProps, 'building'>) {
  const [isGalleryOpen, setIsGalleryOpen] = useState(false)
  // The header gets only the thumbnail addresses, while the gallery gets the whole image records.
  const images = buildingImages(building)
  return (
    <>
      <MediaHeader
        images={images.map(({ thumb_image_url }) => ({ url: thumb_image_url }))}
        position={positionOf(building)}
        videoId={building.video_id}
        panoramas={building.standalone_panorama_urls}
        onPressPictures={() => setIsGalleryOpen(true)}
      />
      <OverScreen>
        <NewDevelopmentImageGallery images={images} isOpen={isGalleryOpen} onOpenChange={setIsGalleryOpen} />
      </OverScreen>
    </>
  )
}
