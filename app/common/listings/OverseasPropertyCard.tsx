/*
 * Fills the shared property card from a project abroad and opens its details on a tap. The project
 * is its own source of position, as no building comes with it, and it is handed whole to the
 * details screen as a route parameter.
 */
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { OverseasProject } from '../../core/records'
import { useReading } from '../format/useReading'
import { ProjectHeart } from '../shortlists/ShortlistHeart'
import { overseasCardTexts } from './card/overseasCardTexts'
import { PropertyCard } from './card/PropertyCard'
import { PropertyPictures } from './card/PropertyPictures'

/** The full-width card of a development project abroad. */
export function OverseasPropertyCard({ project }: { project: OverseasProject }) {
  const reading = useReading()
  // A project without images counts 0 pictures, and the map gets a zoom of its own.
  return (
    <PropertyCard
      texts={overseasCardTexts(project, reading)}
      pictures={<PropertyPictures id={project.id} images={project.images} position={project} mapZoom={14} />}
      pictureCount={project.images?.length ?? 0}
      hasVideo={Boolean(project.video_id)}
      heart={<ProjectHeart id={project.id} kind="op" />}
      onPress={() => NavigationHelpers.navigate('OverseasPropertiesDetails', { project })}
    />
  )
}
