import { ImageCarousel } from '../../common/listings/ImageCarousel'
import type { SectionProps } from '../listingPage'

export const MediaHeader = ({ listing }: SectionProps) => (
  <ImageCarousel
    images={(listing.property_images ?? []).flatMap(({ url }) => url || [])}
    bulletOffset={20}
    showIntervals
  />
)
