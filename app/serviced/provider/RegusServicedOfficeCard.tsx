/*
 * Fills the shared property card for one office in a provider's list. The same `property_type`
 * goes to the heart and to the page that a press opens, so the two agree on the kind. The texts
 * don't follow it: `officeCardTexts` words them for an office in any case.
 */
import { useReading } from '../../common/format/useReading'
import { PropertyCard } from '../../common/listings/card/PropertyCard'
import { PropertyPictures } from '../../common/listings/card/PropertyPictures'
import { openServicedProject } from '../../common/opening/openServicedProject'
import { ProjectHeart } from '../../common/shortlists/ShortlistHeart'
import type { City, Neighbourhood, ServicedKind, ServicedProject } from '../../core/records'
import { officeCardTexts } from './officeCardTexts'

type Props = {
  project: ServicedProject
  neighbourhood?: Neighbourhood | null
  city?: City | null
  property_type?: ServicedKind
}

/** The card of an office among those of its provider. */
export function RegusServicedOfficeCard({ project, neighbourhood, city, property_type = 'so' }: Props) {
  const reading = useReading()
  // Either of the two video ids is enough to mark a video, and a project without images counts 0
  // pictures.
  return (
    <PropertyCard
      texts={officeCardTexts(project, neighbourhood, city, reading)}
      pictures={<PropertyPictures id={project.id} images={project.images} position={project.building} />}
      pictureCount={project.images?.length ?? 0}
      hasVideo={Boolean(project.video_id || project.youtube_video_id)}
      isPlaceBesidePrice
      heart={<ProjectHeart id={project.id} kind={property_type} />}
      onPress={() => openServicedProject({ project, neighbourhood, city, property_type })}
    />
  )
}
