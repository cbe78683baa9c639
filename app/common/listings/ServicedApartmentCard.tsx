import type { City, Neighbourhood, ServicedKind, ServicedProject } from '../../core/records'
import { useReading } from '../format/useReading'
import { ProjectHeart } from '../shortlists/ShortlistHeart'
import { servicedCardTexts } from './card/cardTexts'
import { PropertyCard } from './card/PropertyCard'
import { PropertyPictures } from './card/PropertyPictures'
import { openServicedProject } from '../opening/openServicedProject'

type Props = {
  project: ServicedProject
  neighbourhood?: Neighbourhood | null
  city?: City | null
  /** What the card is shown as; a co-living space also stands among the serviced apartments. */
  property_type: ServicedKind
}

/** The full-width card of a serviced apartment, co-living space, serviced office or co-working space. */
export function ServicedApartmentCard({ project, neighbourhood, city, property_type }: Props) {
  const reading = useReading()
  const open = () => openServicedProject({ project, neighbourhood, city, property_type })

  return (
    <PropertyCard
      texts={servicedCardTexts(project, { neighbourhood, city }, property_type, reading)}
      pictures={<PropertyPictures id={project.id} images={project.images} position={project.building} />}
      pictureCount={project.images?.length ?? 0}
      hasVideo={Boolean(project.video_id || project.youtube_video_id)}
      heart={<ProjectHeart id={project.id} kind={property_type} />}
      onPress={open}
    />
  )
}
